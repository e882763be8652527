namespace Canglan.Game.Martial;

/// <summary>How the five elements generate and restrain each other.</summary>
public sealed class WuXingMgr : MonoSingleton<WuXingMgr>
{
    public readonly OrderedDictionary<string, WuXingEffectAsset> allAssets = [];

    protected override void Awake()
    {
        base.Awake();
        foreach (var state in Host.Current.Content.Assets<WuXingEffectAsset>("WuXing", state => state.wuxingID))
            allAssets.Add(state.wuxingID, state);
    }

    public static Character.WuXingEffect GetWuXingEffect(WuXingXiangXing main, WuXingXiangXing second) =>
        throw new NotImplementedException();

    /// <summary>The first restrains the second.</summary>
    public static bool IsXiangKe(WuXingXiangXing main, WuXingXiangXing target) => throw new NotImplementedException();

    /// <summary>One that gets on with it: itself or the one that it generates.</summary>
    public static WuXingXiangXing GetNonDamage(WuXingXiangXing main) => throw new NotImplementedException();

    /// <summary>The one that generates it.</summary>
    public static WuXingXiangXing GetSheng(WuXingXiangXing main) => throw new NotImplementedException();

    /// <summary>The state's id; empty without one.</summary>
    public string GetEffectAssetID(WuXingXiangXing element, bool good) =>
        allAssets.Values.FirstOrDefault(asset => asset.xiangXing == element && asset.isGoodEffect == good)?.wuxingID ?? "";

    public WuXingEffectAsset? GetAsset(string id) => allAssets.GetValueOrDefault(id);
    public bool IsGood(string id) => GetAsset(id)?.isGoodEffect ?? false;
}

namespace Canglan.Game.Martial;

/// <summary>How the five elements generate and restrain each other.</summary>
public sealed class WuXingMgr : MonoSingleton<WuXingMgr>
{
    /// Each generates the next and restrains the one after it; the last goes on with the first.
    static readonly List<WuXingXiangXing> cycle =
        [WuXingXiangXing.Jin, WuXingXiangXing.Shui, WuXingXiangXing.Mu, WuXingXiangXing.Huo, WuXingXiangXing.Tu];

    public readonly OrderedDictionary<string, WuXingEffectAsset> allAssets =
        Host.Current.Content.AssetsById("WuXing", (WuXingEffectAsset state) => state.wuxingID);

    public static Character.WuXingEffect GetWuXingEffect(WuXingXiangXing main, WuXingXiangXing second) =>
        Steps(main, second) switch
        {
            4 => Character.WuXingEffect.Zeng,
            2 or 3 => Character.WuXingEffect.Jian,
            _ => Character.WuXingEffect.None,
        };

    /// <summary>The first restrains the second.</summary>
    public static bool IsXiangKe(WuXingXiangXing main, WuXingXiangXing target) => Steps(main, target) == 2;

    /// <summary>One that gets on with it: itself or the one that it generates.</summary>
    public static WuXingXiangXing GetNonDamage(WuXingXiangXing main) => Helper.GetChance(35) ? main : After(main, 1);

    /// <summary>The one that generates it.</summary>
    public static WuXingXiangXing GetSheng(WuXingXiangXing main) => After(main, 4);

    /// <summary>The state's id; empty without one.</summary>
    public string GetEffectAssetID(WuXingXiangXing element, bool good) =>
        allAssets.Values.FirstOrDefault(asset => asset.xiangXing == element && asset.isGoodEffect == good)?.wuxingID ?? "";

    public WuXingEffectAsset? GetAsset(string id) => allAssets.GetValueOrDefault(id);
    public bool IsGood(string id) => GetAsset(id)?.isGoodEffect ?? false;

    /// From one to the other along the cycle; 0 when the mixture takes part.
    static int Steps(WuXingXiangXing from, WuXingXiangXing to) =>
        from == WuXingXiangXing.HunDun || to == WuXingXiangXing.HunDun ? 0 : (cycle.IndexOf(to) - cycle.IndexOf(from) + 5) % 5;

    static WuXingXiangXing After(WuXingXiangXing element, int steps) =>
        element == WuXingXiangXing.HunDun ? WuXingXiangXing.Tu : cycle[(cycle.IndexOf(element) + steps) % 5];
}

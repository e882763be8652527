namespace Canglan.Game.Martial;

/// <summary>The fifteen craft skills.</summary>
public sealed class JiyiAssetMgr : MonoSingleton<JiyiAssetMgr>
{
    public readonly OrderedDictionary<string, JiYiSO> allJiYiDic =
        Host.Current.Content.AssetsById("JiYI", (JiYiSO skill) => skill.jiyiID);

    /// <summary>Their ids, in the order in which they are shown.</summary>
    public IReadOnlyList<string> allJiYis => allJiYiDic.Keys;
}

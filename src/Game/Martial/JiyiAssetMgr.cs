namespace Canglan.Game.Martial;

/// <summary>The fifteen craft skills.</summary>
public sealed class JiyiAssetMgr : MonoSingleton<JiyiAssetMgr>
{
    public readonly OrderedDictionary<string, JiYiSO> allJiYiDic = [];

    /// <summary>Their ids, in the order in which they are shown.</summary>
    public IReadOnlyList<string> allJiYis => allJiYiDic.Keys;

    protected override void Awake()
    {
        base.Awake();
        foreach (var skill in Host.Current.Content.Assets<JiYiSO>("JiYI", skill => skill.jiyiID))
            allJiYiDic.Add(skill.jiyiID, skill);
    }
}

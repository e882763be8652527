namespace Canglan.Game.World;

/// <summary>An encounter: a place with a maze to explore.</summary>
[MessagePackObject(true)]
public class QiYuData : InteractionData
{
    /// The id of the maze's <see cref="DiscoverData"/>.
    public string discoverID = "";

    public override Sprite? GetSprite() => SpriteMgr.GetSprite("世界图标_奇遇图标");
    public override string GetName() => Discover is { } maze ? Localization.GetStr(maze.id) : "";
    public override string GetDes() => Discover?.des ?? "";
    public override string GetDes_Second() => Hidden(Discover);

    protected static string Hidden(DiscoverData? maze) =>
        maze == null ? "" : $"蕴藏 {Localization.GetStr(maze.targetRarity.ToString())}";

    /// <summary>Its maze, if there is one.</summary>
    internal virtual DiscoverData? Discover => AdventureAssetMgr.Instance.discoverDic.GetValueOrDefault(discoverID);
}

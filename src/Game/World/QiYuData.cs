/*
 * Stores only the id of a maze and looks the maze up in AdventureAssetMgr whenever it is needed.
 * An unknown id gives null, which the texts turn into empty strings and Enter into a warning.
 * SectTreasureQiYuData builds on it with texts of its own but enters the same way.
 */
namespace Canglan.Game.World;

/// <summary>An encounter: a place with a maze to explore.</summary>
[MessagePackObject(true)]
public class QiYuData : InteractionData
{
    /// The id of the maze's <see cref="DiscoverData"/>.
    public string discoverID = "";

    /// <summary>
    /// The maze is looked up at the click, not when the action is fetched.
    /// </summary>
    [IgnoreMember] public override Action? OnClickEnter => () => Enter(Discover, "奇遇配置缺失，无法进入。");

    public override Sprite? GetSprite() => SpriteMgr.GetSprite("世界图标_奇遇图标");
    public override string GetName() => Discover is { } maze ? Localization.GetStr(maze.id) : "";
    public override string GetDes() => Discover?.des ?? "";
    public override string GetDes_Second() => Hidden(Discover);

    protected static string Hidden(DiscoverData? maze) =>
        maze == null ? "" : $"蕴藏 {Localization.GetStr(maze.targetRarity.ToString())}";

    /// <summary>
    /// A maze needs at least one cell each way; otherwise the player gets a warning and no window
    /// opens.
    /// </summary>
    protected void Enter(DiscoverData? maze, string missing)
    {
        if (maze == null) WarningWindow.Tell(missing);
        else if (maze.mapSizeX < 1 || maze.mapSizeY < 1) WarningWindow.Tell("奇遇地图配置异常，无法开始探索。");
        else DiscoverMapWindow.I.Show(maze, this);
    }

    /// <summary>Its maze, if there is one.</summary>
    internal virtual DiscoverData? Discover => AdventureAssetMgr.Instance.discoverDic.GetValueOrDefault(discoverID);
}

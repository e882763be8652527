/*
 * Test buttons that set off maze tools and rewards directly. Each hands its deed and its messages
 * to InMaze, which looks for the current maze, runs the deed and logs by its answer.
 */
using System.ComponentModel;

namespace Canglan.Game.DevTools;

/// What helps in a maze, without using anything up.
partial class TestMgr
{
    [AdmBtn("火折子"), Category("迷宫")]
    public void TestUseHuoZheZi() => InMaze("测试火折子", maze => maze.TryUseDiscoverItemById(ItemJsonUseHandler.HuoZheZiId),
        "火折子照亮周围三格完成。", "火折子使用失败：未进入奇遇或玩家位置未就绪。");

    [AdmBtn("提神茶")]
    public void TestUseTiShenCha() => InMaze("测试提神茶", maze => maze.TryUseDiscoverItemById(ItemJsonUseHandler.TiShenChaId),
        "提神茶效果触发完成。", "提神茶使用失败：未进入奇遇。");

    [AdmBtn("清心草")]
    public void TestUseQingXinCao() => InMaze("测试清心草", maze => maze.TryUseDiscoverItemById(ItemJsonUseHandler.QingXinCaoId),
        "清心草触发罗盘定位完成。", "清心草使用失败：未进入奇遇。");

    [AdmBtn("书籍大奖")]
    public void TestTriggerFinalBookRewardChoice() => InMaze("触发书籍大奖", maze => maze.DebugTriggerFinalBookRewardChoice(),
        "已触发书籍大奖二选一流程。", "触发书籍大奖失败：请先进入普通奇遇地图，并确保玩家数据已初始化。");

    [AdmBtn("刷新道具按钮")]
    public void RefreshDiscoverItemButtonsForTest() => InMaze("刷新奇遇道具按钮", _ =>
    {
        // Reaches the tools that are in the window's tree at this moment.
        foreach (var tool in DiscoverMapWindow.I.Subtree().OfType<DiscoverTool>()) tool.Refresh();
        // Refreshing can't be refused, so the empty last message is never logged.
        return true;
    }, "已刷新奇遇道具按钮显示。", "");

    /// <summary>
    /// The purpose completes the warning for a missing maze, and then the deed isn't run. A deed
    /// returns false to have refused logged.
    /// </summary>
    static void InMaze(string purpose, Func<DiscoverMap, bool> deed, string done, string refused)
    {
        if (DiscoverMap.Instance is not { } maze) Warn($"DiscoverMap 未初始化，无法{purpose}。");
        else if (deed(maze)) Info(done);
        else Warn(refused);
    }
}

/*
 * Test buttons for constables: they pass on the logging switch, print the chances and queue the
 * fight, either as things stand or after setting the player's infamy.
 */
using System.ComponentModel;

namespace Canglan.Game.DevTools;

/// Constables.
partial class TestMgr
{
    [AdmBtn("同步名捕日志开关"), Category("名捕")]
    public void SyncMingBuChanceLog() => isMingBuChanceLogged = enableMingBuChanceLog;

    [AdmBtn("预览名捕概率")]
    public void PrintMingBuChancePreview() => Tell(Life.characterEvent.BuildMingBuChanceDebugInfo());

    [AdmBtn("召来名捕")]
    public void ForceTriggerMingBuForTest()
    {
        if (Life.characterEvent.TryQueueMingBuFight()) Info("已直接触发名捕，战斗流程已加入回合队列。");
        else Warn("触发名捕失败：已存在名捕战斗流程");
    }

    [AdmBtn("按恶名召来名捕")]
    public void ForceTriggerMingBuByBadFrame(int badFrame)
    {
        // Below 0 becomes 0: -5 is stored and logged as 0. The value stays even if the fight is
        // then refused.
        Life.characterEvent.badFrame = Math.Max(0, badFrame);
        Info($"已设置恶名={Math.Max(0, badFrame)}，准备触发名捕流程。");
        ForceTriggerMingBuForTest();
    }
}

/*
 * Small aids for the console: story steps, labels, number formats, save sizes, cloud saves and the
 * character list. Most hand over to another class in one call.
 */
using System.ComponentModel;
using Canglan.Game.Online;

namespace Canglan.Game.DevTools;

/// Aids that belong to no rule.
partial class TestMgr
{
    /// <summary>A step of the main story, such as 直捣黄龙, without living up to it.</summary>
    [AdmBtn("演示主线"), Category("工具")]
    public void TestStory(string step)
    {
        // An unknown step ends in a warning and never reaches Story.Test.
        if (new Story().Steps.ContainsKey(step)) Story.Test(step);
        else Warn($"没有这一步主线：{step}");
    }

    [AdmBtn("屏幕标签")] public void ShowLabel(string content) => ShowDebug.Show(content, time: 5);
    [AdmBtn("晃动锚点")] public void MoveAnchor() => TestConsole.I.MoveAnchor();
    [AdmBtn("中文数目")] public void FormatTest(int amount) => Tell($"log={FormatEx.FormatCN(amount)}");
    [AdmBtn("存档占用")] public void PrintFieldSizes() => ObjectFieldSizeCalculator.PrintFieldSizes(Life);

    /// <summary>
    /// The cloud work is handed to the session's flows instead of being run here.
    /// </summary>
    [AdmBtn("理云端存档")] public void RefreshCloudSave() => Session.I.Flows.Start(NetWorkPlyaerMgr.I.RefreshCloudSave);
    [AdmBtn("删云端存档")] public void DeleteCloudSaves() => Session.I.Flows.Start(NetWorkPlyaerMgr.I.DeleteAll);

    [AdmBtn("所用字符")]
    public void FindText() => Info($"所用字符={TextFinder.Find().EnumerateRunes().Count()}，已写入 allText.txt");
}

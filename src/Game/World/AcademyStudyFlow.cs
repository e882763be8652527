/*
 * Lets the player pick unlocked manuals in the preview panel, confirm the price, and hand them
 * over to ReadBook, which does the reading. Each opening makes one list of chosen manuals. Clicks
 * on the rows change it, and the button, the confirmation and the final attempt hold that same
 * list, so they see the choice as it stands when they run.
 */
namespace Canglan.Game.World;

/// <summary>The academy of a town: the player chooses manuals while an account keeps up, pays and reads them.</summary>
public static class AcademyStudyFlow
{
    public static void Open()
    {
        var panel = PreviewPanel.I;
        List<MiJiItem> chosen = [];
        // Runs only when the rows are built below, so the rows stay as they were at opening.
        var free = GameData.Player.allMiji.Where(manual => !manual.isLocked);
        panel.SetNextCloseButtonText("离开");
        panel.SetNextExtraActionButton($"研读({ReadBook.CostDays}天)", () => AskToRead(chosen));
        panel.ShowSelectableWithState(BuildDetailText(chosen), OnSelect, _ => false,
            [.. free.Select(manual => new ViewData(manual, "秘籍"))]);
        ReadBook.onOPen.OnTrigger();

        void OnSelect(ViewData view)
        {
            var manual = (MiJiItem)view.obj!;
            // Removing doubles as the test: a chosen manual goes out, and only one that wasn't in
            // the list goes on to be added. So a full choice can still be reduced.
            if (!chosen.Remove(manual))
            {
                if (chosen.Count == ReadBook.MaxReadCount)
                {
                    WarningWindow.Tell($"切勿急功近利!单次最多可研读{ReadBook.MaxReadCount}本秘籍");
                    return;
                }
                chosen.Add(manual);
            }
            panel.UpdateSelectableState(view, chosen.Contains(manual));
            panel.UpdateDetailText(BuildDetailText(chosen));
        }
    }

    static string BuildDetailText(List<MiJiItem> chosen)
    {
        // The panel opens with nothing chosen, so LiLian and Price must accept an empty list.
        var gain = ColorMgr.Package($"+{ReadBook.LiLian(chosen)}", ColorMgr.Instance.mainMissionColor);
        return $"选择研读秘籍(最多{ReadBook.MaxReadCount}本)\r\n已选:<b>{chosen.Count}/{ReadBook.MaxReadCount}</b>"
            + $"\r\n查阅费:<b>{ReadBook.Price(chosen)}文</b>\r\n历练:<b>{gain}</b>\r\n耗时:<b>{ReadBook.CostDays}天</b>"
            + $"\r\n研读后秘籍将被{ColorMgr.Package("【销毁】", ColorMgr.Instance.waishang)}";
    }

    static void AskToRead(List<MiJiItem> chosen)
    {
        if (chosen.Count == 0)
        {
            WarningWindow.Tell("您还没有选择任何要研读的秘籍");
            return;
        }
        WarningWindow.Confirm(BuildConfirmContent(chosen), () => TryStartReading(chosen), "研读");
    }

    static string BuildConfirmContent(List<MiJiItem> chosen)
    {
        var colors = ColorMgr.Instance;
        return $"<b>本次研读</b>\r\n已选：{chosen.Count}/{ReadBook.MaxReadCount}"
            + $"\r\n消耗：{ColorMgr.Package($"{ReadBook.CostDays}天", colors.goldColor)}"
            + $"\r\n查阅费：{ColorMgr.Package($"{ReadBook.Price(chosen)}文", colors.goldColor)}"
            + $"\r\n历练：{ColorMgr.Package($"+{ReadBook.LiLian(chosen)}", colors.mainMissionColor)}"
            + $"\r\n警告：研读后秘籍将被{ColorMgr.Package("销毁", colors.waishang)}";
    }

    static void TryStartReading(List<MiJiItem> chosen)
    {
        // A returned text means refusal, and the panel stays open; null means the reading went
        // through.
        if (ReadBook.TryRead(chosen) is { } refusal)
        {
            WarningWindow.Tell(refusal);
            return;
        }
        PreviewPanel.I.Close();
        StatuCanvas.I.Show("研读中", 2);
        AduioMgr.Instance.PlayMoment("coin");
    }
}

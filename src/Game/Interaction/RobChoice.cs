/*
 * Runs the selection panel until the choice is settled. Ask reopens it as long as the player wants
 * to add more, while Toggle, handed to the panel, edits the chosen list that both share. With
 * nothing offered, limit is 0 and Ask returns an empty list without a panel.
 */
namespace Canglan.Game.Interaction;

/// <summary>Lets the player choose what to rob. Whoever wants less than they could take is asked once more.</summary>
sealed class RobChoice(List<ViewData> offered)
{
    const int RobMaxSelectableCount = 4;

    readonly List<ViewData> chosen = [];
    readonly int limit = Math.Min(offered.Count, RobMaxSelectableCount);

    string Title => $"选择抢劫目标({chosen.Count}/{limit})";

    public async Task<List<ViewData>> Ask()
    {
        while (limit > 0)
        {
            var panel = PreviewPanel.I;
            panel.SetNextCloseButtonText("确认", isMain: true);
            panel.ShowSelectableWithState(Title, Toggle, chosen.Contains, offered);
            await panel.Closed();
            if (chosen.Count == limit) break;
            if (await WarningWindow.Ask($"还差{limit - chosen.Count}个目标未选择，仍可继续打劫", "继续", "继续选择")) break;
        }
        return chosen;
    }

    void Toggle(ViewData entry)
    {
        // Remove succeeds only for a thing already chosen, so a full list still lets the player
        // take something back.
        if (!chosen.Remove(entry))
        {
            if (chosen.Count == limit)
            {
                WarningWindow.Tell($"最多只能选择{limit}个目标");
                return;
            }
            chosen.Add(entry);
        }
        PreviewPanel.I.UpdateSelectableState(entry, chosen.Contains(entry));
        PreviewPanel.I.UpdateDetailText(Title);
    }
}

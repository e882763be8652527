/*
 * Shows the offered things in the shared preview panel and waits until it closes. A click on a
 * thing leads to a yes-or-no question or to its detail view with a steal button, and both end in
 * Choose, which keeps the pick and closes the panel. That closing lets Ask go on and return the
 * pick.
 */
namespace Canglan.Game.Interaction;

/// <summary>Lets the player look at what a person has on them, and choose.</summary>
sealed class StealChoice(List<ViewData> offered, int chance)
{
    const string StealPreviewCloseButtonText = "放弃偷窃(依然花费三天)";

    /// <summary>
    /// Stays null unless Choose runs, so closing the panel by its button comes back as giving up.
    /// </summary>
    ViewData? chosen;

    /// <summary>Null when the player gives up.</summary>
    public async Task<ViewData?> Ask()
    {
        var panel = PreviewPanel.I;
        panel.SetNextCloseButtonText(StealPreviewCloseButtonText);
        panel.SetNextSelectSignVisible(false);
        panel.ShowSelectable($"选择偷窃目标(成功率{chance}%)", OpenTargetDetial, offered);
        await panel.Closed();
        return chosen;
    }

    void OpenTargetDetial(ViewData target)
    {
        var face = ThingFace.Of(target);
        if (face.ShowDetial == null) FuntionWindows.I.Show("提示", $"确定偷窃<color={TextColor.Slate}>{face.Name}</color>吗？", () => Choose(target));
        else
        {
            face.ShowDetial();
            OfferButton(target)("偷窃", () => Choose(target));
        }
    }

    static Action<string, Action?> OfferButton(ViewData target) => target.obj switch
    {
        EquiomentData => EquipmentDetial.I.SetExternalAction,
        MiJiItem => MiJiDetial.I.SetExternalAction,
        BookItem => BookDetial.I.SetExternalAction,
        _ => ItemDetial.I.SetExternalAction,
    };

    void Choose(ViewData target)
    {
        // Set before the panel closes, because Ask reads it once Closed is over.
        chosen = target;
        PreviewPanel.I.Close();
    }
}

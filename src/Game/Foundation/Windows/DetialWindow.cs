namespace Canglan.Game.Foundation;

/// <summary>
/// All about one thing on one leaf, wherever the thing was clicked. Whoever shows it may add a button of their own, which is gone
/// with the next showing.
/// </summary>
public abstract class DetialWindow<T> : WindowInstance<T> where T : DetialWindow<T>
{
    readonly PushButton externalActionButton = new();
    readonly ThingLeaf leaf;
    Action? externalAction;

    /// <param name="beside">Other leaves, which lie at the right.</param>
    protected DetialWindow(ThingLeaf leaf, params ReadOnlySpan<ThingLeaf> beside)
    {
        this.leaf = leaf;
        exitButton = new CloseButton();
        externalActionButton.Clicked += () => externalAction?.Invoke();
        leaf.Add(exitButton);
        Add(new LeafPlace().With([leaf, .. beside]));
    }

    public override void WindowInit()
    {
        base.WindowInit();
        leaf.Foot.Add(externalActionButton);   // after the window's own
        ClearExternalAction();
    }

    /// <summary>Without a label there is no button.</summary>
    public void SetExternalAction(string label, Action? action)
    {
        (externalActionButton.Text, externalAction) = (label, action);
        externalActionButton.SetActive(label != "");
    }

    public void ClearExternalAction() => SetExternalAction("", null);

    protected override void WindowClose() => ClearExternalAction();
}

namespace Canglan.Game.Items;

/// <summary>All about a manual, which its owner can learn, lock and throw away here.</summary>
public sealed class MiJiDetial : WindowInstance<MiJiDetial>
{
    public void Show(MiJiItem manual) => throw new NotImplementedException();

    /// <summary>One more button, until the next manual is shown.</summary>
    public void SetExternalAction(string label, Action? action) => throw new NotImplementedException();
}

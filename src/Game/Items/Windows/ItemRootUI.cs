namespace Canglan.Game.Items;

/// <summary>Lets the player pick one of their stacks.</summary>
public sealed class ItemRootUI : WindowInstance<ItemRootUI>
{
    /// <summary>Stacks of these finer kinds, in their order.</summary>
    public void Show(Action<string> onEnter, params IReadOnlyList<string> subTypes) => throw new NotImplementedException();

    /// <summary>Stacks of a kind, and of a finer one unless that is "all".</summary>
    public void Show(string type, string subType, Action<string> onEnter) => throw new NotImplementedException();
}

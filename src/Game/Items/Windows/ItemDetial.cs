namespace Canglan.Game.Items;

/// <summary>All about a stack of items, and what the player can do with it.</summary>
public sealed class ItemDetial : WindowInstance<ItemDetial>
{
    /// <param name="canUse">It can be used, if it is for use at all.</param>
    /// <param name="canDrop">It can be thrown away.</param>
    public void Show(ItemJsonData item, int amount, bool canUse = false, bool canDrop = false) => throw new NotImplementedException();

    /// <summary>One more button, until the next item is shown.</summary>
    public void SetExternalAction(string label, Action? action) => throw new NotImplementedException();
}

namespace Canglan.Game.Items;

/// <summary>What the person on the sheet carries.</summary>
public sealed class InventoryUI : SheetPage<InventoryUI>
{
    public void Show() => throw new NotImplementedException();
}

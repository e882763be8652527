namespace Canglan.Game.Items;

/// <summary>What can be gathered on a cell. No scene holds it yet, so nothing opens it.</summary>
public sealed class GatherWindow : WindowInstance<GatherWindow>
{
    public void Show(CellData cell) => Open();
}

namespace Canglan.Game.Characters;

/// <summary>What a person wears, what they could wear, and what it makes of them.</summary>
public sealed class EquipmentViewUI : SheetPage<EquipmentViewUI>
{
    public void Refresh() => throw new NotImplementedException();
}

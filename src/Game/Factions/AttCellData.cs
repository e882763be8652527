namespace Canglan.Game.Factions;

/// <summary>The new generation is born with more of a base attribute.</summary>
public sealed class AttCellData : SectCellData
{
    public int amount;
    public Attributes typ;

    public override void OnFirstStart(Character character) => character.statu.self.Add(typ, amount);
}

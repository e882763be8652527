namespace Canglan.Game.Factions;

/// <summary>Members have a share more of a base attribute.</summary>
public sealed class RateAttCell : SectCellData
{
    public float amount;
    public Attributes typ;

    public override void AttributeFix(CharacterStatu statu) =>
        statu.sect.Add(typ, (int)(amount * (statu.self.Get(typ) + statu.addtional.Get(typ))));
}

namespace Canglan.Game.Factions;

/// <summary>Members strike through a share of the defence.</summary>
public sealed class IgnoreDefData : SectCellData
{
    public float amount;
    public DamageMode damageMode;

    public override void EffectFix(CharacterStatu statu)
    {
        if (damageMode == DamageMode.Nei) statu.addtional.neiDefIgnore += amount;
        if (damageMode == DamageMode.Wai) statu.addtional.waiDefIgnore += amount;
    }
}

namespace Canglan.Game.Factions;

/// <summary>A share of the defence that members would strike through. No fight asks for it yet.</summary>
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

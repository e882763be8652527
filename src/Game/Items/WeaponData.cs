/*
 * A weapon with separate outer and inner attack values, each described beside the damage rate of
 * its subtype and material.
 */
namespace Canglan.Game.Items;

[MessagePackObject(true)]
public sealed class WeaponData : EquiomentData
{
    public int neiAtt, waiAtt;

    public override string GetDes() =>
        Heading("武器伤害") + NewLine
        + $"[外功加持]({Percent(DamageMode.Wai)}%) 攻击{Value(waiAtt)}{NewLine}"
        + $"[内功加持]({Percent(DamageMode.Nei)}%) 攻击{Value(neiAtt)}{NewLine}"
        + Heading("属性") + NewLine
        + GearDes();

    /// <summary>
    /// A rate of 1.25 reads as 125.
    /// </summary>
    string Percent(DamageMode mode) => $"{EquipmentFactory.GetDamageRate(subType, caizhi, mode) * 100:0}";
}

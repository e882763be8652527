namespace Canglan.Game.Items;

public sealed class ReturnDamageEffect : EquipEffect
{
    public DamageMode mode;

    protected override string Describe(EquiomentData piece) =>
        "受到伤害时,根据伤害量,反弹给对方" + Value($"{Localization.GetStr($"{mode}")}伤害");
}

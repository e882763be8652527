namespace Canglan.Game.Items;

public sealed class AddtionDamageEffect : EquipEffect
{
    protected override string Describe(EquiomentData piece) => "完成攻击后再给对手造成" + Value("真实伤害");
}

namespace Canglan.Game.Items;

public sealed class HealEffect : EquipEffect
{
    protected override string Describe(EquiomentData piece) => "攻击时,根据造成伤害,恢复使用者的" + Value("气血");
}

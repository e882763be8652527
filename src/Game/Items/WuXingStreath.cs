/*
 * Adds a second hit to its user's attack, sized by the user's value in the field target, or by all
 * five values summed for HunDun.
 */
namespace Canglan.Game.Items;

public sealed class WuXingStreath : EquipEffect
{
    public WuXingXiangXing target;

    public override void CharacterAttack(EntityUnit self, EntityUnit target, DamageMode damageMode, float damageRate)
    {
        // A negative value counts as 0, and the power flattens growth: 100 gives about 50.1, so 50
        // damage.
        var damage = (int)MathF.Round(MathF.Pow(Math.Max(0, ValueOf(self.current.Statu)), 0.85f));
        target.OnHit(new(damageMode, damage), self, defenceEffect: 0, "无");
        Show(self);
    }

    protected override string Describe(EquiomentData piece) =>
        $"攻击时,将使用者的{Value($"{Localization.GetStr($"{target}")}相性")}转化为实体伤害";

    /// The mixture is worth all five.
    int ValueOf(CharacterStatu statu) => target == WuXingXiangXing.HunDun
        ? statu.jin + statu.mu + statu.shui + statu.huo + statu.tu
        : statu.Get(target);
}

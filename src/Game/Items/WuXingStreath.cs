namespace Canglan.Game.Items;

public sealed class WuXingStreath : EquipEffect
{
    public WuXingXiangXing target;

    protected override string Describe(EquiomentData piece) =>
        $"攻击时,将使用者的{Value($"{Localization.GetStr($"{target}")}相性")}转化为实体伤害";
}

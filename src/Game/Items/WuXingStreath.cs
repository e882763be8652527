namespace Canglan.Game.Items;

public sealed class WuXingStreath : EquipEffect
{
    public WuXingXiangXing target;

    public override string GetDes(EquiomentData piece) => throw new NotImplementedException();
}

namespace Canglan.Game.Items;

[MessagePackObject(true)]
public sealed class JewelryData : EquiomentData
{
    /// The element that it strengthens, and by how much.
    public WuXingXiangXing wuxingType;
    public int count;
    public List<AttAmount> attAmounts = [];

    public override float GetWeight() => 0.5f;
    public override string GetDes() => throw new NotImplementedException();
    public override string ToString() => $"{sncCode},{nAme}";
}

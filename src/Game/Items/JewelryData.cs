/*
 * A piece of jewellery that strengthens one element by a count and may carry further attributes,
 * all spelled out in its description.
 */
namespace Canglan.Game.Items;

[MessagePackObject(true)]
public sealed class JewelryData : EquiomentData
{
    /// The element that it strengthens, and by how much.
    public WuXingXiangXing wuxingType;
    public int count;
    public List<AttAmount> attAmounts = [];

    public override float GetWeight() => 0.5f;

    /// <summary>
    /// An empty attAmounts drops the attribute heading, so none stands above nothing.
    /// </summary>
    public override string GetDes() =>
        Heading("五行") + NewLine
        + $"[{Localization.GetStr($"{wuxingType}")}]  {Value($"+{count}")}{NewLine}"
        + (attAmounts.Count > 0 ? Heading("属性") + NewLine : "")
        + Lines(attAmounts)
        + GearDes();

    public override string ToString() => $"{sncCode},{nAme}";
}

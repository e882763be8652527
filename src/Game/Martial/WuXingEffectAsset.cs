namespace Canglan.Game.Martial;

/// <summary>What it does to a person when their elements flow well, or badly.</summary>
public sealed class WuXingEffectAsset
{
    public string wuxingID = "";

    /// The main element, and whether this is its good state.
    public WuXingXiangXing xiangXing;
    public bool isGoodEffect;
    public string wuxingName = "", des = "";

    /// More or less damage taken, within and without.
    public float neiShang, waiShang;
    public float neiAttAdd, waiAttAdd;

    /// More or less injury, within and without.
    public float neiZangShouShang, waiShouShang;
}

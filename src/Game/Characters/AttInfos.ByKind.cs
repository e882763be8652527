/*
 * Leads from an attribute or an element to the field that holds it, so that other code can work
 * with the enum value. Get and Add must know the same cases, or an amount could be added that is
 * never read back. The block is a struct: Add changes only the variable it is called on, so call
 * it on the field itself and not on a copy.
 */
namespace Canglan.Game.Characters;

/// The base attributes and the elements, by what they are. What isn't among them is 0, and nothing can be added to it.
partial record struct AttInfos
{
    /// <summary>
    /// Two names differ between enum and field: Liqi is qili, and Congying is congHui.
    /// </summary>
    public readonly int Get(Attributes attribute) => attribute switch
    {
        Attributes.GenGu => gengu,
        Attributes.Liqi => qili,
        Attributes.Congying => congHui,
        Attributes.Wuxing => wuxing,
        Attributes.LingMin => lingMin,
        Attributes.MeiLi => meili,
        _ => 0,
    };

    public readonly int Get(WuXingXiangXing phase) => phase switch
    {
        WuXingXiangXing.Jin => jin,
        WuXingXiangXing.Mu => mu,
        WuXingXiangXing.Shui => shui,
        WuXingXiangXing.Huo => huo,
        WuXingXiangXing.Tu => tu,
        _ => 0,
    };

    public void Add(Attributes attribute, int amount)
    {
        switch (attribute)
        {
            case Attributes.GenGu: gengu += amount; break;
            case Attributes.Liqi: qili += amount; break;
            case Attributes.Congying: congHui += amount; break;
            case Attributes.Wuxing: wuxing += amount; break;
            case Attributes.LingMin: lingMin += amount; break;
            case Attributes.MeiLi: meili += amount; break;
        }
    }

    public void Add(WuXingXiangXing phase, int amount)
    {
        switch (phase)
        {
            case WuXingXiangXing.Jin: jin += amount; break;
            case WuXingXiangXing.Mu: mu += amount; break;
            case WuXingXiangXing.Shui: shui += amount; break;
            case WuXingXiangXing.Huo: huo += amount; break;
            case WuXingXiangXing.Tu: tu += amount; break;
        }
    }
}

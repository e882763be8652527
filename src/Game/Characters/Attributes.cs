namespace Canglan.Game.Characters;

/// <summary>The six base attributes: 根骨 气力 聪慧 悟性 灵敏 魅力.</summary>
public enum Attributes
{
    None,
    GenGu,
    Liqi,
    Congying,
    Wuxing,
    LingMin,
    MeiLi,
}

namespace Canglan.Game.Items;

/// <summary>The grade of everything that has one, from 七品 up to 一品.</summary>
public enum Rarity
{
    Qipin,
    LiuPin,
    WuPin,
    SiPin,
    SanPin,
    ErPin,
    Yipin,
}

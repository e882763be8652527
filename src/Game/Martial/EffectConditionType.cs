namespace Canglan.Game.Martial;

/// <summary>When an art's further effect comes: our element restrains theirs, or our elements flow well or badly.</summary>
public enum EffectConditionType
{
    None,
    XiangXingKeZhi,
    WuXingYunZhuanZheng,
    WuXingYunZhuanFu,
}

namespace Canglan.Game.Martial;

/// <summary>会心 拆招 闪避 命中 穿甲 化解.</summary>
public enum SecondAttributes
{
    None,
    HuiXin,
    ChaiZhao,
    ShanBi,
    MingZhong,
    ChuanJia,
    Huajie,
}

namespace Canglan.Game.Martial;

/// <summary>The five elements, and their mixture, which takes part in no relation.</summary>
public enum WuXingXiangXing
{
    Jin,
    Mu,
    Shui,
    Huo,
    Tu,
    HunDun,
}

namespace Canglan.Game.Characters;

/// <summary>The parts that an injury can hit. The names are also the keys of their pictures and texts.</summary>
public enum BodyPart
{
    None,
    ZuoTui,
    YouTui,
    PenGu,
    ZuoShou,
    YouShou,
    ZuoShen,
    YouShen,
    XinZang,
    Fei,
    Gan,
}

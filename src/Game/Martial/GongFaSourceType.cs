namespace Canglan.Game.Martial;

/// <summary>Whose art it is.</summary>
public enum GongFaSourceType
{
    Normal,
    Family,
    Sect,
}

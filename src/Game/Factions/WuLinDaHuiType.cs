namespace Canglan.Game.Factions;

/// <summary>The kinds of tournament. Saves and tables name them by number.</summary>
public enum WuLinDaHuiType
{
    None,
    Low,
    Mid,
    High,
    Low7,
    Low5,
    Low3,
}

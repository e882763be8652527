namespace Canglan.Game.Characters;

/// <summary>How a person keeps a bargain.</summary>
public enum DealStyle
{
    KeepPromise,
    Easygoing,
    ProfitFirst,
    BreakPromise,
}

namespace Canglan.Game.Interaction;

/// <summary>Shows people where they stand this month, and closes at its end.</summary>
public interface IShowsPeople;

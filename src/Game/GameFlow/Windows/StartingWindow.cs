namespace Canglan.Game.GameFlow;

/// <summary>All windows that make a new player, one after the other. A successor comes into being in the same way.</summary>
public sealed class StartingWindow : MonoSingleton<StartingWindow>;

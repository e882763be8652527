namespace Canglan.Game.GameFlow;

/// <summary>Saves the game, and leads back to the title.</summary>
public sealed class MenuWindow : WindowInstance<MenuWindow>;

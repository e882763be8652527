namespace Canglan.Game.Characters;

/// <summary>The player's martial score on the way to the next title.</summary>
public sealed class WuXueView : WindowInstance<WuXueView>;

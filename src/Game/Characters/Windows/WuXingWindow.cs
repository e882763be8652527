namespace Canglan.Game.Characters;

/// <summary>A person's five elements, and how they get on.</summary>
public sealed class WuXingWindow : WindowInstance<WuXingWindow>;

namespace Canglan.Game.Martial;

/// <summary>All classics, by what they are about, and how much of them the player has read.</summary>
public sealed class AllKnowlagyWindow : WindowInstance<AllKnowlagyWindow>;

namespace Canglan.Game.Characters;

/// <summary>All of a person's numbers.</summary>
public sealed class CharacterStatuDetial : WindowInstance<CharacterStatuDetial>;

namespace Canglan.Game.Characters;

/// <summary>A person's injuries.</summary>
public sealed class CharacterShangBingUI : WindowInstance<CharacterShangBingUI>;

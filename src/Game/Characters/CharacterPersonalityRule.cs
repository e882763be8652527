namespace Canglan.Game.Characters;

/// <summary>Where natures begin and end, and how each deals with others.</summary>
public static class CharacterPersonalityRule
{
    public static void EnsureCharacterPersonality(Character character) => throw new NotImplementedException();
}

namespace Canglan.Game.Characters;

/// <summary>Makes opponents who live only for a fight, from their strength alone.</summary>
public static class CharacterMgrFactory
{
    public static Character GetCharacter(int streath) => throw new NotImplementedException();
    public static Character GetMingBu(int streath) => throw new NotImplementedException();
}

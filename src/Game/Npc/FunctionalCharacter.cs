namespace Canglan.Game.Npc;

/// <summary>A merchant, beggar, smith or bodyguard.</summary>
[MessagePackObject(true)]
public sealed class FunctionalCharacter : Character
{
    public FunctionalCharacterIdentity identity;

    [IgnoreMember] public bool IsBodyguard => identity == FunctionalCharacterIdentity.Bodyguard;
}

namespace Canglan.Game.Npc;

/// <summary>Who travels with whom.</summary>
public static class NpcCompanionSystem
{
    /// <summary>Binds a bodyguard to a merchant for good; false when either can't or the follower already has company.</summary>
    public static bool CreateFixedGroup(CharacterBehavior leader, CharacterBehavior follower) =>
        throw new NotImplementedException();
}

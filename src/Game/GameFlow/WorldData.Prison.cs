namespace Canglan.Game.GameFlow;

/// People in prison: they stay in the world, but on no cell of the map. The player's own prison is another matter.
partial class WorldData
{
    /// <summary>Jails somebody in the nearest town for a year or more. The player, the dead and the jailed are left alone.</summary>
    public void SendNpcToPrison(CharacterBehavior person) => throw new NotImplementedException();

    /// <summary>Counts down a month. True when the person spent it in prison, the month of the release included.</summary>
    public bool TryHandleNpcPrisonRound(CharacterBehavior person) => throw new NotImplementedException();

    /// <summary>False when the person isn't in prison any more.</summary>
    public bool TryRescueNpcFromPrison(CharacterBehavior person) => throw new NotImplementedException();

    public void ReleaseNpcFromPrison(CharacterBehavior person) => throw new NotImplementedException();
}

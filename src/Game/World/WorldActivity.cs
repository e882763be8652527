namespace Canglan.Game.World;

/// <summary>Fairs and gatherings, as the rest of the world sees them.</summary>
public static class WorldActivity
{
    /// <summary>There are no gatherings and fairs yet.</summary>
    public static void OnRoundPass() { }

    public static void OnPlayerEnter(Loc loc) { }

    /// <summary>Puts an activity on the map, for as long as it lasts.</summary>
    public static void RegisterInteraction(WorldActivityData activity)
    {
        activity.EnsureIdentity();
        activity.SyncCurrentPos();
        activity.UpdateRoundLeft(GameData.I.roundCount);
        var world = GameData.World;
        if (!world.allAdventures.Contains(activity)) world.allAdventures.Add(activity);
        world.locByAdventure.TryAdd(activity.currentPos, activity);
    }

    /// <summary>Takes an activity off the map.</summary>
    public static void UnregisterInteraction(WorldActivityData activity) => throw new NotImplementedException();

    /// <summary>Where the fair or gathering is that somebody takes part in.</summary>
    public static Loc? GetActivityTargetLoc(CharacterBehavior person) => throw new NotImplementedException();

    /// <summary>Somebody has other worries now, such as a fight.</summary>
    public static void InterruptCharacterActivity(CharacterBehavior person) => throw new NotImplementedException();
}

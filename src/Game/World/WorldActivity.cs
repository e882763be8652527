namespace Canglan.Game.World;

/// <summary>Fairs and gatherings, as the rest of the world sees them.</summary>
public static class WorldActivity
{
    /// Cells around a town, in each direction.
    const int Reach = 2;

    public static void OnRoundPass()
    {
        SectActivitySystem.OnRoundPass();
        TownActivitySystem.OnRoundPass();
    }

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

    /// <summary>Takes an activity off the map. Another place that has come to stand on its cell stays.</summary>
    public static void UnregisterInteraction(WorldActivityData activity) => GameData.World.OnAdventureExpired(activity);

    /// <summary>Free ground of the same region beside a town, where people can come together.</summary>
    public static Loc? FindGround(Loc town)
    {
        var area = MapData.I[town].areaName;
        Loc[] free = [.. Loc.GetSquare(town, Reach).Where(loc => GameData.World.IsEmpty(loc) && MapData.I[loc].areaName == area)];
        return free.Length > 0 ? free.Random() : null;
    }

    /// <summary>Somebody has other worries now, such as a fight.</summary>
    public static void InterruptCharacterActivity(CharacterBehavior person)
    {
        var id = person.character.characterId;
        foreach (var fair in GameData.World.townActivities) fair.participantIds.Remove(id);
        foreach (var gathering in GameData.World.sectActivities) gathering.participantIds.Remove(id);
        person.hasEvent = false;
    }
}

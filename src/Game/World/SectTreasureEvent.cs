namespace Canglan.Game.World;

/// <summary>A piece of equipment that an earlier life has left behind turns up in a maze somewhere in the world.</summary>
public static class SectTreasureEvent
{
    /// At a time.
    public const int MostTreasures = 2;

    const int TriggerChance = 10;

    /// <summary>True when the month has had its event, even if nothing could be hidden.</summary>
    public static bool TryTrigger()
    {
        if (!Helper.GetChanceT(TriggerChance)) return false;
        var (left, places) = (GameData.I.lastLifeEquips, GameData.World.allAdventures);
        if (left.Count == 0 || places.OfType<SectTreasureQiYuData>().Count() >= MostTreasures) return true;
        var treasure = left.Random();
        left.Remove(treasure);
        if (GameData.World.TryPickRandomInteractionLoc() is { } loc && Maze() is { } maze) Hide(treasure, loc, maze);
        else left.Add(treasure);
        return true;
    }

    /// <summary>Hides the piece, and lets people talk of it.</summary>
    public static SectTreasureQiYuData Hide(EquiomentData treasure, Loc loc, DiscoverData maze)
    {
        var city = GameData.World.NearestCity(loc);
        var place = new SectTreasureQiYuData
        {
            advType = InteractionData.TYPE_QIYU, sncCode = Helper.GetSNCCode(), currentPos = loc, discoverID = maze.id,
            advName = "门派至宝", roundLeft = 1, treasureEquipment = treasure,
            nearCityId = city?.cityId ?? "", nearCityDirection = Get8DirectionText(city?.loc ?? loc, loc),
        };
        GameData.World.AddAdventure(place);
        var rumour = $"江湖传闻：在{place.PlaceText}处，有门派至宝现世的消息。";
        MessageUI.Tell(rumour);
        GameData.I.AddHistory(rumour);
        return place;
    }

    /// <summary>One a grade above the player, if there is such a maze.</summary>
    public static DiscoverData? Maze()
    {
        var mazes = AdventureAssetMgr.Instance.discoverByRarity;
        return mazes.GetValueOrDefault(WorldData.GetCurrentDiscoverRariry()) ?? mazes.Values.FirstOrDefault();
    }

    /// <summary>On which side of a place another lies.</summary>
    public static string Get8DirectionText(Loc from, Loc to) => (Math.Sign(to.x - from.x), Math.Sign(to.y - from.y)) switch
    {
        (0, 0) => SectTreasureQiYuData.Nearby,
        (1, 1) => "东北",
        (1, -1) => "东南",
        (-1, 1) => "西北",
        (-1, -1) => "西南",
        (1, _) => "东",
        (-1, _) => "西",
        (_, 1) => "北",
        _ => "南",
    };
}

/*
 * Runs the fairs from OnRoundPass, once a month. World keeps the state: the fairs under way, and
 * for each place the month in which its next one is due. A due place gets a fair from Announce,
 * and Advance then opens it, keeps it going and ends it. The end sets the next due month, which
 * starts the round again. Gather picks the guests at the opening, with the help of ActivityCrowd.
 */
namespace Canglan.Game.World;

/// <summary>
/// The fairs of towns and villages. Each is announced three months ahead, draws people from around for five months, and then the
/// place waits for years.
/// </summary>
public static class TownActivitySystem
{
    /// <summary>
    /// Announced in month 100, a fair opens in 103 and ends in 108.
    /// </summary>
    const int PREPARE_MONTHS = 3, ACTIVE_MONTHS = 5, MIN_INTERVAL_MONTHS = 36, MAX_INTERVAL_MONTHS = 90, LatestStart = 24;

    /// <summary>
    /// Word of a town's fair reaches 25 far at a base chance of 1, that of a village only 15 at
    /// 0.45.
    /// </summary>
    static readonly Draw towns = new(25, 1, 50, 100), villages = new(15, 0.45f, 30, 60);

    static Random Random => Host.Current.Random;
    static WorldData World => GameData.World;
    static int Month => GameData.I.roundCount;

    /// <summary>Every month: announces, opens and ends fairs.</summary>
    public static void OnRoundPass()
    {
        var next = World.nextTownActivityRoundByCity;
        // Only before the first fairs are planned. Up to 24 months on top of the interval spread
        // the towns out, so that they don't all celebrate at once.
        if (next.Count == 0)
        {
            foreach (var town in World.cityDatas.Values.Where(city => city.type == CellData.Town))
                next[town.cityId] = Month + Interval() + Random.Next(LatestStart + 1);
        }
        foreach (var city in World.cityDatas.Values)
        {
            // The due month stays in the past while a fair is on; without this check the place
            // would announce another every month.
            if (World.townActivities.Exists(fair => fair.cityId == city.cityId)) continue;
            // Villages get their first month here, as does a town that was not there at the start.
            next.TryAdd(city.cityId, Month + Interval());
            if (Month >= next[city.cityId]) Announce(city);
        }
        // Advance removes a fair that has ended, so the loop goes over a copy.
        foreach (var fair in World.townActivities.ToArray()) Advance(fair);
    }

    static int Interval() => Helper.Between(MIN_INTERVAL_MONTHS, MAX_INTERVAL_MONTHS);

    /// <summary>
    /// The list of templates has at least one, so Random finds something. Without free ground the
    /// fair is held on the cell of the place itself.
    /// </summary>
    static void Announce(CityData city)
    {
        var isVillage = city.type == CellData.Village;
        var template = Host.Current.The(() => new Templates()).Of(isVillage).Random()!;
        var fair = new TownActivityData
        {
            cityId = city.cityId, cityName = city.CityName, placeName = city.CityName, isVillage = isVillage,
            activityName = template.name, encounterDetail = template.detail, targetLoc = WorldActivity.FindGround(city.loc) ?? city.loc,
            prepareStartRound = Month, startRound = Month + PREPARE_MONTHS, endRound = Month + PREPARE_MONTHS + ACTIVE_MONTHS,
        };
        World.townActivities.Add(fair);
        Tell(fair, template.prepareMsg);
    }

    static void Advance(TownActivityData fair)
    {
        if (!fair.IsOpen)
        {
            if (Month < fair.startRound) return;
            // The phase comes first, since IsOpen depends on it and the steps below deal with an
            // open fair.
            fair.phase = TownActivityPhase.Active;
            Tell(fair, fair.startMsg);
            Gather(fair);
            WorldActivity.RegisterInteraction(fair);
            return;
        }
        // Not reached in the opening month, which returns above. The last month still has its
        // crowd before the guests are released.
        ActivityCrowd.Mill(fair);
        fair.UpdateRoundLeft(Month);
        if (Month < fair.endRound) return;
        ActivityCrowd.Release(fair);
        WorldActivity.UnregisterInteraction(fair);
        World.nextTownActivityRoundByCity[fair.cityId] = Month + Interval();
        World.townActivities.Remove(fair);
    }

    /// <summary>Calls the people of the region.</summary>
    static void Gather(TownActivityData fair)
    {
        // Cheap tests come before the roll: free to come, same area, near enough. The number of
        // guests is read anew for each person, so those brought earlier count for the later ones.
        var draw = fair.isVillage ? villages : towns;
        var area = MapData.I[fair.targetLoc].areaName;
        foreach (var person in CharacterMgr.Instance.characters.ToArray())
        {
            if (!person.IsFreeToCome || MapData.I[person.currentPos].areaName != area) continue;
            if (Loc.Dictence(person.currentPos, fair.targetLoc) > draw.Distance) continue;
            var chance = ActivityCrowd.GetAttractChance(draw.Chance, fair.participantIds.Count, draw.Few, draw.Many);
            // NextSingle stays below 1, so at a chance of 1 everybody comes.
            if (Random.NextSingle() <= chance) ActivityCrowd.Bring(fair, person);
        }
    }

    static void Tell(TownActivityData fair, string news)
    {
        // The name is coloured after the placeholders are filled, so a text that already contains
        // it, such as startMsg, is coloured too. It must not be empty, as Replace throws on an
        // empty search text.
        news = news.Replace("{城镇}", fair.cityName).Replace("{活动}", fair.activityName)
            .Replace(fair.cityName, $"<color={TextColor.Gold}>{fair.cityName}</color>");
        MessageUI.Tell(news);
        GameData.I.AddHistory(news);
    }

    /// <summary>How far word of a fair gets, and how many people it wants to see.</summary>
    readonly record struct Draw(int Distance, float Chance, int Few, int Many);

    sealed class Templates
    {
        readonly List<TownActivityTemplate> towns = Read("城镇/城镇活动", CellData.Town), villages = Read("城镇/村庄活动", CellData.Village);

        public List<TownActivityTemplate> Of(bool isVillage) => isVillage ? villages : towns;

        static List<TownActivityTemplate> Read(string name, string place)
        {
            var usual = TownActivityTemplate.Default(place);
            // Incomplete templates are dropped, and if none is left the default stands in, so the
            // list is never empty.
            return [.. ActivityTemplate.Read(name, usual).Where(template => template.IsComplete).DefaultIfEmpty(usual)];
        }
    }
}

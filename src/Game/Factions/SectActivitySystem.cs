/*
 * Schedules, announces, opens and closes the gatherings, all driven by one call of OnRoundPass a
 * month. The state lies in the world: nextSectActivityRoundBySect has the month from which a sect
 * may announce again, and sectActivities has the gatherings announced or open. TryCreateActivity
 * adds one, and Advance carries it through its phases until it is removed and the sect's next
 * month is set. Tell spreads the news of the announcement and of the opening; the end passes
 * without any.
 */
namespace Canglan.Game.Factions;

/// <summary>
/// The gatherings of sects. Each is announced six months ahead and lasts for six; all free members come, and many others. Then the
/// sect rests for years.
/// </summary>
public static class SectActivitySystem
{
    const int PREPARE_MONTHS = 6, ACTIVE_MONTHS = 6, MIN_INTERVAL_MONTHS = 48, MAX_INTERVAL_MONTHS = 120, RetryMonths = 6;

    /// The first gatherings are spread by so many months more. In an old world they come earlier.
    const int FirstSpread = 36, OldWorld = 120, EarlierInOldWorld = 24;

    const int NON_SECT_ATTRACT_DISTANCE = 15, SECT_TARGET_MIN = 40, SECT_TARGET_MAX = 80;
    const float NON_SECT_ATTRACT_CHANCE = 0.245f;
    const string PlaceColor = TextColor.Gold;

    static WorldData World => GameData.World;
    static int Month => GameData.I.roundCount;

    /// <summary>Every month: announces, opens and ends gatherings.</summary>
    public static void OnRoundPass()
    {
        var next = World.nextSectActivityRoundBySect;
        Sect[] sects = [.. World.allSects.Where(sect => sect.sectName != WorldData.VillainSect)];
        if (next.Count == 0)
        {
            // Example: in month 10, an interval of 60 and a spread of 20 give month 90; in month
            // 130 the same draws give 130 + 60 + 20 - 24 = 186. The floor of Month + 1 matters
            // only if the constants change, as the shortest interval exceeds what is taken off.
            foreach (var sect in sects)
                next[sect.id] = Math.Max(Month + 1, Month + Interval() + Helper.Between(0, FirstSpread)
                    - (Month > OldWorld ? EarlierInOldWorld : 0));
        }
        foreach (var sect in sects)
        {
            // A sect has one gathering at a time, and an announced one counts already.
            if (World.sectActivities.Exists(gathering => gathering.sectId == sect.id)) continue;
            // Gives a month to a sect that came after the table was filled; a month already set
            // stays.
            next.TryAdd(sect.id, Month + Interval());
            if (Month >= next[sect.id]) TryCreateActivity(sect);
        }
        // Works on a copy, because Advance removes gatherings that have ended.
        foreach (var gathering in World.sectActivities.ToArray()) Advance(gathering);
    }

    static int Interval() => Helper.Between(MIN_INTERVAL_MONTHS, MAX_INTERVAL_MONTHS);

    static void TryCreateActivity(Sect sect)
    {
        var town = World.cityDatas.Values.Where(city => city.type is CellData.Town or CellData.Village).ToArray().Random();
        if (town == null || WorldActivity.FindGround(town.loc) is not { } ground)
        {
            // Without a place to hold it, the sect waits six months instead of a whole interval.
            World.nextSectActivityRoundBySect[sect.id] = Month + RetryMonths;
            return;
        }
        var template = Host.Current.The(() => new Templates()).All.Random()!;
        // Announced in month 100, it opens in 106 and closes in 112, so 111 is its last full
        // month.
        var gathering = new SectActivityData
        {
            sectId = sect.id, sectName = sect.sectName, placeName = town.CityName, targetLoc = ground, currentPos = ground,
            activityName = template.name, encounterDetail = template.detail,
            prepareStartRound = Month, startRound = Month + PREPARE_MONTHS, endRound = Month + PREPARE_MONTHS + ACTIVE_MONTHS,
        };
        World.sectActivities.Add(gathering);
        // The names go in plain here, because Tell searches the finished text for them to colour
        // them.
        Tell(gathering, template.prepareMsg.Replace("{门派}", gathering.sectName).Replace("{地点}", gathering.placeName)
            .Replace("{活动}", gathering.activityName));
    }

    static void Advance(SectActivityData gathering)
    {
        if (!gathering.IsOpen)
        {
            // Announced gatherings only wait; nobody is called before startRound.
            if (Month < gathering.startRound) return;
            gathering.phase = SectActivityPhase.Active;
            Tell(gathering, gathering.startMsg);
            Gather(gathering);
            WorldActivity.RegisterInteraction(gathering);
            return;
        }
        gathering.UpdateRoundLeft(Month);
        if (Month < gathering.endRound)
        {
            // People are called again every month while it is open, so those who weren't free at
            // the opening can still come.
            Gather(gathering);
            ActivityCrowd.Mill(gathering);
            return;
        }
        WorldActivity.UnregisterInteraction(gathering);
        ActivityCrowd.Release(gathering);
        // The rest is counted from the closing month, so after an end in 112 the next announcement
        // comes in 160 at the earliest.
        World.nextSectActivityRoundBySect[gathering.sectId] = Month + Interval();
        World.sectActivities.Remove(gathering);
    }

    /// <summary>Calls all members, wherever they are, and people from around.</summary>
    static void Gather(SectActivityData gathering)
    {
        foreach (var member in World.GetSectById(gathering.sectId)?.allSectCharacters ?? [])
            if (member.IsFreeToCome) ActivityCrowd.Bring(gathering, member);
        foreach (var person in CharacterMgr.Instance.characters.ToArray())
        {
            // Members were called above without regard to distance or chance, so they are passed
            // over here.
            if (person.currentMenPaiID == gathering.sectId || !person.IsFreeToCome) continue;
            if (Loc.Dictence(person.currentPos, gathering.targetLoc) > NON_SECT_ATTRACT_DISTANCE) continue;
            // The count is read anew for each person, so the chance follows the size of the crowd.
            var chance = ActivityCrowd.GetAttractChance(
                NON_SECT_ATTRACT_CHANCE, gathering.participantIds.Count, SECT_TARGET_MIN, SECT_TARGET_MAX);
            if (Host.Current.Random.NextSingle() <= chance) ActivityCrowd.Bring(gathering, person);
        }
    }

    static void Tell(SectActivityData gathering, string news)
    {
        // Neither name may be empty, since Replace throws on an empty search text.
        news = news.Replace(gathering.sectName, $"<color={BehaviorMgr.COLOR_SECT}>{gathering.sectName}</color>")
            .Replace(gathering.placeName, $"<color={PlaceColor}>{gathering.placeName}</color>");
        MessageUI.Tell(news);
        GameData.I.AddHistory(news);
    }

    sealed class Templates
    {
        public readonly List<ActivityTemplate> All;

        public Templates()
        {
            var usual = ActivityTemplate.Default("神秘门派");
            var details = ActivityTemplate.Read<ActivityTemplate>("门派/门派活动遭遇").ToLookup(row => row.name, row => row.detail);
            // Incomplete rows are dropped, and the default steps in when none is left, so the list
            // is never empty.
            All = [.. ActivityTemplate.Read("门派/门派活动", usual).Where(template => template.IsComplete).DefaultIfEmpty(usual)];
            // A template's own detail comes first. Otherwise the last row of that name counts, and
            // a name without rows leaves the detail empty.
            foreach (var template in All)
                if (template.detail == "") template.detail = details[template.name].LastOrDefault("");
        }
    }
}

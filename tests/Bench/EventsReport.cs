/*
 * Lets the world run for 70 years and prints a row for every five, with sects, gatherings, fairs,
 * tournaments and the time a month takes. Print passes the months and collects what it meets;
 * after the fourth row HandOver founds a sect and goes on with an heir. HeldForNothing looks each
 * month for people who are still marked as busy though no activity lists them.
 */
using System.Diagnostics;
using Canglan.Game.Characters;
using Canglan.Game.Factions;
using Canglan.Game.GameFlow;
using Canglan.Game.Martial;
using Canglan.Game.Npc;
using Canglan.Game.World;

namespace Canglan.Bench;

/// <summary>
/// The twenty years before a player founds a sect, and the first fifty of the heir: sects, gatherings, fairs and tournaments, and
/// whether anybody is still held by one that is over.
/// </summary>
static class EventsReport
{
    const int Before = 4, After = 10, Months = 60, MonthsBetweenLives = 240;

    public static void Print()
    {
        using var data = new ScratchFolder();
        using var host = data.NewHost();
        World.Make();
        Console.WriteLine("year  sects  members  own  gatherings  crowd  fairs  tournaments  held for nothing  month");
        for (var part = 1; part <= Before + After; part++)
        {
            // Collected anew for each row. An event seen in several months is kept once, so the
            // columns count events and not months.
            var (gatherings, fairs, tournaments) = (new Dictionary<SectActivityData, int>(), new HashSet<object>(), new HashSet<object>());
            var (begun, idle) = (Stopwatch.GetTimestamp(), 0);
            for (var month = 0; month < Months; month++)
            {
                Month.Pass(host);
                var world = GameData.World;
                // Overwritten each month, so the crowd is the one last seen while the gathering
                // was open.
                foreach (var gathering in world.sectActivities.Where(one => one.IsOpen))
                    gatherings[gathering] = gathering.participantIds.Count;
                fairs.UnionWith(world.townActivities.Where(fair => fair.IsOpen));
                tournaments.UnionWith(world.allAdventures.OfType<WuLinDaHuiData>());
                // The worst month of the five years, so that a short lapse shows too.
                idle = Math.Max(idle, HeldForNothing());
            }
            var sects = GameData.World.allSects;
            // DefaultIfEmpty makes the average 0 when there was no gathering, where Average alone
            // would throw.
            Console.WriteLine($"{GameData.I.roundCount / 12,4}  {sects.Count - 1,5}  {sects.Sum(sect => sect.allSectCharacters.Count),7}  "
                + $"{GameData.I.sect?.allSectCharacters.Count ?? 0,3}  "
                + $"{gatherings.Count,10}  {gatherings.Values.DefaultIfEmpty().Average(),5:0}  {fairs.Count,5}  {tournaments.Count,11}  "
                + $"{idle,16}  {Stopwatch.GetElapsedTime(begun).TotalSeconds / Months:0.000} s");
            // Comes after the row is printed, so the player's own sect first shows in the fifth.
            if (part == Before) HandOver();
        }
    }

    static void HandOver()
    {
        LifeEnd.Found("归云谷", GongFaGenerate.ALL_MENPAI_WUGONG[0], []);
        NewLife.Continue(new() { name = "传人" }, LifeEnd.Settle());
        // Only the count moves on by twenty years; those months aren't lived through, so the year
        // column jumps.
        GameData.I.roundCount += MonthsBetweenLives;
    }

    static int HeldForNothing()
    {
        // Takes in all listed activities, open or not, so people waiting for one to begin aren't
        // counted as held.
        var busy = GameData.World.sectActivities.SelectMany(one => one.participantIds)
            .Concat(GameData.World.townActivities.SelectMany(one => one.participantIds)).ToHashSet();
        // Companions and functional characters are left out, as their mark doesn't have to come
        // from an activity.
        return CharacterMgr.Instance.characters.Count(person => person.hasEvent && !busy.Contains(person.character.characterId)
            && person.companionGroupId == "" && !FunctionalCharacterHelper.IsFunctional(person.character));
    }
}

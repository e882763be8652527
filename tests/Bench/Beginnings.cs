/*
 * Simulates the early game for 40 good players, each in a newly made world, and prints how long
 * its stages take. Each player first goes through FollowTheStory, then lives month by month until
 * the awaited title is reached, and at last tries the first altar ten times. The current character
 * and the days left in the month live in the shared GameData, so the players have to run one after
 * another.
 */
using Canglan.Game.Characters;
using Canglan.Game.Exploration;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Martial;
using Canglan.Game.Missions;
using Canglan.Game.World;

namespace Canglan.Bench;

/// <summary>
/// The first years of good players. They follow the story to the old man's gift; then it has nothing for them until they are called
/// 江湖新秀. That is to take one to two years, and a third to a half of them should then win the first altar.
/// </summary>
static class Beginnings
{
    const int Players = 40, Tries = 10, ToEnter = 5;
    const string Awaited = "江湖新秀", Altar = "Level_10";

    static readonly Loc village = new(7, 5);
    static readonly int[] shown = [0, 3, 6, 9, 12, 18];

    /// <summary>
    /// Looked up at each use, because Print puts in a new character for each player.
    /// </summary>
    static PlayerCharacter Player => GameData.Player;

    public static void Print()
    {
        using var data = new ScratchFolder();
        using var host = data.NewHost();
        var scores = shown.ToDictionary(month => month, _ => new List<int>());
        List<int> gifts = [], waits = [], won = [];
        for (var i = 0; i < Players; i++)
        {
            World.Make();
            GameData.I.playerCharacter = Fights.Newcomer();
            var player = new GoodPlayer();
            gifts.Add(FollowTheStory(player));
            var wait = 0;
            for (; !CharacterTypeMgr.Instance.IsBigger(Player.title, Awaited); wait++)
            {
                // Only the months in `shown` have a list; for others the look-up gives null and
                // nothing is added. The score is taken before the month is lived, so month 0 is
                // the state right after the story, and the length of a list tells how many were
                // still waiting.
                scores.GetValueOrDefault(wait)?.Add(Player.WuXue());
                player.LiveMonth();
            }
            waits.Add(wait);
            won.Add(Enumerable.Range(0, Tries).Count(_ => Fights.Finishes(Player, AdventureAssetMgr.Instance.Get(Altar)!)));
        }
        Console.WriteLine("of good players, the middle one (all but the quickest and the slowest tenth)");
        Console.WriteLine($"month of the old man's gift: {Spread(gifts)}\nmonths from there to {Awaited}: {Spread(waits)}");
        Console.WriteLine($"{Awaited} who win the first altar at once: {won.Average() / Tries:0 %}");
        Console.WriteLine("\nmonths after the gift  still waiting  score");
        foreach (var (month, score) in scores) Console.WriteLine($"{month,21}  {score.Count / (float)Players,13:0 %}  {Spread(score)}");
    }

    /// <summary>Up to the mission that only asks for a title. Answers the month.</summary>
    static int FollowTheStory(GoodPlayer player)
    {
        // Days are taken from currentRoundLeft by Spend, which also counts `month`; `place` is
        // where the next walk begins.
        var (month, place, steps) = (0, village, GuideSystem.Instance.Story.Steps);
        GameData.I.currentRoundLeft = GoodPlayer.Month;
        for (var step = steps["到达山中小村"]; ; step = steps[step.next.actionType])
        {
            step.gifts?.Grant();
            if (step.manualOfNext > 0) Player.AddItem(GongFaGenerate.Instance.Generate((int)step.manualOfNext, 0));
            GoodPlayer.Study();
            player.Dress();
            // Checked after the gifts, study and dressing, so that the player also takes what the
            // last step gives into the months of waiting.
            if (step.next is GuideCharacterTitle or null) return month;
            if (step.next is GuideAdventureMission den)
            {
                // Each attempt costs the way and the entering again, also after a defeat. The den
                // doesn't change `place`, so the next walk is measured from the last target.
                do Spend(Helper.Between(1, den.range) + ToEnter);
                while (!GoodPlayer.Wins(AdventureAssetMgr.Instance.Get(den.adventureID)!));
            }
            else
            {
                Spend(Loc.Dictence(place, step.next.targetLoc));
                place = step.next.targetLoc;
            }
            Player.money += step.next.missionReward;
        }

        void Spend(int days)
        {
            // With 3 days left, spending 3 leaves 0 and the month goes on; spending 4 leaves -1,
            // so a month is counted and its days are added. A long journey can turn several
            // months.
            for (GameData.I.currentRoundLeft -= days; GameData.I.currentRoundLeft < 0; month++) GameData.I.currentRoundLeft += GoodPlayer.Month;
        }
    }

    static string Spread(List<int> values)
    {
        // For 40 values these are the sorted ones at index 20, 4 and 36.
        int[] all = [.. values.Order()];
        return all.Length == 0 ? "–" : $"{all[all.Length / 2]} ({all[all.Length / 10]} – {all[all.Length * 9 / 10]})";
    }
}

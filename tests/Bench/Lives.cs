/*
 * Plays twelve chains of three lives, each chain in a new world: a founder, an heir who aims for
 * the founding score, and a successor who aims for the inheriting score. Building a Life plays it
 * through at once on the global player, so the steps of the loop must keep their order: a life
 * ends, its sect is founded or inherited, and Succeed brings in the next character. Afterwards the
 * three lists are reduced to middle values and printed.
 */
using Canglan.Game.Characters;
using Canglan.Game.Factions;
using Canglan.Game.GameFlow;
using Canglan.Stage;

namespace Canglan.Bench;

/// <summary>
/// When good players reach each title, in a first life and as heirs, and what the ends of their lives bring their sect: at once, and
/// after they have mastered all that they know. 3000 is to take 15 to 25 years.
/// </summary>
static class Lives
{
    const int Players = 12, LongestLife = 40 * 12;

    static List<CharacterTypeAsset> Ladder => CharacterTypeMgr.Instance.allTitleAssets;
    static PlayerCharacter Player => GameData.Player;

    public static void Print()
    {
        using var data = new ScratchFolder();
        using var host = data.NewHost();
        List<Life> founders = [], heirs = [], successors = [];
        for (var i = 0; i < Players; i++)
        {
            World.Make();
            GameData.I.playerCharacter = Born().SetCharacter(StartSetting.Setting);
            // The points are passed as a function because Life asks for them twice, once at the
            // score and once after mastering.
            founders.Add(new(LifeEnd.ScoreToFound, () => LifeEnd.PointsOfFounding));
            LifeEnd.Found("归云谷", "剑法", SecretTier.All[0].Offers(new()).Take(3).Select(perk => perk.id));
            Succeed();
            heirs.Add(new(LifeEnd.ScoreToFound, () => LifeEnd.PointsOfInheriting));
            LifeEnd.Inherit();
            Succeed();
            successors.Add(new(LifeEnd.ScoreToInherit, () => LifeEnd.PointsOfInheriting));
        }
        Console.WriteLine("years until half of the players reach a title (quickest – slowest)");
        Console.WriteLine("title       score  first life            heir");
        foreach (var (i, title) in Ladder.Index())
            Console.WriteLine($"{title.title}  {title.totalSource,5}  {Spread(founders, i),-20}  {Spread(heirs, i)}");
        Console.WriteLine("\npoints for the sect from the middle one of the lives, at once and with all arts mastered");
        Console.WriteLine($"a founder's: {Points(founders)}");
        Console.WriteLine($"an heir's with a score of {LifeEnd.ScoreToFound}: {Points(heirs)}");
        Console.WriteLine($"an heir's with a score of {LifeEnd.ScoreToInherit}: {Points(successors)}");
    }

    static AttributePreview Born()
    {
        var hero = new AttributePreview { name = "池修平", exp = [.. ExperienceMgr.Instance.Deal(4)] };
        for (var question = 1; question <= 5; question++) hero.answers += McqAnswers.Of(question, Host.Current.Random.Next(1, 4));
        return hero;
    }

    static void Succeed()
    {
        // As an argument, Settle runs before Continue. The parts of the sect are started
        // afterwards, for whoever is Player then; there must be a sect by that time, so Found
        // comes before the first call.
        NewLife.Continue(Born(), LifeEnd.Settle());
        foreach (var id in GameData.I.sect!.AllParts) SectCellDataMgr.Instance.GetDataByID(id)!.OnFirstStart(Player);
    }

    static string Spread(List<Life> lives, int title)
    {
        // Lives without a year for this title are left out, so the middle is that of the lives
        // that have one. Of 12 years the seventh in order is taken.
        double[] years = [.. lives.Select(life => life.Years[title]).Where(year => !double.IsNaN(year)).Order()];
        return years.Length == 0 ? "–" : $"{years[years.Length / 2],4:0.0} ({years[0]:0.0} – {years[^1]:0.0})";
    }

    static string Points(List<Life> lives)
    {
        return $"{Middle(life => life.AtOnce):0} after {Middle(life => life.Reached):0} years, "
            + $"{Middle(life => life.Mastered):0} after {Middle(life => life.End):0}";

        // Each figure is ordered by itself, so the points and the years in one line may stem from
        // different lives.
        double Middle(Func<Life, double> figure) => lives.Select(figure).Order().ElementAt(lives.Count / 2);
    }

    /// <summary>One life: up to a score, and on until every art is mastered.</summary>
    sealed class Life
    {
        public Life(int score, Func<int> points)
        {
            var (player, month) = (new GoodPlayer(), 0);
            // Both loops share the month, so 480 months bound the whole life, and a score not
            // reached by then leaves no time for mastering.
            for (; month < LongestLife && Player.WuXue() < score; month++)
            {
                player.LiveMonth();
                // Lower titles that were skipped within a month are filled in too. The current
                // month isn't counted yet: a title gained in the 24th gets 23 / 12 = 1.9, while a
                // score met in that month gives 2.0 for Reached.
                for (var title = 0; title <= GoodPlayer.Title; title++)
                    if (double.IsNaN(Years[title])) Years[title] = month / 12.0;
            }
            (AtOnce, Reached) = (points(), month / 12.0);
            for (; month < LongestLife && Player.learnedGongFaDatas.Exists(art => !art.IsDne); month++)
                player.LiveMonth(learns: false);
            (Mastered, End) = (points(), month / 12.0);
        }

        /// <summary>After how many each title was reached.</summary>
        public double[] Years { get; } = [.. Ladder.Select(_ => double.NaN)];
        public int AtOnce { get; }
        public int Mastered { get; }
        public double Reached { get; }
        public double End { get; }
    }
}

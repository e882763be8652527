using Canglan.Game.Characters;
using Canglan.Game.Combat;
using Canglan.Game.Factions;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;

namespace Canglan.Bench;

/// <summary>
/// How many more fights of a hundred the secrets of a sect win for its members, against people of their own title. The same people
/// meet each time, so that chance hardly blurs the difference.
/// </summary>
static class Secrets
{
    const int Times = 4000;

    /// Whoever has bought some has mostly come so far.
    static readonly int[] titles = [5, 6, 7, 8];

    static readonly Sect sect = new() { id = "secrets", sectName = "听雨阁" };

    public static void Print()
    {
        GameData.World.allSects.Add(sect);
        GameData.World.RefreshSect();
        var equals = Meetings();
        var without = Wins(equals, []);
        Console.WriteLine($"\nThe worth of secrets: fights won of a hundred, {without:0.0} without any");
        List<string> best = [];
        foreach (var tier in SecretTier.All.Skip(1))
        {
            var (perks, grade) = (SectCellDataMgr.Instance.sectByRaritys[tier.Grade], Localization.GetStr($"{tier.Grade}"));
            var worth = perks.ToDictionary(perk => perk.id, perk => Wins(equals, [perk.id]) - without);
            foreach (var (name, more) in worth) Console.WriteLine($"{grade}  {name}  {more,5:+0.0;-0.0}");
            best.AddRange(worth.OrderByDescending(perk => perk.Value).Take(tier.Most).Select(perk => perk.Key));
        }
        var betters = Meetings(above: 1);
        Console.WriteLine("the best of all storeys, against people one title above: "
            + $"{Wins(betters, best):0.0}, without any {Wins(betters, []):0.0}");
    }

    static (PlayerCharacter Hero, Character Opponent)[] Meetings(int above = 0) => [.. Enumerable.Range(0, Times).Select(i =>
    {
        var title = titles[i % titles.Length];
        var hero = Fights.Hero(title);
        hero.menPaiID = sect.id;
        return (hero, CharacterMgr.Instance.GenerateCharacter(title + 1 + above));
    })];

    static double Wins((PlayerCharacter Hero, Character Opponent)[] meetings, IReadOnlyCollection<string> perks)
    {
        sect.part_04 = [.. perks.Where(id => SectCellDataMgr.Instance.GetDataByID(id)!.rarity == Rarity.Yipin)];
        sect.part_02 = [.. perks.Except(sect.part_04)];
        return 100.0 * meetings.Count(meeting => Fights.Duel(meeting.Hero, meeting.Opponent, CombatType.Character).isPlayerWin) / Times;
    }
}

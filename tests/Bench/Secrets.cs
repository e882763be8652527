using Canglan.Game.Characters;
using Canglan.Game.Combat;
using Canglan.Game.Factions;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;

namespace Canglan.Bench;

/// <summary>How many more fights of a hundred the secrets of a sect win for its members, against people of their own title.</summary>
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
        var without = Wins([]);
        Console.WriteLine($"\nThe worth of secrets: fights won of a hundred, {without:0.0} without any");
        List<string> best = [];
        foreach (var tier in SecretTier.All.Skip(1))
        {
            var (perks, grade) = (SectCellDataMgr.Instance.sectByRaritys[tier.Grade], Localization.GetStr($"{tier.Grade}"));
            var worth = perks.ToDictionary(perk => perk.id, perk => Wins([perk.id]) - without);
            foreach (var (name, more) in worth) Console.WriteLine($"{grade}  {name}  {more,5:+0.0;-0.0}");
            best.AddRange(worth.OrderByDescending(perk => perk.Value).Take(tier.Most).Select(perk => perk.Key));
        }
        Console.WriteLine("the best of all storeys, against people one title above: "
            + $"{Wins(best, above: 1):0.0}, without any {Wins([], above: 1):0.0}");
    }

    static double Wins(IReadOnlyCollection<string> perks, int above = 0)
    {
        sect.part_04 = [.. perks.Where(id => SectCellDataMgr.Instance.GetDataByID(id)!.rarity == Rarity.Yipin)];
        sect.part_02 = [.. perks.Except(sect.part_04)];
        var won = 0;
        for (var i = 0; i < Times; i++)
        {
            var title = titles[i % titles.Length];
            var hero = Fights.Hero(title);
            hero.menPaiID = sect.id;
            if (Fights.Duel(hero, CharacterMgr.Instance.GenerateCharacter(title + 1 + above), CombatType.Character).isPlayerWin) won++;
        }
        return 100.0 * won / Times;
    }
}

using Canglan.Game.Characters;
using Canglan.Game.Combat;
using Canglan.Game.Exploration;
using Canglan.Game.Factions;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.World;
using Canglan.Stage;

namespace Canglan.Bench;

/// <summary>
/// When good players reach each title, in a first life and as heirs, and what its end brings their sect. They go on an
/// adventure a month, learn what they find there, study the rest, and have time for other things. 3000 is to take 15 to 25 years.
/// </summary>
static class Lives
{
    const int Players = 12, LongestLife = 40 * 12, MostAdventures = 2;

    /// In days, of which an adventure takes some to get there.
    const int Month = 30, Journey = 8;

    static List<CharacterTypeAsset> Ladder => CharacterTypeMgr.Instance.allTitleAssets;
    static PlayerCharacter Player => GameData.Player;

    public static void Print()
    {
        using var data = new ScratchFolder();
        using var host = data.NewHost();
        var (first, second) = (new List<double[]>(), new List<double[]>());
        List<int> founders = [], heads = [];
        for (var i = 0; i < Players; i++)
        {
            World.Make();
            GameData.I.playerCharacter = Born().SetCharacter(StartSetting.Setting);
            first.Add(Live());
            var perks = SecretTier.All[0].Offers(new()).Take(3).Select(perk => perk.id);
            LifeEnd.Found("归云谷", "剑法", perks);
            founders.Add(GameData.I.sect!.legacyPoint);
            NewLife.Continue(Born(), LifeEnd.Settle());
            foreach (var id in GameData.I.sect.AllParts) SectCellDataMgr.Instance.GetDataByID(id)!.OnFirstStart(Player);
            second.Add(Live());
            heads.Add(LifeEnd.PointsOfInheriting);
        }
        Console.WriteLine("years until half of the players reach a title (quickest – slowest)");
        Console.WriteLine("title       score  first life            heir");
        foreach (var (i, title) in Ladder.Index())
            Console.WriteLine($"{title.title}  {title.totalSource,5}  {Spread(first, i),-20}  {Spread(second, i)}");
        Console.WriteLine("points for the sect from a life that ends with a score of 3000");
        Console.WriteLine($"a founder's: {founders.Min()} – {founders.Max()}, an heir's: {heads.Min()} – {heads.Max()}");
    }

    static GongFaData? Unmastered => Player.learnedGongFaDatas.Where(art => !art.IsDne).MaxBy(art => art.rarity);

    static AttributePreview Born()
    {
        var hero = new AttributePreview { name = "池修平", exp = [.. ExperienceMgr.Instance.Deal(4)] };
        for (var question = 1; question <= 5; question++) hero.answers += McqAnswers.Of(question, Host.Current.Random.Next(1, 4));
        return hero;
    }

    /// <summary>The years that each title has taken, until the player could found a sect.</summary>
    static double[] Live()
    {
        var years = Ladder.Select(_ => double.NaN).ToArray();
        for (var month = 0; month < LongestLife && Player.WuXue() < LifeEnd.ScoreToFound; month++)
        {
            GameData.I.currentRoundLeft = Month;
            for (var left = Host.Current.Random.Next(MostAdventures + 1); left > 0; left--) Venture();
            Study();
            for (var title = 0; title <= Title; title++)
                if (double.IsNaN(years[title])) years[title] = month / 12.0;
        }
        return years;
    }

    static int Title => CharacterTypeMgr.Instance.GetIndex(CharacterTypeMgr.Instance.GetTitle(Player.WuXue()));

    /// <summary>Somebody of the player's title who knows how to train fights for them.</summary>
    static void Venture()
    {
        PlayerManager.Instance.RoundLefe -= Journey;
        var fighter = Fights.Hero(Title);
        var adventure = LevelByAdventure.Instance.GetAdventures(Ladder[Title].title).Random()!;
        var last = adventure.allEnemyCountByRounds.Count - 1;
        for (var round = 0; round <= last; round++)
        {
            if (round > 0 && round < last && Helper.GetChance(50))
            {
                FindSomething();
                continue;
            }
            var enemies = adventure.GetEnemy(round);
            fighter.shangBingRate.Clear();
            var fight = Fights.Meet(fighter, enemies, CombatType.Adventure);
            Player.AddLiLian(2 * fight.currentData.combatAttributes.Values.Sum());
            if (!fight.isPlayerWin) return;
            var loot = CharacterMgr.Instance.GenerateAdventureReward(enemies[0], adventure.streath, enemies.Count);
            Player.allMiji.AddRange(loot.mijirewards);
        }
        Player.AddLiLian(2 * AdventureReward.CalculateLilianReward(adventure));
        Player.OnGianJiYiExp(JiYiData.XUESHI, 1.5f * MathF.Pow(adventure.streath, 0.6f));
        for (var card = 0; card < 3; card++)
            Player.allMiji.Add(GongFaGenerate.Instance.Generate((int)(0.5f * MathF.Pow(adventure.streath, 0.55f)), 0));
        Player.money += PriceMgr.GetPrice(Player.allMiji[^1]) / 3;      // as the economy has it
    }

    /// <summary>In the middle of an adventure there is often a way around a fight.</summary>
    static void FindSomething()
    {
        var skills = JiyiAssetMgr.Instance.allJiYis;
        if (Helper.GetChance(50)) Player.AddLiLian(GameData.I.LiLianAmount);
        else if (Host.Current.Random.Next(skills.Count) < 2)       // two of them are offered
            Player.OnGianJiYiExp(JiYiData.NEIXIU, AdventureCell.GetJiYiExpBase(Ladder[Title].rarity));
    }

    /// <summary>The best manuals are learned, in place of lesser arts if need be; the others are read for what they teach.</summary>
    static void Study()
    {
        foreach (var manual in Player.allMiji.OrderByDescending(manual => manual.gongFaData.rarity).ToArray())
        {
            if (PlayerManager.Instance.RoundLefe < GongFaTraining.DaysToLearn) break;
            Player.Refresh();
            var least = Player.learnedGongFaDatas.MinBy(art => art.rarity);
            var art = manual.gongFaData;
            if (!GongFaTraining.HasZiZhiFor(art) && least?.rarity < art.rarity) GongFaTraining.Abolish(least);
            if (!GongFaTraining.HasZiZhiFor(art)) continue;
            GongFaTraining.Learn(manual);
            PlayerManager.Instance.RoundLefe -= GongFaTraining.DaysToLearn;
        }
        var cheap = Player.allMiji.OrderBy(manual => manual.gongFaData.rarity).Take(ReadBook.MaxReadCount).ToList();
        while (ReadBook.TryRead(cheap) != null && cheap.Count > 0) cheap.RemoveAt(cheap.Count - 1);
        while (Unmastered is { } next && GongFaTraining.HasEnoughLiLian(next)) GongFaTraining.Train(next);
        var best = Player.learnedGongFaDatas.OfType<WuGongData>().OrderByDescending(art => (art.rarity, art.Level)).ToArray();
        foreach (var (i, art) in best.Index()) art.equip = i < GongFaTraining.MostEquipped;
    }

    static string Spread(List<double[]> lives, int title)
    {
        double[] years = [.. lives.Select(life => life[title]).Where(year => !double.IsNaN(year)).Order()];
        return years.Length == 0 ? "–" : $"{years[years.Length / 2],4:0.0} ({years[0]:0.0} – {years[^1]:0.0})";
    }
}

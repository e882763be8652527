using Canglan.Game.Characters;
using Canglan.Game.Combat;
using Canglan.Game.Exploration;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.Missions;
using Canglan.Game.World;
using Canglan.Stage;

namespace Canglan.Bench;

/// <summary>
/// How a sensible player spends his months: an adventure or two that he can win, manuals for what they bring in, and in between
/// errands, mazes and a trade. The rules of the game decide what comes of it.
/// </summary>
sealed class GoodPlayer
{
    const int MostAdventures = 2, Towns = 3;

    /// In days. An adventure takes some to get there.
    public const int Month = 30;
    const int Journey = 8, Errand = 10;

    readonly Action[] pastimes = [Explore, RunErrand, Work];

    /// The title on the ladder whose adventures he dares, and that of his gear.
    int dares, wears = -1;

    static List<CharacterTypeAsset> Ladder => CharacterTypeMgr.Instance.allTitleAssets;
    static PlayerCharacter Player => GameData.Player;

    /// <summary>The place of the player's title on the ladder.</summary>
    public static int Title => CharacterTypeMgr.Instance.GetIndex(CharacterTypeMgr.Instance.GetTitle(Player.WuXue()));

    static int DaysLeft
    {
        get => (int)PlayerManager.Instance.RoundLefe;
        set => PlayerManager.Instance.RoundLefe = value;
    }

    /// <param name="learns">Else he only masters what he knows.</param>
    public void LiveMonth(bool learns = true)
    {
        GameData.I.currentRoundLeft = Month;
        for (var left = Host.Current.Random.Next(MostAdventures + 1); left > 0; left--) Venture();
        Study(learns);
        while (DaysLeft >= Errand) pastimes.Random()!();
    }

    public static void Study(bool learns = true)
    {
        VisitTown();
        if (learns) Learn();
        Read();
        Train();
    }

    /// <summary>After a defeat he tries something easier, after a victory something harder.</summary>
    void Venture()
    {
        DaysLeft -= Journey;
        Dress();
        dares = Math.Clamp(dares, Math.Max(0, Title - 2), Math.Min(Title + 1, Ladder.Count - 1));
        var adventure = LevelByAdventure.Instance.GetAdventures(Ladder[dares].title).Random()!;
        if (Wins(adventure)) dares++;
        else dares--;
    }

    public static bool Wins(Adventure adventure)
    {
        var last = adventure.allEnemyCountByRounds.Count - 1;
        for (var round = 0; round <= last; round++)
        {
            if (round > 0 && round < last && Helper.GetChance(50))      // there is often a way around a fight
            {
                FindSomething();
                continue;
            }
            var enemies = adventure.GetEnemy(round);
            Player.shangBingRate.Clear();
            var fight = Fights.Meet(Player, enemies, CombatType.Adventure);
            Player.AddLiLian(2 * fight.currentData.combatAttributes.Values.Sum());
            if (!fight.isPlayerWin) return false;
            Take(CharacterMgr.Instance.GenerateAdventureReward(enemies[0], adventure.streath, enemies.Count));
        }
        Player.AddLiLian(2 * AdventureReward.CalculateLilianReward(adventure));
        Player.OnGianJiYiExp(JiYiData.XUESHI, 1.5f * MathF.Pow(adventure.streath, 0.6f));
        for (var card = 0; card < 3; card++)
            Player.allMiji.Add(GongFaGenerate.Instance.Generate((int)(0.5f * MathF.Pow(adventure.streath, 0.55f)), 0));
        return true;
    }

    static void Take(RewardData loot)
    {
        foreach (var stack in loot.itemRewards) Player.AddItem(stack.id, stack.amount);
        Player.equiomentData.AddRange(loot.datasRewards);
        Player.allMiji.AddRange(loot.mijirewards);
    }

    static void FindSomething()
    {
        var skills = JiyiAssetMgr.Instance.allJiYis;
        if (Helper.GetChance(50)) Player.AddLiLian(GameData.I.LiLianAmount);
        else if (Host.Current.Random.Next(skills.Count) < 2)       // two of them are offered
            Player.OnGianJiYiExp(JiYiData.NEIXIU, AdventureCell.GetJiYiExpBase(Ladder[Title].rarity));
    }

    /// <summary>What people of his title wear.</summary>
    public void Dress()
    {
        if (wears == Title) return;
        wears = Title;
        var model = Fights.Hero(Title);
        (Player.wp, Player.head, Player.body, Player.shoe) = (model.wp, model.head, model.body, model.shoe);
        (Player.j1, Player.j2, Player.j3) = (model.j1, model.j2, model.j3);
        Player.Refresh();
    }

    static void Explore()
    {
        DaysLeft -= Errand;
        _ = new MazeVisit(AdventureAssetMgr.Instance.discoverByRarity[WorldData.GetCurrentDiscoverRariry()]);
    }

    static void RunErrand()
    {
        DaysLeft -= Errand;
        var (least, most) = new FightMissionData { currentTitle = Player.title, diffcultType = MissionDiffcultType.Easy }.LiLianRange;
        Player.AddLiLian(Helper.Between(least, most));
        Player.money += Math.Max(1500, GameData.I.LiLianAmount / 2);
    }

    /// <summary>Gathers, and makes what can be made of it.</summary>
    static void Work()
    {
        GameData.World.locGatherTime.Clear();
        foreach (var land in new[] { CellData.Forest, CellData.Mountain })
            Gathering.Gather(MapData.I.cellData.Cast<CellData>().First(cell => cell.type == land));
        Smith.MakeAll();
    }

    /// <summary>Uses what teaches something, sells the rest, and buys manuals for half of his money.</summary>
    static void VisitTown()
    {
        foreach (var book in Player.allBooks.ToArray()) BookSOManager.Instance.allBook[book.bookID].TakeInCopies();
        foreach (var (id, count) in Player.itemByCount.ToArray())
        {
            if (ItemAssetMgr.Instance.GetItem(id) is not { classType: "LiLianItem" } notes) continue;
            for (var i = 0; i < count; i++) ItemJsonUseHandler.Use(notes, tip: false);
            Player.itemByCount.Remove(id);
        }
        var town = GameData.World.allCities.Random();
        Smith.Sell(town, "物品", "装备", "菜肴", "药品");
        for (var wanted = ReadBook.MaxReadCount - Player.allMiji.Count; wanted > 0; wanted--)
        {
            var budget = Player.money / (2 * wanted);
            var manual = town.allMiJiItems.Where(manual => PriceMgr.GetPrice(manual) + ReadBook.Price([manual]) <= budget)
                .MaxBy(manual => manual.gongFaData.rarity);
            if (manual == null) break;
            Player.money -= PriceMgr.GetPrice(manual);
            town.allMiJiItems.Remove(manual);
            Player.allMiji.Add(manual);
        }
        foreach (var city in GameData.World.allCities)
            if (--city.nextRefreshCount < 1) city.Refresh();
    }

    /// <summary>The best manuals, in place of lesser arts if need be.</summary>
    static void Learn()
    {
        foreach (var manual in Player.allMiji.OrderByDescending(manual => manual.gongFaData.rarity).ToArray())
        {
            if (DaysLeft < GongFaTraining.DaysToLearn) return;
            Player.Refresh();
            var least = Player.learnedGongFaDatas.MinBy(art => art.rarity);
            var art = manual.gongFaData;
            if (!GongFaTraining.HasZiZhiFor(art) && least?.rarity < art.rarity) GongFaTraining.Abolish(least);
            if (!GongFaTraining.HasZiZhiFor(art)) continue;
            GongFaTraining.Learn(manual);
            DaysLeft -= GongFaTraining.DaysToLearn;
        }
    }

    /// <summary>The lesser manuals are read for what they teach.</summary>
    static void Read()
    {
        var cheap = Player.allMiji.OrderBy(manual => manual.gongFaData.rarity).Take(ReadBook.MaxReadCount).ToList();
        while (cheap.Count > 0 && ReadBook.TryRead(cheap) != null) cheap.RemoveAt(cheap.Count - 1);
    }

    static void Train()
    {
        while (Player.learnedGongFaDatas.Where(art => !art.IsDne).MaxBy(art => art.rarity) is { } next
            && GongFaTraining.HasEnoughLiLian(next)) GongFaTraining.Train(next);
        var best = Player.learnedGongFaDatas.OfType<WuGongData>().OrderByDescending(art => (art.rarity, art.Level)).ToArray();
        foreach (var (i, art) in best.Index()) art.equip = i < GongFaTraining.MostEquipped;
    }
}

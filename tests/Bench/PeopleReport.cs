/*
 * Plays three lives of ten years, each in a new world with its own host and data folder, and
 * prints a row for each year. In a month the player first does his deeds, then the round passes
 * and Month.Settle answers whatever the game asks, and at last his goods are sold. What people did
 * to him is read from their memories, the rest from running totals and relations in the game's
 * shared state.
 */
using Canglan.Game.Characters;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Interaction;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.Npc;
using Canglan.Game.World;
using Canglan.Stage;

namespace Canglan.Bench;

/// <summary>Ten years of three players who never leave a village: how they live with people, and people with them.</summary>
static class PeopleReport
{
    const int Years = 10, Months = 12, Talks = 3, Thefts = 3;
    /// <summary>
    /// A friend starts at exactly 15, a foe below -60, and whoever is at -50 or lower isn't robbed.
    /// Somebody at -55 is thus neither a foe nor a victim.
    /// </summary>
    const float Friend = 15, Foe = -60, Furious = -50;

    static readonly string[] goods = ["物品", "装备", "秘籍", "菜肴", "药品"];

    static List<CharacterBehavior> People => CharacterMgr.Instance.characters;

    public static void Print()
    {
        foreach (var (name, live) in new (string, Action<CityData>)[]
        {
            ("talks three times a month", _ => Talk()),
            ("steals three times a month", Steal),
            ("keeps to himself", _ => { }),
        })
        {
            using var data = new ScratchFolder();
            // Each host is made with the same seed, so the lives begin with the same dice and part
            // through what the player does.
            using var host = data.NewHost();
            World.Make();
            Crime.PutQuestion(host);
            var village = GameData.GetCity("village_yudeng");
            PlayerManager.Instance.currentPos = village.loc;
            Console.WriteLine($"\nsomebody who {name}");
            Console.WriteLine("year  friends  callers a month  gifts  foes  revenge  wanted  arrests  sold goods");
            for (var year = 1; year <= Years; year++) PrintYear(year, host, village, live);
        }
        Crime.Print();
    }

    static void PrintYear(int year, Host host, CityData village, Action<CityData> live)
    {
        // The last value is the total before the year, as with the arrests below; the row prints
        // the growth, so 1200 before and 1500 after give 300.
        var (calls, gifts, fights, sold) = (0, 0, 0, AchivementData.I.totalSellMoney);
        var arrests = GameData.I.characterEvent.mingBuCount;
        for (var month = 0; month < Months; month++)
        {
            GameData.Player.Refresh();
            live(village);
            PlayerManager.Instance.ToNewRound(tipweight: false, isPlayerControl: true);
            Month.Settle(host);
            Smith.Sell(village, goods);
            // Has to come after this round and before the next, since Deeds only sees memories of
            // the current roundCount.
            calls += Deeds(NpcMemoryActionType.Talk);
            gifts += Deeds(NpcMemoryActionType.SendGift);
            fights += Deeds(NpcMemoryActionType.Revenge);
        }
        // Friends and foes are those at the end of the year. Only callers are divided by the
        // months: 18 calls print as 1.5.
        Console.WriteLine($"{year,4}  {People.Count(person => person.character.RelationWithPlayer >= Friend),7}  "
            + $"{calls / (double)Months,15:0.0}  {gifts,5}  {People.Count(person => person.character.RelationWithPlayer < Foe),4}  {fights,7}  "
            + $"{GameData.I.characterEvent.BadFrame,6:0}  {GameData.I.characterEvent.mingBuCount - arrests,7}  {AchivementData.I.totalSellMoney - sold,10}");
    }

    static int Deeds(NpcMemoryActionType deed) => People.Sum(person => person.character.npcMemories.Count(memory =>
        memory.round == GameData.I.roundCount && memory.source == NpcMemorySourceType.Npc && memory.interactionId == (int)deed));

    static CharacterBehavior[] Neighbours() => [.. CharacterMgr.Instance.GetCurrentCellCharacter(GameData.I.currentPos)];

    /// Rather with whoever is nearly a friend.
    static void Talk()
    {
        // The neighbours are sorted anew for each talk, so whoever reaches 15 makes room for the
        // next. If nobody is below that, the talk is skipped.
        for (var i = 0; i < Talks; i++)
            if (Neighbours().Where(person => person.character.RelationWithPlayer < Friend).MaxBy(person => person.character.RelationWithPlayer)
                is { } person) TalkAction.Chat(person.character);
    }

    /// By night, from whoever would let a thief go; and sold at once. Where everybody hates him he can't stay.
    static void Steal(CityData village)
    {
        // He moves once a month at most; if nobody can be robbed there either, the loop below
        // returns at once.
        if (!Neighbours().Any(MayBeRobbed)) PlayerManager.Instance.currentPos = GameData.World.allCities.Random()!.loc;
        for (var i = 0; i < Thefts; i++)
        {
            if (Neighbours().Where(MayBeRobbed).MaxBy(person => person.character.RelationWithPlayer) is not { } victim) return;
            // A victim with nothing to offer still uses up one of the month's tries.
            if (new StealPreview(victim).GetOrCreate() is not { Count: > 0 } offered) continue;
            var chance = StealChance.Calculate(victim.character);
            // The arc runs from 0 to chance, and the stop lies up to 6.7 around its middle. With a
            // chance of 10 it falls between -1.7 and 11.7 and may miss on both sides; from 14 on
            // it can't miss.
            var stop = StopTheWheel(chance);
            var isSuccess = stop >= 0 && stop < chance;
            // The silent part lies at the beginning of the arc, so a late stop may succeed and
            // still be noticed.
            var isSilent = isSuccess && stop < StealChance.CalculateSilentStealChance(victim.character, chance);
            _ = new Theft(victim, new(isSuccess, isSilent), offered.MaxBy(Price)!);
            Smith.Sell(village, goods);
        }
    }

    static bool MayBeRobbed(CharacterBehavior person) =>
        person.character.RelationWithPlayer > Furious && !FunctionalCharacterHelper.IsStealForbidden(person.character);

    /// He aims at the middle of the arc, and is a tenth of a second early or late at the most. In hundredths of a turn.
    static float StopTheWheel(int arc) => arc / 2f + 6.7f * (Host.Current.Random.NextSingle() + Host.Current.Random.NextSingle() - 1);

    /// <summary>
    /// Serves to rank the loot. A stack is priced with its whole amount, and a thing of another
    /// kind is taken only if nothing offered is worth more than 0.
    /// </summary>
    static int Price(ViewData thing) => thing.obj switch
    {
        EquiomentData piece => new Ware(piece).SellPrice(),
        MiJiItem manual => new Ware(manual).SellPrice(),
        ItemByAmount stack => new Ware(stack.id, stack.amount).SellPrice(stack.amount),
        _ => 0,
    };
}

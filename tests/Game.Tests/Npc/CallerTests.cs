/*
 * Checks the actions by which people seek out the player to talk, give or take revenge, and those
 * by which they join or found a sect. Start runs one action for one person; when it succeeds, a
 * call lands in the roundActions of PlayerManager, and PassMonth plays it out. An attempt may come
 * to nothing, so tests repeat it until something is queued or Tries is used up. The constructor
 * runs after Meadow's, so it places the player in the world that Meadow has just made.
 */
using Canglan.Game.Combat;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.Npc;

namespace Canglan.Game.Tests.Npc;

public class CallerTests : Meadow
{
    const int Tries = 400;

    public CallerTests()
    {
        GameData.I.currentPos = Between;
        GameData.Player.Init();
        GameData.Player.Statu.FirstInitHp();
    }

    static List<CAvtions> Queue => PlayerManager.Instance.roundActions;

    /// <summary>
    /// The rows pin each limit from both sides: talk begins at a relation of exactly 15, while a
    /// gift needs more than 50 and a fight less than -60. Distance 10 is near enough for all three,
    /// 11 for none.
    /// </summary>
    [Theory]
    [InlineData(CAvtions.Talk, 15, 10, true)]
    [InlineData(CAvtions.Talk, 14.9, 10, false)]
    [InlineData(CAvtions.Talk, 15, 11, false)]
    [InlineData(CAvtions.Gift, 50.5, 10, true)]
    [InlineData(CAvtions.Gift, 50, 10, false)]
    [InlineData(CAvtions.Gift, 60, 11, false)]
    [InlineData(CAvtions.Fight, -60.5, 10, true)]
    [InlineData(CAvtions.Fight, -60, 10, false)]
    [InlineData(CAvtions.Fight, -70, 11, false)]
    public void FriendsAndFoesCallWhenTheyAreNear(string wish, float relation, int distance, bool comes)
    {
        var person = Put("caller", new(Between.x + distance, Between.y));
        person.character.Statu.currrentHpRate = 1;
        // Each attempt starts from the same state. Without the reset a first success would spoil
        // later attempts, because a gift, for instance, lowers the relation by 20 and sets
        // sendGift to 12.
        for (var i = 0; i < Tries; i++)
        {
            (person.sendGift, person.recentRevange, person.character.relationWithPlayer) = (0, 0, relation);
            person.currentPos = new(Between.x + distance, Between.y);
            (CharacterBehavior.hasGift, CharacterBehavior.hasFightPlayer) = (false, false);
            Start(wish, person);
        }

        Assert.Equal(comes, Queue.Count > 0);
        Assert.All(Queue, call => Assert.Equal(wish, call.type));
    }

    [Fact]
    public void WhoeverCallsFindsThePlayerWhoHasTravelledOn()
    {
        var friend = Put("friend", Between);
        friend.character.relationWithPlayer = 20;
        while (Queue.Count == 0) Start(CAvtions.Talk, friend);
        // The player moves on after the call is queued, so the friend has to turn up at the new
        // place and not where the call was made.
        GameData.I.currentPos = West;

        PassMonth();

        Assert.Equal(West, friend.currentPos);
        Assert.Contains(friend, PlayerManager.Instance.currentCellCharacter);
    }

    [Fact]
    public void AGiftIsPaidForAndGivenOnce()
    {
        var friend = Put("friend", Between);
        friend.character.relationWithPlayer = 55;
        while (Queue.Count == 0) Start(CAvtions.Gift, friend);

        // The price is paid when the call is queued: the relation drops from 55 to 35 and sendGift
        // becomes 12, while the goods arrive only with the next month.
        Assert.Equal((35f, 12), (friend.character.RelationWithPlayer, friend.sendGift));
        Assert.Equal(0, Things());
        PassMonth();

        Assert.True(Things() > 0);
        Assert.True(friend.character.IsKnownToPlayer);
        Assert.Single(friend.character.npcMemories);
        Assert.Contains(GameData.I.worldHistoryDatas, line => line.content.StartsWith("收到来自friend给予的"));
        var given = Things();
        PassMonth();
        Assert.Equal(given, Things());

        // Adds up manuals, equipment and item amounts, so the test holds whichever kind of thing
        // the friend picks.
        static int Things() => GameData.Player.allMiji.Count + GameData.Player.equiomentData.Count + GameData.Player.itemByCount.Values.Sum();
    }

    [Fact]
    public void AnEnemyWhoIsScaredOffStillWaitsAYear()
    {
        var enemy = Put("enemy", Between);
        enemy.character.relationWithPlayer = -80;
        // Sixty arts make the player strong enough that the enemy backs down instead of queueing a
        // fight, yet recentRevange is still set to 12.
        GameData.Player.learnedGongFaDatas.AddRange(Enumerable.Range(0, 60).Select(_ => new LianTiData { rarity = Rarity.Yipin }));

        Start(CAvtions.Fight, enemy);

        Assert.Equal((12, 0), (enemy.recentRevange, Queue.Count));
        Assert.Contains("吓退", GameData.I.worldHistoryDatas.Single().content);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void RevengeEndsWithTheFightAndWhatFollows(bool isWon)
    {
        var enemy = Put("enemy", Between);
        var person = enemy.character;
        person.relationWithPlayer = -80;
        (person.money, enemy.hasEvent) = (10, true);
        GameData.Player.money = 1000;
        // An attempt can end with the enemy scared off and recentRevange at 12, which would hold
        // up the next one, so the counter and the health are put back before each try.
        while (Queue.Count == 0)
        {
            enemy.recentRevange = 0;
            person.Statu.currrentHpRate = 1;
            Start(CAvtions.Fight, enemy);
        }
        // Must be registered before the month passes, since the fight takes place within
        // PassMonth. An enemy left with 1 health loses to the player; otherwise the player runs
        // away as soon as the fight starts.
        CombatSystem.Instance.onStartTrigger.Add(() =>
        {
            if (isWon) CombatSystem.Instance.Fight!.enemyUnits[0].CurrentHp = 1;
            else CombatSystem.Instance.RunAway();
        });

        PassMonth();

        // A win takes the relation from -80 to -90, drives the enemy away and sets recentLose to
        // 12; running away eases it to -70 and the enemy stays. The 10 and 1000 coins add up to
        // 1010 either way, but the player's share changes only after running away.
        Assert.Equal(isWon ? -90 : -70, person.relationWithPlayer);
        Assert.Equal(isWon, enemy.currentPos != Between);
        Assert.Equal(1010, person.money + GameData.Player.money);
        Assert.Equal(isWon, GameData.Player.money == 1000);
        Assert.Equal(isWon ? 12 : 0, enemy.recentLose);
    }

    [Fact]
    public void TheDeadDoNotFleeBackOntoTheMap()
    {
        var doomed = Put("doomed", Between);
        People.OnCharacterDead(doomed);

        // Fleeing picks a new position, which must not enter someone already dead into
        // characterPos again.
        doomed.Flee();

        Assert.Empty(People.characterPos);
    }

    /// <summary>
    /// One known art brings no new ones, seven bring 3 and eight bring 6, so the novice ends with
    /// 1, 10 or 14.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(7, 3)]
    [InlineData(8, 6)]
    public void WhoeverJoinsASectLearnsItsArtsByWhatTheyKnow(int known, int learned)
    {
        GameData.World.allSects.AddRange([new() { id = "青城", sectName = "青城派", mainWuGong = "剑法" }, new() { id = "华山", sectName = "华山派", mainWuGong = "剑法" }]);
        GameData.World.RefreshSect();
        var person = Put("novice", West);
        for (var i = 0; i < known; i++) person.character.learnedGongFaDatas.Add(GongFaGenerate.Instance.GetLianTi(0, 0));

        while (person.currentMenPaiID == "") new FindingSectAction().OnActive(person);

        Assert.Equal(known + learned, person.character.learnedGongFaDatas.Count);
        // Either sect may take the novice, so the one joined is looked up by the id stored on the
        // person.
        Assert.Same(person, GameData.World.GetSectById(person.currentMenPaiID)!.allSectCharacters.Single());
    }

    [Fact]
    public void AMasterFoundsASectWhenTheWorldIsOldEnough()
    {
        var master = Put("master", West);
        for (var i = 0; i < 120; i++) master.character.learnedGongFaDatas.Add(GongFaGenerate.Instance.GetLianTi(6, 0));
        master.character.learnedGongFaDatas.Add(GongFaGenerate.Instance.GetWuGong(6, "拳法", 0));
        // At round 239 all 400 tries must found nothing. From 240 on the loop ends only once a
        // sect exists, so a founding that stayed barred would hang the test instead of failing it.
        GameData.I.roundCount = 239;
        for (var i = 0; i < Tries; i++) new WuXueJingJinAction().OnActive(master);
        Assert.Empty(GameData.World.allSects);

        GameData.I.roundCount = 240;
        while (master.currentMenPaiID == "") new WuXueJingJinAction().OnActive(master);

        var sect = Assert.Single(GameData.World.allSects);
        Assert.Equal("master", sect.currentLeaderID);
        Assert.All(master.character.learnedGongFaDatas, art => Assert.True(art is { hasSect: true, IsDne: true }));
        Assert.Equal(sect.mainWuGong, master.character.learnedGongFaDatas[^1].gongfaType);
    }

    /// <summary>
    /// Runs the action directly, without letting time pass. Any wish other than Talk or Gift
    /// becomes revenge.
    /// </summary>
    static void Start(string wish, CharacterBehavior person)
    {
        CharacterAction action = wish switch
        {
            CAvtions.Talk => new CharacterTalkAction(),
            CAvtions.Gift => new SendGiftAction(),
            _ => new RevengeAction(),
        };
        action.OnActive(person);
    }

    /// <summary>
    /// Unlike Meadow's PassMonths, this ends the player's round, which carries out the queued
    /// calls, and then advances the host so that they have run their course before the test
    /// asserts.
    /// </summary>
    void PassMonth()
    {
        PlayerManager.Instance.ToNewRound(false, true);
        Host.Advance(5);
    }
}

/*
 * Plays fights between characters made for the purpose and checks turn order, buffs, extra turns,
 * fleeing and what a finished fight leaves behind. A test makes the two sides with Player and
 * Enemy, joins them with Between and lets Play run to the end or for a number of actions. The
 * outcome is then read from the fight, from the characters, or from Told, which gives the recorded
 * events of one type in order. Sect and health are set on a character before Between, while buffs
 * go onto the fight's units between Between and Play.
 */
using Canglan.Game.Combat;
using Canglan.Game.Factions;
using Canglan.Game.GameFlow;

namespace Canglan.Game.Tests.Combat;

public class FightTests : FightTest
{
    /// <summary>
    /// Ids count within a side in the order given to Between, so enemy_1 is the one with speed 9.
    /// Player and enemy_0 tie at 5, and the tie goes to the player.
    /// </summary>
    [Fact]
    public void TheFastestActsFirstAndThePlayerBeforeEquals()
    {
        var fight = Between(Player(speed: 5), Enemy(speed: 5), Enemy(speed: 9), Enemy(speed: 1));

        Assert.Equal(["enemy_1", "player_0", "enemy_0", "enemy_2"], fight.allUnits.Select(unit => unit.id));
    }

    /// <summary>
    /// Turns run by speed 20, 10, 5, 4. Once the player has struck, enemy_1 with speed 5 would be
    /// next, yet the third turn has to be enemy_2's.
    /// </summary>
    [Fact]
    public void WhenOneFallsWhoHasActedTheNextInLineLosesTheTurn()
    {
        var fight = Between(Player(attack: 100_000, speed: 10), Enemy(hp: 1, speed: 20), Enemy(speed: 5), Enemy(speed: 4));
        Play(fight, actions: 3);

        Assert.Equal(["enemy_0", "player_0", "enemy_2"], Told<TurnBegan>().Select(turn => turn.Unit.id));
    }

    /// <summary>
    /// Defence of 100,000 brings hits down to their minimum. 300 health still runs out within the
    /// round limit and 3000 doesn't; both fights must end, but only the first is won.
    /// </summary>
    [Theory]
    [InlineData(300, true)]
    [InlineData(3000, false)]   // whoever can't win in 200 rounds gives up
    public void EvenTheWeakestEndTheirFight(int hp, bool win)
    {
        var fight = Between(Player(hp, defence: 100_000), Enemy(hp, defence: 100_000));
        Play(fight);

        Assert.Equal((false, win), (fight.isBattle, fight.isPlayerWin));
    }

    [Fact]
    public void NobodyStrikesWhoDiesOfHisOwnBleeding()
    {
        var fight = Between(Player(hp: 1, attack: 1000), Enemy());
        // Before the first action the current unit is the player. Ten points of bleeding against
        // one of health must kill before the attack of that same turn begins.
        fight.current.AddBuff(new BleedBuff(10) { roundCount = 3 });
        Play(fight);

        Assert.Empty(Told<AttackBegan>());
        Assert.False(fight.isPlayerWin);
    }

    /// <summary>
    /// Speed -1 puts the enemy second. Of the three actions the player's first passes without an
    /// attack, the enemy's follows, and the player's next one is normal again.
    /// </summary>
    [Fact]
    public void ADizzyFighterLosesOneTurn()
    {
        var fight = Between(Player(), Enemy(speed: -1));
        fight.current.AddBuff(new DizzyBuff { roundCount = 1 });
        Play(fight, actions: 3);

        Assert.Equal(["enemy_0", "player_0"], Told<AttackBegan>().Select(attack => attack.Unit.id));
    }

    [Fact]
    public void EachTargetBleedsForThreeTurnsOfItsOwn()
    {
        var fight = Between(Player(), Enemy(hp: 100_000), Enemy(hp: 100_000));
        // One buff object serves two targets. Were its three rounds counted down jointly, the
        // ticks couldn't come out as 3 and 3.
        var skill = new Skill { targetAmount = 2, buffAmount = 2, buff = new BleedBuff(10) { roundCount = 3 } };
        skill.OnAction(fight.current, fight.enemyUnits);
        // Three units for five rounds, two more than the bleeding lasts, so a tick too many would
        // show.
        Play(fight, actions: 3 * 5);

        Assert.Equal([3, 3], Told<BuffActed>().GroupBy(buff => buff.Unit).Select(ticks => ticks.Count()));
    }

    [Fact]
    public void AnArtMarksNoMoreOpponentsThanItSays()
    {
        var fight = Between(Player(), Enemy(), Enemy(), Enemy());
        var skill = new Skill { targetAmount = 3, buffAmount = 1, buff = new DizzyBuff { roundCount = 1 } };
        skill.OnAction(fight.current, fight.enemyUnits);

        Assert.Single(fight.enemyUnits, enemy => enemy.buffs.Count > 0);
    }

    [Fact]
    public void WithTheRightSectOneActsTwiceAtMostOnceARound()
    {
        // The perk works through the world's sect list, so the sect is added and refreshed before
        // a player with its id enters the fight.
        GameData.World.allSects.Add(GameData.I.sect = new Sect { id = "快", part_04 = ["唯快不破"] });
        GameData.World.RefreshSect();
        var player = Player();
        player.menPaiID = "快";
        var fight = Between(player, Enemy(hp: 1_000_000));
        Play(fight, actions: 200);

        Assert.InRange(Told<TurnBegan>().Count(turn => turn.Again), 10, 40);
        // 200 actions between two units make 100 ordinary turns for each. Extra turns come on top,
        // by chance, hence a range for them.
        Assert.Equal(100, Told<TurnBegan>().Count(turn => !turn.Again && turn.Unit == fight.current));
    }

    /// <summary>
    /// Fleeing leaves 0.7 of the health, rounded down: 5 gives 3.5, so 3 stay and 2 are lost. From
    /// 1 it would leave 0, so 1 is kept. Practice (QieCuo) costs nothing.
    /// </summary>
    [Theory]
    [InlineData(1, 1, CombatType.Character)]
    [InlineData(2, 1, CombatType.Character)]
    [InlineData(5, 3, CombatType.Character)]
    [InlineData(10, 7, CombatType.Adventure)]
    [InlineData(10, 10, CombatType.QieCuo)]
    public void RunningAwayCostsHealthButNeverLife(int hp, int left, CombatType type)
    {
        var player = Player(hp);
        var fight = Between(player, type, Enemy());

        Assert.True(fight.RunAway(out var lost));
        Assert.Equal((left, hp - left), (player.Statu.currentHp, lost));
        Assert.False(fight.RunAway(out _));
        Assert.True(fight.isRunAwayOver);
    }

    [Fact]
    public void AWonFightCantBeFledFrom()
    {
        var fight = Between(Player(attack: 1000), Enemy(hp: 1));
        Play(fight);

        Assert.False(fight.RunAway(out _));
        Assert.True(fight.isPlayerWin);
    }

    /// <summary>
    /// A beaten character is left with 1 health and an injury, but after practice has the full 1000
    /// and none.
    /// </summary>
    [Theory]
    [InlineData(CombatType.Character, 1, true)]
    [InlineData(CombatType.QieCuo, 1000, false)]
    public void OnlyPracticeLeavesNoTraces(CombatType type, int hp, bool isHurt)
    {
        var loser = Enemy();
        Play(Between(Player(attack: 100_000), type, loser));

        Assert.Equal(hp, loser.Statu.currentHp);
        Assert.Equal(isHurt, loser.shangBingRate.Count > 0);
    }

    [Fact]
    public void DeedsAreWorthTrainingPoints()
    {
        var player = Player(hp: 1000, attack: 100_000);
        // 499 of 1000 is just under half, and two opponents face one player; the expected points
        // depend on this setup.
        player.Statu.currentHp = 499;
        var fight = Between(player, Enemy(), Enemy());
        Play(fight);

        var points = fight.currentData.combatAttributes;
        Assert.Equal((1500, 500, 1500), (points["饱经风霜"], points["以少胜多"], points["速战速决"]));
        Assert.Equal((3 * 50, 9 * 50), (points["益于外功"], points["益于内功"]));
    }
}

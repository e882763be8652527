/*
 * Checks the adventures that ship with the game against the ladder of titles, and the rules that
 * work on them. The first two tests read the real content, so they fail when a data file breaks a
 * rule, while the others build their own adventure or rewards, or draw titles at random. Strength
 * is what ties things together: an adventure's strength has to fall into the range of the step
 * that lists it.
 */
using Canglan.Game.Exploration;
using Canglan.Game.Items;

namespace Canglan.Game.Tests.Exploration;

public class AdventureTests : GameTest
{
    [Fact]
    public void WhateverStandsOnAStepOfTheLadderIsAsStrongAsItsTitle()
    {
        var ladder = Host.Content.Read<AdventureLadder>("LevelByAdventure");
        var adventures = AdventureAssetMgr.Instance.adventureById;

        Assert.Equal(Enumerable.Range(0, 11), ladder.allDatas.Select(step => step.index));
        Assert.Equal(ladder.allDatas.Select(step => step.title), ladder.ranges.Select(range => range.title));
        Assert.Equal(adventures.Keys.Order(), ladder.allDatas.SelectMany(step => step.adventures).Order());
        // The first adventure listed on a step marks its lower bound, so the order within a step
        // matters.
        Assert.All(ladder.allDatas.Zip(ladder.ranges), step =>
            Assert.Equal(step.Second.min, adventures[step.First.adventures[0]].streath));
        // Each range starts where the one before it ends, which leaves no strength without a title
        // between the steps.
        Assert.All(ladder.ranges.Zip(ladder.ranges.Skip(1)), steps => Assert.Equal(steps.First.max, steps.Second.min));
        // The way back has to agree too: looking up an adventure's strength must give the title of
        // the step that lists it.
        Assert.All(ladder.allDatas, step => Assert.All(step.adventures, id =>
            Assert.Equal(step.title, LevelByAdventure.Instance.GetTitleByStreath(adventures[id].streath))));
    }

    [Fact]
    public void EveryAdventureCanBePlayed()
    {
        var adventures = AdventureAssetMgr.Instance.adventureById;

        // The story leads to these.
        Assert.All([0, 1, 7, 10, 11, 13, 14], level => Assert.Contains($"Level_{level}", adventures.Keys));
        Assert.All(adventures.Values, adventure =>
        {
            Assert.InRange(adventure.allEnemyCountByRounds.Count, 2, 8);
            Assert.All(adventure.allEnemyCountByRounds, round => Assert.InRange(round.enemtCount, 1, 3));
            Assert.NotEmpty(adventure.normalEnemyName);
            Assert.NotEmpty(adventure.bossEnemyName);
            Assert.True(adventure.bossStreath >= adventure.streath);
        });
    }

    [Fact]
    public void TheBossLeadsTheLastRound()
    {
        // With a single name for each kind of enemy nothing is left to chance, so names and health
        // can be compared exactly.
        var adventure = new Adventure
        {
            streath = 1, bossStreath = 10,
            normalEnemyName = ["小贼"], bossEnemyName = ["贼头"],
            allEnemyCountByRounds = [new() { enemtCount = 1 }, new() { enemtCount = 2 }],
        };

        Assert.Equal([("小贼", 280)], Met(0));
        // The boss counts towards the two enemies of the round, so only one ordinary enemy stands
        // beside him.
        Assert.Equal([("贼头", 4541), ("小贼", 280)], Met(1));

        IEnumerable<(string, int)> Met(int round) =>
            adventure.GetEnemy(round).Select(enemy => (enemy.cNamhe, enemy.Statu.hpLimit));
    }

    [Theory]
    [InlineData("习武布衣", "习武布衣", "初学弟子")]
    [InlineData("门派长老", "门派内传", "一代大师")]
    [InlineData("在世传奇", "逍遥神龙", "在世传奇")]
    public void ANearbyTitleIsAtMostOneStepAway(string title, string lowest, string highest)
    {
        var ladder = LevelByAdventure.Instance;
        // Titles are turned into their index so that Min and Max follow the ladder. With 500 draws
        // it is very unlikely that a neighbouring step never comes up. On the lowest and highest
        // rows the range is cut off at the title itself.
        int[] drawn = [.. Enumerable.Range(0, 500).Select(_ => ladder.GetIndex(ladder.GetRandomTiTle_1(title)))];

        Assert.Equal((lowest, highest), (ladder.GetTitle(drawn.Min()), ladder.GetTitle(drawn.Max())));
    }

    [Fact]
    public void AddedRewardsPutStacksTogetherAndStayAsTheyWere()
    {
        var (b, c) = (new RewardData(), new RewardData());
        b.AddItem("p", 1);
        b.AddItem("q", 2);
        c.AddItem("q", 3);
        c.AddItem("r", 1);
        b.datasRewards.Add(new HorseData { nAme = "first" });
        c.datasRewards.Add(new HorseData { nAme = "second" });

        var sum = b + c;

        // The stacks of the right side come first, with 2 + 3 = 5 of "q", followed by what only
        // the left side has. The pieces below keep left before right.
        Assert.Equal(["q5", "r1", "p1"], Stacks(sum));
        // The sum must not write into the stacks of its operands, so "q" is still 2 here.
        Assert.Equal(["p1", "q2"], Stacks(b));
        Assert.Equal(["first", "second"], sum.datasRewards.Select(piece => piece.nAme));

        static IEnumerable<string> Stacks(RewardData reward) => reward.itemRewards.Select(stack => stack.id + stack.amount);
    }
}

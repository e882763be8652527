/*
 * Checks two detectors on fixed samples: WordsWatch.IsOdd, which must flag unfilled placeholders,
 * empty titles, NaN and raw identifiers but pass ordinary text, and Likeness.Differences, which
 * must descend through nested lists.
 */
using Canglan.Game.GameFlow;
using Canglan.Game.Martial;
using Canglan.Play;

namespace Canglan.Game.Tests.GameFlow;

/// <summary>What the play tool looks for while somebody clicks at random.</summary>
public class RestlessHandsTests
{
    [Theory]
    [InlineData("还差{0}文", true)]
    [InlineData("《》已读完", true)]
    [InlineData("成功率NaN%", true)]
    [InlineData("mission_reward", true)]
    [InlineData("渔灯村，余 30 天", false)]
    [InlineData("x 1", false)]
    public void WordsThatAreForNoPlayerAreKnown(string text, bool isOdd) => Assert.Equal(isOdd, WordsWatch.IsOdd(text));

    [Fact]
    public void WhatASaveHasLostIsFoundInItsDepth()
    {
        Assert.Empty(Likeness.Differences(Hero(skill: 3), Hero(skill: 3)));
        // A difference reads as member path, first argument's value, slash, second argument's
        // value.
        Assert.Equal([".playerCharacter.learnedGongFaDatas[0].Level: 3 / 4"], Likeness.Differences(Hero(skill: 3), Hero(skill: 4)));

        static GameData Hero(int skill) =>
            new() { playerCharacter = { learnedGongFaDatas = [new LianTiData { Level = skill }] } };
    }
}

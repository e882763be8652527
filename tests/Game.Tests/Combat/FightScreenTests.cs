using Canglan.Game.Characters;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Combat;

public class FightScreenTests : FightScene
{
    [Fact]
    public void AFightIsSeenToItsEndAndTheScreenGoes()
    {
        Begin(Face(FightTest.Player(attack: 900), "女_07", "沈清和"),
            Face(FightTest.Enemy(attack: 200), "男B_03", "莫三更"), Face(FightTest.Enemy(), "女B_02", "冯七娘"));
        Player.Wait(1.5);
        Picture("fight-first-words");
        Player.Wait(4.6);
        Picture("fight-blow");
        Assert.Empty(Ends);
        Player.Wait(60);

        Assert.Equal(["won"], Ends);
        Assert.False(Screen.IsActive);
    }

    /// <summary>All that real people wear and know happens in some fight: a screen that can't show it logs an error.</summary>
    [Fact]
    public void WhateverPeopleCanDoCanBeSeen()
    {
        Host.Preferences.Set("加速", 5);
        for (var fights = 1; fights <= 3; fights++)
        {
            var player = Somebody<PlayerCharacter>(6, "女_07");
            (player.characterId, player.cNamhe) = (Character.CHRARCTER_ID, "一个名字长得让人喘不过气来的江湖人物");
            Character[] crowd = [.. Enumerable.Range(1, 5).Select(i => Somebody<Character>(4, $"男_0{i}"))];
            Begin(player, crowd);
            Player.Wait(2);
            Picture($"fight-crowd-{fights}");
            for (var seconds = 0; Ends.Count < fights && seconds < 600; seconds++) Host.Advance(1);
            Assert.Equal(fights, Ends.Count);
        }
    }

    [Fact]
    public void AFastFightStaysFastAndTheRestOfTheGameDoesNot()
    {
        Begin(FightTest.Player(attack: 100_000), FightTest.Enemy());
        Player.Wait(0.1);
        Player.Press(Key.Tab);
        Assert.Equal(3, Host.Clock.Scale);
        Player.Wait(15);
        Assert.Equal((1, 1), (Ends.Count, Host.Clock.Scale));

        Begin(FightTest.Player(), FightTest.Enemy());
        Assert.Equal(3, Host.Clock.Scale);
    }

    [Fact]
    public void TheWorldBelowAFightCantBeTouched()
    {
        Begin(FightTest.Player(), FightTest.Enemy());
        Player.Wait(1);
        Assert.Contains(Host.Input.ControlAt(new(960, 540)), Screen.Subtree());
    }

    [Fact]
    public void TimeStandsStillWhileThePlayerThinksOfFleeing()
    {
        Begin(FightTest.Player(), FightTest.Enemy());
        Player.Wait(6);
        Player.Press(Key.Q);
        var time = Host.Clock.Time;
        Player.Wait(5);
        Picture("fight-run-away");
        Assert.Equal(time, Host.Clock.Time);

        Player.Press(Key.Escape);
        Player.Wait(1);
        Assert.True(Host.Clock.Time > time);

        Player.Press(Key.Q);
        Player.Click("逃跑");
        Player.Wait(4);
        Assert.Equal(["lost"], Ends);
    }
}

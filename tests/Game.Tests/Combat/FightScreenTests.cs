/*
 * Watches fights on the FightScreen and works its keys: Tab for speed, Q for the question about
 * fleeing. Begin starts a fight, Player.Wait and Host.Advance let it go on, and Ends and
 * Screen.IsActive tell when it is over. Speed and standstill both act on Host.Clock, which the
 * rest of the game shares, so the tests also check that it is given back as it was.
 */
using Canglan.Game.Characters;
using Canglan.Game.Combat;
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
        // After about six seconds the fight must still be going on, or the pictures above would
        // show nothing of it.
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
        // Gear and arts are generated anew for each fight, so three fights show more of them than
        // one.
        for (var fights = 1; fights <= 3; fights++)
        {
            if (fights > 1) Host.Screen.Resize(640, 360);   // fighters are painted faster
            var player = Somebody<PlayerCharacter>(6, "女_07");
            (player.characterId, player.cNamhe) = (Character.CHRARCTER_ID, "一个名字长得让人喘不过气来的江湖人物");
            Character[] crowd = [.. Enumerable.Range(1, 5).Select(i => Somebody<Character>(4, $"男_0{i}"))];
            Begin(player, crowd);
            Player.Wait(2);
            Picture($"fight-crowd-{fights}");
            // Stops as soon as this fight has ended. The limit of 600 keeps a fight that hangs
            // from blocking the run; the next line then fails.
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
        // The scale is back at 1 although Tab was not pressed again.
        Assert.Equal((1, 1), (Ends.Count, Host.Clock.Scale));

        Begin(FightTest.Player(), FightTest.Enemy());
        // The chosen speed is remembered and applies to the next fight from its start.
        Assert.Equal(3, Host.Clock.Scale);
    }

    [Fact]
    public void ANameIsNeverTakenForATag()
    {
        Begin(Face(FightTest.Player(), "女_07", "<b>甲"), FightTest.Enemy());
        // Given to the screen directly, since the fight itself would not reliably bring this
        // message.
        Screen.Play([new MessageAdded("由于被<b>甲[识破] +5.0%伤害")]);
        Player.Wait(0.2);

        Assert.Contains("由于被<b>甲[识破]", Player.Look());
        // A line beginning with 甲 would mean that "<b>" had been read as markup and dropped.
        Assert.DoesNotContain("\n甲", Player.Look());
    }

    [Fact]
    public void TheWorldBelowAFightCantBeTouched()
    {
        Begin(FightTest.Player(), FightTest.Enemy());
        Player.Wait(1);
        // Whatever lies under this point must belong to the screen, so a click can't reach what is
        // behind it.
        Assert.Contains(Host.Input.ControlAt(new(960, 540)), Screen.Subtree());
    }

    [Fact]
    public void TimeStandsStillWhileThePlayerThinksOfFleeing()
    {
        Begin(FightTest.Player(), FightTest.Enemy());
        Player.Wait(6);
        Player.Press(Key.Q);
        // Taken while the question is open. The wait below must not move the clock, and after
        // Escape it must run again.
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
        // Fleeing is logged in a round that has begun, not in round 0.
        Assert.Contains(BattleLogManager.RecentLogs[0].events, line => line is { roundIndex: > 0, content: "玩家选择逃跑" });
    }

    /// <summary>Whatever the player presses while the question is open, and whenever they ask it, the fight goes on or ends.</summary>
    [Fact]
    public void FleeingCanBeThoughtOfAtAnyMoment()
    {
        // Q stands here twice, so the question is opened more often than the other keys are
        // pressed.
        Key[] keys = [Key.Q, Key.Escape, Key.Space, Key.Tab, Key.Enter, Key.Q];
        for (var fights = 1; fights <= 100; fights++)
        {
            Begin(FightTest.Player(attack: 400), FightTest.Enemy());
            // The first six fights ask early, after 0.2 to 1.2 seconds; the others at a random
            // moment within twelve.
            Host.Advance(fights <= 6 ? fights * 0.2 : Host.Random.NextDouble() * 12);
            Player.Press(Key.Q);
            for (var pressed = 0; pressed < 4; pressed++)
            {
                Host.Advance(Host.Random.NextDouble() * 2);
                Player.Press(keys[Host.Random.Next(keys.Length)]);
            }
            // By now the question may be closed or the fight over, so the button may be missing.
            // Even fights try to flee, odd ones to fight on.
            if (fights % 2 == 0) Player.TryClick("逃跑");
            else Player.TryClick("再战");
            for (var seconds = 0; Ends.Count < fights && seconds < 60; seconds++)
            {
                // An open question stops the clock, and the fight would not end however long the
                // loop ran; so it is answered again each second.
                Player.TryClick("再战");
                Host.Advance(1);
            }
            Assert.True(Ends.Count == fights, Player.Look());
            Host.Advance(0.1);
            // Tab may have been pressed at any point, yet the speed must be back at 1 and the
            // screen gone before the next fight.
            Assert.Equal((1, false), (Host.Clock.Scale, Screen.IsActive));
        }
    }
}

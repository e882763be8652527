/*
 * Runs whole fights through CombatSystem and checks the order in which it tells of their start and
 * end. The class is itself the IFightScreen: Show and Hide write into seen, the same list the
 * callbacks of the fight write into, so one comparison covers the whole sequence. OnInit only sets
 * a fight going; Host.Advance lets it run. Some tests leave Screen unset and fight without a
 * picture.
 */
using Canglan.Game.Characters;
using Canglan.Game.Combat;

namespace Canglan.Game.Tests.Combat;

public class CombatSystemTests : FightTest, IFightScreen
{
    readonly List<string> seen = [];
    /// <summary>
    /// Makes Show throw, to stand for a screen that can't draw the fight.
    /// </summary>
    bool isBroken;

    [Fact]
    public void TheEndIsToldOnceAndOnlyWhenEverybodyHasGoneHome()
    {
        var (player, enemy) = (Player(attack: 100_000), Enemy());
        // The health is read inside the callback. The beaten enemy has 1 point by then, so the
        // fighters are put right before the end is told.
        Begin(player, enemy, () => seen.Add($"won, {enemy.Statu.currentHp} left"));
        Host.Advance(1);

        Assert.Equal(["won, 1 left"], seen);
        Assert.True(BattleLogManager.RecentLogs[0].playerWin);
    }

    [Fact]
    public void TheNextFightMayBeginWhereTheLastOneEnds()
    {
        var system = CombatSystem.Instance;
        system.Screen = this;
        Begin(Player(attack: 100_000), Enemy(), () => Begin(Player(attack: 100_000), Enemy(), () => seen.Add("won")));
        Host.Advance(10);

        // The first victory starts the second fight from its own callback, so the screen is shown
        // twice but hidden once, after the last.
        Assert.Equal(["show", "show", "won", "hide"], seen);
    }

    [Fact]
    public void AFightThatCannotBeShownIsFoughtAllTheSame()
    {
        (CombatSystem.Instance.Screen, isBroken) = (this, true);
        Begin(Player(attack: 100_000), Enemy(), () => seen.Add("won"));
        Host.Advance(10);

        // Hide is called although Show failed, and the failure is logged once.
        Assert.Equal(["won", "hide"], seen);
        Assert.Contains("no picture", Assert.Single(TakeErrors()).Message);
    }

    [Fact]
    public void AFightWaitsAfterTheFirstWordsForWhoeverTeaches()
    {
        var system = CombatSystem.Instance;
        // The trigger runs once the fight has started, and the fight then stands still until
        // isWaiting is cleared.
        system.onStartTrigger.Add(() => system.isWaiting = true);
        Begin(Player(attack: 100_000), Enemy(), () => seen.Add("won"));
        Host.Advance(5);
        Assert.Empty(seen);

        system.isWaiting = false;
        Host.Advance(1);
        Assert.Equal(["won"], seen);
    }

    [Fact]
    public void WhoeverRunsAwayHasLost()
    {
        var system = CombatSystem.Instance;
        // Held from the beginning, the fight can't be decided by blows, and running away must get
        // through the wait.
        system.isWaiting = true;
        system.onStartTrigger.Add(() => seen.Add($"{system.RunAway()} {system.RunAway()}"));
        system.onLoseTrigger.Add(() => seen.Add("fled"));
        system.onCombatOver = () => seen.Add("over");
        system.OnInit([Player()], [Enemy()], () => seen.Add("won"), () => seen.Add("lost"), CombatType.QieCuo, "");
        Host.Advance(5);

        // The first RunAway is accepted and the second refused. The lose triggers come before
        // onCombatOver, and the callback for the defeat is last.
        Assert.Equal(["True False", "fled", "over", "lost"], seen);
    }

    void IFightScreen.Show(Fight fight)
    {
        if (isBroken) throw new InvalidDataException("no picture");
        seen.Add("show");
    }

    /// <summary>
    /// A finished task, so the fight doesn't wait for any animation.
    /// </summary>
    Task IFightScreen.Play(IReadOnlyList<FightEvent> act) => Task.CompletedTask;
    void IFightScreen.Hide() => seen.Add("hide");

    void Begin(Character player, Character enemy, Action onWin) =>
        CombatSystem.Instance.OnInit([player], [enemy], onWin, () => seen.Add("lost"), CombatType.Character, "山地");
}

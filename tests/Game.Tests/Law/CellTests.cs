/*
 * Follows the hero through prison: the term, the ban on leaving, what waits for his release, the
 * notices and the picking of the lock. SendPlayerToPrison starts each stay, and OnEnterNewRound
 * lets a month pass and frees him when none is left. What he may do depends on this shared prison
 * data, so the tests set months, days or failures in it directly instead of playing up to them.
 */
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Interaction;
using Canglan.Game.Law;
using Canglan.Game.Martial;
using Canglan.Game.Missions;
using Canglan.Game.Tests.World;
using Canglan.Game.World;
using Canglan.Stage;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Law;

public class CellTests : TownScene
{
    [Fact]
    public void ATermPassesMonthByMonth()
    {
        // Five months are asked for, but 12 come back, the shortest term. Eleven passes leave one
        // month, and the twelfth frees him.
        Assert.Equal(12, PlayerPrisonService.SendPlayerToPrison(fixedMonths: 5));
        for (var month = 1; month < 12; month++) PlayerPrisonRoundService.OnEnterNewRound();
        Player.Wait(0.5);
        Assert.Contains("剩余：1个月", Player.Look());
        Picture("cell");

        PlayerPrisonRoundService.OnEnterNewRound();
        Player.Wait(0.5);

        Assert.DoesNotContain("剩余：", Player.Look());
        Assert.Equal("玩家刑满释放", Life.worldHistoryDatas[^1].content);
    }

    [Fact]
    public void AStoryThatLeadsToThePrisonTownWaitsForAFreeHero()
    {
        // Looked up before the arrest, from the place where he still is, so the mission leads to
        // the prison town nearest to him there.
        var prison = GameData.World.FindNearestPrisonCity(Life.currentPos)!;
        var title = new GuideCharacterTitle { title = "习武布衣" };
        Life.currentMissions.AddRange([new GuidePosion { targetLoc = prison.loc }, title]);

        PlayerPrisonService.SendPlayerToPrison();
        // He is in the very town that the first mission names, and his title may satisfy the
        // second, yet neither may end while he is a prisoner.
        PlayerManager.Instance.OnMoveInFinal();
        title.RoundPass();
        Assert.Equal(2, Life.currentMissions.Count);

        // Shortens the term to its last month. His release settles the mission about the place at
        // once, while the one about the title waits for its next month.
        Life.playerPrisonData.monthsLeft = 1;
        PlayerPrisonRoundService.OnEnterNewRound();
        Assert.Equal([title], Life.currentMissions);
        title.RoundPass();
        Assert.Empty(Life.currentMissions);
    }

    [Fact]
    public void APrisonerStaysInTheCell()
    {
        PlayerPrisonService.SendPlayerToPrison();
        Player.Wait(1);
        var cell = Life.currentPos;

        Player.Click("入城");
        Player.Wait(0.5);
        Assert.Contains("你正在服刑，无法移动", Player.Look());
        Assert.False(CityWindow.I.OpenSelf);
        // The way of moving meant for an escape has to be refused as well, not only the button.
        Assert.False(PlayerManager.Instance.TryMoveAfterEscape(1, 3));
        Assert.Equal(cell, Life.currentPos);
    }

    [Fact]
    public void NobodyIsArrestedInPrisonOrStoppedAtItsGate()
    {
        Life.characterEvent.badFrame = 20;
        // Keeps the Director busy for a second, so that the arrival at the gate and the arrest
        // both have to queue. The count of 2 makes sure of that, or the rest would prove nothing.
        Session.I.Director.Play("wait", async () => await Wait.Seconds(1));
        PlayerManager.Instance.BringTo(GameData.GetCity("city_yangxi").loc);
        PlayerManager.Instance.OnMoveInFinal();
        Session.I.Director.Play("arrest", MingBuEncounterService.StartEncounter);
        Assert.Equal(2, Session.I.Director.Waiting);

        PlayerPrisonService.SendPlayerToPrison();
        Player.Wait(2);

        // Both entries were queued while he was free and come up when he is a prisoner; they have
        // to end without a word or a lasting claim on the game.
        Assert.False(PlayerManager.Instance.IsBusy);
        Assert.False(TalkMgr.I.IsActive);
    }

    [Fact]
    public void AllNoticesOfAGreatConfiscationCanBeRead()
    {
        // A small screen, where 14 long notices cannot simply stand one above the other.
        Host.Screen.Resize(1280, 720);
        PlayerPrisonService.SendPlayerToPrison();
        string[] notices = [.. Enumerable.Range(1, 14).Select(i => $"身上携带的装备第{i}件沉星镇海玄铁重甲【赃物】被夺去了")];
        foreach (var notice in notices) MessageUI.Tell(notice);
        Player.Wait(1);
        Picture("cell-notices");
        var seen = "";
        // Gathers the text of the screen each second for 20 seconds, so a notice counts if it
        // could be read at any time, not only at the end.
        for (var second = 0; second < 20; second++)
        {
            seen += Player.Look();
            Player.Wait(1);
        }

        Assert.All(notices, notice => Assert.Contains(notice, seen));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ThePrisonerGetsOutOrLearnsSomething(bool isPicked)
    {
        PlayerPrisonService.SendPlayerToPrison();
        // One attempt costs 15 days, so 5 are left. That is too little for another, which the last
        // check uses.
        Life.currentRoundLeft = 20;
        Player.Wait(0.5);
        Player.Press(Key.Y);
        Player.Wait(0.5);
        // Frames pass until the arc covers 90 degrees, or leaves it free, depending on the outcome
        // wanted; Space then stops the wheel at that moment.
        var wheel = LockPickWindow.I.Find<LockWheel>()!;
        while (LockPickWindow.IsAngleInRange(90, wheel.ArcStart, wheel.ArcLength) != isPicked) Host.Frame();
        Player.Press(Key.Space);
        Player.Wait(4);
        Player.Press(Key.Enter);
        Player.Wait(0.5);

        Assert.Equal((5f, !isPicked), (Life.currentRoundLeft, PlayerPrisonRoundService.IsPlayerInPrison));
        Assert.Equal(isPicked ? 1 : 0, Hero.prisonEscapeCount);
        Player.Press(Key.Y);
        Player.Wait(0.5);
        // Only one who is still inside is told that his days are too few; a free hero gets no such
        // answer from the key.
        Assert.Equal(!isPicked, Player.Look().Contains("时日不足，至少需要15天才能撬锁"));
    }

    /// <summary>
    /// The chance rises with the skill and with earlier failures: without skill two more failures
    /// add 1, and at level 100 six more add 5.
    /// </summary>
    [Theory]
    [InlineData(0, 2, 2)]
    [InlineData(0, 4, 3)]
    [InlineData(100, 3, 25)]
    [InlineData(100, 9, 30)]
    public void EveryFailureAtTheLockHelps(int level, int failures, int chance)
    {
        Hero.GetJiYi(JiYiData.SHOUYI).level = level;
        Life.playerPrisonData.lockpickFailCount = failures;

        Assert.Equal(chance, PlayerPrisonEscapeService.CalculateEscapeChance());
    }
}

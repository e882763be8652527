/*
 * Tests how PlayerManager passes from one month to the next. A call of ToNewRound raises the round
 * count at once, while callers, waiting months and the rest follow as Host.Advance lets time pass.
 * The list told collects what happens in its order: the constructor adds a line for each new
 * month, and some tests add their own. Errors thrown on the way are gathered and fetched with
 * TakeErrors.
 */
using Canglan.Game.Characters;
using Canglan.Game.GameFlow;
using Canglan.Game.Missions;
using Canglan.Game.World;
using Canglan.Stage;

namespace Canglan.Game.Tests.GameFlow;

public class MonthTests : GameTest
{
    /// <summary>
    /// Serves both as the days left at the start and as the seconds that let a month run to its
    /// end.
    /// </summary>
    const float Enough = 5;

    readonly List<string> told = [];

    public MonthTests()
    {
        GameData.I = new()
        {
            roundCount = 6,
            currentRoundLeft = Enough,
            currentPos = new(4, 5),
            playerCharacter = { characterId = Character.CHRARCTER_ID },
        };
        Month.OnNewRound += () => told.Add($"月{GameData.I.roundCount}");
    }

    static PlayerManager Month => PlayerManager.Instance;

    /// <summary>
    /// Days left over are added to the new 30 unless the player ends the month: 2 gives 32 and -0.6
    /// gives 29.4. When the player does it, both 12.4 and -0.6 give 30.
    /// </summary>
    [Theory]
    [InlineData(12.4f, true, 30)]
    [InlineData(2, false, 32)]
    [InlineData(-0.6f, false, 29.4f)]   // the last step of a walk went too far
    [InlineData(-0.6f, true, 30)]
    public void OnlyDaysThatThePlayerGivesAwayAreLost(float left, bool byPlayer, float then)
    {
        GameData.I.currentRoundLeft = left;

        Month.ToNewRound(false, byPlayer);

        Assert.Equal((7, then), (GameData.I.roundCount, GameData.I.currentRoundLeft));
    }

    [Fact]
    public void ASecondMonthWaitsForTheFirstAndOnlyTheGameMayAskForIt()
    {
        Month.ToNewRound(false, true);
        // The player's second request is dropped while the first month is under way. Of the game's
        // two requests one is kept and waits, so the count ends at 8 and not at 9 or 10.
        Month.ToNewRound(false, true);
        Month.ToNewRound(false, false);
        Month.ToNewRound(false, false);
        Assert.Equal(7, GameData.I.roundCount);

        Host.Advance(Enough);

        Assert.Equal(["月7", "月8"], told);
    }

    [Fact]
    public void AnHeirLosesNoMonthThatThePredecessorHasAskedFor()
    {
        // The month is asked for while this scene plays, and the scene puts another character in
        // the player's place. The waiting request must lapse with the predecessor, while one made
        // afterwards works as usual.
        Session.I.Director.Play("a life's end", async () =>
        {
            await Wait.Seconds(1);
            GameData.I.playerCharacter = new() { characterId = Character.CHRARCTER_ID };
        });
        Month.ToNewRound(false, false);
        Host.Advance(Enough);
        Assert.Empty(told);

        Month.ToNewRound(false, false);
        Host.Advance(Enough);
        Assert.Equal(["月7"], told);
    }

    [Fact]
    public void CallersComeOneByOneTheFightLastAndEachOnce()
    {
        Queue(CAvtions.Talk, async () => await Wait.Seconds(1));
        // Queued before the gift, yet expected after it: the fight comes last whatever its place
        // in the list.
        Queue(CAvtions.Fight, () => Task.CompletedTask);
        Queue(CAvtions.Gift, () => throw new InvalidOperationException("空手而来"));
        Month.finalAction = () => told.Add("远行");

        Month.ToNewRound(false, true);
        Host.Advance(0.5);
        Assert.Equal([CAvtions.Talk, "月7"], told);
        Month.ToNewRound(false, true);   // not while somebody talks
        Host.Advance(Enough);
        // The gift's exception is reported once and keeps neither the fight nor the final action
        // from coming.
        Assert.Single(TakeErrors());
        Month.ToNewRound(false, true);
        Host.Advance(Enough);

        // Nobody appears again before or after 月8, so the callers and the final action are used up
        // by the first month.
        Assert.Equal([CAvtions.Talk, "月7", CAvtions.Gift, CAvtions.Fight, "远行", "月8"], told);

        void Queue(string type, Func<Task> action) => Month.roundActions.Add(new(type, () =>
        {
            // Noted before the action runs, so that a caller whose action throws is in the list
            // too.
            told.Add(type);
            return action();
        }));
    }

    [Fact]
    public void AFailingStepDoesNotKeepTheMonthFromBeginning()
    {
        // Two failures at once: a subscriber that throws, and a missing world for the steps that
        // need one.
        Month.ToNewRoundEvent += () => throw new InvalidOperationException("first");
        GameData.I.worldData = null!;

        Month.ToNewRound(false, true);
        Host.Advance(Enough);

        Assert.NotEmpty(TakeErrors());
        Assert.Equal(["月7"], told);
        Assert.False(Month.IsBusy);
    }

    [Fact]
    public void AMissionRunsOutInTheMonthAfterItsLast()
    {
        var den = new AdventureData { sncCode = "den", currentPos = MissionPlaces.PickGround(new(5, 5), 5)!.Value, roundLeft = 1 };
        var mission = new AdventureMissionData { missionName = "捣毁营地", exsitTime = 1, data = den };
        GameData.World.AddAdventure(den);
        GameData.I.TryAddMission(mission);
        GameData.I.CurrentFollowMission = mission;

        // With exsitTime 1 the mission and its den outlast the first month and go together in the
        // second, and the track that led there is cleared.
        Pass();
        Assert.Same(mission, Assert.Single(GameData.I.currentMissions));
        Assert.Contains(den, GameData.World.allAdventures);
        Pass();

        Assert.Empty(GameData.I.currentMissions);
        Assert.DoesNotContain(den, GameData.World.allAdventures);
        Assert.Null(GameData.I.currentTrack);
    }

    void Pass()
    {
        Month.ToNewRound(false, true);
        // Lets the month finish; otherwise the next request would be dropped.
        Host.Advance(Enough);
    }
}

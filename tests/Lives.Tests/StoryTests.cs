/*
 * Follows the main story from goal to goal until it reaches the city or its end. Next reads the
 * current main mission from GameData.I, and GoOn either follows it on the map or lets a month
 * pass, after which the loop looks at Next again. One run spends its points like a new player, the
 * other starts as a hero, heals before every step and saves and loads after it. Both give up after
 * MostTries steps.
 */
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Martial;
using Canglan.Game.Missions;
using Canglan.Play;

namespace Canglan.Lives.Tests;

/// <summary>The main story, by a player who does nothing but follow it.</summary>
public class StoryTests : WindowTest
{
    const int MostTries = 60;

    public StoryTests() => Host.Screen.Resize(640, 360);    // fighters are painted faster

    /// <summary>
    /// Null once no main mission is left, which is what ends the hero's loop.
    /// </summary>
    static MissionBase? Next => GameData.I.currentMissions.Find(mission => mission.isMainMission);

    [Fact]
    public void ANewPlayerReachesTheCity()
    {
        var early = new List<string>();
        // Gathers log lines about something that ended early, so that a story which breaks off
        // fails the test even if the city is reached.
        Host.Log.Written += line => { if (line.Message.Contains("has ended early")) early.Add(line.Message); };
        BeginAtTheTitle();

        for (var tries = 0; Next!.missionName != "老者委托"; tries++)
        {
            Assert.True(tries < MostTries, $"nobody gets beyond {Next.missionName}");
            SpendPoints();
            GoOn();
        }

        // Both ends count: at least one month must have passed since round 1, and the city must
        // come by round 24.
        Assert.InRange(GameData.I.roundCount, 2, 24);
        Assert.Empty(early);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AHeroComesToTheEndThroughEverySaveAndLoad(bool hasLessons)
    {
        BeginAtTheTitle();
        GameData.I.skipTeach = !hasLessons;
        BecomeAHero();
        var told = new HashSet<string>();

        for (var tries = 0; Next is { } mission; tries++)
        {
            Assert.True(tries < MostTries, $"the story stays at {mission.missionName}");
            // Noted before GoOn, which may replace the mission. The cast also demands that every
            // main mission on the way is a GuideMission.
            told.Add(((GuideMission)mission).actionType);
            Heal();
            GoOn();
            SaveAndLoad();
            Player.ReadOn();
        }

        Assert.Equal("闯入大帐", GameData.I.lastMainMission);
        // A title that he has already is a goal for a moment only.
        var places = GuideSystem.Instance.Story.Steps.Values.Select(step => step.next).OfType<GuideMission>().Where(next => next is not GuideCharacterTitle);
        // Whatever remains is a kind of goal that the story can lead to but that was not met. With
        // steps of kinds A, B and C and only A and B told, C remains and the test fails.
        Assert.Empty(places.Select(next => next.actionType).Except(told));
    }

    /// <summary>To the next goal, or into the next month when there is only something to become.</summary>
    void GoOn()
    {
        if (Next!.HasDistance())
        {
            // Set first, so that the walk heads for the main mission and not for another one being
            // followed.
            GameData.I.CurrentFollowMission = Next;
            Player.Follow();
            return;
        }
        Player.BackToTheMap();
        PlayerManager.Instance.ToNewRound(tipweight: false, isPlayerControl: true);
        Player.Wait(3);
        Player.ReadOn();
    }

    void SaveAndLoad()
    {
        Player.Load(Player.Save());
        Player.Wait(2);
    }

    /// <summary>Learns what there is room for, and trains as far as the points go.</summary>
    static void SpendPoints()
    {
        var player = GameData.Player;
        // The rarest manuals come first and so get the room first. Room is asked for again at each
        // manual, because every art learned may leave less of it.
        foreach (var manual in player.allMiji.OrderByDescending(manual => manual.gongFaData.rarity).ToArray())
            if (GongFaTraining.HasZiZhiFor(manual.gongFaData)) GongFaTraining.Learn(manual);
        // Each art is trained until it is complete or the points no longer suffice, so the rarest
        // takes its fill before the next gets anything.
        foreach (var art in player.learnedGongFaDatas.OrderByDescending(art => art.rarity).ToArray())
            while (!art.IsDne && GongFaTraining.HasEnoughLiLian(art)) GongFaTraining.Train(art);
        Heal();
    }

    /// <summary>
    /// Refresh comes last, so that it works on the cleared injuries and the full rate.
    /// </summary>
    static void Heal()
    {
        GameData.Player.shangBingRate.Clear();
        GameData.Player.Statu.currrentHpRate = 1;
        GameData.Player.Refresh();
    }

    /// <summary>
    /// Gives 24 arts, twelve of each kind. The refresh that they need is part of Heal.
    /// </summary>
    static void BecomeAHero()
    {
        var (player, arts) = (GameData.Player, GongFaGenerate.Instance);
        for (var i = 0; i < 12; i++)
        {
            player.learnedGongFaDatas.Add(arts.GetWuGong((int)Game.Items.Rarity.Yipin, "no", 10));
            player.learnedGongFaDatas.Add(arts.GetLianTi((int)Game.Items.Rarity.Yipin, 10));
        }
        Heal();
    }
}

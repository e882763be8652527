/*
 * Plays a prison rescue from the list of prisoners to its outcome, and checks how daylight changes
 * the chance. The prisoner is jailed and the mission set before PrisonWindow is shown; the test
 * then visits, confirms the rescue and stops the lock's wheel either inside or outside its arc.
 * Success frees the prisoner and ends the mission, while failure leaves them in and raises
 * BadFrame.
 */
using Canglan.Game.Characters;
using Canglan.Game.GameFlow;
using Canglan.Game.Interaction;
using Canglan.Game.Law;
using Canglan.Game.Martial;
using Canglan.Game.Missions;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Interaction;

public class PrisonVisitTests : MeetingScene
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void APrisonerIsFreedOrTheLawHearsOfIt(bool isPicked)
    {
        var prisoner = Meet();
        GameData.World.SendNpcToPrison(prisoner);
        Hero.GetJiYi(JiYiData.SHOUYI).Level = 50;
        Life.currentMissions = [new CharacterPrisonRescueMission { rescueTargetId = prisoner.character.characterId }];
        PrisonWindow.I.Show(GameData.GetCity(prisoner.GetPrisonCityId()));
        Player.Wait(0.5);
        Picture("prison-rows");
        Player.Click(prisoner.GetName());
        Player.Wait(0.5);
        Picture("prison-visit");
        Player.Click("探视");
        Player.Press(Key.Space);
        Player.Wait(0.5);
        Player.Click("解救此人");
        Player.Wait(0.5);
        Player.Click("确定");
        Player.Wait(0.5);
        // The wheel turns frame by frame, so the test waits until angle 90 lies inside the arc, or
        // outside it, and only then presses Space. This settles the outcome without relying on
        // luck.
        var wheel = LockPickWindow.I.Find<LockWheel>()!;
        while (LockPickWindow.IsAngleInRange(90, wheel.ArcStart, wheel.ArcLength) != isPicked) Host.Frame();
        Player.Press(Key.Space);
        Player.Wait(4);
        if (!isPicked) Player.Press(Key.Enter);
        Player.Wait(0.5);

        Assert.Equal(!isPicked, prisoner.IsInPrison());
        // A rescue earns 10 of relation and no BadFrame; a failure changes no relation but adds 3.
        Assert.Equal(isPicked ? (10, 0) : (0, 3), (prisoner.character.relationWithPlayer, Life.characterEvent.BadFrame));
        Assert.Equal(isPicked, prisoner.character.npcMemories.Exists(memory => memory.interactionId == (int)PlayerMemoryActionType.PrisonRescue));
        if (!isPicked) return;
        Player.Press(Key.Space);
        Player.Wait(0.5);
        Assert.False(ConverstionWindow.I.IsActive);
        Assert.Empty(Life.currentMissions);
        Assert.Contains("暂无囚犯", Player.Look());
    }

    /// <summary>
    /// The rows fit seven tenths, rounded: 3 gives 2.1 and so 2, 5 gives 3.5 and so 4, and 1 stays
    /// 1 rather than falling to 0.
    /// </summary>
    [Theory]
    [InlineData(1, 1)]
    [InlineData(3, 2)]
    [InlineData(5, 4)]
    [InlineData(40, 28)]
    public void DaylightLowersTheChance(int chance, int byDay) => Assert.Equal(byDay, PrisonRescue.ApplyDaytimeRescuePenalty(chance));
}

/*
 * Lets the player challenge the holder of a ranked place, once winning and once losing, and checks
 * rank, days and the wait until the next try. The challenge starts in the conversation window, and
 * MeetingScene's Fight and ReadAll carry it to its end.
 */
using Canglan.Game.Characters;
using Canglan.Game.Combat;
using Canglan.Game.GameFlow;
using Canglan.Game.Interaction;

namespace Canglan.Game.Tests.Interaction;

public class ChallengeTests : MeetingScene
{
    public ChallengeTests() => CombatSystem.Instance.Screen = null;

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void APlaceIsWonInABoutOfWhichThereIsOneAYear(bool isWon)
    {
        Gather(8);
        var champion = CharacterMgr.Instance.GetCharacterById(CharacterMgr.Instance.GetRankCharacterByIndex(2)!.characterId)!;
        Challenge();
        Player.Press(Stage.Input.Key.Space);
        Fight(isWon);
        ReadAll();

        Assert.Equal(isWon ? 2 : -1, CharacterMgr.Instance.GetPlayerFixedRankIndex());
        // The bout costs 3 of the 20 days that MeetingScene gives, won or lost.
        Assert.Equal((17, Village), (Life.currentRoundLeft, champion.currentPos));
        Assert.Equal(isWon, CharacterMgr.Instance.GetRankCharacterByIndex(2)!.IsPlayer);

        // Eleven rounds later one month of the year's wait is left, and the refusal costs no days.
        Life.roundCount += 11;
        if (isWon) return;      // their place is gone
        Challenge();
        Assert.Contains("请等待1个月再试", Player.Look());
        Assert.Equal(17, Life.currentRoundLeft);

        void Challenge()
        {
            ConverstionWindow.I.Show(champion);
            Player.Wait(0.5);
            Player.Click("挑战地位");
            Player.Wait(0.5);
        }
    }
}

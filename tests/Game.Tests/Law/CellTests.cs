using Canglan.Game.GameFlow;
using Canglan.Game.Law;
using Canglan.Game.Martial;
using Canglan.Game.Tests.World;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Law;

public class CellTests : TownScene
{
    [Fact]
    public void ATermPassesMonthByMonth()
    {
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

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ThePrisonerGetsOutOrLearnsSomething(bool isPicked)
    {
        PlayerPrisonService.SendPlayerToPrison();
        Life.currentRoundLeft = 20;
        Player.Wait(0.5);
        Player.Press(Key.Y);
        Player.Wait(0.5);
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
        Assert.Equal(!isPicked, Player.Look().Contains("时日不足，至少需要15天才能撬锁"));
    }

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

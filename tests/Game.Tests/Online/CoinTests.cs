using Canglan.Game.Online;

namespace Canglan.Game.Tests.Online;

public class CoinTests : WindowTest
{
    [Theory]
    [InlineData(12, 10, true, true, "action", 2, "消耗侠客令x10 [剩余x2]")]
    [InlineData(3, 10, true, true, "failAction", 13, "")]            // too few: a reward is asked for, the caller offers again
    [InlineData(12, 0, true, true, "failAction", 12, "侠客令消耗数量非法")]
    [InlineData(12, 1, false, true, "failAction", 12, "网络未初始化,尝试重新登录")]
    [InlineData(12, 1, true, false, "failAction", 12, "未登录,无法使用侠客令")]
    [InlineData(-1, 1, true, true, "failAction", -1, "获取侠客令失败")]
    public void ExactlyOneOfTheTwoActionsRuns(int held, int cost, bool connected, bool loggedIn, string ran, int left, string said)
    {
        var purse = new Purse { Held = held, IsLoggedIn = loggedIn };
        NetWorkPlyaerMgr.I.Service = new Service(purse, connected);
        var told = new List<string>();

        _ = XiaKeCoinManager.Instance.TryUse(cost, () => told.Add("action"), () => told.Add("failAction"));
        Player.Wait(0.3);

        Assert.Equal([ran], told);
        Assert.Equal(left, purse.Held);
        Assert.Contains(said, Player.Look());
    }

    [Fact]
    public void TheLocalPurseKeepsItsCoins()
    {
        var purse = new LocalPurse();
        purse.AskForReward();
        purse.Take(3);
        Player.Wait(0.1);

        Assert.True(new LocalPurse().Balance() is { IsCompletedSuccessfully: true, Result: 7 });
    }

    sealed class Purse : IPurse
    {
        public int Held { get; set; }
        public bool IsLoggedIn { get; init; }
        public Task<int> Balance() => Task.FromResult(Held);
        public void Take(int amount) => Held -= amount;
        public void AskForReward() => Held += 10;
    }

    sealed class Service(IPurse purse, bool isConnected) : IAccountService
    {
        public bool IsConnected => isConnected;
        public bool? UsesAgeGate => false;
        public IPurse Purse => purse;
        public IReadOnlyDictionary<string, string> Settings() => new Dictionary<string, string>();
        public Task<bool> PassAgeGate() => Task.FromResult(true);
    }
}

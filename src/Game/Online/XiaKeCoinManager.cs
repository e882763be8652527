namespace Canglan.Game.Online;

/// <summary>Spends the coins of the account (侠客令) on behalf of the game.</summary>
public sealed class XiaKeCoinManager : MonoSingleton<XiaKeCoinManager>
{
    /// <summary>Runs exactly one of the two actions. True when the account could be asked, even if it held too little.</summary>
    public async Task<bool> TryUse(int cost, Action? action, Action? failAction = null)
    {
        var account = NetWorkPlyaerMgr.I;
        var purse = account.Service.Purse;
        if (Refusal(cost, account.Service) is { } refusal) return Refuse(refusal, failAction);

        var balance = await purse.Balance();
        if (balance < 0) return Refuse("获取侠客令失败", failAction);
        if (balance < cost)
        {
            purse.AskForReward();
            failAction?.Invoke();
            return true;
        }
        purse.Take(cost);
        action?.Invoke();
        account.ShowMessage($"消耗侠客令x{cost} [剩余x{balance - cost}]");
        account.UpdateAdsCoin(balance - cost);
        return true;
    }

    static string? Refusal(int cost, IAccountService service) =>
        cost < 1 ? "侠客令消耗数量非法"
        : !service.IsConnected ? "网络未初始化,尝试重新登录"
        : !service.Purse.IsLoggedIn ? "未登录,无法使用侠客令"
        : null;

    static bool Refuse(string reason, Action? failAction)
    {
        NetWorkPlyaerMgr.I.ShowWarning(reason);
        failAction?.Invoke();
        return false;
    }
}

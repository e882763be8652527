namespace Canglan.Game.Online;

/// <summary>Spends the coins of the account (侠客令) on behalf of the game.</summary>
public sealed class XiaKeCoinManager : MonoSingleton<XiaKeCoinManager>
{
    static NetWorkPlyaerMgr Account => NetWorkPlyaerMgr.I;

    /// <summary>Runs exactly one of the two actions. True when the account could be asked, even if it held too little.</summary>
    public async Task<bool> TryUse(int cost, Action? action, Action? failAction = null)
    {
        if (Refusal(cost) is { } refusal) return Refuse(refusal, failAction);

        var items = Account.onLineItem;
        var balance = await Account.WaitFor("清点侠客令", items.GetAdsCoin(refreshCount: false));
        if (balance < 0) return Refuse("获取侠客令失败", failAction);
        if (balance < cost)
        {
            items.HandleAdsRewardSuccess(1);
            failAction?.Invoke();
            return true;
        }
        items.SafeMinusItem(NetWork_OnLineItem.AdsCoinItemKey, cost);
        action?.Invoke();
        Account.ShowMessage($"消耗侠客令x{cost} [剩余x{balance - cost}]");
        items.UpdateAdsCoin(balance - cost);
        return true;
    }

    static string? Refusal(int cost)
    {
        if (cost < 1) return "侠客令消耗数量非法";
        if (Account.Client.Connected) return Account.isLogin ? null : "未登录,无法使用侠客令";
        Account.Client.Connect();
        return "网络未初始化,尝试重新登录";
    }

    static bool Refuse(string reason, Action? failAction)
    {
        Account.ShowWarning(reason);
        failAction?.Invoke();
        return false;
    }
}

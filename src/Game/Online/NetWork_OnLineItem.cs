using Canglan.Wire;

namespace Canglan.Game.Online;

/// <summary>The items that the peer keeps for the account, for all of its lives. The coins (侠客令) are one of them.</summary>
public sealed class NetWork_OnLineItem(NetWorkPlyaerMgr account)
{
    public const int AdsCoinItemKey = Rewards.CoinKey;
    const int Unknown = -1;
    const double AdsCoinRequestTimeout = 5;

    /// The answer to the last request still tells what there is: nothing has been spent since.
    bool isStillTrue;

    bool isAdsCoinRequesting;
    int adsCoinCache = Unknown;

    /// <summary>A number of coins that has just come from the peer.</summary>
    public event Action<int>? onAdsCoinUpdated;

    /// <summary>The coins to display, whenever their number is known anew.</summary>
    public event Action<int>? onUpdateAdsCoin;

    public Dictionary<int, int> playerSaveDataByItemKey { get; private set; } = [];

    static Log Log => Host.Current.Log;

    public void UpdateAdsCoin(int amount) => onUpdateAdsCoin?.Invoke(amount);

    public void RefreshCargo() => account.Client.SendRT("SendCargoToClient");

    public void SafeMinusItem(int key, int amount)
    {
        if (key < 1 || amount < 1)
        {
            Log.Warning("物品参数非法");
            return;
        }
        if (key == AdsCoinItemKey) isStillTrue = false;
        account.Client.SendRT("SafeMinusItem", key, amount);
    }

    /// <summary>Asks the peer for the coins: −1 when no answer comes.</summary>
    public async Task<int> GetAdsCoin(bool refreshCount)
    {
        if (!account.Client.Connected)
        {
            Log.Warning("网络未连接，无法获取广告币");
            return Unknown;
        }
        (isAdsCoinRequesting, isStillTrue, adsCoinCache) = (true, true, Unknown);
        var latest = Host.Current.Clock.RealTime + AdsCoinRequestTimeout;
        account.Client.SendRT("GetItemAmount", AdsCoinItemKey);
        while (isAdsCoinRequesting)
        {
            if (Host.Current.Clock.RealTime >= latest)
            {
                isAdsCoinRequesting = false;
                Log.Warning("获取广告币超时");
                return Unknown;
            }
            await Wait.Frame();
        }
        if (refreshCount && adsCoinCache != Unknown) UpdateAdsCoin(adsCoinCache);
        return adsCoinCache;
    }

    /// <summary>Asks for what was earned, now or as soon as somebody is logged in, and tells the player what came of it.</summary>
    public void HandleAdsRewardSuccess(int count)
    {
        if (!account.Client.Connected || !account.isLogin)
        {
            Log.Message("已缓存奖励将在连接后自动处理");
            account.onLoginSuccess.Add(() => HandleAdsRewardSuccess(count));
            return;
        }
        var before = playerSaveDataByItemKey.GetValueOrDefault(AdsCoinItemKey);
        isAdsCoinRequesting = false;
        for (var i = 0; i < count; i++) account.Client.SendRT("OnGetAdsReward");
        _ = account.Start(() => ShowReward(before));
    }

    [Rpc] public void ReciveNetCargo(Dictionary<int, int> cargo) => playerSaveDataByItemKey = cargo;

    [Rpc] public void ItemChangeCallback(int itemKey, int amount)
    {
        if (itemKey < 1 || amount < 0)
        {
            Log.Warning("物品变更参数非法");
            return;
        }
        Keep(itemKey, amount);
        if (itemKey != AdsCoinItemKey) return;
        onAdsCoinUpdated?.Invoke(amount);
        UpdateAdsCoin(amount);
    }

    [Rpc] public void GetItemAmountCallback(Play_savedataData row)
    {
        var isLate = !isAdsCoinRequesting;
        isAdsCoinRequesting = false;
        if (row.itemKey.Value < 1 || row.amount.Value < 0)
        {
            Log.Warning("物品数据非法");
            return;
        }
        Keep(row.itemKey.Value, row.amount.Value);
        if (row.itemKey.Value != AdsCoinItemKey) return;
        adsCoinCache = row.amount.Value;
        onAdsCoinUpdated?.Invoke(row.amount.Value);
        if (isLate && isStillTrue) UpdateAdsCoin(row.amount.Value);
    }

    void Keep(int key, int amount)
    {
        if (amount == 0) playerSaveDataByItemKey.Remove(key);
        else playerSaveDataByItemKey[key] = amount;
    }

    async Task ShowReward(int before)
    {
        var won = await GetAdsCoin(refreshCount: true) - before;
        if (won > 0) account.ShowWarning($"已取得侠客令x{won}");
    }
}

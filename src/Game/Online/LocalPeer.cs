/*
 * Plays the server's part inside the game's own process. NetClient passes each call to Call, which
 * answers through client.Receive before it returns; only the chat of passers-by and the count of
 * minutes run on by themselves, started by Welcome. Connect has to come first, since it sets the
 * client that every answer needs. Purse, rewards and minutes share one Coins object, read at first
 * use.
 */
using Canglan.Wire;

namespace Canglan.Game.Online;

/// <summary>
/// Answers the game's calls on this machine, for whoever plays alone: a guest with a purse beside the saves, and passers-by who
/// talk. It answers at once and opens no connection.
/// </summary>
public sealed class LocalPeer : IPeer
{
    const string Guest = "过客", Key = "coins";

    readonly string path = Path.Combine(Host.Current.Options.DataFolder, "purse.sav");
    readonly Dictionary<string, string> settings = Host.Current.Content.Read<Dictionary<string, string>>("LocalServer/Settings");
    readonly PassersBy passersBy = new();
    NetClient client = null!;
    Coins? coins;

    public bool IsConnected { get; private set; }

    Coins Held => coins ??= Host.Current.Records.LoadOrBegin<Coins>(
        path, Key, () => NetWorkPlyaerMgr.I.TellBegunAnew("侠客令的数目"));

    /// <summary>
    /// IsConnected is set before the client is told, because NetClient drops whatever its listeners
    /// send while it is false.
    /// </summary>
    public void Connect(NetClient client)
    {
        (this.client, IsConnected) = (client, true);
        client.TellConnected();
    }

    public void Call(Command command, string funtion, object[] parm)
    {
        // Name, number and types of the arguments must all fit; anything else is passed over
        // without an answer. Taking 3 coins arrives as the coin key and 3, and becomes Change(-3).
        switch (funtion, parm)
        {
            case ("GetInfo", _): Welcome(); break;
            case ("GetGameTime", _): client.Receive("GetGameTimeCallBack", Held.minutes); break;
            case ("SendCargoToClient", _): ShowPurse(); break;
            case ("GetItemAmount", [int key]): client.Receive("GetItemAmountCallback", new Play_savedataData(key, AmountOf(key))); break;
            case ("SafeMinusItem", [NetWork_OnLineItem.AdsCoinItemKey, int amount]): Change(-amount); break;
            case ("OnGetAdsReward", _): GiveReward(); break;
            case ("GetHistory", _): client.Receive("HistoryCallBack", passersBy.Heard); break;
            case ("OnChat", [ChatData line]): Pass(line with { accountName = Guest }); break;
        }
    }

    /// <summary>Nobody else has such rows.</summary>
    public void Push(MccldbHashProto id, object?[] parm) { }

    public void Dispose() => IsConnected = false;

    int AmountOf(int key) => key == NetWork_OnLineItem.AdsCoinItemKey ? Held.amount : 0;

    /// <summary>
    /// The settings go out before the login, whose callback runs the actions that waited for it.
    /// That callback compares the text "登录成功" literally, and the empty id leaves the account
    /// without one.
    /// </summary>
    void Welcome()
    {
        client.Receive("SendLocal", false);
        client.Receive("ReciveSetting", settings);
        client.Receive("LoginCallback", true, "登录成功", "", Guest);
        var account = NetWorkPlyaerMgr.I;
        _ = account.Start(CountMinutes);
        _ = account.Start(() => passersBy.Talk(Pass));
    }

    void Pass(ChatData line)
    {
        passersBy.Remember(line);
        if (client.Peer == this) client.Receive("OnChat", line);
    }

    /// <summary>
    /// Only full minutes count: 150 seconds add 2. The peer is checked before the wait, so a minute
    /// already begun still counts after another peer takes over.
    /// </summary>
    async Task CountMinutes()
    {
        while (client.Peer == this)
        {
            await Wait.RealSeconds(60);
            Held.minutes++;
            Save();
        }
    }

    void ShowPurse()
    {
        var cargo = new Dictionary<int, int>();
        if (Held.amount > 0) cargo[NetWork_OnLineItem.AdsCoinItemKey] = Held.amount;
        client.Receive("ReciveNetCargo", cargo);
        client.Receive("CheckAdsAmountCallBack", RewardsToday());
    }

    void GiveReward()
    {
        if (RewardsToday() >= Rewards.PerDay)
        {
            client.Receive("ShowWarning", Rewards.DayIsOver);
            return;
        }
        // Raised before Change, whose save then writes the count and the coins together.
        Held.rewards++;
        Change(Rewards.CoinsFor(settings.GetValueOrDefault(Rewards.Setting)));
        client.Receive("CheckAdsAmountCallBack", Held.rewards);
    }

    /// <summary>
    /// The first look on another date sets the count back to 0; the next save keeps that.
    /// </summary>
    int RewardsToday()
    {
        if (Held.day != DateTime.Today) (Held.day, Held.rewards) = (DateTime.Today, 0);
        return Held.rewards;
    }

    /// <summary>
    /// Never goes below zero: 3 coins less 5 leave 0. The client is told the new total, not the
    /// difference.
    /// </summary>
    void Change(int by)
    {
        Held.amount = Math.Max(0, Held.amount + by);
        Save();
        client.Receive("ItemChangeCallback", NetWork_OnLineItem.AdsCoinItemKey, Held.amount);
    }

    void Save() => Host.Current.Records.Save(path, Key, Held);
}

/// <summary>What the guest of this machine owns in all lives.</summary>
[MessagePackObject(true)]
public sealed class Coins
{
    /// <summary>
    /// Saved under its field name, like the others, so a renamed field no longer finds its old
    /// value.
    /// </summary>
    public int amount;

    /// The rewards of that day.
    public DateTime day;
    /// <summary>
    /// Holds only for the date in day, so RewardsToday has to be asked before it is used.
    /// </summary>
    public int rewards;

    /// How long the game has been running, in all.
    public int minutes;
}

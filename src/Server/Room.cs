using Canglan.Wire;

namespace Canglan.Server;

/// <summary>Everybody who is logged in, and what they have said.</summary>
public sealed class Room(Accounts accounts, TimeProvider time, Mishaps mishaps)
{
    const int Remembered = 99;

    readonly Lock access = new();
    readonly Dictionary<int, Player> players = [];
    readonly Queue<ChatData> history = new();

    /// <summary>Tells somebody what has been said. No line comes twice, or gets lost, because another is spoken meanwhile.</summary>
    public void Recall(Player player)
    {
        lock (access) player.Call("HistoryCallBack", history.ToList());
    }

    /// <summary>A login elsewhere ends the older one. Its connection stays, or both would push each other out for ever.</summary>
    public void Enter(Player player, Account account)
    {
        lock (access)
        {
            Leave(player);
            if (players.TryGetValue(account.Id, out var older))
            {
                Leave(older);
                older.Call("LoginCallback", false, "你的账号在其他地方被登录", "", "");
            }
            (player.Account, player.LoggedInAt) = (account, time.GetTimestamp());
            players[account.Id] = player;
        }
    }

    public void Leave(Player player)
    {
        lock (access)
        {
            if (player.Account is not { } account) return;
            players.Remove(account.Id);
            player.Account = null;
            mishaps.Survives("Adding to the time played", () => accounts.AddTime(account.Id, TimeHere(player)));
        }
    }

    /// <summary>How long somebody has been logged in.</summary>
    public TimeSpan TimeHere(Player player) => time.GetElapsedTime(player.LoggedInAt);

    public void Say(ChatData line)
    {
        lock (access)
        {
            history.Enqueue(line);
            if (history.Count > Remembered) history.Dequeue();
            Tell("OnChat", line);
        }
    }

    public void ClearChat()
    {
        lock (access)
        {
            history.Clear();
            Tell("ClearAll");
        }
    }

    public void Tell(string name, params object?[] arguments)
    {
        Player[] all;
        lock (access) all = [.. players.Values];
        foreach (var player in all) player.Call(name, arguments);
    }

    public Player? Find(int account)
    {
        lock (access) return players.GetValueOrDefault(account);
    }
}

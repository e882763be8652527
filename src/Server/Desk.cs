/*
 * Turns the messages of one connection into work on the accounts and the room, and sends the
 * results back through the player. Take sifts a message, reads the call in it and hands it to
 * Answer, which picks a switch by whether the player has an account yet. The switches match name,
 * argument count and argument types together, so a call that fits no case is dropped without an
 * answer. Take's result tells the caller whether to go on; Leave takes the player out of the room.
 */
using System.Text.Json;
using Canglan.Wire;

namespace Canglan.Server;

/// <summary>Answers the calls of one game, and trusts none of them.</summary>
public sealed class Desk(Player player, Room room, Accounts accounts, Limits limits, Mishaps mishaps)
{
    /// <summary>
    /// Limits counts these by sender, and refused tries count too: the 11th login within the minute
    /// fails, whichever account it names.
    /// </summary>
    const int LoginsPerMinute = 10, RegistrationsPerMinute = 3, ReportsPerMinute = 10, CallsPerMinute = 1200;
    const int LinesPerMinute = 72, LongestName = 40, LongestReport = 8000, MostKinds = 100;
    const int LongestOpenId = 64, ShortestSecret = 7, LongestSecret = 200, LongestNickname = 10;
    const string TooOften = "试得太勤了，歇一分钟再来。", NotWritten = "服务器一时记不下东西，过会儿再试。";
    const string OddAccount = "账号只能用文字、数字和下划线";

    /// <summary>False when the connection has to end.</summary>
    public bool Take(Message message)
    {
        // Heartbeats and messages that carry no call use up the 1200 as well.
        if (message.Command == Command.Disconnect || !limits.Allows(player.Sender, "call", CallsPerMinute)) return false;
        if (message.Command == Command.HeartbeatRequest) player.Send(Message.Of(Command.HeartbeatReply));
        // Calls of a player who still waits in the Doorway are dropped, but he keeps his
        // connection.
        if (!message.IsCall || !player.IsAdmitted) return true;
        Call call;
        try { call = Call.Read(message.Body); }
        catch (InvalidDataException) { return false; }
        // A call that fails costs the player only that call; the connection goes on.
        if (!mishaps.Survives(call.Name, () => Answer(call))) Excuse(call);
        return true;
    }

    public void Leave() => room.Leave(player);

    void Answer(Call call)
    {
        if (player.Account is { } account) Answer(call, account);
        else AnswerStranger(call);
    }

    /// <summary>Tells a player who waits for something that it won't come.</summary>
    void Excuse(Call call)
    {
        if (call.Name is not ("Register" or "OnGetAdsReward")) return;
        if (call.Name == "Register") player.Call("RegisterCallback", "");
        player.Call("ShowWarning", NotWritten);
    }

    void AnswerStranger(Call call)
    {
        switch (call.Name, call.Arguments)
        {
            case ("GetInfo", _): Welcome(); break;
            case ("Login", [string account, string password]): Login(account, password); break;
            case ("GuestLogin", [string nickname, string openid, string secret]): GuestLogin(nickname, openid, secret); break;
            case ("Register", [string playerName, string account, string password]):
                player.Call("RegisterCallback", Register(playerName, account, password));
                break;
        }
    }

    void Answer(Call call, Account account)
    {
        switch (call.Name, call.Arguments)
        {
            // Someone already logged in may log in or register again, by the same path as a
            // stranger.
            case ("GetInfo" or "Login" or "GuestLogin" or "Register", _): AnswerStranger(call); break;
            case ("GetGameTime", _): player.Call("GetGameTimeCallBack", MinutesOf(account)); break;
            case ("RecivedClientInfos", [Dictionary<string, string> infos]):
                accounts.SetDevice(account.Id, Words.Cut(JsonSerializer.Serialize(infos), LongestReport));
                break;
            // A report over the limit matches no case, so it vanishes without a warning.
            case ("OnReportBugNew", [string text, string version]) when limits.Allows(player.Sender, "report", ReportsPerMinute):
                accounts.Report(account.Id, Words.Cut(version, LongestName), Words.Cut(text, LongestReport));
                break;
            case ("GetHistory", _): room.Recall(player); break;
            case ("OnChat", [ChatData line]): Say(line, account); break;
            case ("SendCargoToClient", _):
                player.Call("ReciveNetCargo", accounts.Items(account.Id));
                player.Call("CheckAdsAmountCallBack", accounts.RewardsToday(account.Id));
                break;
            case ("GetItemAmount", [int key]):
                // A key the account doesn't hold is answered with 0.
                player.Call("GetItemAmountCallback", new Play_savedataData(key, accounts.Items(account.Id).GetValueOrDefault(key)));
                break;
            // Coins can't be added by this call, only through Reward. With 99 kinds listed one
            // more call passes; with 100 all are dropped, even for a kind already held.
            case ("AddItem", [int key and > 0 and not Rewards.CoinKey, int amount and > 0]) when accounts.Items(account.Id).Count < MostKinds:
                Change(account, key, amount);
                break;
            // Coins may be taken away here. The amount must be positive, or its negation would add
            // items.
            case ("SafeMinusItem", [int key and > 0, int amount and > 0]): Change(account, key, -amount); break;
            case ("OnGetAdsReward", _): Reward(account); break;
        }
    }

    void Welcome()
    {
        player.Call("SendLocal", false);
        player.Call("ReciveSetting", accounts.Settings());
    }

    void Login(string name, string password)
    {
        // Comes before the password check, so tries over the limit never reach the accounts.
        if (!limits.Allows(player.Sender, "login", LoginsPerMinute))
        {
            player.Call("ShowWarning", TooOften);
            Refuse("");
            return;
        }
        var (account, isProven) = accounts.Login(name, password);
        if (account == null) Refuse("没有账号");
        else if (!isProven) Refuse("账号或密码错误");
        else if (account.IsBarred) Refuse("");
        else
        {
            room.Enter(player, account);
            player.Call("LoginCallback", true, "登录成功", account.Name, account.PlayerName);
        }

        void Refuse(string reason) => player.Call("LoginCallback", false, reason, "", "");
    }

    /// <summary>The user of a platform. His first login makes his account, whose name nobody can register.</summary>
    void GuestLogin(string nickname, string openid, string secret)
    {
        // IsPlain refuses "@", which is what keeps Register away from these names.
        var name = $"@{openid}";
        var isSound = openid.Length is > 0 and <= LongestOpenId && openid.All(letter => char.IsAsciiLetterOrDigit(letter) || "_-=+/".Contains(letter));
        if (!isSound || secret.Length is < ShortestSecret or > LongestSecret) return;
        // Only a first login uses up a registration. If none is left, Login below finds no account
        // and says so.
        if (accounts.Find(name) == null && limits.Allows(player.Sender, "register", RegistrationsPerMinute))
            accounts.RegisterGuest(Words.Cut(string.Concat(nickname.Where(IsPlain)), LongestNickname), name, secret);
        Login(name, secret);
    }

    /// <summary>
    /// Returns the text for RegisterCallback. It is empty when Refuse has already shown the reason
    /// as a warning.
    /// </summary>
    string Register(string playerName, string account, string password)
    {
        var isSound = playerName.Length is >= 2 and <= 10 && account.Length is >= 5 and <= 15 && password.Length is >= 7 and <= 20
            && playerName.All(IsPlain);
        if (!isSound) return "昵称非法";
        if (!account.All(IsPlain)) return Refuse(OddAccount);
        // Counted last, so a badly formed name or password uses up none of the three tries.
        return limits.Allows(player.Sender, "register", RegistrationsPerMinute)
            ? accounts.Register(playerName, account, password) : Refuse(TooOften);

        string Refuse(string reason)
        {
            player.Call("ShowWarning", reason);
            return "";
        }
    }

    void Say(ChatData line, Account account)
    {
        if (line.content.Length is 0 or > ChatData.LongestLine || !limits.Allows(player.Sender, "chat", LinesPerMinute)) return;
        // The name comes from the account and replaces whatever the game sent, so nobody can speak
        // as another.
        room.Say((line with { accountName = account.PlayerName, sect = "" }).Cut());
    }

    void Reward(Account account)
    {
        // Null means no reward is left today; otherwise the number returned is passed on to the
        // game. The coins per reward come from the settings.
        if (accounts.Reward(account.Id, Rewards.CoinsFor(accounts.Settings().GetValueOrDefault(Rewards.Setting))) is not { } held)
        {
            player.Call("ShowWarning", Rewards.DayIsOver);
            return;
        }
        player.Call("ItemChangeCallback", Rewards.CoinKey, held);
        player.Call("CheckAdsAmountCallBack", accounts.RewardsToday(account.Id));
    }

    void Change(Account account, int key, int by) => player.Call("ItemChangeCallback", key, accounts.Add(account.Id, key, by));

    /// <summary>
    /// Adds the present stay to the stored time and drops the fraction: 90 seconds stored and 45
    /// here make 2 minutes.
    /// </summary>
    int MinutesOf(Account account) => (int)(accounts.PlayedTime(account.Id) + room.TimeHere(player)).TotalMinutes;

    /// <summary>
    /// Letters of any script pass, Chinese ones included; characters that need two chars don't, as
    /// each half is tested alone.
    /// </summary>
    static bool IsPlain(char letter) => char.IsLetterOrDigit(letter) || letter == '_';
}

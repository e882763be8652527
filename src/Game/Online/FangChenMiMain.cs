/*
 * Takes the player through the platform's login and identity check before the game connects. Run
 * waits for the account's setup and calls Enter, which reuses a kept profile or asks for a new
 * login, starts the check, fetches the picture and goes to the server. A failed login or a refused
 * check ends in Leave, which warns and then quits; a missing picture is only logged. Other
 * platform faults reach Run, which asks the player to try again, and the waiting mask goes away in
 * every case.
 */
namespace Canglan.Game.Online;

/// <summary>
/// The gate before the game: the platform's login, and its real-name and age check. Whoever that refuses can't play. Once it has been
/// passed the player chooses again what he wanted.
/// </summary>
public sealed class FangChenMiMain(NetWorkPlyaerMgr account)
{
    const double AnswerTime = 5, LeaveAfter = 1;
    const string HasLoggedIn = "维修1", OpenId = "OpenID", Refused = "需要验证防沉迷才可游玩";

    IPlatform Platform => account.Platform;

    public static Task StartFangChenMi() => new FangChenMiMain(NetWorkPlyaerMgr.I).Run();

    async Task Run()
    {
        try
        {
            Tell("");
            var latest = Host.Current.Clock.RealTime + AnswerTime;
            // Waits five seconds at most, then goes on with whatever useFAngChenMi says by then.
            await Wait.Until(() => account.hasInitedComplet || Host.Current.Clock.RealTime >= latest);
            if (account.useFAngChenMi) await Enter();
            else Host.Current.Log.Message("不适用防沉迷");
        }
        catch (PlatformException fault)
        {
            Log(fault);
            account.ShowWarning("验证错误,请重试");
        }
        finally { account.waitingMask.SetActive(false); }
    }

    async Task Enter()
    {
        Tell("正在验证防沉迷");
        await Platform.Init();
        Tell("正在验证防沉迷-读取账号");
        var user = await Platform.GetCurrent();
        // A kept profile counts only with a current user and the mark of an earlier login; without
        // either, or when Load finds nothing, the player logs in again.
        var profile = user != null && Host.Current.Preferences.Has(HasLoggedIn) ? TapProfileData.Load() : null;
        if (profile == null)
        {
            Tell(user == null ? "正在验证防沉迷-当前未登录" : "正在验证防沉迷-过期登录");
            // Null means that StartLogin has already called Leave, so nothing more is done here.
            if (await StartLogin() is not { } fresh) return;
            (user, profile) = (fresh, await FetchProfile());
        }
        (account.platformUser.TdsUser, account.platformUser.profile) = (user, profile);

        // Not awaited, so picture and connection go on while the player answers. Antiaddtion
        // therefore catches platform faults itself, as Run would not see them.
        _ = account.Start(() => Antiaddtion(profile.openid));       // the platform asks in a window of its own
        Tell("读取Tap信息");
        await DownloadImage(profile.avatar);
        Platform.ShowEntry();
        // With a connection in place the start is called directly; otherwise the controller first
        // has to connect.
        if (account.Client.Connected) account.OnSerStart();
        else account.Controller.TryReconnect();
    }

    async Task<TdsUser?> StartLogin()
    {
        try { return await Platform.Login(); }
        catch (PlatformException fault)
        {
            Log(fault);
            Leave();
            return null;
        }
    }

    async Task<TapProfileData> FetchProfile()
    {
        var profile = await Platform.FetchProfile();
        await Platform.Save(profile.name, profile.avatar);
        // The file is written in the background, and login doesn't wait for it.
        _ = profile.Keep();
        Host.Current.Preferences.Set(OpenId, profile.openid);
        // Enter only asks whether this key exists, so the number itself plays no part there.
        Host.Current.Preferences.Set(HasLoggedIn, 2);
        return profile;
    }

    async Task Antiaddtion(string openid)
    {
        try { account.btnFuntional = await Platform.CheckIdentity(openid); }
        catch (PlatformException fault) { Log(fault); }
        if (!account.btnFuntional) Leave();
    }

    /// <summary>Nobody is kept out for want of a picture.</summary>
    async Task DownloadImage(string address)
    {
        // An empty address clears the picture without asking the platform; a failed fetch leaves
        // the earlier one.
        try { account.platformUser.m_sprite = address == "" ? null : await Platform.FetchPicture(address); }
        catch (PlatformException fault) { Log(fault); }
    }

    void Leave()
    {
        account.ShowWarning(Refused);
        // The delay of one second leaves the warning on screen before the program closes.
        account.CallLater("Quit", LeaveAfter, Host.Current.Quit);
    }

    void Tell(string step) => account.waitingMask.Show(step);

    static void Log(PlatformException fault) => Host.Current.Log.Warning($"[platform] {fault.Code} {fault.Message}");
}

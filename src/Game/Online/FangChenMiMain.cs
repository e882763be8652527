namespace Canglan.Game.Online;

/// <summary>The real-name and age gate. Whoever it refuses can't play.</summary>
public static class FangChenMiMain
{
    const double AnswerTime = 5, LeaveAfter = 1;

    /// <summary>Passed once, it stays open for the whole run. After it the player chooses again what he wanted.</summary>
    public static async Task StartFangChenMi()
    {
        var account = NetWorkPlyaerMgr.I;
        var latest = Host.Current.Clock.RealTime + AnswerTime;
        await Wait.Until(() => account.hasInitedComplet || Host.Current.Clock.RealTime >= latest);
        if (!account.useFAngChenMi) return;

        account.btnFuntional = await account.Platform.CheckIdentity();
        if (account.btnFuntional) return;
        account.ShowWarning("需要验证防沉迷才可游玩");
        account.CallLater("Quit", LeaveAfter, Host.Current.Quit);
    }
}

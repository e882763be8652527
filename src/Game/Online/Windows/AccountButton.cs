namespace Canglan.Game.Online;

/// <summary>The way to the account from the title, for a game that belongs to a server.</summary>
public sealed class AccountButton : Mist
{
    readonly Text greeting = new("", TextStyle.Body) { Markup = false };
    readonly IconButton open = new("icons/hud-person", 60, "账号", () => NetWorkPlyaerMgr.I.PressAccount());

    public AccountButton()
    {
        (Right, Top, Gap) = (20, 10, 20);
        this.With(greeting, open);
    }

    protected override void Update()
    {
        var account = NetWorkPlyaerMgr.I;
        open.SetActive(account.Server != "" && Host.Current.Scenes.Active == GameFlow.Game.Title);
        greeting.Content = !open.ActiveSelf ? ""
            : account.Client.Peer is ServerPeer { Ahead: { } ahead } ? $"服务器已满，前面还有{ahead}人"
            : !account.Client.Connected ? "正在寻找服务器"
            : account.isLogin ? $"你好!{account.playerName}" : "未登录";
        Opacity = open.ActiveSelf ? 1 : 0;
    }
}

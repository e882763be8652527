/*
 * Shows a greeting, the coin balance and a button that leads to the account. The constructor
 * subscribes to the online items for the coin text, and Update works out the rest anew from the
 * server address, the active scene, the connection and the login.
 */
namespace Canglan.Game.Online;

/// <summary>The way to the account from the title, and its coins, for a game that belongs to a server.</summary>
public sealed class AccountButton : Mist
{
    readonly Text greeting = new("", TextStyle.Body) { Markup = false, MaxLines = 1 }, adsCoin = new("", TextStyle.Body);
    readonly Row coins = new() { Gap = 6 };
    readonly Picture playerAvtor = new() { Width = 60, Height = 60, IgnoresLayout = true, IsGhost = true };
    readonly IconButton open = new("icons/hud-person", 60, "账号", () => NetWorkPlyaerMgr.I.PressAccount());

    public AccountButton(NetWork_OnLineItem items)
    {
        (Right, Top, Gap) = (20, 10, 20);
        items.onUpdateAdsCoin += amount => adsCoin.Content = $"x{amount}";
        this.With(
            new Column { Across = Align.End }.With(greeting, coins.With(new Picture("icons/keep-token") { Width = 28, Height = 28 }, adsCoin)),
            open);
        open.Add(playerAvtor);
    }

    protected override void Update()
    {
        var account = NetWorkPlyaerMgr.I;
        open.SetActive(account.Server != "" && Host.Current.Scenes.Active == GameFlow.Game.Title);
        // The first case that applies wins. A refusal from the server goes before the missing
        // connection, so the player reads the reason and not that a server is being looked for.
        greeting.Content = !open.ActiveSelf ? ""
            : account.Client.Peer is ServerPeer { Refusal: { Length: > 0 } refusal } ? refusal
            : !account.Client.Connected ? "正在寻找服务器"
            : account.isLogin ? $"你好!{account.playerName}" : "未登录";
        // The coin text is empty until the first amount has been reported, and the row stays
        // hidden until then.
        coins.SetActive(open.ActiveSelf && account.isLogin && adsCoin.Content != "");
        playerAvtor.Image = account.platformUser.m_sprite;
        playerAvtor.SetActive(playerAvtor.Image != null);
        Opacity = open.ActiveSelf ? 1 : 0;
    }
}

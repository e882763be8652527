namespace Canglan.Game.Online;

/// <summary>
/// A dark stroke at the upper edge for whoever asks for his account without a connection. It leaves when there is one, and soon in a
/// life, where it covers the name and the date.
/// </summary>
public sealed class LostConnectMask : Row
{
    const double SecondsInALife = 5;

    static readonly TextStyle style = TextStyle.Body.In(Tones.OnInk);

    double begun;

    public LostConnectMask()
    {
        (Left, Right, Top, Height) = (0, 0, 0, 52);
        (Along, IsGhost) = (Align.Centre, true);
        this.With(new Text("与服务器断了联系，正在重连", style));
        SetActive(false);
    }

    public void Show()
    {
        begun = Host.Current.Clock.RealTime;
        SetActive(true);
    }

    protected override void Update()
    {
        var (account, now) = (NetWorkPlyaerMgr.I, Host.Current.Clock.RealTime);
        if (!account.isInGame) begun = now;
        if (account.Client.Connected || now - begun >= SecondsInALife) SetActive(false);
    }

    protected override void Draw(Painter painter) => Patch.Stroke.Draw(painter, Around(60, 8), Palette.BurntInk);
}

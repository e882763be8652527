namespace Canglan.Game.Online;

/// <summary>A dark stroke at the upper edge for whoever asks for his account without a connection. It leaves when there is one.</summary>
public sealed class LostConnectMask : Row
{
    static readonly TextStyle style = TextStyle.Body.In(Tones.OnInk);

    public LostConnectMask()
    {
        (Left, Right, Top, Height) = (0, 0, 0, 52);
        (Along, IsGhost) = (Align.Centre, true);
        this.With(new Text("与服务器断了联系，正在重连", style));
        SetActive(false);
    }

    protected override void Update()
    {
        if (NetWorkPlyaerMgr.I.Client.Connected) SetActive(false);
    }

    protected override void Draw(Painter painter) => Patch.Stroke.Draw(painter, Around(60, 8), Palette.BurntInk);
}

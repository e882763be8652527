namespace Canglan.Game.Online;

/// <summary>
/// Tells whoever leaves the game that a copy of a life is still on its way. The ring closes as the time runs out that it may take.
/// </summary>
public sealed class Farewell : Panel
{
    const double Longest = 10;

    readonly double begun = Host.Current.Clock.RealTime;
    readonly RadialFill ring = new(Palette.ThickInk);

    public Farewell()
    {
        Fill();
        var words = new Text("正把它送往云端，片刻便好。\r\n不愿等的话，再关一次窗口，即刻离去。", TextStyle.Lead);
        this.With(new Veil(), new Sheet("行迹还在路上") { Top = 330, Width = 740 }.With(
            new Row { Gap = 36 }.With(ring, words)));
    }

    public bool IsOver => Share >= 1;

    double Share => (Host.Current.Clock.RealTime - begun) / Longest;

    protected override void Awake() => Host.Current.Clock.IsStopped = true;

    protected override void Update() => ring.Value = (float)Share;
}

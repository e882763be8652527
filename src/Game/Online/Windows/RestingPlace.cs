/*
 * Covers the game with a picture, a tip and a ring that fills over fifteen seconds of real time.
 * Update ends the rest as whole when the time is up, and the button ends it early. Both go through
 * End, which removes the control and tells the caller how it went.
 */
namespace Canglan.Game.Online;

/// <summary>A picture to rest at for a few breaths. Who leaves early has not rested.</summary>
public sealed class RestingPlace : Backdrop
{
    const double Seconds = 15;

    readonly Action<bool> leave;
    readonly double begin = Host.Current.Clock.RealTime;
    readonly RadialFill ring = new(Palette.Cinnabar, side: 96);
    readonly Text left = new("", TextStyle.Heading);

    /// <param name="leave">Told once whether the player has stayed to the end.</param>
    public RestingPlace(Action<bool> leave) : base(LoadingWindow.Pictures.ToList().Random()!, mist: 0.12f)
    {
        this.leave = leave;
        // The tips belong to the loading window, which may not be ready; the text is then left
        // empty.
        var tip = LoadingWindow.IsReady ? LoadingWindow.I.allContents.ToList().Random() : null;
        this.With(
            new Column { Left = 230, Top = 340, Width = 640, Gap = 14 }.With(
                new Row { Gap = 14 }.With(new Seal("歇", 50), new Text("歇一会儿", TextStyle.Heading)),
                new Text(tip ?? "", TextStyle.Lead with { Size = 32, LineHeight = 1.7f })),
            new Mist { Right = 20, Top = 20, Gap = 26 }.With(
                new Panel { Width = 96, Height = 96 }.With(ring, left),
                new PushButton("不歇了", () => End(isWhole: false)) { Shortcut = Key.Escape, Tooltip = "现在走，便没有侠客令" }));
    }

    protected override void Update()
    {
        var passed = Host.Current.Clock.RealTime - begin;
        ring.Value = (float)Math.Min(1, passed / Seconds);
        // Rounded up, so 14.2 seconds left read as 15, and 0 appears only when the time is up.
        left.Content = $"{Math.Ceiling(Math.Max(0, Seconds - passed)):0}";
        if (passed >= Seconds) End(isWhole: true);
    }

    protected override bool OnKey(KeyEvent key) => true;

    void End(bool isWhole)
    {
        // The button and the end of the time can both lead here. The second to come finds the
        // control destroyed and must not report again.
        if (!IsAlive) return;
        // Comes before the callback, so that whatever the callback does finds the picture already
        // gone.
        Destroy();
        leave(isWhole);
    }
}

namespace Canglan.Game.Online;

/// <summary>Fog over the whole game while an answer is on its way. Nothing below it can be pressed.</summary>
public sealed class WaitingMask : Panel
{
    const double Turn = 2;

    readonly RadialFill ring = new(Palette.ThickInk, side: 250);
    readonly Text waitingText = new("", TextStyle.Heading), note = new("", TextStyle.Body);

    /// <param name="exitButton">A way out, where there is one.</param>
    public WaitingMask(PushButton? exitButton = null)
    {
        Fill();
        var signs = new Column { Gap = 20, Across = Align.Centre }.With(ring, waitingText);
        if (exitButton != null) signs.Add(exitButton);
        this.With(new Veil(), signs.With(note));
        SetActive(false);
    }

    /// <summary>What the player should know besides, such as how long it may take.</summary>
    public string Note { set => note.Content = value; }

    public void Show(string text)
    {
        (waitingText.Content, Note) = (text, "");
        SetActive(true);
        SetAsLastSibling();
    }

    protected override void Update() => ring.Value = (float)(Host.Current.Clock.RealTime % Turn / Turn);

    protected override bool OnKey(KeyEvent key) => true;
}

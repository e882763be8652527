/*
 * Covers the window with a veil and a paper disc while a ring fills around a word. Show awaits the
 * whole animation, so a caller can put its next step after it; nothing about the sect changes
 * here.
 */
namespace Canglan.Game.Factions;

/// <summary>Three seconds over books: a ring that closes. What they bring is there already.</summary>
public sealed class Brooding : Panel
{
    const double Time = 3;

    readonly Text word = new("", TextStyle.Title);
    readonly RadialFill ring = new(Palette.BurntInk, side: 250);

    public Brooding()
    {
        Fill();
        SetActive(false);
        this.With(new Veil(), new Paper(), ring.With(word));
    }

    public async Task Show(string doing)
    {
        word.Content = doing;
        SetActive(true);
        // The finally hides the veil even when the animation fails, so it can't stay over the
        // window.
        try { await ring.Animate(Time, share => ring.Value = share, Ease.Linear); }
        finally { SetActive(false); }
    }

    sealed class Paper : Control
    {
        public Paper() => (Width, Height) = (236, 236);

        protected override void Draw(Painter painter) => painter.Kept(typeof(Brooding), SKRect.Create(Size), (canvas, size) =>
        {
            using var rice = RicePaper.Shader();
            using var paper = new SKPaint { Shader = rice, IsAntialias = true };
            canvas.DrawCircle(size.Width / 2f, size.Height / 2f, size.Width / 2f, paper);
        });
    }
}

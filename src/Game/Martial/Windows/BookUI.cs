/*
 * Builds a shelf cell for one classic entirely in its constructor, from the points that the book
 * gives at that moment. Those points choose the inks, the paleness of the picture and the length
 * of the bar. Nothing here changes them later, so further reading shows only in a newly built
 * cell. A click hands the same book to BookWindow.
 */
namespace Canglan.Game.Martial;

/// <summary>A classic on the shelf, how much of it has been read, and what that gives. A click shows its volumes.</summary>
public sealed class BookUI : Clickable
{
    const float Breadth = 116, PictureSide = 92;

    public BookUI(BookSO book) : base(() => BookWindow.I.Show(book))
    {
        (Width, Along, Name) = (Breadth, Align.Centre, book.bookName);
        // Zero points means pale ink and a pale picture. The cast keeps the bar's share a
        // fraction: 3 points of 10 fill 0.3 of it.
        var points = book.CurrentEffect;
        var (ink, gain) = points > 0 ? (Palette.BurntInk, Palette.Malachite) : (Palette.PaleInk, Palette.PaleInk);
        this.With(
            new Column { Across = Align.Centre }.With(
                new Picture(book.Icon) { Width = PictureSide, Height = PictureSide, IsPale = points == 0 },
                new Text(book.bookName, TextStyle.Note.In(ink) with { Size = 20 }) { MaxLines = 1 },
                new Row { Gap = 6 }.With(
                    new Bar(Palette.Malachite, (float)points / book.MaxEffect) { Width = 62, Height = 12 },
                    new Text($"+{points}", TextStyle.Key.In(gain)))),
            new Seal(Localization.GetStr($"{book.rarity}")[..1], 24, ColorMgr.GetRarityColor(book.rarity))
            {
                IgnoresLayout = true, Left = 6, Top = 0,
            });
    }

    public override string Label => Name;

    protected override void Draw(Painter painter)
    {
        if (IsLit) Patch.Wash.Draw(painter, Around(4, 4), Palette.ThickInk, 0.25f);
    }
}

/*
 * Lays out one category: a heading with its points, a button that opens DianJiDetial for it, and a
 * tile for each book.
 */
namespace Canglan.Game.Martial;

/// <summary>The classics of one category, and what the player has from them together.</summary>
public sealed class BookList : Column
{
    public BookList(string category, IReadOnlyList<BookSO> books)
    {
        (Grow, Gap) = (1, 6);
        // Read just once, so after more reading AllKnowlagyWindow.Refresh has to build a new list.
        var points = GameData.Player.GetBookAmount(category);
        var tiles = new Row { Along = Align.Stretch, Across = Align.Start };
        foreach (var book in books) tiles.Add(new BookUI(book));
        this.With(
            new Rule(),
            new Row { Gap = 26, Height = 46 }.With(
                new Text($"{Localization.GetStr(category)}:+{points}资质", TextStyle.Lead with { IsBold = true }),
                new PushButton("效果", () => DianJiDetial.I.Show(category), TextStyle.Body) { Height = 42, Width = 112 }),
            tiles);
    }
}

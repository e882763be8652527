/*
 * Loads the classics, brings category and craft skill of each into line, then groups them for
 * lookup.
 */
namespace Canglan.Game.Martial;

/// <summary>All classics: by id, category, craft skill and grade.</summary>
public sealed class BookSOManager : MonoSingleton<BookSOManager>
{
    public readonly OrderedDictionary<string, BookSO> allBook =
        Host.Current.Content.AssetsById("BookAssets", (BookSO book) => book.id);

    public readonly OrderedDictionary<string, List<BookSO>> typeByBooks, jiYiByBooks;
    public readonly OrderedDictionary<Rarity, List<BookSO>> rarityByBooks;

    public BookSOManager()
    {
        foreach (var book in allBook.Values)
        {
            // The skill comes first because the category is then derived from it: 手艺 without a
            // skill gets the skill 手艺 and the category 巧工.
            if (book.jiYiID == "") book.jiYiID = BookJiYiAliasHelper.ResolveJiYiId(book.targetSkill);
            book.targetSkill = BookJiYiAliasHelper.NormalizeTargetSkill(book.targetSkill, book.jiYiID);
        }
        // Grouping has to wait for the loop, since it reads the fields rewritten there.
        typeByBooks = allBook.Values.Grouped(book => book.targetSkill);
        // Books that feed no skill are left out here.
        jiYiByBooks = allBook.Values.Where(book => book.jiYiID != "").Grouped(book => book.jiYiID);
        rarityByBooks = allBook.Values.Grouped(book => book.rarity);
    }

    /// <summary>The categories.</summary>
    public IReadOnlyList<string> allType => typeByBooks.Keys;
}

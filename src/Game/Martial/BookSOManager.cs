namespace Canglan.Game.Martial;

/// <summary>All classics: by id, category, craft skill and grade.</summary>
public sealed class BookSOManager : MonoSingleton<BookSOManager>
{
    public readonly OrderedDictionary<string, BookSO> allBook = [];
    public readonly OrderedDictionary<string, List<BookSO>> typeByBooks = [], jiYiByBooks = [];
    public readonly OrderedDictionary<Rarity, List<BookSO>> rarityByBooks = [];

    /// <summary>The categories.</summary>
    public IReadOnlyList<string> allType => typeByBooks.Keys;

    protected override void Awake()
    {
        base.Awake();
        foreach (var book in Host.Current.Content.Assets<BookSO>("BookAssets", book => book.id))
        {
            if (book.jiYiID == "") book.jiYiID = BookJiYiAliasHelper.ResolveJiYiId(book.targetSkill);
            book.targetSkill = BookJiYiAliasHelper.NormalizeTargetSkill(book.targetSkill, book.jiYiID);
            allBook.Add(book.id, book);
        }
        foreach (var type in allBook.Values.GroupBy(book => book.targetSkill)) typeByBooks.Add(type.Key, [.. type]);
        foreach (var skill in allBook.Values.Where(book => book.jiYiID != "").GroupBy(book => book.jiYiID))
            jiYiByBooks.Add(skill.Key, [.. skill]);
        foreach (var grade in allBook.Values.GroupBy(book => book.rarity)) rarityByBooks.Add(grade.Key, [.. grade]);
    }
}

namespace Canglan.Game.Martial;

/// <summary>A copy of a classic. It holds one to three of the ten volumes and is used up by reading.</summary>
[MessagePackObject(true)]
public sealed class BookItem
{
    public const string DUAN_ZAO = "锻造";

    public string gainWay = "", sncCode = "", bookID = "";
    public Rarity rarity;
    public bool isStolen;

    /// The volumes that it holds, each 0 to 9.
    public List<int> contiansPic = [];

    [IgnoreMember] public string Name => BookSOManager.Instance.allBook[bookID].bookName;
    [IgnoreMember] public string Des => BookSOManager.Instance.allBook[bookID].bookDes;
    [IgnoreMember] public string targetSkill => BookSOManager.Instance.allBook[bookID].targetSkill;

    [IgnoreMember] public Sprite? Icon => SpriteMgr.GetSprite(targetSkill + "书籍");

    /// <summary>
    /// A copy of a classic: of that grade, if the category has one; an empty category means any. None without any classic.
    /// </summary>
    public static BookItem? GetBook(Rarity rarity, string category)
    {
        var classics = BookSOManager.Instance;
        if (classics.allType.Count == 0) return null;
        var candidates = classics.typeByBooks.GetValueOrDefault(category == "" ? classics.allType.Random() : category)
            ?? [.. classics.allBook.Values];
        List<BookSO> graded = [.. candidates.Where(book => book.rarity == rarity)];
        var chosen = (graded.Count > 0 ? graded : candidates).Random();
        var volumes = Helper.GetChance(10) ? 3 : Helper.GetChance(20) ? 2 : 1;
        return new()
        {
            sncCode = "书籍" + Helper.GetSNCCode(),
            bookID = chosen.id,
            rarity = chosen.rarity,
            contiansPic = [.. Enumerable.Range(0, volumes).Select(_ => Host.Current.Random.Next(10)).Distinct()],
        };
    }
}

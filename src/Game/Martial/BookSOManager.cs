namespace Canglan.Game.Martial;

/// <summary>All classics: by id, category, craft skill and grade.</summary>
public sealed class BookSOManager : MonoSingleton<BookSOManager>
{
    public readonly OrderedDictionary<string, BookSO> allBook = [];
    public readonly OrderedDictionary<string, List<BookSO>> typeByBooks = [], jiYiByBooks = [];
    public readonly OrderedDictionary<Rarity, List<BookSO>> rarityByBooks = [];

    /// <summary>The categories.</summary>
    public IReadOnlyList<string> allType => typeByBooks.Keys;
}

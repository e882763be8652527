namespace Canglan.Game.Martial;

/// <summary>A classic in ten volumes. What the player has read of it counts for its category.</summary>
public sealed class BookSO
{
    public string id = "";

    /// The category, and the craft skill that it feeds, if any.
    public string targetSkill = "", jiYiID = "";
    public string bookName = "", bookDes = "";
    public Rarity rarity;

    /// <summary>The points that the player has from it.</summary>
    public int CurrentEffect => GameData.Player.allLearndBooks.TryGetValue(id, out var read) ? read.Read * ((int)rarity + 1) : 0;
    public int MaxEffect => ((int)rarity + 1) * 10;

    /// <summary>The picture of its case, which has its colours once all volumes have been read.</summary>
    public Sprite? Icon => SpriteMgr.GetSprite(targetSkill + (GameData.Player.CheckBook(id) ? "书籍" : "书籍未完成"))
        ?? SpriteMgr.GetSprite("书籍图标");

    /// <summary>The player reads all their copies of it, which are used up. Says whether there was any.</summary>
    public bool TakeInCopies()
    {
        var player = GameData.Player;
        List<BookItem> copies = [.. player.allBooks.Where(copy => copy.bookID == id)];
        foreach (var copy in copies)
        {
            foreach (var volume in copy.contiansPic) player.LearnBook(id, volume);
            player.allBooks.Remove(copy);
        }
        return copies.Count > 0;
    }
}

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
}

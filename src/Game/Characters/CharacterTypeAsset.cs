namespace Canglan.Game.Characters;

/// <summary>One step of the title ladder, and what a person on it is made of.</summary>
public sealed class CharacterTypeAsset
{
    public string title = "";

    /// How many arts of each grade.
    public int yipin, erPin, sanPin, siPin, wuPin, liuPin, qiPin;

    /// The martial score from which the title is borne.
    public int totalSource;
    public Rarity rarity;
    public int totalJiyiLevel;

    /// <summary>How many arts of each kind and grade a new person of this title learns.</summary>
    public OrderedDictionary<string, int[]> GenerateGongFaWithRarity() => throw new NotImplementedException();
}

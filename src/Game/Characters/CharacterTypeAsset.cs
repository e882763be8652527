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
    public OrderedDictionary<string, int[]> GenerateGongFaWithRarity() => new()
    {
        ["武功"] = Draw(0.3f),
        [GongFaData.QingGong] = Draw(0.3f),
        [GongFaData.LianTi] = Draw(0.6f),
    };

    /// That share of the arts of each grade, give or take a tenth of them all.
    int[] Draw(float share) =>
    [
        .. new[] { qiPin, liuPin, wuPin, siPin, sanPin, erPin, yipin }
            .Select(count => (int)MathF.Ceiling((share + Host.Current.Random.NextSingle() * 0.2f - 0.1f) * count)),
    ];
}

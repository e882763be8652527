namespace Canglan.Game.GameFlow;

/// <summary>Points in the five elements and the six qualities, as a new player gathers them.</summary>
public record struct AttPoints
{
    public int jin, mu, shui, huo, tu, gengu, lingmin, qili, conghui, wuxing, meili;

    /// <summary>What an experience gives of them.</summary>
    public static AttPoints Of(ExperienceAsset experience) => new()
    {
        jin = experience.jin + experience.allWuXing,
        mu = experience.mu + experience.allWuXing,
        shui = experience.shui + experience.allWuXing,
        huo = experience.huo + experience.allWuXing,
        tu = experience.tu + experience.allWuXing,
        gengu = experience.gengu,
        lingmin = experience.lingMin,
        qili = experience.qili,
        conghui = experience.conghui,
        wuxing = experience.wuxing,
        meili = experience.meili,
    };

    public static AttPoints operator +(AttPoints a, AttPoints b) => new()
    {
        jin = a.jin + b.jin,
        mu = a.mu + b.mu,
        shui = a.shui + b.shui,
        huo = a.huo + b.huo,
        tu = a.tu + b.tu,
        gengu = a.gengu + b.gengu,
        lingmin = a.lingmin + b.lingmin,
        qili = a.qili + b.qili,
        conghui = a.conghui + b.conghui,
        wuxing = a.wuxing + b.wuxing,
        meili = a.meili + b.meili,
    };

    /// <summary>All eleven under their shown names, always in this order.</summary>
    public readonly (string Name, int Amount)[] Listed() =>
    [
        ("金", jin), ("木", mu), ("水", shui), ("火", huo), ("土", tu),
        ("根骨", gengu), ("灵敏", lingmin), ("气力", qili), ("聪慧", conghui), ("悟性", wuxing), ("魅力", meili),
    ];

    /// <summary>The points as news, such as 属性变化：金+2、水-1; empty when there are none.</summary>
    public readonly string BuildAttChangeMessage()
    {
        var changes = Listed().Where(entry => entry.Amount != 0).Select(entry => $"{entry.Name}{entry.Amount:+0;-0}").ToArray();
        return changes.Length == 0 ? "" : "属性变化：" + string.Join('、', changes);
    }
}

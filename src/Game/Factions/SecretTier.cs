namespace Canglan.Game.Factions;

/// <summary>One of the four storeys of a sect's secrets. The upper two stand on what lies below them.</summary>
/// <param name="Word">What its secrets are called; the highest has no name.</param>
/// <param name="Held">The ids that a sect has here.</param>
public sealed record SecretTier(string Word, Rarity Grade, int Most, Func<Sect, List<string>> Held, SecretTier? Ground = null)
{
    public const int StylePrice = 500;

    const int LeastBelow = 3;

    public static readonly string TooFewPoints = "门派精传非一日之功,您的秘传点数不足";

    /// <summary>From the ground up.</summary>
    public static readonly IReadOnlyList<SecretTier> All = Build();

    public int Price => SectCellDataMgr.Instance.sectByRaritys[Grade][0].GetPrice();

    /// <summary>Null when the sect can have another secret here.</summary>
    public string? Refusal(Sect sect) =>
        LackOfGround(sect) ?? (Held(sect).Count < Most ? null : $"秘传词条达到上限{Most}/{Most}");

    /// <summary>Null when what lies below carries this storey.</summary>
    public string? LackOfGround(Sect sect) => Ground != null && Ground.Held(sect).Count < LeastBelow
        ? $"基础不牢,地动山摇,需拥有{Ground.Word}词条{Ground.Held(sect).Count}/{LeastBelow}"
        : null;

    /// <summary>What the sect doesn't know yet.</summary>
    public IEnumerable<SectCellData> Offers(Sect sect) =>
        SectCellDataMgr.Instance.sectByRaritys[Grade].Where(perk => !sect.AllParts.Contains(perk.id));

    /// <summary>False when the sect has too few points. The whole sect is stronger from now on.</summary>
    public bool Buy(Sect sect, SectCellData perk)
    {
        if (sect.legacyPoint < perk.GetPrice()) return false;
        sect.legacyPoint -= perk.GetPrice();
        Held(sect).Add(perk.id);
        Note(sect, $"添加了门派秘传{perk.nAme}");
        return true;
    }

    /// <summary>It is gone, and so are the points that it has cost.</summary>
    public void Remove(Sect sect, string id)
    {
        Held(sect).Remove(id);
        Note(sect, $"移除了门派秘传{SectCellDataMgr.Instance.GetDataByID(id)?.nAme ?? id}");
    }

    /// <summary>False when the sect has too few points.</summary>
    public static bool ChangeStyle(Sect sect, string style)
    {
        if (sect.legacyPoint < StylePrice) return false;
        sect.legacyPoint -= StylePrice;
        sect.mainWuGong = style;
        Note(sect, $"将门派的主功更换为{style}");
        return true;
    }

    static void Note(Sect sect, string deed)
    {
        sect.AddHistory(Markup.Plain(GameData.Player.cNamhe) + deed);
        GameData.Player.Refresh();
    }

    static SecretTier[] Build()
    {
        var basics = new SecretTier("基础", Rarity.LiuPin, 3, sect => sect.part_01);
        var entry = new SecretTier("入门", Rarity.WuPin, 6, sect => sect.part_02);
        var mastery = new SecretTier("绝技", Rarity.SiPin, 6, sect => sect.part_03, entry);
        return [basics, entry, mastery, new("", Rarity.Yipin, 1, sect => sect.part_04, mastery)];
    }
}

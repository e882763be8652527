namespace Canglan.Game.Factions;

/// <summary>
/// The classics of the player's sect. Everybody holds a record of their own, so nobody's training or choice for fights changes that
/// of another.
/// </summary>
public static class SectLibrary
{
    public const int Room = 50, PriceOfRecord = 128, PriceOfManual = 48, PriceOfCopy = 60, WorthOfManual = 12;

    static PlayerCharacter Player => GameData.Player;

    /// <summary>What the player could write down: sect arts that they have mastered.</summary>
    public static IEnumerable<GongFaData> Recordable => Player.learnedGongFaDatas.Where(art => art is { hasSect: true, IsDne: true });

    /// <summary>What could be absorbed.</summary>
    public static IEnumerable<MiJiItem> Absorbable =>
        Player.allMiji.Where(manual => manual is { isLocked: false, gongFaData.rarity: Rarity.Yipin });

    /// <summary>Null when the art can be written down.</summary>
    public static string? RefusalToRecord(Sect sect, GongFaData art) =>
        sect.allSectJingDian.Exists(classic => IsSame(classic, art)) ? "该武功已录入门派经典"
        : sect.legacyPoint < PriceOfRecord ? "名门大派不是一天建成的,秘传点不足"
        : sect.allSectJingDian.Count >= Room ? "兵不在多而在精,武功也一样,经典已达上限"
        : null;

    public static void Record(Sect sect, GongFaData art)
    {
        sect.legacyPoint -= PriceOfRecord;
        sect.allSectJingDian.Add(art.Duplicate());
        sect.AddHistory($"{Markup.Plain(Player.cNamhe)}将自己的武功{art.dataName}添加进门派经典");
    }

    /// <summary>A new manual of the highest grade for the player; null when the sect has too few points.</summary>
    public static MiJiItem? Refine(Sect sect)
    {
        const int Best = (int)Rarity.Yipin;
        if (sect.jingDianPoint < PriceOfManual) return null;
        sect.jingDianPoint -= PriceOfManual;
        var arts = GongFaGenerate.Instance;
        GongFaData art = Host.Current.Random.Next(101) switch
        {
            <= 32 => arts.GetLianTi(Best, 0),
            <= 65 => arts.GetQingGong(Best, 0),
            _ => arts.GetWuGong(Best, sect.mainWuGong, 0),
        };
        art.ToSect(sect.id);
        var manual = new MiJiItem(art);
        Player.allMiji.Add(manual);
        return manual;
    }

    /// <summary>Null when the player has use for a copy.</summary>
    public static string? RefusalToCopy(GongFaData classic) =>
        Player.allMiji.Exists(manual => IsSame(manual.gongFaData, classic)) ? "已有此秘籍,多了也无用"
        : Player.learnedGongFaDatas.Exists(art => IsSame(art, classic)) ? "已有此武功,多了也无用"
        : null;

    /// <summary>False when the sect would have no point left.</summary>
    public static bool Copy(Sect sect, GongFaData classic)
    {
        if (sect.jingDianPoint <= PriceOfCopy) return false;
        sect.jingDianPoint -= PriceOfCopy;
        Player.AddItem(new MiJiItem(classic.Duplicate()));
        return true;
    }

    /// <summary>Manuals are destroyed for the points that new ones cost.</summary>
    public static void Absorb(Sect sect, IReadOnlyCollection<MiJiItem> manuals) =>
        sect.jingDianPoint += Player.allMiji.RemoveAll(manuals.Contains) * WorthOfManual;

    static bool IsSame(GongFaData one, GongFaData other) =>
        one.gongFaID == other.gongFaID && one.dataName == other.dataName;
}

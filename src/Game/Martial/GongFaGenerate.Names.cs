/*
 * Builds names for arts from word lists, according to owner, grade and style.
 * RefreshCoreNameBySource draws a name through NewName, draws again while it reads badly, and
 * stores it in the art. NewName sends family arts to FamilyName; others may get a classic name,
 * else one from SectName or OrdinaryName. The constructor fills the general word lists that these
 * draw from. The lore of an art is written apart from its name, by ApplyGongFaWriter.
 */
namespace Canglan.Game.Martial;

/// What arts are called: a leading word, an action and a tail that tells the weapon or the kind.
partial class GongFaGenerate
{
    /// The endings that a sect's name loses before it marks an art.
    const string SectWords = "派门宗教宫阁堂寺观庄会盟楼坊馆寨帮谷峰";
    /// <summary>
    /// Limits both the redraws of a bad name and the search for a classic one, so neither can loop
    /// for ever.
    /// </summary>
    const int MostTries = 6;

    /// Leading words of one and of two characters, and actions of two.
    readonly List<string> upperTokens1, upperTokens2, lowerTokens2;

    public GongFaGenerate()
    {
        var words = Host.Current.Content.Rows<GongFaWord>("功法名词库").ToLookup(word => word.role, word => word.text);
        string[] uppers = [.. words[GongFaWord.Role.Upper], .. ReadWords("功法名上段")];
        string[] lowers = [.. words[GongFaWord.Role.Lower], .. Host.Current.Content.Rows<string>("功法名下段")];
        // Words of other lengths are dropped, because the name patterns count characters. The
        // default keeps each list from being empty when it is drawn from.
        upperTokens1 = [.. uppers.Where(word => word.Length == 1).Distinct().DefaultIfEmpty("寒")];
        upperTokens2 = [.. uppers.Where(word => word.Length == 2).Distinct().DefaultIfEmpty("长风")];
        lowerTokens2 = [.. lowers.Where(word => word.Length == 2).Distinct().DefaultIfEmpty("断浪")];
    }

    /// <summary>Names an art anew for whose it has become.</summary>
    public void RefreshCoreNameBySource(GongFaData art)
    {
        var name = NewName(art);
        // Up to six redraws follow the first name; the seventh is kept even if it reads badly.
        for (var tries = 0; tries < MostTries && ReadsBadly(name, art.gongfaType); tries++) name = NewName(art);
        art.RefreshNameByRule(name);
    }

    /// <summary>Names all arts of an old save by today's rules and says how many there are. A shared one gets one name.</summary>
    public int FixOldGongFaName()
    {
        var world = GameData.World;
        // OfType passes over missions whose reward is missing or of another kind.
        var rewards = world.allCities.SelectMany(city => city.allMissions).Select(mission => mission.reward).OfType<MijiReward>();
        var people = world.allCharacters.Select(person => person.character).ToList();
        IEnumerable<MiJiItem> manuals =
        [
            .. world.allGongFaMiji, .. world.allCities.SelectMany(city => city.allMiJiItems),
            .. rewards.Select(reward => reward.result), .. people.SelectMany(person => person.allMiji),
        ];
        // A set, because a manual and its learners may hold the same record, which must be renamed
        // and counted once.
        HashSet<GongFaData> arts =
            [.. manuals.Select(manual => manual.gongFaData), .. people.SelectMany(person => person.learnedGongFaDatas)];
        foreach (var art in arts) RefreshCoreNameBySource(art);
        return arts.Count;
    }

    /// <summary>A word that ends the names of a style's arts; empty for an unknown one.</summary>
    public string GetGongFaTypeToken(string gongfaType) =>
        GongFaWords.TypeTokens.TryGetValue(gongfaType, out var tokens) ? tokens.Random() : "";

    /// <summary>Gives an art its lore, unless it has some.</summary>
    public void ApplyGongFaWriter(GongFaData art)
    {
        if (art.writer != "") return;
        var author = NameMgr.Instance.GetName(Host.Current.Random.Next(2) == 0);
        // A style without preferred words is called 中正.
        art.writer = GongFaWords.StoryTemplates.Random()
            .Replace("{author}", author)
            .Replace("{place}", GongFaWords.StoryPlaces.Random())
            .Replace("{style}", GongFaWords.PreferredStyles.GetValueOrDefault(art.gongfaType, ["中正"]).Random());
    }

    /// <summary>
    /// A missing resource gives no words. Both Western and Chinese commas separate them, as do line
    /// breaks.
    /// </summary>
    static string[] ReadWords(string resource) => (Host.Current.Resources.Text(resource) ?? "")
        .Split([',', '，', '\n', '\r'], StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);

    string NewName(GongFaData art)
    {
        // Family goes before sect, so an art that has both marks is named after the family.
        if (art.IsOfFamily) return FamilyName(art);
        // The length is rolled once and handed on, so that each pattern aims at the same one.
        var length = NameLength(art.rarity);
        return ClassicName(art, length) ?? (art.IsOfSect ? SectName(art, length) : OrdinaryName(art, length));
    }

    /// 连环夺环扇 reads like a slip of the brush, and 烈火断刀 like a broken sabre.
    static bool ReadsBadly(string name, string type) => name.Distinct().Count() < name.Length
        || name is [.., '断' or '破' or '碎', var weapon]
            && GongFaWords.TypeTokens.GetValueOrDefault(type, []).Contains($"{weapon}");

    /// <summary>
    /// In characters. The rolls make 六品 waver between 3 and 4, and 三品 between 4 and 5.
    /// </summary>
    static int NameLength(Rarity rarity) => rarity switch
    {
        Rarity.Qipin => 3,
        Rarity.LiuPin => Percent(60) ? 3 : 4,
        Rarity.WuPin or Rarity.SiPin => 4,
        Rarity.SanPin => Percent(60) ? 5 : 4,
        _ => 6,
    };

    /// One of the famous names, now and then, if it has the right length with or without a tail.
    string? ClassicName(GongFaData art, int length)
    {
        var chance = art.rarity switch { Rarity.Yipin => 20, Rarity.ErPin => 12, Rarity.SanPin => 8, _ => 0 };
        // Other grades have chance 0 and leave here, so ClassicNames needs entries only for the
        // top three.
        if (!Percent(chance)) return null;
        for (var tries = 0; tries < MostTries; tries++)
        {
            var name = GongFaWords.ClassicNames[art.rarity].Random();
            if (name.Length == length) return name;
            var tail = GetGongFaTypeToken(art.gongfaType);
            // An unknown style has an empty tail, with which every name ends, so nothing is added.
            // A name of four characters fits length 5 with a tail of one.
            if (!name.EndsWith(tail) && name.Length + tail.Length == length) return name + tail;
        }
        // The caller then builds a name instead.
        return null;
    }

    string OrdinaryName(GongFaData art, int length)
    {
        // All four are drawn even if the pattern uses fewer. The lengths add up when upper and
        // deed have two characters, action and tail one.
        var (upper, action, deed, tail) = (Upper(art), Action(art), Deed(art), Tail(art));
        // The dot comes on top of the six characters, and only the last pattern below has a place
        // for it.
        var dot = art.rarity == Rarity.Yipin && Percent(30) ? "·" : "";
        return length switch
        {
            3 => upper + tail,
            4 => upper + action + tail,
            5 => upper + deed + tail,
            _ when dot == "" && Percent(50) => upper + upperTokens1.Random() + deed + tail,
            _ => upper + dot + deed + action + tail,
        };
    }

    string SectName(GongFaData art, int length)
    {
        // A mark of two characters comes only from length 5 on, which is why the patterns for 3
        // and 4 expect one.
        var mark = SectMark(art.sectAttributes?.SectName ?? "", length);
        var (action, deed, upper, tail) = (Action(art), Deed(art), Upper(art), Tail(art));
        // Each pattern fills up what the mark leaves: at length 6, a mark of two takes 1 + 2 + 1
        // or 2 + 1 + 1 more.
        return (length, mark.Length) switch
        {
            (3, 1) => mark + action + tail,
            (4, 1) => mark + upper + tail,
            (5, 1) => mark + upper + action + tail,
            (5, _) => mark + upperTokens1.Random() + action + tail,
            (_, 1) => Percent(50) ? mark + upper + upperTokens1.Random() + action + tail : mark + upper + deed + tail,
            _ => Percent(50) ? mark + upperTokens1.Random() + upper + tail : mark + upper + action + tail,
        };
    }

    static string SectMark(string sect, int length)
    {
        sect = sect.Trim();
        if (sect == "") return "门";
        // The ending goes only if something remains: 青云派 becomes 青云, a name of one character
        // stays.
        if (sect.Length > 1 && SectWords.Contains(sect[^1])) sect = sect[..^1];
        // So 青云 gives 青, or in two of five longer names 青云.
        return sect[..(length >= 5 && sect.Length > 1 && Percent(40) ? 2 : 1)];
    }

    /// <summary>
    /// The grade's length plays no part here: mark, one character for the grade, one for the
    /// manner, then the type.
    /// </summary>
    string FamilyName(GongFaData art)
    {
        var surname = MartialFamilyData.FindSurnameByFamilyName(art.familyName).Trim();
        // 张 gives 张家·, 欧阳 gives 欧阳·, and an unknown surname just 家.
        var mark = surname.Length switch { 0 => "家", 1 => surname + "家·", _ => surname + "·" };
        // GradeWords is indexed by the number of the grade, so its order must follow Rarity.
        var grade = AnyCharacter(GongFaWords.GradeWords[(int)art.rarity]);
        var manner = AnyCharacter(GongFaWords.PreferredStyles.GetValueOrDefault(art.gongfaType, ["劲"]));
        var type = GetGongFaTypeToken(art.gongfaType);
        return mark + grade + manner + (type == "" ? "式" : type);
    }

    /// <summary>
    /// The sect's arm stands first and overrides the style. A 炼体 art that gets past it must be a
    /// LianTiData, or the cast throws. 轻功 shares the general words.
    /// </summary>
    string Upper(GongFaData art) => (art.gongfaType switch
    {
        _ when art.IsOfSect => GongFaWords.SectUpper,
        GongFaData.LianTi => GongFaWords.LianTiUpper[((LianTiData)art).GetMainAttributeLabel()],
        "九流" => GongFaWords.JiuliuUpper,
        "奇门" => GongFaWords.QimenUpper,
        _ => (IReadOnlyList<string>)upperTokens2,
    }).Random();

    static string Action(GongFaData art) => (art.gongfaType switch
    {
        GongFaData.QingGong => GongFaWords.QingGongAction1,
        GongFaData.LianTi => GongFaWords.LianTiAction1,
        _ => GongFaWords.WuGongAction1,
    }).Random();

    /// <summary>
    /// Chosen like Upper, with the sect before the style.
    /// </summary>
    string Deed(GongFaData art) => (art.gongfaType switch
    {
        _ when art.IsOfSect => GongFaWords.SectAction2,
        GongFaData.LianTi => GongFaWords.LianTiAction2,
        "九流" => GongFaWords.JiuliuAction2,
        "奇门" => GongFaWords.QimenAction2,
        _ => (IReadOnlyList<string>)lowerTokens2,
    }).Random();

    /// <summary>
    /// A style without tokens ends in 式, so the tail is not left empty.
    /// </summary>
    string Tail(GongFaData art) => art.gongfaType switch
    {
        GongFaData.QingGong => GongFaWords.QingGongTail.Random(),
        GongFaData.LianTi => GongFaWords.LianTiTail.Random(),
        _ => GetGongFaTypeToken(art.gongfaType) is { Length: > 0 } token ? token : "式",
    };

    static char AnyCharacter(string[] words)
    {
        var word = words.Random();
        // The word must not be empty, or there is no character to take.
        return word[Host.Current.Random.Next(word.Length)];
    }

    /// <summary>
    /// The roll is 0 to 99, so 0 never succeeds and 100 always does.
    /// </summary>
    static bool Percent(int chance) => Host.Current.Random.Next(100) < chance;
}

/// <summary>A word for names of arts.</summary>
public sealed class GongFaWord
{
    public string text = "";
    /// <summary>
    /// Upper is the zero value, so a word that is given no role counts as a leading one.
    /// </summary>
    public Role role;

    /// <summary>It leads the name, or tells what is done.</summary>
    public enum Role
    {
        Upper,
        Lower,
    }
}

namespace Canglan.Game.Factions;

/// <summary>The words that martial families are named and told with.</summary>
sealed class FamilyWords
{
    /// Stands in no token, though a family may be named after it.
    const string Forbidden = "曜";
    const int MostTries = 20;

    /// The characters that go with a surname.
    static readonly Dictionary<string, string> themeTokens = new()
    {
        ["赵"] = "玄天云龙曜", ["钱"] = "烈火炎凤炽", ["孙"] = "水柔波月澜", ["李"] = "雷电刚山霆", ["周"] = "风岚影星霄",
        ["吴"] = "岳岭峰岩峦", ["郑"] = "衡岳澈清正", ["王"] = "皇御尊天极", ["沈"] = "寒霜雪霁清", ["陈"] = "青竹岚影叶",
    };

    /// A theme, which is also the first of its words: one for each grade.
    static readonly string[] themes =
    [
        "清玄 霜岚 玄辰 岚 辰 极 寒影", "孤影 寒夜 残月 星 苍 寂 影", "烈风 焰 雷霆 狂刃 霸 破 霆", "幽泉 渊 潭 澜 冥 寂 寒渊",
        "赤霞 炎 晨 灼 辉 炎影 焰", "碧落 青岚 翠 澈 澜 清波 碧", "霜岭 雪 晴 寒 澄 凌 寒霜", "星河 辰 宿 星 天 银河 星",
        "苍渊 岳 峻 嵩 玄 巍 苍岳", "玄辰 衡 关 玉 天 玄衡 辰",
    ];

    const string DefaultTokens =
        "玄青赤寒流霜影烈幽云风月星岳林河海霄霖岚岭嵩泽澜霆渊烽霞羽衡关峦凌沧离阑宵辰魁叶清澄皓光玉正峻山钧龙麟勇焰赫祁萧鹤泉墨路远逸皎景清棠栖峰"
        + "剑刀枪戟拳掌指罡绝破御归隐";
    const string DefaultPlaces =
        "北海 云岫 桃源 彭城 归云 玉衡 天枢 苍梧 寒渊 霜岭 赤霞 青岚 玄川 落星 藏月 流风 栖霞 峦川 离歌 清川 澄霄 无涯 烟岚 幽泉 素岭 岑海 涧雪 碧落 丹霄 沉舟";

    readonly List<string> tokens = Read("世家功法词库"), places = Read("虚拟地名词库");

    FamilyWords()
    {
        tokens.RemoveAll(IsForbidden);
        if (tokens.Count == 0) tokens.AddRange(DefaultTokens.Select(token => token.ToString()));
        if (places.Count == 0) places.AddRange(DefaultPlaces.Split(' '));
    }

    public static FamilyWords I => Host.Current.The(() => new FamilyWords());

    public string RandomPlace() => places.Random();

    /// <summary>The character that runs through a family's names: it goes with the surname, or is one of the free ones.</summary>
    public static string NamingKey(string surname, List<string> freeKeys)
    {
        var fitting = themeTokens.GetValueOrDefault(surname) ?? themeTokens.GetValueOrDefault(surname[..1]);
        var key = fitting?.ToArray().Random().ToString() ?? freeKeys.Random() ?? "玄";
        freeKeys.Remove(key);
        return key;
    }

    /// <summary>The word, cut to one character or two, or else a random one that isn't taken.</summary>
    public string Token(string word, ICollection<string> taken)
    {
        for (var tries = 0; tries < MostTries; tries++)
        {
            var token = Cut(word);
            if (token != "" && !IsForbidden(token) && !taken.Contains(token)) return token;
            word = tokens.Random();
        }
        return "玄";
    }

    /// <summary>Seven different words, one for each grade, in a random theme. The first two are the family's own.</summary>
    public (string Theme, List<string> Tokens) RarityTokens(string namingKey, string specialToken)
    {
        var words = themes.Random().Split(' ');
        var theme = words[0];
        if (!words.Contains(namingKey)) words[0] = namingKey;
        if (!words.Contains(specialToken)) words[1] = specialToken;
        List<string> different = [];
        foreach (var word in words) different.Add(Token(word, different));
        return (theme, different);
    }

    static bool IsForbidden(string token) => token.Contains(Forbidden);
    static string Cut(string word) => word[..Math.Min(word.Length, Host.Current.Random.Next(1, 3))];
    static List<string> Read(string name) =>
        [.. Host.Current.Content.Rows<string>(name).Select(word => word.Trim()).Where(word => word != "")];
}

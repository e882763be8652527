namespace Canglan.Game.Martial;

/// <summary>Makes and names every martial art of the world.</summary>
public sealed partial class GongFaGenerate : MonoSingleton<GongFaGenerate>
{
    public static readonly IReadOnlyList<string> ALL_WUGONG = ["拳法", "刀法", "九流", "奇门"];
    public static readonly IReadOnlyList<string> ALL_MENPAI_WUGONG = ["剑法", "掌法", "枪法", "棍法"];

    /// What a light-body art can strengthen.
    public static readonly IReadOnlyList<string> EFFEC_LIST =
    [
        "拳法发挥", "刀法发挥", "九流发挥", "气血加成", "外伤抵御", "内伤抵御", "精妙发挥", "奇门发挥", "内功发挥", "外功发挥", "会心发挥", "拆招发挥",
        "穿甲发挥", "化解发挥", "命中发挥", "闪避发挥", "炎阳强化发挥", "炎阳抵御发挥", "阴寒强化发挥", "阴寒抵御发挥", "筋韧强化发挥", "筋韧抵御发挥",
        "击骨强化发挥", "击骨抵御发挥", "脉络强化发挥", "脉络抵御发挥",
    ];

    /// Below which roll a grade comes, from 一品 down; 七品 takes the rest.
    static readonly int[] stockGrades = [15, 35, 95, 160, 320, 500], luckGrades = [10, 20, 35, 55, 65, 100];
    const int StockRolls = 1800, LuckRolls = 600;

    /// How many manuals one fill of the world makes.
    public int wugongAmount = 5000;

    /// Names for the arts of events.
    public readonly List<string> jingDianGongFaMing = [.. ReadWords("活动功法")];

    static string NewId => Helper.GetSNCCode();

    /// <summary>Fills the world's stock of manuals, or adds to it.</summary>
    public void Generate()
    {
        // Whoever has taught an art remembers its id, so a later fill needs ids of its own.
        var fill = GameData.I.roundCount == 0 ? "" : "_" + NewId;
        for (var i = 0; i < wugongAmount; i++)
        {
            var art = Make(GetGongFaTypeWeight(0), (Rarity)RarityHelper.Roll(StockRolls, stockGrades), $"GongFa_{i}{fill}");
            GameData.World.allGongFaMiji.Add(new(art));
        }
    }

    /// <summary>A manual of any kind; a sect that isn't 0 means the styles of sects.</summary>
    public MiJiItem Generate(int rarity, int sect)
    {
        var art = Make(GetGongFaTypeWeight(sect), Grade(rarity), "");
        art.gongFaID = "初始GongFa_" + art.dataName;
        return new(art);
    }

    /// <summary>A manual above 一品, stronger by that share.</summary>
    public MiJiItem GenerateStrongerThanYiPin(float percent, int sect)
    {
        var manual = Generate((int)Rarity.Yipin, sect);
        GongFaEnhanceHelper.ApplyPercentEnhance(manual.gongFaData, percent);
        return manual;
    }

    /// <summary>A combat art of a style; "no" means any ordinary one.</summary>
    public WuGongData GetWuGong(int rarity, string set, int level) =>
        Finish(NewWuGong(set == "no" ? GetWuGongType(0) : set, Grade(rarity)), "GongFa_type1_" + NewId, level);

    public LianTiData GetLianTi(int rarity, int level) => Finish(NewLianTi(Grade(rarity)), "GongFa_type1_" + NewId, level);
    public QingGongData GetQingGong(int rarity, int level) => Finish(NewQingGong(Grade(rarity)), "GongFa_" + NewId, level);

    /// <summary>The grade is a matter of luck; the higher the number, from 1 on, the better.</summary>
    public WuGongData GetWuGong(int luck)
    {
        var art = GetWuGong(LuckyGrade(luck), "no", 0);
        art.ziZhiCost = ZiZhiCost(art.rarity, 0.9f);
        return art;
    }

    public LianTiData GetLianTi(int luck) => GetLianTi(LuckyGrade(luck), 0);
    public QingGongData GetQingGong(int luck) => GetQingGong(LuckyGrade(luck), 0);

    public string GetWuGongType(int sect) => (sect == 0 ? ALL_WUGONG : ALL_MENPAI_WUGONG).Random();

    /// <summary>A third each: a style of combat arts, 炼体 or 轻功.</summary>
    public string GetGongFaTypeWeight(int sect) => Host.Current.Random.Next(3) switch
    {
        0 => GetWuGongType(sect),
        1 => GongFaData.LianTi,
        _ => GongFaData.QingGong,
    };

    GongFaData Make(string type, Rarity rarity, string id) => type switch
    {
        GongFaData.LianTi => Finish(NewLianTi(rarity), id),
        GongFaData.QingGong => Finish(NewQingGong(rarity), id),
        _ => Finish(NewWuGong(type, rarity), id),
    };

    /// What all kinds have in common.
    T Finish<T>(T art, string id, int level = 0) where T : GongFaData
    {
        art.gongFaID = id;
        art.ziZhiCost = ZiZhiCost(art.rarity, 0.75f);
        RefreshCoreNameBySource(art);
        ApplyGongFaWriter(art);
        SetWuXing(art);
        art.CurrentLevel = level;
        return art;
    }

    static int ZiZhiCost(Rarity rarity, float growth) => (int)Grown(16, rarity, growth);

    static Rarity Grade(int rarity) => (Rarity)Math.Clamp(rarity, (int)Rarity.Qipin, (int)Rarity.Yipin);

    static int LuckyGrade(int luck) => RarityHelper.Roll(LuckRolls / luck, luckGrades);
}

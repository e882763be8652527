namespace Canglan.Game.Martial;

/// <summary>Makes and names every martial art of the world.</summary>
public sealed class GongFaGenerate : MonoSingleton<GongFaGenerate>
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

    /// How many manuals one fill of the world makes.
    public int wugongAmount = 5000;

    /// Names for the arts of events.
    public readonly List<string> jingDianGongFaMing = [];

    /// <summary>Fills the world's stock of manuals, or adds to it.</summary>
    public void Generate() => throw new NotImplementedException();

    /// <summary>A manual of any kind; a sect that isn't 0 means the styles of sects.</summary>
    public MiJiItem Generate(int rarity, int sect) => throw new NotImplementedException();

    /// <summary>A combat art of a style; "no" means any ordinary one.</summary>
    public WuGongData GetWuGong(int rarity, string set, int level, int sect) => throw new NotImplementedException();
    public LianTiData GetLianTi(int rarity, int level) => throw new NotImplementedException();
    public QingGongData GetQingGong(int rarity, int level) => throw new NotImplementedException();

    /// <summary>The grade is a matter of luck; the higher the number, the better.</summary>
    public WuGongData GetWuGong(int luck) => throw new NotImplementedException();
    public LianTiData GetLianTi(int luck) => throw new NotImplementedException();
    public QingGongData GetQingGong(int luck) => throw new NotImplementedException();

    public string GetWuGongType(int sect) => throw new NotImplementedException();
    public string GetGongFaTypeWeight(int sect) => throw new NotImplementedException();

    /// <summary>The attributes that a style relies on; none for an unknown style.</summary>
    public List<RelyAtt> SetRelyAttribute(string type) => throw new NotImplementedException();

    /// <summary>A manual above 一品, stronger by that share.</summary>
    public MiJiItem GenerateStrongerThanYiPin(float percent, int sect) => throw new NotImplementedException();

    /// <summary>Names an art anew for whose it has become.</summary>
    public void RefreshCoreNameBySource(GongFaData gongFa) => throw new NotImplementedException();

    /// <summary>The character that ends the names of a style's arts; empty for an unknown one.</summary>
    public string GetGongFaTypeToken(string gongfaType) => throw new NotImplementedException();
}

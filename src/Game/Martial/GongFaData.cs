namespace Canglan.Game.Martial;

/// <summary>
/// A martial art and the manual that teaches it. Whoever holds it holds the same record: a change is seen by all.
/// </summary>
[Kinds(typeof(WuGongData), typeof(LianTiData), typeof(QingGongData))]
[MessagePackObject(true)]
public abstract partial class GongFaData
{
    public const string LianTi = "炼体", QingGong = "轻功";

    public string gongFaID = "";

    /// The shown name and its core; they are kept equal.
    public string dataName = "", baseName = "";

    /// The aptitude that it takes up in whoever has learned it.
    public int ziZhiCost;

    /// The style of a combat art, such as 拳法, else 炼体 or 轻功.
    public string gongfaType = "";
    public Rarity rarity;
    public WuXingXiangXing wuXing;
    public bool hasSect;

    /// The improvement that a family's art gets once has been made.
    public bool hasFamily;
    public SectAttributes? sectAttributes;
    public GongFaSourceType sourceType;
    public string gainWay = "";

    /// Raised above 一品.
    public bool isSuperYiPin;

    /// Who wrote it, where and how.
    public string writer = "";
    public string familyName = "";
    public int wuXingAmout;

    /// 0 to 10, where it is mastered.
    public int Level;

    [IgnoreMember] public int CurrentLevel
    {
        get => Level;
        set => Level = Math.Min(value, 10);
    }

    [IgnoreMember] public bool IsDne => Level > 9;

    /// <summary>What it adds to the martial score.</summary>
    [IgnoreMember] public int WuXue => ((int)rarity + 1) * ((int)rarity + 1);

    public static string GetGongFaIconKey(string gongfaType) =>
        gongfaType is LianTi or QingGong ? $"gongfaIcon_{gongfaType}" : "gongfaIcon_武功";

    public static Sprite? GetGongFaIcon(string gongfaType) => SpriteMgr.GetSprite(GetGongFaIconKey(gongfaType));

    public static string GetLevelDes(int level) => level switch
    {
        1 => "气海",
        2 => "水分",
        3 => "建里",
        4 => "巨阙",
        5 => "玉堂",
        6 => "紫宫",
        7 => "华盖",
        8 => "璇玑",
        9 => "天突",
        10 => "太阳",
        _ => "",
    };

    /// <summary>One line: what the art is good for. <see cref="GetDes"/> tells the rest.</summary>
    public abstract string GetFirstDes();
    public abstract string GetDes();

    /// <summary>Adds what the learned art gives to a person's stats, which were just cleared.</summary>
    public virtual void AttachToCharacter(Character character)
    {
        ApplyFamilyImproveIfNeeded();
        character.Statu.addtional.Add(wuXing, wuXingAmout);
    }

    /// <summary>The same art as a record of its own, for whoever else is to have it.</summary>
    public GongFaData Duplicate()
    {
        var copy = Host.Current.Records.Copy(this);
        if (copy is WuGongData art) art.equip = false;
        return copy;
    }

    /// <summary>Makes it an art of the sect, stronger each time.</summary>
    public void ToSect(string sectID)
    {
        hasSect = true;
        sectAttributes = SectAttributes.GetSectAtt(sectID);
        sourceType = GongFaSourceType.Sect;
        SectImprove();
        GongFaGenerate.Instance.RefreshCoreNameBySource(this);
    }

    /// <summary>Makes it a family's art; only the first time makes it stronger.</summary>
    public void ToFamily()
    {
        sourceType = GongFaSourceType.Family;
        ApplyFamilyImproveIfNeeded();
        GongFaGenerate.Instance.RefreshCoreNameBySource(this);
    }

    /// <summary>An art that became a family's in any other way gets its strength when it is first used or looked at.</summary>
    protected void ApplyFamilyImproveIfNeeded()
    {
        if (sourceType != GongFaSourceType.Family || hasFamily) return;
        hasFamily = true;
        FamilyImprove();
    }

    /// <summary>Multiplies all that it gives.</summary>
    public virtual void Enhance(float factor) => wuXingAmout = Raised(wuXingAmout, factor);

    protected abstract void SectImprove();
    protected abstract void FamilyImprove();

    /// The colour of what counts in full once the art is mastered.
    protected string MasteryColor => IsDne ? TextColor.Slate : TextColor.DarkGrey;

    protected static int Raised(int amount, float factor) => (int)MathF.Round(amount * factor);
}

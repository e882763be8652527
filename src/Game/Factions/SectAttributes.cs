/*
 * Makes, applies and describes the bonus of a sect's manual. GetSectAtt draws a name from the
 * bonuses table, and that name, kept in type, later leads EnhanceToChatacter to the field to raise
 * and Des to the word to show. The sect is kept only as an id and looked up at each use, so the
 * texts follow its present name and founder.
 */
namespace Canglan.Game.Factions;

/// <summary>The small bonus that comes with a sect's manual and strengthens whoever has learned it.</summary>
[MessagePackObject(true)]
public sealed class SectAttributes
{
    const float Rate = 0.02f;

    /// What each bonus is shown to raise, and the share that it does raise.
    static readonly OrderedDictionary<string, (string Shown, Share Share)> bonuses = new()
    {
        ["益血"] = ("气血", (ref more) => ref more.hpFix),
        ["运转"] = ("内功发挥", (ref more) => ref more.neiAtt),
        ["断金"] = ("外功发挥", (ref more) => ref more.waiAtt),
        ["铁骨"] = ("外伤抵御", (ref more) => ref more.waiDef),
        ["化劲"] = ("内伤抵御", (ref more) => ref more.neiDef),
        ["后天-根骨"] = ("根骨", (ref more) => ref more.gengu),
        ["后天-气力"] = ("气力", (ref more) => ref more.qili),
        ["后天-聪颖"] = ("聪颖", (ref more) => ref more.conghui),
        ["后天-灵敏"] = ("灵敏", (ref more) => ref more.lingmin),
        ["后天-悟性"] = ("悟性", (ref more) => ref more.wuxing),
        ["后天-魅力"] = ("魅力", (ref more) => ref more.meili),
        ["金星"] = ("金相性", (ref more) => ref more.jin),
        ["木星"] = ("木相性", (ref more) => ref more.mu),
        ["水星"] = ("水相性", (ref more) => ref more.shui),
        ["火星"] = ("火相性", (ref more) => ref more.huo),
        ["土星"] = ("土相性", (ref more) => ref more.tu),
    };

    public string sectID = "";

    /// The name of the bonus, such as 益血.
    public string type = "";
    /// <summary>
    /// Kept with each bonus, so a new value of Rate reaches only bonuses made afterwards.
    /// </summary>
    public float rate;
    public YinYang yinyangType;
    public int yinYang;

    /// <summary>
    /// Returns a reference, not a value, so that += writes into the character's own field.
    /// </summary>
    delegate ref float Share(ref AddtionGongFa more);

    [IgnoreMember] public string SectName => ResolveSect()?.sectName is { Length: > 0 } name ? name : "无门派";
    [IgnoreMember] public string Creater => ResolveSect()?.sectCreater is { Length: > 0 } name ? name : "佚名";

    public static SectAttributes GetSectAtt(string sectID) =>
        new() { sectID = sectID, type = bonuses.Keys.Random(), rate = Rate, yinyangType = YinYang.Yin, yinYang = 1 };

    public void EnhanceToChatacter(Character character)
    {
        // Adds on top of what is there: two bonuses of one type at 0.02 give 0.04, and applying
        // one twice counts it twice. A type missing from the table adds nothing.
        if (bonuses.TryGetValue(type, out var bonus)) bonus.Share(ref character.Statu.addtionGongFa) += rate;
    }

    public string Des()
    {
        var effect = bonuses.TryGetValue(type, out var bonus) ? $"提高基础{rate.ToPercent()}%{bonus.Shown}" : "";
        return $"<color={TextColor.Blue}>{Markup.Plain(SectName)}</color>·创始人--{Markup.Plain(Creater)}\n"
            + $"<color={TextColor.Red}>{type}</color> {effect}";
    }

    /// <summary>
    /// The player's own sect is tried before the world's list; null when neither has the id, and
    /// the names above then fall back to fixed words.
    /// </summary>
    public Sect? ResolveSect()
    {
        var own = GameData.I.sect;
        return own != null && own.id == sectID ? own : GameData.World.GetSectById(sectID);
    }
}

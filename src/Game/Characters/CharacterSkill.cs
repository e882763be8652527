/*
 * Turns learning, reading and practice into skill experience, and answers how skilled a character
 * is. LearnGongFa and ReadBook work out the experience from an art's rarity and hand it to
 * Exercise, which feeds two skills through OnGianJiYiExp, where a level can rise and the character
 * is refreshed. EnhanceExperience goes another way: it adds attributes and whole levels directly,
 * without a refresh of its own. The class keeps no state; everything lies in the character's
 * jiYiDic, learnedGongFaDatas, allMiji and Statu.self.
 */
namespace Canglan.Game.Characters;

/// <summary>What a person knows: martial arts and craft skills.</summary>
public sealed class CharacterSkill(Character character)
{
    /// <summary>
    /// Every 28 points of effect, summed over a skill's books, give one level, rounded down: 55
    /// points give 1, and from 280 on it stays at 10.
    /// </summary>
    public const int BookJiYiAmountPerLevel = 28, BookJiYiMaxBonusLevel = 10;

    /// <summary>
    /// A sect's art counts 1.3 times, cut to a whole number before the sum: 15 becomes 19.
    /// </summary>
    public int WuXue() => character.learnedGongFaDatas.Sum(art => art.hasSect ? (int)(1.3f * art.WuXue) : art.WuXue);

    /// <summary>Learning helps to learn more. A skill's first experience never raises it; that waits for the next one.</summary>
    public void OnGianJiYiExp(string id, float amount)
    {
        // At level 10 of XUESHI, books included, the gain grows by about a third. XUESHI's own
        // gain is left out, so it doesn't speed itself up.
        if (id != JiYiData.XUESHI) amount += amount * 0.05f * MathF.Pow(GetJiYiLevel(JiYiData.XUESHI), 0.82f);
        if (!character.jiYiDic.TryGetValue(id, out var skill))
        {
            character.jiYiDic.Add(id, new() { id = id, exp = amount });
            return;
        }
        // A negative store counts as zero, so it never eats up the new gain.
        skill.exp = Math.Max(0, skill.exp) + amount;
        // This is asked once for each gain, so one call raises a skill by one UpGrade at most.
        if (!skill.CheckUpgrade()) return;
        skill.UpGrade();
        if (character.IsPlayer) MessageUI.Tell($"“{Localization.GetStr(id)}”提升到{skill.level}");
        character.Refresh();
    }

    /// <summary>
    /// Reading a level leaves jiYiDic alone: a missing skill counts as 0 plus the bonus from books.
    /// </summary>
    public int GetJiYiLevel(string id) =>
        (character.jiYiDic.TryGetValue(id, out var skill) ? skill.level : 0) + GetBookJiYiBonusLevel(id);

    public JiYiData GetJiYi(string id)
    {
        // A missing skill is put into the dictionary here, so what the caller changes on it is
        // kept.
        if (!character.jiYiDic.TryGetValue(id, out var skill)) character.jiYiDic.Add(id, skill = new() { id = id });
        return skill;
    }

    /// <summary>The levels that the player has from classics; nobody else reads them.</summary>
    public int GetBookJiYiBonusLevel(string id) => !character.IsPlayer ? 0 : Math.Min(BookJiYiMaxBonusLevel,
        BookSOManager.Instance.jiYiByBooks.GetValueOrDefault(id, []).Sum(book => book.CurrentEffect) / BookJiYiAmountPerLevel);

    /// <summary>
    /// It makes the entry even for zero levels. A skill entered this way is past its first gain, so
    /// its next experience can already raise it.
    /// </summary>
    public void AddJiYiLevel(string id, int levels) => GetJiYi(id).Level += levels;

    /// <summary>Adds what the experiences of a life give. Call it once in a life.</summary>
    public void EnhanceExperience()
    {
        // Ids without an asset are passed over.
        foreach (var id in character.exps)
            if (ExperienceMgr.Instance.GetAssets(id) is { } experience) Enhance(experience);
    }

    public void LearnGongFa(GongFaData gongFa)
    {
        character.learnedGongFaDatas.Add(gongFa);
        // Exercise refreshes only when a level rises, so the refresh below is needed for the new
        // art to count in any case.
        Exercise(gongFa, Insight(gongFa));
        character.Refresh();
    }

    /// <summary>Uses a manual up for experience; the art isn't learned.</summary>
    public void ReadBook(MiJiItem manual)
    {
        // A rarity whose number is 2 gives 1.5 × 5.6 = 8.4.
        Exercise(manual.gongFaData, 1.5f * Insight(manual.gongFaData));
        character.allMiji.Remove(manual);
    }

    /// <summary>Whoever works at an art gets better at 内修 and at the skill of its kind.</summary>
    public void Exercise(GongFaData gongFa, float experience)
    {
        // Both skills get the full amount; it isn't split between them.
        OnGianJiYiExp(JiYiData.NEIXIU, experience);
        OnGianJiYiExp(
            gongFa switch { LianTiData => JiYiData.LIANTI, QingGongData => JiYiData.SHENFA, _ => JiYiData.LIANWU }, experience);
    }

    public List<QingGongData> AllQingGong() => [.. character.learnedGongFaDatas.OfType<QingGongData>()];

    /// <summary>
    /// The constant keeps the gain above zero even for a rarity numbered 0.
    /// </summary>
    static float Insight(GongFaData gongFa) => (int)gongFa.rarity + 3.6f;

    void Enhance(ExperienceAsset experience)
    {
        // By ref, so that the sums land in the stored field and not in a copy.
        ref var self = ref character.Statu.self;
        self.gengu += experience.gengu;
        self.lingMin += experience.lingMin;
        self.qili += experience.qili;
        self.wuxing += experience.wuxing;
        self.congHui += experience.conghui;

        // allWuXing counts in full for each of the five elements, as allGongfa does for each of
        // the four styles below.
        self.jin += experience.jin + experience.allWuXing;
        self.mu += experience.mu + experience.allWuXing;
        self.shui += experience.shui + experience.allWuXing;
        self.huo += experience.huo + experience.allWuXing;
        self.tu += experience.tu + experience.allWuXing;

        self.quanfa += experience.quanFa + experience.allGongfa;
        self.daofa += experience.daoFa + experience.allGongfa;
        self.qimen += experience.qiMen + experience.allGongfa;
        self.jiuliu += experience.jiuLiu + experience.allGongfa;

        self.neiFinalAttFix += experience.neiAtt;
        self.waiFinalAttFix += experience.waiAtt;
        // Defence is subtracted, against the sign of the attack lines above: a positive neiDef
        // lowers the fix.
        self.neiDamageDefFix -= experience.neiDef;
        self.waiDamageDefFix -= experience.waiDef;

        AddJiYiLevel(JiYiData.SHENGCUN, experience.shengcun);
        AddJiYiLevel(JiYiData.XUESHI, experience.xueshi);
        AddJiYiLevel(JiYiData.JIAOCHENG, experience.jiaocheng);
        AddJiYiLevel(JiYiData.YISHU, experience.yishu);
        AddJiYiLevel(JiYiData.JIANREN, experience.rennai);
        AddJiYiLevel(JiYiData.LIANWU, experience.lianwu);
        AddJiYiLevel(JiYiData.NEIXIU, experience.xiuxin);
        AddJiYiLevel(JiYiData.SHENFA, experience.shenfa);
        AddJiYiLevel(JiYiData.LIANTI, experience.liantiJineng);
        AddJiYiLevel(JiYiData.ZHIZUO, experience.zhizuo);
        AddJiYiLevel(JiYiData.TRADE, experience.maimai);
    }
}

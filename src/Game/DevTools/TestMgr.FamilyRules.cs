/*
 * Test buttons that hold the world's families against the rules and log each breach. Both
 * description checks share CheckDescriptions, and the rules of generation go family by family
 * through CheckMembers, which looks at size, ranks and arts. The rest concerns members who have
 * entered a sect, with HasJoined deciding who counts. People come from MembersOf, so ids that lead
 * to nobody are left out of their counts.
 */
using System.ComponentModel;

namespace Canglan.Game.DevTools;

/// Whether martial families are what they should be.
partial class TestMgr
{
    /// <summary>
    /// The fewest members of the highest rank with which a family passes.
    /// </summary>
    const int Legends = 2;

    [AdmBtn("世家描述"), Category("验证")]
    public void ValidateFamilyDescriptionGenerated() =>
        CheckDescriptions(text => text != "", "世家描述为空", "世家描述存在空值", "世家描述检测通过");

    [AdmBtn("世家描述富文本")]
    public void ValidateFamilyDescriptionRichText() =>
        CheckDescriptions(text => text.Contains("<color="), "世家描述缺少富文本", "世家描述富文本缺失", "世家描述富文本检测通过");

    [AdmBtn("世家生成规则")]
    public void ValidateFamilyGenerationRules()
    {
        var families = World.martialFamilies;
        // Both bounds are allowed: with 3 to 5 expected, 3 and 5 pass while 2 and 6 warn.
        if (families.Count < expectedFamilyMin || families.Count > expectedFamilyMax)
            Warn($"世家数量异常：{families.Count}，期望 {expectedFamilyMin}-{expectedFamilyMax}");
        foreach (var family in families) CheckMembers(family);
        // Logged after warnings too: it says that the check has run, not that it was passed.
        Info("世家生成规则验证完成。");
    }

    [AdmBtn("世家成员类型")]
    public void ValidateFamilyCharacterType()
    {
        CharacterBehavior[] members = [.. World.martialFamilies.SelectMany(MembersOf)];
        // Goes by the type of the character object, and a subclass of FamilyCharacter is right as
        // well.
        var wrong = members.Count(member => member.character is not FamilyCharacter);
        if (wrong == 0) Info($"世家成员类型验证通过：{members.Length} 全部为 FamilyCharacter。");
        else Warn($"世家成员类型异常：{wrong}/{members.Length} 不是 FamilyCharacter。");
    }

    [AdmBtn("世家成员入门派")]
    public void TestLegacyFamilyJoinSect()
    {
        CharacterMgrMartialFamily.ApplyLegacyFamilyJoinAfterCreate();
        // Counted after the joining, so that the numbers show what it has led to.
        PrintLegacyFamilyJoinSummary();
    }

    [AdmBtn("入门派统计")]
    public void PrintLegacyFamilyJoinSummary()
    {
        CharacterBehavior[] members = [.. World.martialFamilies.SelectMany(MembersOf)];
        Info($"旧存档世家成员入门派统计：加入数={members.Count(HasJoined)} / 成员数={members.Length}");
    }

    [AdmBtn("入门派所学")]
    public void ValidateLegacyFamilyJoinLearning()
    {
        CharacterBehavior[] joined = [.. World.martialFamilies.SelectMany(MembersOf).Where(HasJoined)];
        // One art that belongs to a sect is enough; which sect it is isn't compared.
        var ignorant = Array.FindAll(joined, member => !member.character.learnedGongFaDatas.Exists(art => art.hasSect));
        foreach (var member in ignorant)
            Warn($"入门派未学习门派功法：成员={About(member)} 门派={member.currentMenPaiID}");
        Info($"旧存档入门派功法学习验证完成：已入门派={joined.Length} 未学习={ignorant.Length}");
    }

    /// <summary>
    /// The predicate tells a good description. Each bad one is logged as a failure under breach,
    /// then breaches heads the total; passed is logged only if there was none.
    /// </summary>
    static void CheckDescriptions(Predicate<string> isRight, string breach, string breaches, string passed)
    {
        var (families, wrong) = (World.martialFamilies, World.martialFamilies.FindAll(family => !isRight(family.familyDescription)));
        foreach (var family in wrong) Fail($"{breach}：{family.familyName} id={family.familyId}");
        if (wrong.Count > 0) Warn($"{breaches}：{wrong.Count}/{families.Count}");
        else Info($"{passed}，总数={families.Count}");
    }

    void CheckMembers(MartialFamilyData family)
    {
        // The size counts ids, found or not, whereas the ranks and arts below are taken from the
        // members who were found.
        var (ladder, name, size) = (CharacterTypeMgr.Instance, family.familyName, family.memberCharacterIds.Count);
        if (size < expectedMemberMin || size > expectedMemberMax)
            Warn($"世家 {name} 成员数异常：{size}，期望 {expectedMemberMin}-{expectedMemberMax}");

        Character[] members = [.. MembersOf(family).Select(member => member.character)];
        // Ranks become positions on the ladder of character types, so that they can be compared as
        // numbers.
        int[] steps = [.. members.Select(member => ladder.GetIndex(CharacterTitleDisplayHelper.GetColorTitle(member)))];
        var top = ladder.GetIndex(FamilyRanks.Highest);
        var legends = steps.Count(step => step == top);
        if (legends < Legends) Warn($"世家 {name} 在世传奇不足：{legends}/{Legends}");

        var (firstMiddle, firstHigh) = FamilyRanks.Bands(ladder.GetIndex(FamilyRanks.Lowest), top);
        // Bands gives the first step of the middle and of the high ranks. With 2 and 4, the steps
        // 0, 1, 2, 3, 3, 3, 5 make 2 low and 1 high.
        int low = steps.Count(step => step >= 0 && step < firstMiddle), high = steps.Count(step => step >= firstHigh);
        // The middle is what remains, 7 - 2 - 1 = 4 in that case.
        var middle = steps.Length - low - high;
        // The middle has to outnumber both others. A tie warns, and so does a family of whom
        // nobody was found, with 0 in each band.
        if (middle <= low || middle <= high) Warn($"世家 {name} 级别分布异常：低={low} 中={middle} 高={high}");

        var lacking = members.Count(member => !HasRequiredGongFaTypes(member));
        if (lacking > 0) Warn($"世家 {name} 缺少武功/轻功/炼体成员数：{lacking}/{members.Length}");
    }

    /// <summary>Known or carried: something to fight with, to move with and to endure with.</summary>
    static bool HasRequiredGongFaTypes(Character character)
    {
        // A manual that is carried counts as much as an art that is learned.
        var carried = character.allMiji.Select(manual => manual.gongFaData);
        string[] kinds = [.. character.learnedGongFaDatas.Concat(carried).Select(art => art.gongfaType)];
        // Three things are needed: both named kinds and at least one other. An empty kind doesn't
        // pass for that other one, so the two named kinds with an empty one fail.
        return kinds.Contains(GongFaData.QingGong) && kinds.Contains(GongFaData.LianTi)
            && kinds.Any(kind => kind is not ("" or GongFaData.QingGong or GongFaData.LianTi));
    }

    /// <summary>They are in a sect that isn't the player's.</summary>
    static bool HasJoined(CharacterBehavior member) => member.currentMenPaiID != "" && member.currentMenPaiID != Life.sect?.id;
}

/*
 * Test buttons that log where family members and special characters are, and how ready members are
 * to take companions. The choice of family and member is kept as positions in lists, and each
 * print looks them up anew. SelectedMembers checks the choice of a family and logs what is amiss,
 * so its callers simply stop on null. Find, About and At give the lookup and the wording that the
 * lines share.
 */
using System.ComponentModel;

namespace Canglan.Game.DevTools;

/// Where people are, and with whom.
partial class TestMgr
{
    /// <summary>
    /// A position outside the list, such as the -1 of an empty choice, gives null.
    /// </summary>
    MartialFamilyData? selectedFamilyData => World.martialFamilies.ElementAtOrDefault(selectedFamilyIndex);

    /// <summary>
    /// The id stands beside the name, which keeps families of the same name apart.
    /// </summary>
    public (string Label, int Value)[] GetFamilyOptions() =>
        Options(World.martialFamilies.Select(family => $"{family.familyName}({family.familyId})"), "<无世家数据>");

    /// <summary>
    /// A member who can't be found keeps his row under the bare id. Leaving him out would shift the
    /// positions, and selectedMemberIndex would then point to somebody else in memberCharacterIds.
    /// </summary>
    public (string Label, int Value)[] GetFamilyMemberOptions() => selectedFamilyData is { } family
        ? Options(family.memberCharacterIds.Select(id => Find(id) is { } member ? $"{member.character.cNamhe}({id})" : id), "<无成员数据>")
        : Options([], "<未选择世家>");

    [AdmBtn("所选成员的位置"), Category("世家")]
    public void PrintFamilyMemberLoc()
    {
        // No family and no member at that position end in the same warning. Only an id that is
        // there but leads to nobody is reported by itself.
        if (selectedFamilyData?.memberCharacterIds.ElementAtOrDefault(selectedMemberIndex) is not { } id) Warn("未选择世家成员。");
        else if (Find(id) is { } member) Info($"角色={member.character.cNamhe} id={id} {At(member)}");
        else Warn($"未找到角色：{id}");
    }

    [AdmBtn("所选世家的位置")]
    public void PrintFamilyAllMemberLoc()
    {
        // The reason has been logged by SelectedMembers already.
        if (SelectedMembers() is not var (family, members)) return;
        foreach (var member in members)
        {
            var isLeader = member.character.characterId == family.leaderCharacterId;
            Info($"角色={About(member)} 称号={CharacterTitleDisplayHelper.GetDisplayTitle(member.character)}"
                + $" 世家称号={FamilyTitles.I.GetFamilyTitleForCharacter(family, member.character)}{(isLeader ? " 家主=是" : "")} {At(member)}");
        }
        // The leader gets a line of his own because the loop stays silent about one who is missing
        // or not set.
        PrintFamilyLeaderLoc(family);
        // Counts the members who were found, which can be fewer than the ids of the family.
        Info($"世家成员位置输出完成，数量={members.Length}");
    }

    [AdmBtn("所选世家的结伴")]
    public void PrintFamilyCompanionChanceAndCooldown()
    {
        if (SelectedMembers() is not var (_, members)) return;
        foreach (var member in members)
            Info($"角色={About(member)} 结伴概率={NpcCompanionSystem.GetStartCompanionChance(member.character)}%"
                + $" 冷却剩余(月)={NpcCompanionSystem.GetCompanionCooldownLeft(member.character.characterId)}");
        Info($"世家结伴概率/冷却输出完成，数量={members.Length}");
    }

    [AdmBtn("特殊人物的位置")]
    public void PrintFunctionalNpcLocations()
    {
        // Searches all characters of the world, so no family need be chosen.
        var people = World.allCharacters.FindAll(person => FunctionalCharacterHelper.IsFunctional(person.character));
        foreach (var person in people)
            Info($"特殊NPC={About(person)} 身份={FunctionalCharacterHelper.GetDisplayTitle(person.character)}"
                + $" 称号={CharacterTitleDisplayHelper.GetDisplayTitle(person.character)} {At(person)}");
        Info($"特殊NPC位置输出完成，数量={people.Count}");
    }

    /// <summary>
    /// The value is the position of the label: two labels get 0 and 1. An empty list gives the
    /// single row of none with -1, which ElementAtOrDefault turns into null later.
    /// </summary>
    static (string Label, int Value)[] Options(IEnumerable<string> labels, string none) =>
        [.. labels.Select((label, index) => (label, index)).DefaultIfEmpty((none, -1))];

    static void PrintFamilyLeaderLoc(MartialFamilyData family)
    {
        // An empty id means that no leader is set, which is told apart from an id that leads to
        // nobody.
        if (family.leaderCharacterId == "") Warn("世家家主未配置。");
        else if (Find(family.leaderCharacterId) is not { } leader) Warn($"未找到家主角色：{family.leaderCharacterId}");
        else Info($"家主={About(leader)} 称号={CharacterTitleDisplayHelper.GetDisplayTitleForUI(leader.character)}"
            + $" 世家称号={FamilyTitles.I.GetFamilyTitleForCharacter(family, leader.character)} {At(leader)}");
    }

    (MartialFamilyData Family, CharacterBehavior[] Members)? SelectedMembers()
    {
        // Only a family without ids is refused. If there are ids but nobody is found, the callers
        // get an empty array and report 0.
        if (selectedFamilyData is not { } family) Warn("未选择世家。");
        else if (family.memberCharacterIds.Count == 0) Warn("世家成员为空。");
        else return (family, [.. MembersOf(family)]);
        return null;
    }

    /// <summary>The living ones.</summary>
    static IEnumerable<CharacterBehavior> MembersOf(MartialFamilyData family) =>
        family.memberCharacterIds.Select(Find).OfType<CharacterBehavior>();

    /// <summary>
    /// Null for an id without a character; MembersOf relies on that and drops the nulls through
    /// OfType.
    /// </summary>
    static CharacterBehavior? Find(string id) => CharacterMgr.Instance.GetCharacterById(id);
    static string About(CharacterBehavior person) => $"{person.character.cNamhe} id={person.character.characterId}";
    static string At(CharacterBehavior person) => $"loc={person.currentPos.x},{person.currentPos.y}";
}

namespace Canglan.Game.Factions;

/// <summary>Brings the martial families into the world and keeps their titles.</summary>
public static partial class CharacterMgrMartialFamily
{
    const int Families = 5, FewestMembers = 18, MostMembers = 23;
    const int OwnSurnameChance = 40;
    const string LogPrefix = "[新存档世家]";

    static readonly string[] namingKeys = ["玄", "青", "赤", "寒", "流", "霜", "影", "烈", "幽", "云"];

    static Random Random => Host.Current.Random;

    /// <summary>Nothing happens in a world that has some. The people have no place yet, and nobody has registered them.</summary>
    public static void GenerateMartialFamiliesForNewWorld()
    {
        var world = GameData.World;
        if (world.martialFamilies.Count > 0) return;

        // The families are in the world before their arts are named, since those names ask for them.
        world.martialFamilies.AddRange(MartialFamilyData.BuildForLegacySave(Families, [.. namingKeys], LogPrefix));
        foreach (var family in world.martialFamilies) CreateFamily(family);

        world.EnsureAreaInfoForMartialFamilies();
        IRival.EnsureEnemies(world.martialFamilies, $"{LogPrefix} 世家");
        var members = world.martialFamilies.Sum(family => family.memberCharacterIds.Count);
        Host.Current.Log.Message($"{LogPrefix} 世家生成完成：世家数={Families} 成员数={members}");
    }

    /// <summary>Shows the family's title in place of the one of the ladder.</summary>
    public static void ApplyFamilyTitleForCharacter(Character character)
    {
        if (FamilyCharacterHelper.GetFamily(character) is { } family) FamilyTitles.I.ApplyFamilyTitleStyle(character, family);
    }

    static void CreateFamily(MartialFamilyData family)
    {
        family.BuildFamilyLore(ancestorCount: Random.Next(2, 5), LogPrefix);
        List<Character> members = [];
        foreach (var step in FamilyRanks.Draw(Helper.Between(FewestMembers, MostMembers)))
        {
            var person = CharacterMgr.Instance.Generate(step, () => new FamilyCharacter { familyId = family.familyId });
            Welcome(person.character, family);
            members.Add(person.character);
            CharacterMgr.Instance.characters.Add(person);
        }
        family.memberCharacterIds.AddRange(members.Select(member => member.characterId));

        Acquaint(members);
        AssignFamilyLeader(family, members);
        foreach (var member in members)
        {
            ApplyFamilyEquipmentBoost(member, family);
            member.Refresh();
        }
    }

    static void Welcome(Character member, MartialFamilyData family)
    {
        var surname = member.gender || Helper.GetChance(OwnSurnameChance) ? family.surname : NameMgr.Instance.GetLastName();
        member.cNamhe = NameMgr.Instance.GetNameWithSurname(surname, member.gender);
        member.characterId = CharacterGenerator.NewId(member);
        FamilyTitles.I.ApplyFamilyTitleStyle(member, family);
        EnsureMemberBaseGongFaTypes(member);
        ReplaceMemberGongFaWithFamily(member, family);
    }
}

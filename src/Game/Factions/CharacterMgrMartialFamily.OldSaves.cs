namespace Canglan.Game.Factions;

/// What martial families need in a life that earlier versions have written.
partial class CharacterMgrMartialFamily
{
    const string OldLogPrefix = "[旧存档世家]";
    const int JoinChance = 50;

    /// <summary>Before the people are registered: a world without families gets some, and others are made whole.</summary>
    public static void InitMartialFamilies()
    {
        var (world, people) = (GameData.World, CharacterMgr.Instance.characters);
        if (world.martialFamilies.Count == 0)
        {
            PopulationGenerator.Settle(GenerateMartialFamiliesForNewWorld);
            return;
        }
        var characters = people.Select(person => person.character).ToDictionary(character => character.characterId);
        foreach (var family in world.martialFamilies)
        {
            List<Character> members = [.. family.memberCharacterIds.Select(characters.GetValueOrDefault).OfType<Character>()];
            if (members.Count < 2) continue;
            foreach (var member in members) FamilyTitles.I.ApplyFamilyTitleStyle(member, family);
            Acquaint(members);
            AssignFamilyLeader(family, members);
        }
        IRival.EnsureEnemies(world.martialFamilies, $"{OldLogPrefix} 世家");
    }

    /// <summary>Once sects and people are indexed: half of the members without a sect join one that isn't the player's.</summary>
    public static void ApplyLegacyFamilyJoinAfterCreate()
    {
        var world = GameData.World;
        Sect[] open = [.. world.allSects.Where(sect => sect.id != GameData.I.sect?.id)];
        foreach (var id in world.martialFamilies.SelectMany(family => family.memberCharacterIds))
        {
            if (CharacterMgr.Instance.GetCharacterById(id) is not { currentMenPaiID: "" } member || !Helper.GetChance(JoinChance)) continue;
            if (open.Where(world.Aviliable).ToArray().Random() is not { } sect) return;
            member.character.menPaiID = sect.id;
            CharacterMgr.Instance.OnCharacterJoinSect(member);
            ApplyLegacyJoinSectLearning(member.character, sect);
        }
    }

    /// <summary>Some of the member's ordinary arts become the sect's, and for each of them the member learns another.</summary>
    static void ApplyLegacyJoinSectLearning(Character member, Sect sect)
    {
        const int Kinds = 3, Practised = 10;

        var (arts, makers) = (member.learnedGongFaDatas, GongFaGenerate.Instance);
        var each = (arts.Count / 2 + Kinds - 1) / Kinds;
        List<GongFaData> ordinary =
            [.. arts.Where(art => art is { sourceType: GongFaSourceType.Normal, familyName: "", hasFamily: false })];
        List<GongFaData> learned = [];
        foreach (var make in new Func<int, GongFaData>[]
        {
            grade => makers.GetWuGong(grade, sect.mainWuGong, 0),
            grade => makers.GetLianTi(grade, 0),
            grade => makers.GetQingGong(grade, 0),
        })
            for (var i = 0; i < each && ordinary.Random() is { } art; i++)
            {
                ordinary.Remove(art);
                var other = make((int)arts.Random()!.rarity);
                art.ToSect(sect.id);
                other.CurrentLevel = Practised;
                learned.Add(other);
            }
        arts.AddRange(learned);
        member.Refresh();
        member.RefresTitle();
    }
}

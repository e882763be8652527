/*
 * Checks that InitMartialFamilies creates families in a world that has none, repairs damaged ones,
 * and that members later join a suitable sect. The constructor builds the shared static world: a
 * player, a dozen generated people, then the families, then the registration of all characters.
 * Both tests start from that state and call the family code again on it.
 */
using Canglan.Game.Characters;
using Canglan.Game.Factions;
using Canglan.Game.GameFlow;
using Canglan.Game.Martial;

namespace Canglan.Game.Tests.Factions;

/// <summary>Martial families in lives that were written before there were any, or that have lost something.</summary>
public class OldFamilyTests : GameTest
{
    public OldFamilyTests()
    {
        GameData.I = new() { playerCharacter = { characterId = Character.CHRARCTER_ID } };
        GameData.I.Init();
        for (var i = 0; i < 12; i++) CharacterMgr.Instance.characters.Add(CharacterMgr.Instance.Generate(3));
        CharacterMgrMartialFamily.InitMartialFamilies();
        CharacterMgr.Instance.Registry.RegisterAll();
    }

    static WorldData World => GameData.World;

    [Fact]
    public void AWorldWithoutFamiliesGetsThemOnce()
    {
        Assert.Equal(5, World.martialFamilies.Count);
        var members = World.martialFamilies.SelectMany(family => family.memberCharacterIds).ToArray();
        Assert.All(members, id => Assert.NotEqual(default, CharacterMgr.Instance.GetCharacterById(id)!.currentPos));

        // The head count is taken before the second call, so that repair can be told from
        // creation: leader and enemy must come back while 5 families and the same number of people
        // remain.
        var (family, people) = (World.martialFamilies[0], World.allCharacters.Count);
        (family.leaderCharacterId, family.leaderName, family.enemyFamilyId) = ("", "", "");
        CharacterMgrMartialFamily.InitMartialFamilies();

        Assert.Equal((5, people), (World.martialFamilies.Count, World.allCharacters.Count));
        Assert.Contains(family.leaderCharacterId, family.memberCharacterIds);
        Assert.NotEqual("", family.enemyFamilyId);
    }

    [Fact]
    public void MembersFindASectThatHasRoomAndIsNotThePlayers()
    {
        GameData.I.sect = new() { id = "own", sectName = "自家门", mainWuGong = "剑法" };
        // Of the sects on offer, the player's own and the one from EnsureVillains must stay empty,
        // which leaves only "other". RefreshSect runs once the list is complete.
        World.allSects.AddRange([GameData.I.sect, new() { id = "other", sectName = "听雨阁", mainWuGong = "剑法" }]);
        World.EnsureVillains();
        World.RefreshSect();

        CharacterMgrMartialFamily.ApplyLegacyFamilyJoinAfterCreate();

        // More than the dozen people generated in the constructor, so the families brought members
        // of their own.
        Assert.Equal(35, World.GetSectById("other")!.allSectCharacters.Count);
        Assert.DoesNotContain(World.allCharacters, person => person.currentMenPaiID is "own" or "恶侠会111");
        Assert.Contains(World.GetSectById("other")!.allSectCharacters,
            member => member.character.learnedGongFaDatas.Exists(art => art.sourceType == GongFaSourceType.Sect));
    }
}

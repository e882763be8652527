/*
 * Fills a fresh world for each test and checks the promises that the rest of the game relies on:
 * numbers of people and manuals, scores that fit titles, and the make-up of families and
 * travelling groups. The constructor prepares the player's life first, because the world is filled
 * into the current game data. The tests then read the result through People and world. Since
 * generation is random, several checks allow a range instead of one number.
 */
using Canglan.Game.Characters;
using Canglan.Game.Factions;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.Npc;

namespace Canglan.Lives.Tests;

/// What must be true of every new world, seen on one of them.
public class NewWorldTests : GameTest
{
    readonly WorldData world;

    public NewWorldTests()
    {
        GameData.I = new() { playerCharacter = { characterId = Character.CHRARCTER_ID, title = "习武布衣" } };
        GameData.I.Init();
        NewWorld.Fill();
        world = GameData.World;
    }

    IEnumerable<Character> People => world.allCharacters.Select(person => person.character);

    [Fact]
    public void ItIsFullOfPeoplePlacesAndManuals()
    {
        // Compares the exact type, so people of derived classes are left out.
        Assert.Equal(434, People.Count(person => person.GetType() == typeof(Character)));
        Assert.Equal(108, People.Count(FunctionalCharacterHelper.IsFunctional));
        // Five families of 18 to 23 members each, 90 to 115 people together.
        Assert.InRange(People.Count(FamilyCharacterHelper.IsFamilyMember), 5 * 18, 5 * 23);
        // Identifiers must be unique, since families refer to their members by them.
        Assert.Equal(world.allCharacters.Count, People.Select(person => person.characterId).Distinct().Count());
        // Manuals lie either in the world or in a city's stock; both together make up the fixed
        // number.
        Assert.Equal(5000, world.allGongFaMiji.Count + world.allCities.Sum(city => city.allMiJiItems.Count));
        Assert.InRange(world.allAdventures.Count, 30, 35);
        // The index holds one place per position, so two places on the same spot would fail here
        // as well.
        Assert.All(world.allAdventures, place => Assert.Same(place, world.locByAdventure[place.currentPos]));
    }

    [Fact]
    public void ItComesBackFromASaveAsItWas()
    {
        var loaded = Host.Records.Copy(GameData.I);
        // Links the copy's shared records again before the comparison.
        loaded.BindSharedRecords();

        Assert.Equal([], Sample.Differences(GameData.I, loaded));
        Assert.Equal(world.locByAdventure.Keys, loaded.worldData.locByAdventure.Keys);
    }

    /// A ladder that doesn't fit its people would give them other titles as soon as they learn something.
    [Fact]
    public void PeopleHaveTheScoreOfTheirTitleAndEveryTournamentFindsFighters()
    {
        var ladder = CharacterTypeMgr.Instance;
        foreach (var bearers in People.GroupBy(CharacterTitleDisplayHelper.GetColorTitle))
        {
            var fitting = bearers.Count(person => ladder.GetTitle(person.WuXue()) == bearers.Key);
            // At least 95 in 100 must fit. Of 20 bearers one may be off; a group of fewer than 20
            // must fit completely, as 9 of 10 is less than 9.5.
            Assert.True(fitting >= 0.95 * bearers.Count(), $"Only {fitting} of {bearers.Count()} are worth {bearers.Key}.");
        }

        // A grade that nobody has gives an empty group in a lookup, so the counts below fail by
        // number and not by exception.
        var grades = People.ToLookup(person => ladder.GetRarity(CharacterTitleDisplayHelper.GetColorTitle(person)));
        // The middle grade counts in both sums, because its fighters can enter either tournament.
        Assert.True(grades[Rarity.Qipin].Count() + grades[Rarity.LiuPin].Count() + grades[Rarity.WuPin].Count() >= 31);
        Assert.True(grades[Rarity.WuPin].Count() + grades[Rarity.SiPin].Count() + grades[Rarity.SanPin].Count() >= 31);
        Assert.All([Rarity.Qipin, Rarity.WuPin, Rarity.SanPin], grade => Assert.True(grades[grade].Count() >= 3));
    }

    /// Constables are people of the title that the player's score gives; an art counts half as much again for the player.
    [Fact]
    public void ConstablesKnowAsMuchAsAPlayerWithAScoreOf9000()
    {
        var title = CharacterTypeMgr.Instance.GetTitle(9000);
        var equals = People.Where(person => CharacterTitleDisplayHelper.GetColorTitle(person) == title);
        // With the factor of 1.5 the average score of these people has to lie between about 5667
        // and 6667.
        Assert.InRange(1.5 * equals.Average(person => person.WuXue()), 8500, 10_000);
    }

    [Fact]
    public void FamiliesAreLedByTheirBestAndKeepArtsOfTheirOwn()
    {
        foreach (var family in world.martialFamilies)
        {
            var members = People.Where(person => family.memberCharacterIds.Contains(person.characterId)).ToArray();
            // Fails unless the leader is among the members exactly once.
            var leader = members.Single(member => member.characterId == family.leaderCharacterId);
            var own = members.SelectMany(member => member.learnedGongFaDatas)
                .Where(art => art.sourceType == GongFaSourceType.Family).ToArray();

            // Compares scores, not persons, so a member with an equal score does no harm.
            Assert.Equal(members.Max(member => member.WuXue()), leader.WuXue());
            Assert.StartsWith(family.surname, leader.cNamhe);
            Assert.All(leader.allWearEquips.OfType<EquiomentData>(), piece => Assert.InRange(piece.quality, 96, 100));
            // Looks at worn pieces and the bag together; an empty slot is null and simply doesn't
            // match.
            Assert.Contains(leader.allWearEquips.Concat(leader.equiomentData), piece => piece?.rarity == (int)Rarity.Yipin);
            // Needed because the two checks after it would pass on an empty list.
            Assert.NotEmpty(own);
            Assert.All(own, art => Assert.Equal(family.familyName, art.familyName));
            Assert.All(own, art => Assert.Contains(art.writer, family.ancestorNames));
            // A brace left over means that a placeholder in the text was not filled in.
            Assert.DoesNotContain("{", family.familyDescription);
            // Counts different names, so a repeated art would make the collection too small.
            Assert.Equal(16, family.familyCollectionGongFaDatas.Select(art => art.dataName).Distinct().Count());
            Assert.DoesNotContain(members, member => member.title == member.originTitle);
        }
    }

    [Fact]
    public void MerchantsTravelWithTwoBodyguardsAndBeggarsOwnNothing()
    {
        var people = world.allCharacters.ToLookup(person => FunctionalCharacterHelper.GetIdentity(person.character));
        Assert.Equal(24, world.npcCompanionGroups.Count);
        foreach (var merchant in world.allCharacters.Where(person => FunctionalCharacterHelper.IsMerchant(person.character)))
        {
            // The group's identifier finds the merchant too, hence three people for two
            // bodyguards.
            var company = world.allCharacters.Where(person => person.companionGroupId == merchant.companionGroupId).ToArray();
            Assert.Equal(3, company.Length);
            Assert.All(company, person => Assert.Equal(merchant.currentPos, person.currentPos));
            // The bodyguards are marked as having an event, the merchant isn't.
            Assert.All(company, person => Assert.Equal(person != merchant, person.hasEvent));
            // Manuals and equipment share one stock of 15 pieces, however they are divided.
            Assert.Equal(15, merchant.character.allMiji.Count + merchant.character.equiomentData.Count);
        }
        // A rich merchant and a blacksmith must be refused as a group.
        Assert.False(NpcCompanionSystem.CreateFixedGroup(
            people[FunctionalCharacterIdentity.RichMerchant].First(), people[FunctionalCharacterIdentity.Blacksmith].First()));
        Assert.All(people[FunctionalCharacterIdentity.Beggar], beggar =>
        {
            Assert.True(beggar.character.IsCharacterEmpty());
            // Exactly one art of each of these three types, in this order.
            Assert.Equal([typeof(WuGongData), typeof(LianTiData), typeof(QingGongData)],
                beggar.character.learnedGongFaDatas.Select(art => art.GetType()));
        });
    }
}

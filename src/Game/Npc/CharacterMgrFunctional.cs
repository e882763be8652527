/*
 * Creates a fixed number of functional people and adds them to CharacterMgr's characters. Each
 * merchant brings bodyguards, whose pairing is only queued in pendingFunctionalCompanions at
 * first. BindFunctionalCompanionGroups later empties that queue, and it must run after the
 * merchants have been given a cell, because the bodyguards copy it. An older save takes the same
 * path through PopulationGenerator.Settle.
 */
namespace Canglan.Game.Npc;

/// <summary>Brings merchants with their bodyguards, beggars and smiths into the world.</summary>
public static class CharacterMgrFunctional
{
    const int BodyguardsPerMerchant = 2;

    /// <summary>
    /// These make 60 people. The 24 merchants among them bring two bodyguards each, 48 more, so a
    /// new world gets 108.
    /// </summary>
    static readonly (FunctionalCharacterIdentity Identity, int Count)[] newWorld =
    [
        (FunctionalCharacterIdentity.RichMerchant, 12),
        (FunctionalCharacterIdentity.TravelingMerchant, 12),
        (FunctionalCharacterIdentity.Beggar, 24),
        (FunctionalCharacterIdentity.Blacksmith, 12),
    ];

    static CharacterMgr People => CharacterMgr.Instance;

    /// <summary>Those that a new world needs. They have no place yet, and the bodyguards wait to be bound.</summary>
    public static void GenerateFunctionalCharactersFixedCounts()
    {
        // Pairs left in the queue by an earlier run would otherwise be bound together with the new
        // ones.
        People.pendingFunctionalCompanions.Clear();
        foreach (var (identity, count) in newWorld)
        {
            for (var i = 0; i < count; i++) AddFunctionalCharacter(identity);
        }
    }

    /// <summary>The same for a life that earlier versions have written, if it has none of them.</summary>
    public static void GenerateFunctionalCharactersForLegacySave()
    {
        // One functional person still among the characters is enough to skip the whole generation,
        // so nobody is made twice.
        if (!People.characters.Exists(person => FunctionalCharacterHelper.IsFunctional(person.character)))
            PopulationGenerator.Settle(GenerateFunctionalCharactersFixedCounts);
    }

    /// <summary>Puts the waiting bodyguards at their merchants' sides, for good.</summary>
    public static void BindFunctionalCompanionGroups()
    {
        foreach (var (merchant, bodyguard) in People.pendingFunctionalCompanions)
        {
            // The merchant's cell is read here, so a merchant without a place would pass that on.
            bodyguard.currentPos = merchant.currentPos;
            NpcCompanionSystem.CreateFixedGroup(merchant, bodyguard);
        }
        // With the queue empty, a second call binds nobody again.
        People.pendingFunctionalCompanions.Clear();
    }

    static void AddFunctionalCharacter(FunctionalCharacterIdentity identity)
    {
        // Worked out once, so that bodyguards share their merchant's step. Only the smith's is
        // random, from 5 to 8, as the upper bound of Next is exclusive.
        var step = ResolveFunctionalTitleIndex(identity);
        var person = GenerateFunctionalCharacter(identity, step);
        People.characters.Add(person);
        if (!FunctionalCharacterHelper.IsMerchant(person.character)) return;
        for (var i = 0; i < BodyguardsPerMerchant; i++)
        {
            var bodyguard = GenerateFunctionalCharacter(FunctionalCharacterIdentity.Bodyguard, step);
            People.characters.Add(bodyguard);
            People.pendingFunctionalCompanions.Add((person, bodyguard));
        }
    }

    /// <summary>The step of the title ladder, counted from 0.</summary>
    static int ResolveFunctionalTitleIndex(FunctionalCharacterIdentity identity) => identity switch
    {
        FunctionalCharacterIdentity.RichMerchant => CharacterTypeMgr.Instance.allTitleAssets.Count - 1,
        FunctionalCharacterIdentity.TravelingMerchant => 4,
        FunctionalCharacterIdentity.Blacksmith => Host.Current.Random.Next(5, 9),
        _ => 0,
    };

    static CharacterBehavior GenerateFunctionalCharacter(FunctionalCharacterIdentity identity, int step)
    {
        // The step counts from 0, but Generate gets it plus one: a travelling merchant's 4 goes in
        // as 5.
        var person = People.Generate(step + 1, () => new FunctionalCharacter { identity = identity });
        var character = person.character;
        character.gender = true;
        character.cNamhe = NameMgr.Instance.GetName(gender: true);
        // The key comes from the identity, which the factory passed to Generate has already set.
        character.iconID = FunctionalCharacterHelper.GetIdentitySpriteKey(character);
        character.originTitle = character.title;
        character.characterId = CharacterGenerator.NewId(character);
        FunctionalMerchantInventoryHelper.InitializeMerchantInventory(person);
        // For a beggar this first call empties the inventory and leaves one art of each kind. It
        // returns at once for others.
        FunctionalBeggarSupplyHelper.UpdateBeggarSupplyOnRound(person);
        return person;
    }
}

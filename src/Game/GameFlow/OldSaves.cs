/*
 * Upgrades a loaded life in two independent stages, each guarded by a flag that is stored in the
 * save. Migrate first drops missions and recalculates arts and equipment under bigUpData, then
 * renews people under characterUpDate. Its result tells the caller to run Settle later, since that
 * work needs the indexes of people and sects. GameData.BindSharedRecords has to come before
 * Migrate, because DropMissions reads the followed track that it restores.
 */
namespace Canglan.Game.GameFlow;

/// <summary>Brings a life that earlier versions have written up to today's rules. Each step is made once in a life.</summary>
public static class OldSaves
{
    /// <returns>Whether it has to be settled, too, once its people and sects are indexed.</returns>
    public static bool Migrate(GameData game)
    {
        // Read before the flag is set below, or the answer would always be false. Only the people
        // stage counts here: a life that lacks just bigUpData gets the first stage and returns
        // false.
        var isOld = !game.characterUpDate;
        if (!game.bigUpData)
        {
            (game.bigUpData, game.saveVersion) = (true, VersionData.currentVersion);
            // The list and its index by position are emptied together, so that no position leads
            // to a place that is gone.
            game.worldData.allAdventures.Clear();
            game.worldData.locByAdventure.Clear();
            Steps.Run("old missions", () => DropMissions(game));
            Steps.Run("old things", () => RenewThings(game));
        }
        if (!game.characterUpDate)
        {
            game.characterUpDate = true;
            RenewPeople(game.worldData);
        }
        return isOld;
    }

    /// <summary>Families find their sects, and bodyguards their merchants.</summary>
    public static void Settle()
    {
        CharacterMgrMartialFamily.ApplyLegacyFamilyJoinAfterCreate();
        CharacterMgrFunctional.BindFunctionalCompanionGroups();
        CharacterMgr.Instance.RefreshCharacterInWorld();
    }

    /// <summary>Whoever followed a mission keeps only the main story.</summary>
    static void DropMissions(GameData game)
    {
        // Following nothing, or a person, leaves the mission list untouched.
        if (game.currentTrack is not MissionBase followed) return;
        // Goes through the property and not the field, so that the dropped mission still gets its
        // OnDisTrack.
        if (!followed.isMainMission) game.CurrentFollowMission = null;
        game.currentMissions.RemoveAll(mission => mission is not GuideMission);
    }

    static void RenewThings(GameData game)
    {
        var world = game.worldData;
        foreach (var manual in world.allGongFaMiji) Renew(manual.gongFaData);
        foreach (var person in world.allCharacters)
        {
            Renew(person.character);
            foreach (var piece in person.character.allWearEquips.OfType<EquiomentData>())
                piece.qiangHuaLevel = CharacterMgr.Instance.GetEquipQiangHua(person.character.title);
        }
        foreach (var city in world.cityDatas.Values)
        {
            city.allMiJiItems.ForEach(manual => Renew(manual.gongFaData));
            city.allSaleEquipments.ForEach(Renew);
            city.RefreshMission();
        }
        Renew(game.playerCharacter);
    }

    static void RenewPeople(WorldData world)
    {
        GongFaGenerate.Instance.FixOldGongFaName();
        foreach (var character in world.allCharacters.Select(person => person.character))
        {
            character.type = CharacterType.Npc;
            // Only ever turns the mark on: a relation of -5 counts as acquaintance just as 5 does,
            // and 0 leaves the mark as it was.
            character.hasKnownPlayer |= character.relationWithPlayer != 0;
            CharacterPersonalityRule.EnsureCharacterPersonality(character);
            // Functional characters keep the bag they have; everybody else's is emptied and packed
            // anew.
            if (!FunctionalCharacterHelper.IsFunctional(character)) RenewBag(character);
        }
        EquipmentFactory.FixOldEquipmentNames();
        CharacterMgrMartialFamily.InitMartialFamilies();
        // Comes after the loop, so the people made here don't pass through the renewal above.
        CharacterMgrFunctional.GenerateFunctionalCharactersForLegacySave();
        GameData.Player.EnsureAtLeastOneEquippedWuGong();
        GameData.Player.ClampEquippedWuGongCount(GongFaTraining.MostEquipped);
    }

    static void RenewBag(Character character)
    {
        character.itemByCount.Clear();
        CharacterGenerator.PackItems(character, CharacterTypeMgr.Instance.GetRarity(character.title));
    }

    static void Renew(Character character)
    {
        character.learnedGongFaDatas.ForEach(Renew);
        foreach (var piece in character.equiomentData.Concat(character.allWearEquips.OfType<EquiomentData>())) Renew(piece);
    }

    static void Renew(GongFaData art)
    {
        if (art is QingGongData light) GongFaGenerate.Instance.GetQingGongEff(light, light.rarity);
        // Drawn at random, so a second run would give the same art another element; the flags in
        // Migrate prevent that.
        if (art is WuGongData attack) attack.elementAttack = Enum.GetValues<EleAtt>().Random();
    }

    static void Renew(EquiomentData piece)
    {
        EquipmentFactory.CalculateIntensiftAtt(piece);
        piece.secoundAtt = EquipmentFactory.GetScondAttributes(2, piece.rarity);
    }
}

namespace Canglan.Game.Characters;

/// <summary>How a person stands to the player and to their own people, their title and their nature.</summary>
public sealed class CharacterRelation(Character character)
{
    public const int MaxNpcMemoryCount = 50;

    const string StrikesTwice = "唯快不破";

    public bool IsKnownToPlayer => character.IsPlayer || character.hasKnownPlayer;

    public void MarkKnownToPlayer() => character.hasKnownPlayer = true;

    /// <summary>Remembers what the player did, or what befell the person, in the mood of the moment.</summary>
    public void AddNpcMemory(NpcMemorySourceType source, int interactionId)
    {
        var mood = GetMemoryMood();
        var templates = CharacterExperienceTextConfig.GetTemplateCount(source, interactionId, mood);
        if (templates == 0)
        {
            mood = NpcMemoryMoodType.Neutral;
            templates = CharacterExperienceTextConfig.GetTemplateCount(source, interactionId, mood);
        }
        var last = character.npcMemories.Where(memory => (memory.source, memory.interactionId, memory.mood) == (source, interactionId, mood))
            .Select(memory => (int?)memory.templateIndex).LastOrDefault();
        character.npcMemories.Add(new()
        {
            round = GameData.I.roundCount,
            interactionId = interactionId,
            source = source,
            playerName = GameData.Player.cNamhe,
            mood = mood,
            templateIndex = Enumerable.Range(0, templates).Where(index => index != last).ToArray().Random(),
        });
        if (character.npcMemories.Count > MaxNpcMemoryCount) character.npcMemories.RemoveAt(0);
    }

    public NpcMemoryMoodType GetMemoryMood() => character.RelationWithPlayer switch
    {
        >= 25 => NpcMemoryMoodType.Like,
        <= -25 => NpcMemoryMoodType.Hate,
        _ => NpcMemoryMoodType.Neutral,
    };

    /// <summary>Reads the title off the ladder; members of a family are shown with the family's instead.</summary>
    public void RefresTitle()
    {
        var title = CharacterTypeMgr.Instance.GetTitle(character.WuXue());
        if (FamilyCharacterHelper.IsFamilyMember(character))
        {
            character.originTitle = title;
            CharacterMgr.Instance.ApplyFamilyTitleForCharacter(character);
        }
        else character.title = title;
    }

    /// <summary>Friends and kin take a share in a loss, which can also make an enemy.</summary>
    public void OnRelationChange(float amount)
    {
        const float SharedByKin = 0.25f;

        character.relationWithPlayer += amount;
        if (amount >= 0) return;
        if (CanBecomeEnemy() && Host.Current.Random.NextSingle() <= 0.15f) character.relationTagType = RelationTagType.Enemy;
        MessageUI.Tell($"你与{character.cNamhe}的亲友降低了好感");
        foreach (var id in character.allRelations)
            if (CharacterMgr.Instance.GetCharacterById(id)?.character is { } relative)
                relative.relationWithPlayer = relative.RelationWithPlayer + amount * SharedByKin;
    }

    /// <summary>Puts the nature and the way of dealing right after the alignment has changed.</summary>
    public void RefreshPersonality() => CharacterPersonalityRule.Refresh(character);

    /// <summary>Friends and kin who are still in the world, the latest first; the others are forgotten.</summary>
    public List<CharacterBehavior> GetRelationCharacter()
    {
        character.allRelations.RemoveAll(id => CharacterMgr.Instance.GetCharacterById(id) == null);
        return [.. character.allRelations.AsEnumerable().Reverse().Select(id => CharacterMgr.Instance.GetCharacterById(id)!)];
    }

    /// <summary>Their sect teaches them to strike twice.</summary>
    public bool HasCircleAtt() => HasMasterPerk(StrikesTwice);

    /// <summary>Their sect has that perk of the highest tier.</summary>
    public bool HasMasterPerk(string perk) =>
        character.menPaiID != "" && GameData.World.GetSectById(character.menPaiID)?.part_04.Contains(perk) == true;

    bool CanBecomeEnemy() => !character.IsPlayer && character.relationTagType != RelationTagType.Enemy
        && !FunctionalCharacterHelper.IsFunctional(character) && character.RelationWithPlayer < 80;
}

namespace Canglan.Game.Characters;

/// <summary>How a person stands to the player and to their own people, their title and their nature.</summary>
public sealed class CharacterRelation(Character character)
{
    public const int MaxNpcMemoryCount = 50;

    public bool IsKnownToPlayer => character.IsPlayer || character.hasKnownPlayer;

    public void MarkKnownToPlayer() => character.hasKnownPlayer = true;

    /// <summary>Remembers what the player did, or what befell the person, in the mood of the moment.</summary>
    public void AddNpcMemory(NpcMemorySourceType source, int interactionId) => throw new NotImplementedException();

    public NpcMemoryMoodType GetMemoryMood() => character.RelationWithPlayer switch
    {
        >= 25 => NpcMemoryMoodType.Like,
        <= -25 => NpcMemoryMoodType.Hate,
        _ => NpcMemoryMoodType.Neutral,
    };

    public void RefresTitle() => throw new NotImplementedException();

    /// <summary>Friends and kin take a share in it; a loss can make an enemy.</summary>
    public void OnRelationChange(float amount) => throw new NotImplementedException();

    /// <summary>Puts the nature and the way of dealing right after the alignment has changed.</summary>
    public void RefreshPersonality() => throw new NotImplementedException();

    /// <summary>Friends and kin who are still in the world; the others are forgotten.</summary>
    public List<CharacterBehavior> GetRelationCharacter() => throw new NotImplementedException();

    /// <summary>Their sect teaches them to strike twice.</summary>
    public bool HasCircleAtt() => throw new NotImplementedException();
}

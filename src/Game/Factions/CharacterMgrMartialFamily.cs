namespace Canglan.Game.Factions;

/// <summary>Brings the martial families into the world and keeps their titles.</summary>
public static class CharacterMgrMartialFamily
{
    public static void GenerateMartialFamiliesForNewWorld() => throw new NotImplementedException();

    /// <summary>Shows the family's title in place of the one of the ladder.</summary>
    public static void ApplyFamilyTitleForCharacter(Character character) => throw new NotImplementedException();

    /// <summary>Gives a gang's member, who knows nobody, a few acquaintances.</summary>
    public static void EnsureBangPaiMemberRelations(Character target) => throw new NotImplementedException();
}

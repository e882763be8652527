namespace Canglan.Game.Factions;

/// <summary>A member of a martial family.</summary>
[MessagePackObject(true)]
public sealed class FamilyCharacter : Character
{
    public string familyId = "";

    /// The best arts of the family's head have been made stronger. It happens once.
    public bool familyLeaderYiPinEnhanced;
}

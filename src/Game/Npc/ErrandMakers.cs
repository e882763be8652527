/*
 * Holds one replaceable delegate for each kind of errand, set at first to the TryGenerate method
 * of its mission class. Callers pass the person who offers the errand and must be ready for null.
 */
namespace Canglan.Game.Npc;

/// <summary>Makes the errands that people offer. Each answers null when it has nothing for this person.</summary>
public sealed class ErrandMakers
{
    /// <summary>
    /// These fields are writable, so a maker can be exchanged on the instance without changing the
    /// mission class or whoever calls through the field.
    /// </summary>
    public Func<CharacterBehavior, CharacterMission?> DeliverLetter = CharacterDeliverLetterMission.TryGenerate;
    public Func<CharacterBehavior, CharacterMission?> TeachLesson = CharacterTeachLessonMission.TryGenerate;
    public Func<CharacterBehavior, CharacterMission?> RobItem = CharacterRobItemMission.TryGenerate;
    public Func<CharacterBehavior, CharacterMission?> FindItem = CharacterFindItemMission.TryGenerate;
    public Func<CharacterBehavior, CharacterMission?> FindPerson = CharacterFindPersonMission.TryGenerate;
    public Func<CharacterBehavior, CharacterMission?> PrisonRescue = CharacterPrisonRescueMission.TryGenerate;
    public Func<CharacterBehavior, CharacterMission?> FamilyCamp = CharacterFamilyCampMission.TryGenerate;
    public Func<CharacterBehavior, CharacterMission?> SectCamp = CharacterSectCampMission.TryGenerate;
    public Func<CharacterBehavior, CharacterMission?> Adventure = CharacterAdventureMission.TryGenerate;

    /// <summary>
    /// Asks the current host each time and gives it a factory for the instance, instead of keeping
    /// one in a static field.
    /// </summary>
    public static ErrandMakers I => Host.Current.The(() => new ErrandMakers());
}

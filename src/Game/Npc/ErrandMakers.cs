namespace Canglan.Game.Npc;

/// <summary>Makes the errands that people offer. Each answers null when it has nothing for this person.</summary>
public sealed class ErrandMakers
{
    public Func<CharacterBehavior, CharacterMission?> DeliverLetter = None, TeachLesson = None, RobItem = None;
    public Func<CharacterBehavior, CharacterMission?> FindItem = None, FindPerson = None, PrisonRescue = None;
    public Func<CharacterBehavior, CharacterMission?> FamilyCamp = None, SectCamp = None, Adventure = None;

    public static ErrandMakers I => Host.Current.The(() => new ErrandMakers());

    static CharacterMission? None(CharacterBehavior giver) => null;
}

/*
 * Holds what errands against a person have in common. Accuse picks the target, saves id, name and
 * title, records the grudge and lets Ask make the errand the giver's. The goal follows the living
 * target and falls back to the place of asking, while the texts use the saved name.
 */
namespace Canglan.Game.Missions;

/// <summary>The giver has a grudge against somebody, and the player is to see to it.</summary>
[MessagePackObject(true)]
public abstract class CharacterGrudgeMission : CharacterReportMission
{
    public string targetNpcId = "", targetNpcName = "", targetNpcTitle = "";

    [IgnoreMember] public override string TargetId => targetNpcId;

    protected override Loc GoalLoc => WhereIs(targetNpcId) ?? baseLoc;
    /// <summary>
    /// The giver has the last word; if no longer alive, the base class's speaker takes over.
    /// </summary>
    protected override Character Speaker => Giver?.character ?? base.Speaker;

    public override bool HasDistance() => GetLoc() != default;
    public override string GetWhereabouts() => $"位置 {MissionWhereabouts.Around(HasDistance() ? GetLoc() : baseLoc) ?? "未知"}";
    public override string GetSubdes() => $"目标：{(targetNpcName == "" ? "目标" : targetNpcName)}";

    /// <summary>Null when the giver has nothing against anybody.</summary>
    protected static T? Accuse<T>(CharacterBehavior giver, T errand, string name, string words) where T : CharacterGrudgeMission
    {
        // The target is a stranger of the giver's title, so the grudge begins here and is recorded
        // below.
        if (CharacterMissionTargetHelper.TryPickBadRelationTarget(giver)?.character is not { } target) return null;
        (errand.targetNpcId, errand.targetNpcName, errand.targetNpcTitle) = (target.characterId, target.cNamhe, target.title);
        errand.showSign = false;
        CharacterMissionTargetHelper.AddBadRelation(giver.character, target.characterId);
        return Ask(giver, errand, name, words.Replace("{target}", target.cNamhe));
    }
}

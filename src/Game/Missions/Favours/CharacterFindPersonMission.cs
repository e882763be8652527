/*
 * Prepares a search for word of a person. TryGenerate picks somebody, saves only their name and
 * title, and leaves maze and difficulty to Send. As no id is kept, the errand does not follow what
 * becomes of that person. The search itself and the way to the report are handled by the base
 * class.
 */
namespace Canglan.Game.Missions;

/// <summary>Somebody wants word of a person.</summary>
[MessagePackObject(true)]
public sealed class CharacterFindPersonMission : CharacterFindMission
{
    const string OldFriend = "故人";

    /// <summary>
    /// The drawn name is saved as missionName and later decides the encounter type, so these words
    /// and the cases in TaskEncounterType must change together.
    /// </summary>
    static readonly string[] MissionNameList = ["寻访故人", "寻人托付", "寻踪问影"];

    static readonly string[] MissionDescTemplates =
    [
        "故人{target}久无音讯，望你在附近奇遇中探得消息。", "请替我寻一人：{target}。传闻其踪迹隐于奇遇之中。",
        "{target}离去多时，望你代我查访其下落。", "若能找到{target}，烦请代我捎一句平安。",
    ];

    public string targetPersonName = "", targetPersonTitle = "";

    [IgnoreMember] public override string PlaceTag => "findperson";
    [IgnoreMember] public override string TaskEncounterTargetName => targetPersonName;
    [IgnoreMember] public override string TaskEncounterTargetTitle => targetPersonTitle;
    [IgnoreMember] public override string Regret =>
        $"（{(targetPersonName == "" ? "线索" : targetPersonName)}的踪迹仍未寻得，此行终究有负所托。）";

    [IgnoreMember] public override TaskEncounterType TaskEncounterType => missionName switch
    {
        "寻踪问影" => TaskEncounterType.FindPerson_XunZongWenYing,
        "寻访故人" => TaskEncounterType.FindPerson_XunFangGuRen,
        _ => TaskEncounterType.FindPerson_XunRenTuoFu,
    };

    protected override string Found => "已找到目标线索，回去复命。";
    protected override string TooEarly => "尚未找到目标线索，无法复命。";

    public static CharacterFindPersonMission? TryGenerate(CharacterBehavior giver)
    {
        // The first helper returns somebody of the giver's title with whom the giver has no
        // relation; no grudge is recorded here. Only if it finds nobody is anyone else taken.
        var person = CharacterMissionTargetHelper.TryPickBadRelationTarget(giver) ?? CharacterMissionTargetHelper.PickAnybody(giver);
        var lost = person?.character;
        // With nobody to pick, the errand is still made, for a nameless old friend with a blank
        // title.
        var name = lost?.cNamhe ?? OldFriend;
        return Send(giver, new CharacterFindPersonMission { targetPersonName = name, targetPersonTitle = lost?.title ?? "" },
            MissionNameList.Random(), MissionDescTemplates.Random().Replace("{target}", name));
    }

    public override Sprite? GetIcon() => SpriteMgr.GetSprite("missIcon_寻人") ?? base.GetIcon();
    public override string GetSubdes() => $"寻人目标：{(targetPersonName == "" ? OldFriend : targetPersonName)}";
}

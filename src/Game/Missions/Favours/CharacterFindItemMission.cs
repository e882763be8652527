/*
 * Prepares a search for a lost object. TryGenerate draws an item to suit the giver's title, puts
 * its name into the description and leaves maze and difficulty to Send. Only the item's name is
 * saved, and the texts fall back to a general word when it is blank.
 */
namespace Canglan.Game.Missions;

/// <summary>Somebody misses a thing.</summary>
[MessagePackObject(true)]
public sealed class CharacterFindItemMission : CharacterFindMission
{
    const string OldThing = "旧物";

    /// <summary>
    /// These are keys as well as titles: TaskEncounterType compares missionName with them. Reword
    /// one here alone and it drops to the default case there.
    /// </summary>
    static readonly string[] MissionNameList = ["寻回遗物", "寻物托付", "遗珍查访"];

    static readonly string[] MissionDescTemplates =
    [
        "托你寻回一件名为{item}的旧物，传言落在附近奇遇之中。", "请替我寻回{item}，若能带回，必不相负。",
        "我族旧物{item}遗失已久，望你在奇遇中寻其踪迹。", "此前有人见过{item}，疑似藏于附近异地，请你探寻。",
    ];

    public string targetItemName = "";

    [IgnoreMember] public override string PlaceTag => "finditem";
    [IgnoreMember] public override string TaskEncounterTargetName => targetItemName;
    [IgnoreMember] public override string Regret => $"（{(targetItemName == "" ? OldThing : targetItemName)}仍无着落，只得先行折返，日后再寻。）";

    [IgnoreMember] public override TaskEncounterType TaskEncounterType => missionName switch
    {
        "寻物托付" => TaskEncounterType.FindItem_XunWuTuoFu,
        "寻回遗物" => TaskEncounterType.FindItem_XunHuiYiWu,
        _ => TaskEncounterType.FindItem_YiZhenChaFang,
    };

    protected override string Found => "已找到目标物品，回去复命。";
    protected override string TooEarly => "尚未找到目标物品，无法复命。";

    public static CharacterFindItemMission? TryGenerate(CharacterBehavior giver)
    {
        var items = ItemAssetMgr.Instance;
        var grade = (Rarity)RarityHelper.GetRarityByTitle(giver.character.title);
        // An item of the giver's grade is preferred, then any mission item. If there is neither,
        // the errand still goes ahead with the general word for an old thing.
        var thing = items.missionItemByRarity.GetValueOrDefault(grade, []).Random()
            ?? items.missionItems.Values.ToArray().Random();
        var name = thing?.itemName ?? OldThing;
        // Send returns null when there is no maze, and that null is passed on to the caller.
        return Send(giver, new CharacterFindItemMission { targetItemName = name },
            MissionNameList.Random(), MissionDescTemplates.Random().Replace("{item}", name));
    }

    public override Sprite? GetIcon() => SpriteMgr.GetSprite("missIcon_寻物") ?? base.GetIcon();
    public override string GetSubdes() => $"寻物目标：{(targetItemName == "" ? "遗物" : targetItemName)}";
}

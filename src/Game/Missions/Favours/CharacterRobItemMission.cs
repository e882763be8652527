namespace Canglan.Game.Missions;

/// <summary>Somebody is to lose a few things, by force or by stealth.</summary>
[MessagePackObject(true)]
public sealed class CharacterRobItemMission : CharacterGrudgeMission
{
    static readonly string[] MissionDescTemplates =
    [
        "{target}夺我物资，烦请你取回{count}件物品。", "请你从{target}处夺取{count}件物品，以解我心头之恨。",
        "有人欠我一笔账，请你从{target}身上夺得{count}件物品。", "{target}不识好歹，替我夺回{count}件物品以儆效尤。",
    ];

    /// How often the player has to succeed, and has.
    public int needCount, currentCount;
    public bool isReadyToReport;

    protected override string TooEarly => "尚未夺取足够物品，无法复命。";
    protected override string LastWords => "做得好，物资已到手。";

    public static CharacterRobItemMission? TryGenerate(CharacterBehavior giver)
    {
        var count = Helper.Between(2, 5);
        return Accuse(giver, new CharacterRobItemMission { needCount = count }, "夺取物品",
            MissionDescTemplates.Random().Replace("{count}", $"{count}"));
    }

    /// <summary>Somebody has lost something to the player. It counts for one errand only.</summary>
    public static void TryRecordRobProgress(Character victim) => GameData.I.currentMissions.OfType<CharacterRobItemMission>()
        .FirstOrDefault(errand => errand.targetNpcId == victim.characterId && !errand.isReadyToReport)?.AddProgress();

    public override bool IsReadyToReport() => isReadyToReport;
    public override string GetDes() => $"{missionDes}\r\n{(isReadyToReport ? "已达成，可回去复命。" : $"当前进度：{currentCount}/{needCount}")}";

    void AddProgress()
    {
        currentCount++;
        MessageUI.Tell($"夺取进度：{currentCount}/{needCount}");
        if (currentCount < needCount) return;
        isReadyToReport = true;
        MessageUI.Tell("夺取已完成，回去复命。");
    }
}

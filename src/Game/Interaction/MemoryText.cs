namespace Canglan.Game.Interaction;

/// <summary>A person's memory in their own words.</summary>
public static class MemoryText
{
    /// For deeds that nobody has put into words; the order is that of their numbers.
    static readonly string?[]
        ofPlayers = [null, "交谈", "偷窃", "打劫", "切磋", "说情", "请教", "完成任务", "挑战地位", "解救"],
        ofOthers = [null, "交谈", "赠礼", "寻仇", "入狱", "出狱"];

    public static string FormatRecord(NpcMemoryRecord memory)
    {
        var time = $"{memory.round / 12 + 1}年{memory.round % 12 + 1}月";
        var template = CharacterExperienceTextConfig.GetTemplate(memory.source, memory.interactionId, memory.mood, memory.templateIndex);
        return template == ""
            ? $"第{time} - {(memory.source == NpcMemorySourceType.Player ? "玩家" : "NPC")}{DeedOf(memory)}"
            : template.Replace("{round}", time).Replace("{playerName}", memory.playerName.IsEmpty() ? "玩家" : memory.playerName);
    }

    static string DeedOf(NpcMemoryRecord memory) =>
        (memory.source == NpcMemorySourceType.Player ? ofPlayers : ofOthers).ElementAtOrDefault(memory.interactionId) ?? "发生互动";
}

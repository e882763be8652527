namespace Canglan.Game.Interaction;

/// <summary>The sentences in which people remember things, by the deed and the mood.</summary>
public sealed class CharacterExperienceTextConfig
{
    readonly ILookup<string, string> templates = Host.Current.Content.Rows<Record>("CharacterXMl/角色经历文本")
        .ToLookup(record => record.key, record => record.text);

    public static int GetTemplateCount(NpcMemorySourceType source, int interactionId, NpcMemoryMoodType mood) =>
        All(source, interactionId, mood).Length;

    /// <summary>A memory keeps its words, unless there are fewer of them by now; then it has the last ones.</summary>
    public static string GetTemplate(NpcMemorySourceType source, int interactionId, NpcMemoryMoodType mood, int templateIndex)
    {
        var texts = All(source, interactionId, mood);
        return texts.Length == 0 ? "" : texts[Math.Clamp(templateIndex, 0, texts.Length - 1)];
    }

    static string[] All(NpcMemorySourceType source, int interactionId, NpcMemoryMoodType mood) =>
        [.. Host.Current.The(() => new CharacterExperienceTextConfig()).templates[BuildKey(source, interactionId, mood)]];

    /// <summary>Such as "Player.Steal.Hate"; a neutral mood isn't named.</summary>
    static string BuildKey(NpcMemorySourceType source, int interactionId, NpcMemoryMoodType mood)
    {
        Enum deed = source == NpcMemorySourceType.Player
            ? (PlayerMemoryActionType)interactionId
            : (NpcMemoryActionType)interactionId;
        return mood == NpcMemoryMoodType.Neutral ? $"{source}.{deed}" : $"{source}.{deed}.{mood}";
    }

    public sealed class Record
    {
        public string key = "", text = "";
    }
}

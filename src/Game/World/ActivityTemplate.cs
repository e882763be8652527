using System.Text.Json.Serialization;

namespace Canglan.Game.World;

/// <summary>One kind of fair or gathering, as it is written.</summary>
public class ActivityTemplate
{
    public string name = "", detail = "";

    /// What is told when it is announced. {城镇} or {地点}, {门派} and {活动} stand for names.
    [JsonPropertyName("prepare")] public string prepareMsg = "";

    /// It needs these words, but nobody speaks them.
    [JsonPropertyName("start")] public string startMsg = "";

    public bool IsComplete => name != "" && prepareMsg != "" && startMsg != "";

    /// <summary>The rows of a file as far as it can be read. What is wrong with it is logged, and the months go on.</summary>
    /// <param name="usual">Stands for what couldn't be read.</param>
    public static List<T> Read<T>(string file, params T[] usual) where T : ActivityTemplate
    {
        List<T> rows = [];
        try { Host.Current.Content.AddRows(file, rows); }
        catch (ContentException damage)
        {
            Host.Current.Log.Exception(damage);
            rows.AddRange(usual);
        }
        return rows;
    }

    /// <summary>The gathering of a sect, if none was written.</summary>
    public static ActivityTemplate Default(string sectName) => new()
    {
        name = "盛会",
        prepareMsg = $"有谣言说{sectName}将在{{地点}}举办一场盛会。",
        startMsg = $"今日传来消息，{sectName}在{{地点}}的盛会已经开始。",
        detail = "各路侠客齐聚一堂，江湖传闻的盛会正在进行。",
    };
}

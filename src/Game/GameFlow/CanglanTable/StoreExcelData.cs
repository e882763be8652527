using System.Text.Json.Serialization;

namespace Canglan.Game.GameFlow.CanglanTable;

/// <summary>A step of a story: what it waits for, and what follows.</summary>
public sealed class StoreExcelData : Row
{
    [JsonPropertyName("storyName")] public required string StoryName;
    [JsonPropertyName("checkType")] public required string CheckType;
    [JsonPropertyName("checkData")] public required string CheckData;
    [JsonPropertyName("finishTalk")] public required int FinishTalk;
    [JsonPropertyName("finishAction")] public required string FinishAction;
    [JsonPropertyName("finishData")] public required string FinishData;
}

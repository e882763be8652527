using System.Text.Json.Serialization;

namespace Canglan.Game.GameFlow.CanglanTable;

/// <summary>A line of conversation, and who says it to whom.</summary>
public sealed class SentenceData : Row
{
    [JsonPropertyName("gender")] public required int Gender;
    [JsonPropertyName("relation")] public required string Relation;
    [JsonPropertyName("type")] public required string Type;
    [JsonPropertyName("targetGender")] public required int TargetGender;
    [JsonPropertyName("content")] public required string Content;
}

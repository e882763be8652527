using System.Text.Json.Serialization;

namespace Canglan.Game.GameFlow.CanglanTable;

/// <summary>A line of a scripted talk.</summary>
public sealed class TalkExcelData : Row
{
    /// The talk, and the line's place in it.
    [JsonPropertyName("groupID")] public required int GroupID;
    [JsonPropertyName("groupIndex")] public required int GroupIndex;

    /// Who speaks: 玩家 for the player, else the name, under which the portrait is found too.
    [JsonPropertyName("talkEntity")] public required string TalkEntity;
    [JsonPropertyName("content")] public required string Content;
    [JsonPropertyName("finishAction")] public required string FinishAction;
    [JsonPropertyName("finishData")] public required string FinishData;
}

using System.Text.Json.Serialization;

namespace Canglan.Game.GameFlow.CanglanTable;

/// <summary>What a gang is made from. Of the genders true is a man; difficulties are steps of the title ladder.</summary>
public sealed class BangPaiData : Row
{
    [JsonPropertyName("bangPaiName")] public required string BangPaiName;
    [JsonPropertyName("leader_gender")] public required bool LeaderGender;
    [JsonPropertyName("zeishou_gender")] public required bool ZeishouGender;
    [JsonPropertyName("toumu_gender")] public required bool ToumuGender;
    [JsonPropertyName("member_gender")] public required bool MemberGender;
    [JsonPropertyName("member_difficulty_min")] public required int MemberDifficultyMin;
    [JsonPropertyName("member_difficulty_max")] public required int MemberDifficultyMax;
    [JsonPropertyName("toumu_difficulty_min")] public required int ToumuDifficultyMin;
    [JsonPropertyName("toumu_difficulty_max")] public required int ToumuDifficultyMax;
    [JsonPropertyName("zeishou_difficulty_min")] public required int ZeishouDifficultyMin;
    [JsonPropertyName("zeishou_difficulty_max")] public required int ZeishouDifficultyMax;
    [JsonPropertyName("leader_difficulty")] public required int LeaderDifficulty;

    /// What people say of it.
    [JsonPropertyName("des")] public string Des = "";
}

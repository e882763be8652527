/*
 * Supplies what people say to the player because of a tie between them. GetTieDialogueText goes by
 * relationTagType to one of five getters, each of which draws a line from its own list. Any other
 * tag gives null, so the caller needs words of its own for that case. A new tie needs a list, a
 * getter and a case in the switch.
 */
namespace Canglan.Game.Characters;

partial class Character
{
    static readonly string[] enemyDialogueTexts =
    [
        "你我已成仇敌，无话可说。", "此仇不共戴天，休再多言。", "江湖路窄，今日必有一战。", "你我恩怨已深，勿作无谓交谈。", "旧怨未了，别妄想善了。",
    ];

    static readonly string[] swornDialogueTexts =
    [
        "兄弟有情，此言不必多。", "义字当头，你我同心。", "结义在前，何须多礼。", "江湖路远，有你相伴。", "同生共死，此义不改。",
    ];

    /// <summary>
    /// Here the master speaks, and in the next list the disciple: the tag says what this person is
    /// to the player.
    /// </summary>
    static readonly string[] masterDialogueTexts =
    [
        "为师在此，切莫怠慢。", "修行之路，当谨记师训。", "我授业于你，自当勤勉。", "师徒之义，不可轻慢。", "你既入门，便需守规。",
    ];

    static readonly string[] discipleDialogueTexts =
    [
        "徒儿在此，听候师命。", "承蒙教诲，弟子铭记。", "弟子尚浅，还望指点。", "师恩如山，徒儿不敢忘。", "愿随师父精进修行。",
    ];

    static readonly string[] coupleDialogueTexts =
    [
        "江湖同路，与你相伴。", "侠侣同行，情义相守。", "风雨同舟，不负此情。", "并肩而行，快意江湖。", "此生相依，携手江湖。",
    ];

    public static string GetEnemyDialogueText() => enemyDialogueTexts.Line();
    public static string GetSwornDialogueText() => swornDialogueTexts.Line();
    public static string GetMasterDialogueText() => masterDialogueTexts.Line();
    public static string GetDiscipleDialogueText() => discipleDialogueTexts.Line();
    public static string GetCoupleDialogueText() => coupleDialogueTexts.Line();

    /// <summary>What they say for the tie that binds them to the player; null without one.</summary>
    public string? GetTieDialogueText() => relationTagType switch
    {
        RelationTagType.Enemy => GetEnemyDialogueText(),
        RelationTagType.Sworn => GetSwornDialogueText(),
        RelationTagType.Master => GetMasterDialogueText(),
        RelationTagType.Disciple => GetDiscipleDialogueText(),
        RelationTagType.Couple => GetCoupleDialogueText(),
        _ => null,
    };
}

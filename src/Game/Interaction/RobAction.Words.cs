/*
 * Supplies the victim's lines, sorted by how they stand with the player. GetRobTalk gives the
 * outcry before the fight, and NormalizeRobRelation turns the same three bands into a number for
 * the lines after it.
 */
namespace Canglan.Game.Interaction;

/// What a victim says to a robber.
partial class RobAction
{
    static readonly string[] robTalkGood =
    [
        "你我素来相安无事，为何要下这般狠手？", "江湖相识一场，竟要如此相逼？", "平日待你不薄，你却来这一出？", "念及旧情，我也不愿与你为敌。", "你若缺钱直说，何必走这条路？",
    ];

    static readonly string[] robTalkNormal =
    [
        "你这般行事，未免太过唐突。", "有话直说，何必动刀兵？", "江湖路上，各走各的道。", "你要财物，也不该如此相逼。", "此事无益，收手吧。",
    ];

    static readonly string[] robTalkBad =
    [
        "果然是你，今日必有一战！", "你我旧怨未了，正好清算！", "哼，早就看你不顺眼了。", "这回总算让我逮住机会！", "今日不教你见识，难解我恨。",
    ];

    /// <summary>
    /// A line for a special tie goes before the bands; only null falls through to them.
    /// </summary>
    public static string GetRobTalk(Character target) => target.GetTieDialogueText() ?? (target.RelationWithPlayer switch
    {
        >= Liking.Friend => robTalkGood,
        <= Liking.Foe => robTalkBad,
        _ => robTalkNormal,
    }).Line();

    /// <summary>How a friend, a foe or anybody else speaks of it.</summary>
    static float NormalizeRobRelation(Character target) => target.RelationWithPlayer switch
    {
        >= Liking.Friend => 20,
        <= Liking.Foe => -20,
        _ => 0,
    };
}

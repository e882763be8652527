/*
 * Keeps fixed pools of Chinese lines for camp missions and hands out one at random per call. The
 * board's descriptions are drawn with Random, the player's own thoughts, in full-width brackets,
 * with Line. Which completion pool is used depends on the camp's mission type. The choice is not
 * remembered here, so a caller who needs the same words twice must keep the string.
 */
namespace Canglan.Game.Missions;

/// <summary>What is said of camps: on the board, at the goal, and on the way out of a failed one.</summary>
public static class CampMissionTextLibrary
{
    static readonly string[] MissionDescs =
    [
        "城中酒馆密报：山道北侧有匪徒营寨，近月滋扰商旅，需有人潜入查明虚实。",
        "巡逻者回报：河谷暗林扎营者甚多，疑为敌寨，请你摸清情况。",
        "村民求助：夜里常闻鼓角，疑是营地集结，请你前往探查。",
        "官府悬赏：盗匪盘踞旧堡，需捣毁其粮草以断其势。",
        "镖局急报：补给线被断，匪寨藏于山坳，需潜入寻得首领踪迹。",
        "江湖传闻：营寨内藏要害情报，若能取得便可平乱。",
        "老猎户所言：密林深处有新建营垒，请你谨慎探明。",
        "集市线索：敌人囤积兵器于营地，需尽快潜入破坏。",
        "山路哨兵报：营寨戒备森严，请你摸清路线并找到核心目标。",
        "茶馆密友传信：营地中藏有关键人物，务必潜入寻证。",
    ];

    static readonly string[] InfiltrateExitTalks =
    [
        "（戒备越发森严，再战下去只会被围，先撤。）",
        "（已经动静太大，再闯下去怕是全军围上来。）",
        "（潜入之势已破，先退一步再图后计。）",
        "（我已露了行迹，继续下去只会葬身此处。）",
        "（此番无功而返，暂且退去，待机再来。）",
    ];

    static readonly string[] RaidCompleteTalks =
    [
        "（找到了营寨的粮草库，点燃火把后势必大乱，此行可归。）",
        "（核心目标已落手，营地大势已破。）",
        "（该取之物已到手，趁乱撤离。）",
        "（营地已被搅得人心惶惶，火光四起，可退。）",
        "（敌营布防已乱，我趁势撤出正好。）",
        "（动静已足，回去报功便是。）",
    ];

    static readonly string[] InfiltrateCompleteTalks =
    [
        "（情报在手，目标已明，该退了。）",
        "（终于摸到关键线索，此行不算白费。）",
        "（潜入所求已得，快撤。）",
        "（已探得虚实，再留恐有变数。）",
        "（要害已记，回去禀报。）",
        "（线索到手，此地不宜久留。）",
    ];

    public static string GetRandomMissionDesc() => MissionDescs.Random();

    public static string GetRandomInfiltrateExitTalk() => InfiltrateExitTalks.Line();

    /// <summary>
    /// Infiltrate alone gets the lines about intelligence. Any other type, a newly added one
    /// included, falls to the raid lines with their fires and chaos.
    /// </summary>
    public static string GetRandomCompleteTalk(CampMissionType type) =>
        (type == CampMissionType.Infiltrate ? InfiltrateCompleteTalks : RaidCompleteTalks).Line();
}

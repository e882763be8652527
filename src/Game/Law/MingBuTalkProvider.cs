namespace Canglan.Game.Law;

/// <summary>What constables of each rank say at an arrest, and the player to them.</summary>
public sealed class MingBuTalkProvider
{
    public OrderedDictionary<string, List<string>> preFight = [], inFight = [], playerWin = [], playerLose = [], prison = [];
    public List<string> plead = [], pleadSuccess = [], pleadFail = [];

    static MingBuTalkProvider I => Host.Current.The(() => Host.Current.Content.Read<MingBuTalkProvider>("MingBuTalkProvider"));

    public static string GetPreFightLine(string rank) => Draw(I.preFight[rank], rank);
    public static string GetInFightLine(string rank) => Draw(I.inFight[rank], rank);
    public static string GetPlayerWinLine(string rank) => Draw(I.playerWin[rank], rank);
    public static string GetPlayerLoseLine(string rank) => Draw(I.playerLose[rank], rank);

    /// <summary>Stands in the notice of the sentence.</summary>
    public static string GetPlayerPrisonLine(string rank) => Draw(I.prison[rank], rank);

    public static string GetPlayerPleadLine(string rank) => Draw(I.plead, rank);
    public static string GetPleadSuccessLine(string rank) => Draw(I.pleadSuccess, rank);
    public static string GetPleadFailLine(string rank) => Draw(I.pleadFail, rank);

    /// The name comes last, so that nothing in it is taken for a token.
    static string Draw(List<string> pool, string rank) =>
        pool.Line().Replace("{官衔}", rank).Replace("{玩家}", Markup.Plain(GameData.Player.cNamhe));
}

using Canglan.Game.Online;

namespace Canglan.Game.GameFlow;

/// <summary>What the player has done in all their lives. It is kept beside the saves.</summary>
[MessagePackObject(true)]
public sealed class AchivementData
{
    const string Key = "achivement";

    public int gratherCount, shuoQing, qingJiaoJiYi, walkCount, totalRoundCount, winCount, loseCount, learnedGongFaCount;
    public int talkCount, craftCount, robCount, stealCount, robsuccessCount, stealsuccessCount, buKuiai, mission;
    public int maxHp, maxGongFaCount, newPlayTime;

    /// In coins.
    public long totalSellMoney;

    public static AchivementData I => Host.Current.The(() => Host.Current.Records.LoadOrBegin<AchivementData>(
        File, Key, () => NetWorkPlyaerMgr.I.TellBegunAnew("生平统计")));

    static string File => Path.Combine(Host.Current.Options.DataFolder, "general.sav");

    public static void Save() => Host.Current.Records.Save(File, Key, I);
}

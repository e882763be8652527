/*
 * Moves the world's clock forward, brings sect and town activities due at once, and lists those
 * under way. The two force buttons set the due round to the current one and leave the rest to the
 * activities' own round handler. RefreshStatus comes last after each such change, since the
 * console shows copies of these values.
 */
using System.ComponentModel;

namespace Canglan.Game.DevTools;

/// Time, and what people gather for.
partial class TestMgr
{
    [AdmBtn("推进一月"), Category("光阴")] public void StepOneMonth() => StepMonths(1);
    [AdmBtn("推进六月")] public void StepSixMonths() => StepMonths(6);

    [AdmBtn("立即举办门派活动")]
    public void ForceCreateActivityNow()
    {
        foreach (var sect in World.allSects) World.nextSectActivityRoundBySect[sect.id] = Life.roundCount;
        WorldActivity.OnRoundPass();
        RefreshStatus();
    }

    /// <summary>Towns only: villages wait for their own time.</summary>
    [AdmBtn("立即举办城镇活动")]
    public void ForceCreateTownActivityNow()
    {
        foreach (var city in World.cityDatas.Values.Where(city => city.type == CellData.Town))
            World.nextTownActivityRoundByCity[city.cityId] = Life.roundCount;
        WorldActivity.OnRoundPass();
        RefreshStatus();
    }

    [AdmBtn("列出活动")]
    public void PrintActivities()
    {
        Print("门派", World.sectActivities, gathering => (gathering.sectName, $"{gathering.phase}"));
        Print("城镇", World.townActivities, fair => (fair.cityName, $"{fair.phase}"));
    }

    /// <summary>Only the world lives through these months: nobody takes a turn, and nothing is saved.</summary>
    void StepMonths(int months)
    {
        for (; months > 0; months--)
        {
            // The count rises first, so the world handles the new month: six steps from round 10
            // pass rounds 11 to 16.
            Life.roundCount++;
            World.OnRoundPass();
        }
        RefreshStatus();
    }

    /// <summary>
    /// Host and phase are declared by each kind of activity, so the caller supplies them; the rest
    /// comes from WorldActivityData. Numbering starts at 0 here.
    /// </summary>
    static void Print<T>(string kind, List<T> activities, Func<T, (string Host, string Phase)> about) where T : WorldActivityData
    {
        if (activities.Count == 0) Info($"当前无进行中的{kind}活动");
        foreach (var (i, one) in activities.Index())
        {
            var (host, phase) = about(one);
            Info($"{kind}活动{i}: {host}-{one.activityName} | 阶段={phase} | 地点={one.placeName}"
                + $" | 准备={one.prepareStartRound} 开始={one.startRound} 结束={one.endRound}");
        }
    }
}

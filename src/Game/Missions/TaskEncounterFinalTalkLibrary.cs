/*
 * Turns the goal of a mission's maze into one line of the player's thoughts. The pools are keyed
 * by the mission's task type: BuildFinalTalk looks the pool up, lets Line() make one string of it,
 * takes a neutral sentence where there is no pool, and then fills the placeholders from the
 * mission. The pools are the only data held here, and the code only reads them.
 */
namespace Canglan.Game.Missions;

/// <summary>What the player thinks at the goal of a mission's maze.</summary>
public static class TaskEncounterFinalTalkLibrary
{
    const string DefaultFallback = "（此行已了，回去复命便是。）";

    /// <summary>
    /// Lines may use {target}, {title} and {mission}, spelled exactly so, since BuildFinalTalk
    /// replaces just these three. TaskEncounterType.None has no entry; a type without one gets the
    /// fallback and no exception.
    /// </summary>
    static readonly Dictionary<TaskEncounterType, string[]> pools = new()
    {
        [TaskEncounterType.Camp_Infiltrate] =
        [
            "（趁着夜色摸清了营地虚实，线索已记在心里，是时候撤了。）",
            "（潜入之事已成，再贪恋逗留只会徒生变数，先退。）",
            "（守备巡逻的规律已探明，回去禀报，下一步自有计较。）",
            "（该看的都看过了，继续深入反而露馅，收手。）",
            "（关键证据已到手，留在此地只会惹来围捕，撤。）",
        ],
        [TaskEncounterType.Camp_Raid] =
        [
            "（营地要害已毁，敌人自乱阵脚，这趟差事算是办成了。）",
            "（粮草与器械已被搅得一塌糊涂，趁乱抽身。）",
            "（该下的手已下，再纠缠只会徒增伤亡，撤。）",
            "（敌营被扰得鸡犬不宁，回去复命，便可收网。）",
            "（火光四起、人声鼎沸，目的已达成，是时候退了。）",
        ],
        [TaskEncounterType.FindPerson_XunZongWenYing] =
        [
            "（顺着蛛丝马迹，总算摸到{target}的行踪。该回去回话了。）",
            "（线索已明，{target}果然有迹可循，此行不虚。）",
            "（把零碎传闻拼在一处，{target}的去向已大致清楚。）",
            "（问遍江湖耳目，{target}的影子终于露了出来。）",
            "（消息已确，{target}的行止我已记下，回去复命。）",
        ],
        [TaskEncounterType.FindPerson_XunFangGuRen] =
        [
            "（故人消息已得，{target}尚安。回去把这句话带到。）",
            "（访得{target}旧迹，往事如烟，所幸人未负此生。）",
            "（此地确有{target}来过的痕迹，足以解人心结。）",
            "（听得旁人提及{target}，原来仍在人世间辗转。）",
            "（故人之名终有回音，{target}的消息可回禀了。）",
        ],
        [TaskEncounterType.FindPerson_XunRenTuoFu] =
        [
            "（受人所托，总算寻到{target}的消息，不负此托。）",
            "（{target}的下落已明，这份托付可以交差了。）",
            "（打听许久，终于有人识得{target}，此行算稳。）",
            "（该问的都问到了，{target}的去向已能说清。）",
            "（托付之事已有着落，回去复命便可。）",
        ],
        [TaskEncounterType.FindItem_XunWuTuoFu] =
        [
            "（托付之物{target}已寻回，不负此托。该回去交差了。）",
            "（{target}入手在即，委托之事可回话了。）",
            "（翻遍旧迹，总算寻到{target}，该返身送回。）",
            "（这趟奔波没有白费，{target}已到手，回去复命。）",
            "（{target}不再无处可寻，此行已成，回去交代。）",
        ],
        [TaskEncounterType.FindItem_XunHuiYiWu] =
        [
            "（遗物{target}总算寻回，往事也算有个交代。）",
            "（旧物{target}已在手，回去送还，了却心愿。）",
            "（寻回遗物之事已成，回去报喜便是。）",
            "（沿着旧线索追下去，{target}果然还在。该回去了。）",
            "（遗物{target}已寻得，不必再苦寻。回去复命。）",
        ],
        [TaskEncounterType.FindItem_YiZhenChaFang] =
        [
            "（遗珍{target}的真伪与来历已探明，此行算成。）",
            "（查访多日，总算寻到{target}下落，回去复命。）",
            "（遗珍之事已了，{target}并未湮没无踪。）",
            "（线索已成一线，{target}终被寻得，可交差了。）",
            "（此番查访足够，{target}的去向已可说明。）",
        ],
    };

    /// <summary>
    /// A type without a pool yields null, which ?. carries on to the fallback; that holds no
    /// placeholder, so the replacements leave it as it is. An empty target name becomes 目标:
    /// 托付之物{target}已寻回 then reads 托付之物目标已寻回 and has no gap.
    /// </summary>
    public static string BuildFinalTalk(ITaskEncounterMission mission) =>
        (pools.GetValueOrDefault(mission.TaskEncounterType)?.Line() ?? DefaultFallback)
        .Replace("{target}", mission.TaskEncounterTargetName == "" ? "目标" : mission.TaskEncounterTargetName)
        .Replace("{title}", mission.TaskEncounterTargetTitle)
        .Replace("{mission}", mission.TaskEncounterMissionName);
}

/*
 * Grants missions straight into the running life's list and prints what the list holds. The find
 * buttons run through GrantFavour, which tries random characters until one yields a mission, while
 * camp and tavern missions come from MissionMgr. Whatever the source, Accept adds the mission and
 * then runs its accept hook. The limit is checked before generating, except in
 * SpawnCampMissionsForPlayer and the tavern button, which go straight to Accept.
 */
using System.ComponentModel;

namespace Canglan.Game.DevTools;

/// Missions without a board and without anybody who asks.
partial class TestMgr
{
    /// <summary>
    /// MostGivers caps the tries in GrantFavour, not the number of different characters, since a
    /// random pick can hit the same one twice.
    /// </summary>
    const int MissionRange = 6, MostGivers = 30;

    /// <summary>
    /// The category carries over to the buttons below that name none. Without a forced name the
    /// mission keeps the one its generator gave it.
    /// </summary>
    [AdmBtn("寻人任务"), Category("任务")] public void GrantRenQingFindPersonMissionForPlayer() => GrantFindPerson();
    [AdmBtn("寻踪问影")] public void GrantTaskEncounter_XunZongWenYing() => GrantFindPerson("寻踪问影");
    [AdmBtn("寻访故人")] public void GrantTaskEncounter_XunFangGuRen() => GrantFindPerson("寻访故人");
    [AdmBtn("寻人托付")] public void GrantTaskEncounter_XunRenTuoFu() => GrantFindPerson("寻人托付");

    [AdmBtn("寻物任务")] public void GrantRenQingFindItemMissionForPlayer() => GrantFindItem();
    [AdmBtn("寻物托付")] public void GrantTaskEncounter_XunWuTuoFu() => GrantFindItem("寻物托付");
    [AdmBtn("寻回遗物")] public void GrantTaskEncounter_XunHuiYiWu() => GrantFindItem("寻回遗物");
    [AdmBtn("遗珍查访")] public void GrantTaskEncounter_YiZhenChaFang() => GrantFindItem("遗珍查访");

    [AdmBtn("潜入营地")] public void GrantTaskEncounter_CampInfiltrate() => GrantCampMissionForPlayer(CampMissionType.Infiltrate);
    [AdmBtn("破敌机谋")] public void GrantTaskEncounter_CampRaid() => GrantCampMissionForPlayer(CampMissionType.Raid);

    /// <summary>Beyond the limit too.</summary>
    [AdmBtn("两种营地任务")]
    public void SpawnCampMissionsForPlayer()
    {
        Accept(MissionMgr.GenerateCampMission(Life.currentPos, MissionRange, CampMissionType.Infiltrate));
        Accept(MissionMgr.GenerateCampMission(Life.currentPos, MissionRange, CampMissionType.Raid));
        Info("已生成营地任务：潜入营地 + 破敌机谋。");
    }

    /// <summary>Beyond the limit too.</summary>
    [AdmBtn("酒馆冒险任务")]
    public void GrantTavernAdventureMissionForPlayer()
    {
        var mission = MissionMgr.Generate(GameData.Player.title, Life.currentPos, MissionRange);
        Accept(mission);
        // Tested after Accept, because a mission whose target could not be made may have left the
        // list by then. The success line reads data.sncCode, so data has to be there.
        if (mission.data == null || !Life.currentMissions.Contains(mission))
            Warn("酒馆冒险任务接取失败：任务目标未生成，任务已自动放弃。");
        else Info($"已添加酒馆冒险任务：{Describe(mission)} 绑定副本={mission.data.sncCode}");
    }

    [AdmBtn("全部测试任务")]
    public void GrantAllDebugMissionsForPlayer()
    {
        // Two camp missions, one person and one item make 4. Asking for all of them up front keeps
        // the batch from stopping halfway: with a limit of 10, 6 taken passes and 7 is refused. A
        // find mission without a giver still fails on its own, and the rest go on.
        if (!CanAddMoreMissions(4)) return;
        SpawnCampMissionsForPlayer();
        GrantRenQingFindPersonMissionForPlayer();
        GrantRenQingFindItemMissionForPlayer();
    }

    [AdmBtn("打印寻人寻物任务")]
    public void PrintRenQingFindMissions()
    {
        // Person and item missions both derive from CharacterFindMission, so one filter catches
        // the two kinds.
        CharacterFindMission[] missions = [.. Life.currentMissions.OfType<CharacterFindMission>()];
        if (missions.Length == 0)
            Warn($"当前没有寻人/寻物人情任务（已接任务总数={Life.currentMissions.Count}）。"
                + "若你确信已接到该类任务，请点击“打印当前任务列表(简略)”确认任务类型。");
        else Info($"当前寻人/寻物人情任务数量={missions.Length}");
        foreach (var (i, one) in missions.Index())
            Tell($"[TestMgr][{i + 1}] 名称={one.missionName} sncCode={one.sncCode} 绑定奇遇={one.discoverSncCode} {Rest(one)}");
    }

    [AdmBtn("打印当前任务列表(简略)")]
    public void PrintCurrentMissionsBrief()
    {
        Info($"当前已接任务总数={Life.currentMissions.Count}");
        // The full type name shows why a mission was passed over by the filter of
        // PrintRenQingFindMissions.
        foreach (var (i, one) in Life.currentMissions.Index())
            Tell($"[TestMgr][{i + 1}] 类型={one.GetType().FullName} 名称={one.missionName} sncCode={one.sncCode} {Rest(one)}");
    }

    void GrantFindPerson(string? forcedMissionName = null) =>
        GrantFavour("寻人", CharacterFindPersonMission.TryGenerate, forcedMissionName);

    void GrantFindItem(string? forcedMissionName = null) =>
        GrantFavour("寻物", CharacterFindItemMission.TryGenerate, forcedMissionName);

    /// <summary>
    /// The generator decides T and may return null for a character who cannot give such a mission;
    /// that counts as a failed try, not as an error.
    /// </summary>
    void GrantFavour<T>(string kind, Func<CharacterBehavior, T?> generate, string? forcedMissionName) where T : CharacterFindMission
    {
        if (!CanAddMoreMissions(1)) return;
        var givers = World.allCharacters;
        // The query is lazy, so generating stops at the first success and no surplus missions are
        // made. A world of 12 characters gets up to 12 tries, one of 200 gets 30. With nobody in
        // it there are no tries, Random is not called, and the result is null.
        var mission = Enumerable.Range(0, Math.Min(givers.Count, MostGivers))
            .Select(_ => generate(givers.Random()!)).FirstOrDefault(one => one != null);
        if (mission == null)
        {
            Warn($"{kind}任务生成失败：未找到可用于生成{kind}任务的委托人（请确认奇遇配置已加载且世界有 NPC）。");
            return;
        }
        // Name and base are set before Accept, so the accept hook already sees the final values.
        // The base becomes the player's position, whatever the generator chose.
        mission.missionName = forcedMissionName ?? mission.missionName;
        mission.baseLoc = Life.currentPos;
        Accept(mission);
        var way = forcedMissionName == null ? "" : "(指定)";
        Info($"已添加{kind}任务{way}：{mission.missionName} sncCode={mission.sncCode} 绑定奇遇={mission.discoverSncCode} {Goal(mission)}");
    }

    void GrantCampMissionForPlayer(CampMissionType type)
    {
        if (!CanAddMoreMissions(1)) return;
        var mission = MissionMgr.GenerateCampMission(Life.currentPos, MissionRange, type);
        Accept(mission);
        Info($"已添加营地任务(指定)：{mission.missionName} sncCode={mission.sncCode} 绑定营地={mission.BoundInteractionSncCode} {Goal(mission)}");
    }

    /// <summary>
    /// Reaching the limit exactly is allowed: with 8 of 10 taken, 2 more pass and 3 do not. It
    /// writes the warning itself, so callers just return.
    /// </summary>
    static bool CanAddMoreMissions(int needAddCount)
    {
        var (current, most) = (Life.CurrentMissionCount, GameData.MAX_MISSION_AMOUNT);
        if (current + needAddCount <= most) return true;
        Warn($"添加任务失败：任务数量将超过上限：当前={current} 需要新增={needAddCount} 上限={most}");
        return false;
    }

    /// <summary>
    /// The mission joins the list before its hook runs, so the hook can find it there or take it
    /// out again. The limit is the caller's concern.
    /// </summary>
    static void Accept(MissionBase mission)
    {
        Life.currentMissions.Add(mission);
        mission.OnAcectp();
    }

    static string Describe(MissionBase mission) => $"{mission.missionName} sncCode={mission.sncCode} {Goal(mission)}";
    static string Goal(MissionBase mission) => $"目标={mission.targetLoc.x},{mission.targetLoc.y}";
    static string Rest(MissionBase mission) => $"{Goal(mission)} 剩余={mission.exsitTime}月";
}

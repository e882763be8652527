namespace Canglan.Game.GameFlow;

/// Tournaments come in seasons of two or three, one a month at most, each near a town or village.
partial class WorldData
{
    const int WuLinDaHuiSeasonMinInterval = 36, WuLinDaHuiSeasonMaxInterval = 60, TournamentMonths = 6;
    const int TownTries = 3;

    static readonly WuLinDaHuiType[] seasonPool =
        [WuLinDaHuiType.High, WuLinDaHuiType.Low7, WuLinDaHuiType.Low5, WuLinDaHuiType.Low3];
    static readonly WuLinDaHuiType[] lesser = [WuLinDaHuiType.Low7, WuLinDaHuiType.Low5, WuLinDaHuiType.Low3];

    /// <summary>Every month: begins a season when it is due, and holds the tournament that has waited longest.</summary>
    public void UpdateWuLinDaHuiSeason(int round)
    {
        if (round < 1) return;
        if (nextWuLinDaHuiSeasonRound < 1) ScheduleSeason(round);
        if (round >= nextWuLinDaHuiSeasonRound && pendingWuLinDaHuiTypes.Count == 0) StartWuLinDaHuiSeason(round);
        if (pendingWuLinDaHuiTypes.Count == 0 || IsWuLinDaHuiGradeActive(GetWuLinDaHuiGrade(pendingWuLinDaHuiTypes[0]))) return;
        if (TrySpawnWuLinDaHui(pendingWuLinDaHuiTypes[0], isQueued: false)) pendingWuLinDaHuiTypes.RemoveAt(0);
    }

    /// <summary>For the test console: the great tournament, or one of the lesser ones.</summary>
    public void CalculateBigEvents() => TrySpawnWuLinDaHui(WuLinDaHuiType.High, isQueued: true);
    public void CalculateBigEvents_14() => TrySpawnWuLinDaHui(lesser.Random(), isQueued: true);

    /// <summary>Puts a tournament on the map, if there is room and enough people can come.</summary>
    /// <param name="isQueued">It is tried again later if it fails now.</param>
    public bool TrySpawnWuLinDaHui(WuLinDaHuiType type, bool isQueued)
    {
        var log = Host.Current.Log;
        var config = WuLinDaHuiConfig.GetOrDefault(type);
        if (config.Type == WuLinDaHuiType.None)
        {
            log.Warning($"[WorldData] 未找到大会配置：{type}");
            return false;
        }
        if (IsWuLinDaHuiGradeActive(config.CoreRarity))
        {
            log.Warning($"[WorldData] 大会品级已存在，跳过生成：{type}");
            return false;
        }
        var tournament = new WuLinDaHuiData { wuLinDaHuiData = type };
        if (!tournament.CanBuildParticipants(out var reason))
            log.Warning($"[WorldData] 大会参赛人数不足，延后生成：{type}，原因={reason}");
        else if (TryPickBigEventLoc(config.SpawnRadius) is not var (city, loc))
            log.Warning("[WorldData] 未找到可用的武林大会坐标，延后生成。");
        else
        {
            Announce(tournament, city, loc);
            return true;
        }
        if (isQueued) TryQueue(type);
        return false;
    }

    static int GetWuLinDaHuiGrade(WuLinDaHuiType type) => WuLinDaHuiConfig.GetOrDefault(type).CoreRarity;

    bool IsWuLinDaHuiGradeActive(int grade) =>
        allAdventures.OfType<WuLinDaHuiData>().Any(tournament => tournament.Config.CoreRarity == grade);

    bool IsWuLinDaHuiGradeQueued(int grade) => pendingWuLinDaHuiTypes.Exists(type => GetWuLinDaHuiGrade(type) == grade);

    void ScheduleSeason(int round) =>
        nextWuLinDaHuiSeasonRound = round + Helper.Between(WuLinDaHuiSeasonMinInterval, WuLinDaHuiSeasonMaxInterval);

    void StartWuLinDaHuiSeason(int round)
    {
        lastWuLinDaHuiSeasonRound = round;
        WuLinDaHuiType[] pool = [.. seasonPool];
        Host.Current.Random.Shuffle(pool);
        var wanted = Helper.Between(2, 3);
        foreach (var type in pool)
            if (pendingWuLinDaHuiTypes.Count < wanted) TryQueue(type);
        if (pendingWuLinDaHuiTypes.Count == 0)
            Host.Current.Log.Warning("[WorldData] 本赛季未能加入任何大会类型（可能已有同品级大会）。");
        ScheduleSeason(round);
    }

    void TryQueue(WuLinDaHuiType type)
    {
        var grade = GetWuLinDaHuiGrade(type);
        if (!IsWuLinDaHuiGradeActive(grade) && !IsWuLinDaHuiGradeQueued(grade)) pendingWuLinDaHuiTypes.Add(type);
    }

    void Announce(WuLinDaHuiData tournament, CityData city, Loc loc)
    {
        tournament.advType = InteractionData.TYPE_WULINDAHUI;
        tournament.sncCode = tournament.advType + Helper.GetSNCCode();
        (tournament.cityID, tournament.currentPos, tournament.roundLeft) = (city.cityId, loc, TournamentMonths);
        AddAdventure(tournament);
        var town = ColorMgr.Package(city.CityName, ColorMgr.GetRarityColor(Rarity.SiPin));
        var news = $"听闻{town}正在举办{tournament.GetName()}\r\n届时江湖各路豪杰都将到场";
        GameData.I.AddHistory(news);
        MessageUI.Tell(news);
    }

    /// <summary>Free ground within so many cells of some town or village. None when a few of them have none.</summary>
    (CityData City, Loc Loc)? TryPickBigEventLoc(int radius)
    {
        CityData[] towns = [.. cityDatas.Values.Where(city => city.type is CellData.Town or CellData.Village)];
        for (var i = 0; i < TownTries && towns.Length > 0; i++)
        {
            var city = towns.Random()!;
            Loc[] free = [.. Loc.GetSquare(city.loc, radius).Where(IsEmpty)];
            if (free.Length > 0) return (city, free.Random());
        }
        return null;
    }
}

namespace Canglan.Game.GameFlow;

/// <summary>Everything in the world but the player. Its records name each other by id.</summary>
[MessagePackObject(true)]
public sealed partial class WorldData
{
    public const string VillainSect = "恶侠会";
    const string VillainSectId = "恶侠会111";
    const int FullSect = 35;

    /// The manuals in circulation, from which shops draw theirs.
    public List<MiJiItem> allGongFaMiji = [];
    public List<Sect> allSects = [];
    public List<MartialFamilyData> martialFamilies = [];

    /// Gatherings of sects and fairs of towns, from their announcement to their end.
    public List<SectActivityData> sectActivities = [];
    public List<TownActivityData> townActivities = [];

    /// The months of the next season of tournaments, or 0, and of the last one.
    public int nextWuLinDaHuiSeasonRound, lastWuLinDaHuiSeasonRound;

    /// Tournaments of the season that are still to be held, the next one first. No two have the same grade.
    public List<WuLinDaHuiType> pendingWuLinDaHuiTypes = [];
    public List<NpcCompanionGroup> npcCompanionGroups = [];

    /// Until which month a person wants no company, by their id.
    public OrderedDictionary<string, int> npcCompanionCooldownById = [];

    /// From which month a sect may call people together again, or a town hold a fair.
    public OrderedDictionary<string, int> nextSectActivityRoundBySect = [], nextTownActivityRoundByCity = [];

    /// How often one can still gather there; a cell that isn't here is full.
    public OrderedDictionary<Loc, int> locGatherTime = [];

    /// Everybody but the player and the gangs.
    public List<CharacterBehavior> allCharacters = [];

    /// Towns and villages by their ids.
    public OrderedDictionary<string, CityData> cityDatas = [];

    /// Everything on the map that the player can enter.
    public List<InteractionData> allAdventures = [];

    /// The same by cell; at most one stands on each.
    [IgnoreMember] public readonly OrderedDictionary<Loc, InteractionData> locByAdventure = [];

    readonly Dictionary<string, Sect> sectById = [];

    [IgnoreMember] public List<CityData> allCities => [.. cityDatas.Values];

    /// <summary>There are some sects that take people in.</summary>
    [IgnoreMember] public bool HasAviliavleSect => allSects.Count > 1 && allSects.Any(Aviliable);

    /// <summary>The town or village nearest to a cell.</summary>
    public CityData? NearestCity(Loc from) => cityDatas.Values.MinBy(city => Loc.Dictence(city.loc, from));

    public Sect? GetSectById(string id) => sectById.GetValueOrDefault(id);

    /// <summary>The id of a random sect that takes people in; empty when none does.</summary>
    public string GetSectID() => allSects.Where(Aviliable).ToArray().Random()?.id ?? "";

    public string GetExiaHui() => VillainSectId;

    public bool Aviliable(Sect sect) => sect.sectName != VillainSect && sect.allSectCharacters.Count < FullSect;
}

namespace Canglan.Game.Factions;

/// <summary>Who is invited to a kind of tournament, and what its winner takes home. Grades run from 0, 七品, to 6, 一品.</summary>
/// <param name="CoreRarity">The tournament's own grade: there is at most one of each at a time.</param>
public sealed record WuLinDaHuiConfig(WuLinDaHuiType Type, string DisplayName, GradeRange Range, int CoreRarity)
{
    static readonly WuLinDaHuiConfig great = new(WuLinDaHuiType.None, "武林大会", new(0, 6), 0)
    {
        AllowLegacyFallbackParticipants = true, UseLegacyTripleRewards = true, LegacyRewardRarity = 4,
    };

    static readonly Dictionary<WuLinDaHuiType, WuLinDaHuiConfig> ConfigByType = new[]
    {
        great with { Type = WuLinDaHuiType.High, CoreRarity = 6, LegacyRewardRarity = 6, Scores = (2500, 1231321) },
        great with
        {
            Type = WuLinDaHuiType.Mid, DisplayName = "门派比武", Range = new(0, 4), CoreRarity = 4,
            LegacyRewardRarity = 5, Scores = (2000, 3500),
        },
        great with
        {
            Type = WuLinDaHuiType.Low, DisplayName = "城镇小试", Range = new(0, 2), CoreRarity = 2, Scores = (800, 2000),
        },
        new(WuLinDaHuiType.Low7, "村口小斗", new(0, 2), 0)
        {
            MinCoreNpcCount = 3, RangeExpandSteps = 2, Weights = new(40, 45, 5, 10),
            Items = new(1, 1), MijiEquips = new(1, 1), Books = new(0, 0), Mounts = new(0, 0),
        },
        new(WuLinDaHuiType.Low5, "乡镇擂台", new(0, 2), 2)
        {
            MinCoreNpcCount = 3, RangeExpandSteps = 2, Weights = new(52, 40, 6, 2),
            Items = new(1, 3), MijiEquips = new(1, 3), Books = new(1, 2), Mounts = new(1, 2),
        },
        new(WuLinDaHuiType.Low3, "府城会武", new(2, 4), 4)
        {
            MinCoreNpcCount = 3, RangeExpandSteps = 2, Weights = new(52, 40, 6, 2),
            Items = new(3, 5), MijiEquips = new(3, 5), Books = new(2, 4), Mounts = new(2, 4),
        },
    }.ToDictionary(config => config.Type);

    /// <summary>So many of its own grade have to come, and the strongest of them do.</summary>
    public int MinCoreNpcCount { get; init; }
    public int NpcParticipantCount { get; init; } = 31;

    /// <summary>By so many grades at both ends it invites more people when too few come.</summary>
    public int RangeExpandSteps { get; init; } = 1;

    /// <summary>In cells from its town.</summary>
    public int SpawnRadius { get; init; } = 3;

    /// <summary>Without enough people of the right grades it takes anybody of this martial score, and then weaker ones.</summary>
    public bool AllowLegacyFallbackParticipants { get; init; }
    public (int Above, int Below) Scores { get; init; }

    /// <summary>The prize is a book, a manual and a piece of equipment of one grade, not one thing drawn by weight.</summary>
    public bool UseLegacyTripleRewards { get; init; }
    public int LegacyRewardRarity { get; init; }
    public GradeRange Items { get; init; }
    public GradeRange MijiEquips { get; init; }
    public GradeRange Books { get; init; }
    public GradeRange Mounts { get; init; }
    public PrizeWeights Weights { get; init; }

    /// <summary>A kind without a row of its own gets one whose kind is None.</summary>
    public static WuLinDaHuiConfig GetOrDefault(WuLinDaHuiType type) => ConfigByType.GetValueOrDefault(type, great);

    public readonly record struct PrizeWeights(int Item, int MijiEquip, int Mount, int Book);
}

/// <summary>Grades from one to another, both included.</summary>
public readonly record struct GradeRange(int Least, int Most)
{
    public bool Contains(int grade) => grade >= Least && grade <= Most;

    public GradeRange Widened(int steps) => new(Math.Max(0, Least - steps), Math.Min((int)Rarity.Yipin, Most + steps));

    public int Draw() => Helper.Between(Least, Most);
}

using System.Text.Json.Serialization;

namespace Canglan.Game.Factions;

/// <summary>
/// The way of 32 fighters to the final. The player fights three matches in his group of four and three more up to the end; between
/// all others the martial score decides. Whoever meets an empty place goes through.
/// </summary>
public sealed class DaHuiBracket
{
    const int GroupSize = 4;

    /// The first three rounds are those within the groups.
    public const int GroupRounds = 3, Rounds = 6;

    /// Group and slot of the player's opponent in each round.
    static readonly DCellData[] opponents = [new(1, 0), new(1, 2), new(1, 3), new(9, 1), new(13, 1), new(15, 1)];
    static readonly DCellData start = new(1, 1);

    readonly Dictionary<DCellData, DaHui_Cell> cells;

    /// <param name="fighters">The player first.</param>
    public DaHuiBracket(IReadOnlyList<Character> fighters)
    {
        Fighters = fighters;
        cells = Layout.groups.SelectMany(group => group.cell).Append(Layout.champion).ToDictionary(cell => cell.data);
        for (var n = 1; n <= fighters.Count; n++)
            cells[new((n + GroupSize - 1) / GroupSize, n % GroupSize)].c = fighters[n - 1];
        PlayerCell = cells[start];
    }

    public DaHuiLayout Layout { get; } = Host.Current.Content.Read<DaHuiLayout>("WuLinDaHuiWindow");
    public IReadOnlyList<Character> Fighters { get; }

    /// <summary>How many matches the player has won.</summary>
    public int currentRound { get; private set; }
    public bool IsWon => currentRound == Rounds;

    /// <summary>Where the player has got to, and whom he meets next.</summary>
    public DaHui_Cell PlayerCell { get; private set; }
    public DaHui_Cell? CurrentPlayerTarget => IsWon ? null : cells[opponents[currentRound]];

    /// <summary>Who takes the prize when the player is out: the strongest of all others.</summary>
    public Character? WinnerWithoutPlayer => Fighters.Skip(1).MaxBy(fighter => fighter.WuXue());

    public DaHui_Cell TargetOf(DaHui_Cell cell) => cells[cell.target!.Value];

    /// <summary>The player has won his match, and goes on when nobody is left to beat there.</summary>
    public void WinMatch()
    {
        CurrentPlayerTarget!.result = DaHuiResult.Lost;
        currentRound++;
        if (currentRound >= GroupRounds) PlayerCell = Promote(PlayerCell);
    }

    /// <summary>The groups of others that fight beside the player's last match.</summary>
    public IEnumerable<DaHuiGroup> GroupsBeside() =>
        Layout.groups.Where(group => !group.hasPlayer && group.round == (currentRound <= GroupRounds ? 1 : currentRound));

    /// <summary>Decides these groups, once all their matches have been fought.</summary>
    public void PassOthers()
    {
        if (currentRound < GroupRounds) return;
        foreach (var group in GroupsBeside())
        {
            foreach (var cell in group.cell) cell.result = DaHuiResult.Lost;
            if (CalculateWinner(group.cell) is { } winner) Promote(winner);
        }
    }

    /// <summary>The highest martial score; of equal ones the first.</summary>
    public static DaHui_Cell? CalculateWinner(IEnumerable<DaHui_Cell> group) =>
        group.Where(cell => cell.c != null).MaxBy(cell => cell.c!.WuXue());

    DaHui_Cell Promote(DaHui_Cell cell)
    {
        var next = TargetOf(cell);
        (next.c, cell.result) = (cell.c, DaHuiResult.Won);
        return next;
    }
}

/// <summary>Where everything stands in the bracket's window.</summary>
public sealed class DaHuiLayout
{
    public DaHui_Cell champion = new();
    public List<DaHuiGroup> groups = [];
}

/// <summary>Those of whom one goes on.</summary>
public sealed class DaHuiGroup
{
    public int round;

    /// The player comes through here, if he wins.
    public bool hasPlayer;
    public List<DaHui_Cell> cell = [];
}

/// <summary>One place of the bracket.</summary>
public sealed class DaHui_Cell
{
    public DCellData data;

    /// The middle and the breadth of its face.
    public float x, y, size;

    /// Where its winner goes on.
    public DCellData? target;

    [JsonIgnore] public Character? c;
    [JsonIgnore] public DaHuiResult result;
}

/// <summary>Where a place is: its group, and its own number there.</summary>
public record struct DCellData(int group, int slot)
{
    public int group = group, slot = slot;
}

public enum DaHuiResult
{
    Open,
    Won,
    Lost,
}

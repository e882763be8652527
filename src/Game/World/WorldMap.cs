using Canglan.Stage.World;

namespace Canglan.Game.World;

/// <summary>
/// The world map of the running game: what lies on a cell, where the cell is in the view, and the walk over it.
/// </summary>
public sealed class WorldMap : MonoSingleton<WorldMap>
{
    /// <summary>The side of a cell in units of the world.</summary>
    public const float xOffSet = 1.365333f;

    /// Units of the world in a second, and how near is there.
    const float WalkingSpeed = 8, Arrived = 0.01f;

    static readonly (int X, int Y)[] aroundEight = [(0, 1), (-1, 1), (1, 1), (1, -1), (-1, -1), (0, -1), (1, 0), (-1, 0)];

    readonly LandView land = new();

    /// <summary>The way that was searched last; a walk follows it.</summary>
    public List<Loc> currentPath = [];

    public WorldMap()
    {
        View.Fill();
        View.Camera.Limits = new(0, 0, (MapData.WorldWidth - 1) * xOffSet, (MapData.WorldHeight - 1) * xOffSet);
        View.Add(land);
        Add(View);
    }

    /// <summary>What lies on the map is added here, on one of the <see cref="MapLayer"/>s.</summary>
    public WorldView View { get; } = new(LandPictures.Cell / xOffSet);

    public AStar Astar => Host.Current.The(() => new AStar(MapData.I));

    /// <summary>Nothing is missing from the land on the screen.</summary>
    public bool IsPainted => land.IsPainted;

    /// <summary>How far night has fallen over the land, from 0 to 1.</summary>
    public float Night { get; set; }

    /// <summary>The middle of a cell in the world.</summary>
    public static SKPoint ToPos(Loc loc) => new(loc.x * xOffSet, loc.y * xOffSet);

    /// <summary>The cell at a point of the world, which may lie beyond the edge.</summary>
    public static Loc ToLoc(SKPoint position) =>
        new((int)MathF.Floor(position.X / xOffSet + 0.5f), (int)MathF.Floor(position.Y / xOffSet + 0.5f));

    /// <summary>None beyond the edge.</summary>
    public CellData? GetCellData(Loc loc) => MapData.I.GetCell(loc, Direction.None);
    public CellData? GetCellData(Loc loc, Direction direction) => MapData.I.GetCell(loc, direction);

    /// <summary>The neighbours: up, down, right, left.</summary>
    public List<CellData> GetCellDataAround(Loc loc) => MapData.I.GetCellDataAround(loc);
    public List<CellData> GetCellDataAroundEight(Loc loc) =>
        [.. aroundEight.Select(way => GetCellData(new Loc(loc.x + way.X, loc.y + way.Y))).OfType<CellData>()];

    /// <summary>Shows the signs around a point of the world.</summary>
    public void OnMoveIn(SKPoint position) => WorldUiManager.Instance.OnMoveIn(position);

    /// <summary>Finds the way to a cell and draws it.</summary>
    public void GetPath(Loc from, CellData target)
    {
        currentPath = Astar.FindPath(from, target.index);
        if (currentPath.Count == 0) Host.Current.Log.Message("寻路失败，过长或区域不可移动");
        else PlayerControl.Instance.ShowPathLine(currentPath);
    }

    /// <summary>
    /// Walks the way that was found last, cell by cell. A stop that is asked for counts from the next cell on; another way ends the
    /// walk at once.
    /// </summary>
    public Task OnMove() => Session.I.Flows.Start(Walk);

    async Task Walk()
    {
        var (player, control) = (PlayerManager.Instance, PlayerControl.Instance);
        var path = currentPath;
        control.isMoving = true;
        try
        {
            foreach (var loc in path.Skip(1))
            {
                AduioMgr.Instance.PlayFootStep();
                bool isThere;
                do
                {
                    isThere = StepTowards(player.playerSign, ToPos(loc));
                    await Wait.Frame();
                    if (currentPath != path) return;
                }
                while (!isThere);
                OnMoveIn(player.playerSign.Position);
                player.OnMoveIn(loc);
                var isRobbed = Ambush.Strikes();
                if (isRobbed) await Wait.Until(() => Session.I.Director.Playing == null);
                if (player.canMove && !control.breakMove && !isRobbed) continue;
                if (!control.breakMove && GameData.I.currentRoundLeft <= 0) control.RequestMoveAfterNewRound(path[^1]);
                player.PathFindBreak();
                return;
            }
            player.PathFindDone();
        }
        finally { control.isMoving = false; }
    }

    protected override void Awake()
    {
        base.Awake();
        View.Add(PlayerManager.Instance.playerSign);
    }

    /// <summary>A frame's part of the way, none while a window is open. True once the goal is reached.</summary>
    static bool StepTowards(PlayerSign sign, SKPoint goal)
    {
        if (WindowUI.IsMapCovered) return false;
        var way = goal - sign.Position;
        var step = WalkingSpeed * (float)Host.Current.Clock.Delta;
        var isThere = way.Length <= Math.Max(step, Arrived);
        sign.Position = isThere ? goal : sign.Position + new SKPoint(way.X * step / way.Length, way.Y * step / way.Length);
        return isThere;
    }
}

using Canglan.Stage.World;

namespace Canglan.Game.World;

/// <summary>
/// The signs on the map: names of towns, how many people stand where, and what is left to gather. They lie in groups over the
/// land, and only the groups around the view are shown.
/// </summary>
public sealed class WorldUiManager : MonoSingleton<WorldUiManager>
{
    /// The room of a group, in units of the world.
    const int GroupWidth = 20, GroupHeight = 10;

    readonly Dictionary<(int X, int Y), WorldGroup> rectGoRoot = [];
    readonly Dictionary<Loc, CharacterMapUISign> currentCharacterSigns = [];
    readonly List<GatherSign> currentGatherSigns = [];
    readonly List<SKRect> covered = [];
    ((int X, int Y) Center, SKSize View, SKPoint Player) shown;
    SKSizeI screen;
    bool isUntidy;

    static WorldView View => WorldMap.Instance.View;

    /// <summary>Puts a sign into the group of its place.</summary>
    public void AddGo(WorldNode sign)
    {
        var place = GroupAt(sign.Position);
        if (!rectGoRoot.TryGetValue(place, out var root))
        {
            rectGoRoot[place] = root = new() { Order = MapLayer.Signs };
            root.SetActive(IsSeen(place));
            View.Add(root);
        }
        root.Add(sign);
    }

    /// <summary>Shows the signs around a point of the world.</summary>
    public void OnMoveIn(SKPoint position)
    {
        var wanted = (GroupAt(position), View.Camera.View, PlayerManager.Instance.playerSign.Position);
        if (wanted == shown) return;
        shown = wanted;
        foreach (var (place, root) in rectGoRoot) root.SetActive(IsSeen(place));
        Tidy();
    }

    /// <summary>Signs have come, gone or grown: they find their places anew, so that none covers another.</summary>
    public void Tidy() => isUntidy = true;

    /// <summary>What lies over the map: a sign below it would be neither read nor clicked, and fades.</summary>
    public void Cover(IEnumerable<Control> controls)
    {
        covered.Clear();
        covered.AddRange(controls.Where(control => control.IsActive).Select(control => control.ScreenBounds()));
    }

    internal bool IsCovered(SKRect place)
    {
        foreach (var other in covered)
            if (other.IntersectsWith(place)) return true;
        return false;
    }

    /// <summary>Counts everybody anew, the gangs included.</summary>
    public void ShowCharactetSigns(IReadOnlyDictionary<Loc, List<CharacterBehavior>> people)
    {
        foreach (var loc in currentCharacterSigns.Keys.ToArray()) RemoveCharacterSign(loc);
        var gangs = BangPaiMgr.MembersByLocation;
        foreach (var loc in people.Keys.Union(gangs.Select(here => here.Key))) Count(loc, people.GetValueOrDefault(loc), gangs[loc]);
    }

    /// <summary>Counts the people of a cell anew.</summary>
    public void RefreshCharacterSignAtLoc(Loc loc) =>
        Count(loc, CharacterMgr.Instance.characterPos.GetValueOrDefault(loc), BangPaiMgr.GetBangPaiMembersAtLocation(loc));

    /// <summary>Signs of people on a cell with another sign flash, until the next month's end.</summary>
    public void ForceRecheckAllMapSigns()
    {
        foreach (var (loc, sign) in currentCharacterSigns)
            if (AdventureSignManager.Instance.HasAdventureSign(loc)) sign.OnChongDie();
    }

    public void StopAllSignFlash()
    {
        foreach (var sign in currentCharacterSigns.Values) sign.StopFlash();
    }

    /// <summary>Shows around a cell what is left where something was gathered.</summary>
    public void ShowRoundGatherLeft(Loc loc)
    {
        CollectGatherSign();
        foreach (var cell in WorldMap.Instance.GetCellDataAroundEight(loc))
        {
            if (!GameData.World.locGatherTime.ContainsKey(cell.index)) continue;
            var sign = GameObjectPool.Instance.Create(GatherSign.Template, View);
            sign.Show(cell.index);
            currentGatherSigns.Add(sign);
        }
    }

    public void CollectGatherSign() => GameObjectPool.Instance.Collect(currentGatherSigns);

    protected override void Awake()
    {
        base.Awake();
        foreach (var city in MapData.I.cityDatas) AddGo(new CityUITitle(city));
    }

    protected override void Update()
    {
        if (Host.Current.Screen.Pixels != screen)
        {
            screen = Host.Current.Screen.Pixels;    // on small screens words grow
            Tidy();
        }
        if (!isUntidy) return;
        isUntidy = false;
        Arrange();
    }

    void Arrange()
    {
        var room = new SignRoom();
        PlayerManager.Instance.playerSign.Settle(room, View.Unit);
        var signs = rectGoRoot.Values.Where(root => root.ActiveSelf).SelectMany(root => root.Children.OfType<MapSign>())
            .Concat(currentGatherSigns).Where(sign => sign is { ActiveSelf: true, IsSeen: true }).ToLookup(sign => sign.Rank);
        foreach (var rank in Enum.GetValues<SignRank>())
            if (rank == SignRank.Words)
                foreach (var place in signs[SignRank.Place].OfType<AdventureSign>()) place.SettleWords(room, View.Unit);
            else
                foreach (var sign in signs[rank]) sign.Settle(room, View.Unit);
        if (PlayerControl.Instance.TargetSign is { IsActive: true } target) target.Settle(room, View.Unit);
    }

    void Count(Loc loc, List<CharacterBehavior>? people, IEnumerable<BangPaiMember> gangsters)
    {
        var (count, isKnown) = (people?.Count ?? 0, false);
        foreach (var member in gangsters) (count, isKnown) = (count + 1, isKnown || member.hasFound);
        SetCount(loc, count);
        if (count > 0) currentCharacterSigns[loc].SetBangPaiSign(isKnown);
    }

    void SetCount(Loc loc, int count)
    {
        if (count < 1) RemoveCharacterSign(loc);
        else if (currentCharacterSigns.TryGetValue(loc, out var sign)) sign.SetAmount(count);
        else
        {
            sign = currentCharacterSigns[loc] = GameObjectPool.Instance.Create(CharacterMapUISign.Template);
            sign.Show(loc, count);
            AddGo(sign);
        }
    }

    void RemoveCharacterSign(Loc loc)
    {
        if (currentCharacterSigns.Remove(loc, out var sign)) GameObjectPool.Instance.Collect(sign);
    }

    /// <summary>The corner of a group's room. Its upper and its right edge belong to it.</summary>
    public static (int X, int Y) GroupAt(SKPoint position)
    {
        return (Corner(position.X, GroupWidth), Corner(position.Y, GroupHeight));

        static int Corner(float at, int length) => ((int)MathF.Ceiling(at / length) - 1) * length;
    }

    /// The neighbours of the middle, and more of them where the window is wider or higher.
    bool IsSeen((int X, int Y) place)
    {
        var view = View.Camera.View;
        return Math.Abs(place.X - shown.Center.X) <= GroupWidth * Math.Max(1, (int)MathF.Ceiling(view.Width / 2 / GroupWidth))
            && Math.Abs(place.Y - shown.Center.Y) <= GroupHeight * Math.Max(1, (int)MathF.Ceiling(view.Height / 2 / GroupHeight));
    }
}

/*
 * Shows the tracked target from GameData, or the number of missions held when nothing is tracked.
 * Refresh fills the row and decides which parts are visible; the class doesn't call it itself, so
 * whoever changes the target has to. The click handlers read the target again and rely on Refresh
 * having hidden the buttons that don't fit it.
 */
namespace Canglan.Game.GameFlow;

/// <summary>What the player follows, how far it is, and a look at it.</summary>
public sealed class FollowMissionUI : Row
{
    readonly Text missionName = new("", new TextStyle(32, Palette.BurntInk, 1.15f) { IsBrushed = true });
    readonly Text distance = new("", TextStyle.Body with { Size = 23 });
    readonly FollowSign flag = new();
    readonly FaceRing face = new(52, click: LookAtPerson) { Name = "容貌", Tooltip = "看看此人" };
    readonly Clickable btn = new() { Gap = 14, Shortcut = Key.J, Tooltip = "你接下的差事（J）" };
    readonly IconButton track = new("icons/hud-map", 44) { Shortcut = Key.T, Tooltip = "看看那里，并找出去那里的路（T）" };

    public FollowMissionUI()
    {
        (Gap, Padding) = (14, new(0, 8, 22, 8));
        btn.Clicked += () => MissionWindow.I.Open();
        track.Clicked += LookAtTarget;
        this.With(face, btn.With(flag, missionName, distance), track);
    }

    static ITrack? Followed => GameData.I.currentTrack;

    /// <summary>
    /// A target can be looked at only if it has a distance, its location isn't the default one, and
    /// the map has a cell there.
    /// </summary>
    static bool CanShowTarget =>
        Followed is { } followed && followed.HasDistance() && followed.GetLoc() != default
        && WorldMap.Instance.GetCellData(followed.GetLoc()) != null;

    /// <summary>
    /// With nothing followed, three missions held read "当前任务3" and none read "暂无"; the distance is
    /// then empty and hidden.
    /// </summary>
    public void Refresh()
    {
        btn.Enabled = MissionWindow.IsReady;
        (missionName.Content, distance.Content) = Followed is { } followed
            ? (followed.GetName(), followed.HasDistance() ? $"{Loc.Dictence(GameData.I.currentPos, followed.GetLoc())}里" : "")
            : (GameData.I.currentMissions.Count is > 0 and var held ? $"当前任务{held}" : "暂无", "");
        // Null for every target that isn't a character. A character gets a portrait in place of
        // the flag, and a name shown without markup.
        var person = Followed as CharacterBehavior;
        face.Face = CharacterPortraitResolver.ResolvePortrait(person?.character);
        missionName.Markup = person == null;
        face.SetActive(person != null);
        flag.SetActive(person == null);
        distance.SetActive(distance.Content != "");
        track.SetActive(CanShowTarget);
    }

    /// On the wall of a cell nothing covers the words anyway.
    protected override void Draw(Painter painter)
    {
        if (!PlayerPrisonRoundService.IsInCell) Patch.Stroke.Draw(painter, Around(26, 6), Tones.Slip, 0.94f);
    }

    /// <summary>
    /// The cast holds because Refresh shows the face only while a character is followed.
    /// </summary>
    static void LookAtPerson() => CharacterViewerWindow.I.ShowCharacter((CharacterBehavior)Followed!);

    static void LookAtTarget()
    {
        // Counts on a target being there: Refresh shows this button only when CanShowTarget is
        // true.
        var (camera, target) = (CameraControl.Instance, Followed!.GetLoc());
        camera.dragSign.Position = WorldMap.ToPos(target);
        camera.OnDrag();
        PlayerControl.Instance.TryPreviewPathToTarget(target);
    }
}

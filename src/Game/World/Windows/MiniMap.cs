/*
 * Shows the whole land with the player's place and a legend below it. OnOpenBigMap brings map and
 * legend up to date and then opens the window, while the event joined in Awake moves the player's
 * mark after that.
 */
namespace Canglan.Game.World;

/// <summary>The large overview of the land.</summary>
public sealed class MiniMap : WindowInstance<MiniMap>
{
    const float MapWidth = 1560;

    readonly Overview bigMap = new(MapWidth);
    readonly Text followed = new("", TextStyle.Body);
    readonly Row goal = new() { Gap = 10 };

    public MiniMap()
    {
        exitButton = new CloseButton();
        goal.With(new Text("✚", TextStyle.Lead.In(Palette.Cinnabar)), followed);
        Add(new Veil());
        // The padding on both sides is added, so that the map keeps its full 1560.
        Add(new Sheet("苍岚全图") { Width = MapWidth + 2 * Space.Padding }.With(
            bigMap,
            new Row { Gap = 44 }.With(
                new Row { Gap = 10 }.With(new Text("✚", TextStyle.Lead.In(Palette.Malachite)), new Text("你在此处")),
                goal,
                new Text("空白处尚未走到", TextStyle.Body.In(Palette.HeavyInk))),
            exitButton));
    }

    protected override void Awake()
    {
        base.Awake();
        PlayerManager.Instance.OnPlayerMoved += bigMap.SetPlayerPos;
    }

    public void OnOpenBigMap()
    {
        bigMap.SetPlayerPos();
        var track = GameData.I.currentTrack;
        // Without a track the comparison gives false, and the goal leaves the legend.
        goal.SetActive(track?.HasDistance() == true);
        (followed.Content, followed.Markup) = (track?.GetName() ?? "", track is MissionBase);
        Open();
    }
}

/*
 * Hangs one MissionUI on the wall for each mission of the current town. Opening picks the day or
 * night picture and fills the wall; after that Update compares the town's list with the one last
 * shown and rebuilds all notices on a difference.
 */
namespace Canglan.Game.Missions;

/// <summary>The tavern of the town that the player is in, with what the town asks for on its wall.</summary>
public sealed class BarWindow : WindowInstance<BarWindow>, IShowsTown
{
    readonly Backdrop room = new("tavern", 0);
    readonly Grid root = new() { Columns = 4, Cell = MissionUI.Paper, Gap = new(20, 70) };
    List<MissionData> shown = [];

    public BarWindow()
    {
        exitButton = new CloseButton { Right = 56, Top = 44, HasGround = true };
        this.With(room, new Panel { Left = 0, Right = 0, Height = 1080 }.With(
            new Text("酒馆", TextStyle.Title.In(Tones.OnInk) with { Size = 76 }) { Left = 68, Top = 22 },
            new ScrollArea { Top = 140, Bottom = 20, Width = 1830, Padding = new(0, 24, 0, 40) }.With(root),
            exitButton));
    }

    static CityData Current => CityWindow.I.current;

    protected override void WindowOpen()
    {
        base.WindowOpen();
        room.Picture = Host.Current.Resources.Sprite(DayMgr.Instance.isNight ? "scenes/tavern-night" : "scenes/tavern")!;
        Fill();
    }

    protected override void Update()
    {
        if (!Current.allMissions.SequenceEqual(shown)) Fill();
    }

    void Fill()
    {
        // Has to be a copy: if shown were the town's own list, Update would compare it with itself
        // and never see a change.
        shown = [.. Current.allMissions];
        root.Clear();
        foreach (var mission in shown) root.Add(new MissionUI(mission));
    }
}

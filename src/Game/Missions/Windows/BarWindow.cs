namespace Canglan.Game.Missions;

/// <summary>The tavern of the town that the player is in, with what the town asks for on its wall.</summary>
public sealed class BarWindow : WindowInstance<BarWindow>, IShowsTown
{
    readonly Grid root = new() { Columns = 4, Cell = MissionUI.Paper, Gap = new(20, 70) };

    public BarWindow()
    {
        exitButton = new CloseButton { Right = 56, Top = 44, HasGround = true };
        this.With(new Backdrop("tavern", 0), new Panel { Left = 0, Right = 0, Height = 1080 }.With(
            new Text("酒馆", TextStyle.Title.In(Tones.OnInk) with { Size = 76 }) { Left = 68, Top = 22 },
            new ScrollArea { Top = 140, Bottom = 20, Width = 1830, Padding = new(0, 24, 0, 40) }.With(root),
            exitButton));
    }

    static CityData Current => CityWindow.I.current;

    protected override void WindowOpen()
    {
        base.WindowOpen();
        root.Clear();
        foreach (var mission in Current.allMissions) root.Add(new MissionUI(mission));
    }
}

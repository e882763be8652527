namespace Canglan.Game.GameFlow;

/// <summary>What has happened in the world, with its dates.</summary>
public sealed class HistoryWindow : WindowInstance<HistoryWindow>
{
    readonly ScrollArea root = new();
    readonly Text none = new("江湖上还没有出过大事", TextStyle.Lead.In(Palette.HeavyInk));

    public HistoryWindow()
    {
        exitButton = new CloseButton { Right = 60 };
        root.Fill();
        Add(new Veil());
        Add(new ScrollSheet("江湖史册") { Width = 1260, Height = 860 }.With(new Panel { Grow = 1 }.With(root, none), exitButton));
    }

    /// <summary>Opens at the latest news.</summary>
    public void Show()
    {
        Open();
        root.Clear();
        foreach (var (i, entry) in GameData.I.worldHistoryDatas.Index())
            root.Add(new HistoryContent($"{entry.CurrentTimeText}:{entry.content.ReplaceLineEndings(" ")}", i + 1));
        none.SetActive(root.Children.Count == 0);
        root.CallLater("end", 2 * Clock.FrameLength, () => root.ScrollTo(float.MaxValue));    // once there is room for them
    }
}

/// <summary>One line of the history. Two tints of paper take turns.</summary>
public sealed class HistoryContent : Row
{
    static readonly (SKColor Color, float Strength) c1 = (new(0xF8, 0xF1, 0xE2), 0.75f), c2 = (Palette.OldPaper, 0.6f);

    readonly int number;

    public HistoryContent(string text, int number)
    {
        this.number = number;
        Padding = (30, 17);
        Add(new Text(text, TextStyle.Lead) { Grow = 1 });
    }

    protected override void Draw(Painter painter)
    {
        var (color, strength) = number % 2 == 1 ? c2 : c1;
        Patch.Stroke.Draw(painter, Around(4, -1), color, strength);
    }
}

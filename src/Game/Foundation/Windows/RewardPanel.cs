namespace Canglan.Game.Foundation;

/// <summary>Tells what the hero has received.</summary>
public sealed class RewardPanel : WindowInstance<RewardPanel>
{
    /// <summary>What lists many things still ends so far from the edges of the screen.</summary>
    public const float FreeEdge = 60;

    readonly Text detial = new("", TextStyle.Title) { Along = Align.Centre };
    readonly Grid cards = new() { Columns = 5, Cell = new(150, 200), Gap = new(14, 18), Along = Align.Centre };

    public RewardPanel()
    {
        exitButton = new PushButton("关闭") { IsMain = true, Shortcut = Key.Space };
        Add(new Veil());
        var room = new Panel().With(new Sheet { Width = 900 }.With(
            detial,
            new Rule(),
            new ScrollArea { Grow = 1 }.With(cards),
            new Row { Along = Align.Centre }.With(exitButton)));
        room.Fill(FreeEdge);
        Add(room);
    }

    public void Show(string text, IReadOnlyList<ViewData> entries)
    {
        detial.Content = text;
        Open();
        Host.Current.Input.AskAnew();
        AduioMgr.Instance.PlayMoment("reward");
        cards.Clear();
        foreach (var entry in entries) cards.Add(new ViewUI(entry));
    }

    /// <summary>For the rules: shows it as a scene of its own, so that it lies over no talk and no other panel.</summary>
    public static void Present(string text, IReadOnlyList<ViewData> entries)
    {
        if (IsReady) Session.I.Director.Play("reward", () => I.Tell(text, entries));
    }

    /// <summary>For stories: ends when the player has seen it all.</summary>
    public async Task Tell(string text, IReadOnlyList<ViewData> entries)
    {
        await Closed();
        Show(text, entries);
        await Closed();
    }
}

/*
 * Lists the finds as cards that pop up one by one. Show stores them in temp and opens the window,
 * and WindowOpen starts ShowItems, which deals them into the grid and holds back the exit button
 * until the last card is down.
 */
namespace Canglan.Game.Items;

/// <summary>The finds of a gathering, one after the other, for a scene without a <see cref="RewardPanel"/>.</summary>
public sealed class GatherReward : WindowInstance<GatherReward>
{
    const double Beat = 0.01;

    readonly Grid root = new() { Columns = 5, Cell = new(150, 200), Gap = new(14, 18), Along = Align.Centre };
    ItemByAmount[] temp = [];

    public GatherReward()
    {
        exitButton = new PushButton("收下") { IsMain = true, Shortcut = Key.Space };
        this.With(new Veil(), new Sheet { Width = 900 }.With(
            new Text("采集收获", TextStyle.Title) { Along = Align.Centre },
            new Rule(),
            new ScrollArea { Grow = 1 }.With(root),
            new Row { Along = Align.Centre }.With(exitButton)));
    }

    public void Show(IReadOnlyDictionary<string, int> allitems)
    {
        // Filled before Open, because the opening starts the task that reads it.
        temp = [.. allitems.Select(item => new ItemByAmount { id = item.Key, amount = item.Value })];
        Open();
    }

    protected override void WindowOpen()
    {
        base.WindowOpen();
        Start(ShowItems);
    }

    async Task ShowItems()
    {
        root.Clear();
        exitButton!.Enabled = false;
        foreach (var item in temp)
        {
            var card = new ViewUI(new(item, "物品"));
            root.Add(card);
            _ = card.PunchScale();
            // The pause sets the pace: 20 cards take at least 0.2 seconds before the button comes
            // back.
            await Wait.Seconds(Beat);
        }
        exitButton.Enabled = true;
    }
}

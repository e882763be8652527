namespace Canglan.Game.DevTools;

/// <summary>A button that drops down all there is to choose from, and shows what was chosen.</summary>
public sealed class TestChoice : PushButton
{
    readonly Func<(string Label, int Value)[]> options;
    readonly Func<int> chosen;

    public TestChoice(Func<(string Label, int Value)[]> options, Func<int> chosen, Action<int> choose)
    {
        (this.options, this.chosen) = (options, chosen);
        Clicked += () =>
        {
            var place = ScreenBounds();
            GeneralMenu.CreateMenu(
                new(new(place.Right, place.Bottom), GeneralMenu.PiovtDir.LeftUnder, TestConsole.I), null,
                [.. options().Select(option => new GeneralMenu.Content(option.Label, () => true, () => choose(option.Value)))]);
        };
    }

    /// <summary>Another choice may have changed what there is to choose from.</summary>
    protected override void Update()
    {
        base.Update();
        Text = options().FirstOrDefault(option => option.Value == chosen()).Label ?? "未选择";
    }
}

namespace Canglan.Game.Missions;

/// <summary>What is said about the lit control, always beside it and never over it.</summary>
sealed class LightWords : Column
{
    const float Apart = 26;

    readonly Text tipContent = new("", TextStyle.Lead.In(Tones.OnInk) with { Size = 30 });

    public LightWords()
    {
        Gap = 18;
        Across = Align.Start;
        this.With(tipContent, Next);
    }

    public PushButton Next { get; } = new("下一步") { IsMain = true, Shortcut = Key.Space };

    public void Tell(string tip, bool isButton)
    {
        tipContent.Content = tip;
        Next.SetActive(!isButton);
    }

    /// <summary>Below the light, or wherever else there is room.</summary>
    public void StandBeside(SKRect light, SKSize screen)
    {
        var size = Measure(screen);
        var (across, down) = (Within(light.Left, size.Width, screen.Width), Within(light.Top, size.Height, screen.Height));
        SKPoint[] places =
        [
            new(across, light.Bottom + Apart), new(light.Right + Apart, down), new(light.Left - Apart - size.Width, down),
            new(across, light.Top - Apart - size.Height),
        ];
        var ground = SKRect.Create(screen);
        var place = places.FirstOrDefault(corner => ground.Contains(SKRect.Create(corner, size)), new(Apart, Apart));
        (Left, Top) = (place.X, place.Y);

        static float Within(float start, float length, float room) =>
            Math.Clamp(start, Apart, Math.Max(Apart, room - length - Apart));
    }

    /// The darkened screen must not speak through the words.
    protected override void Draw(Painter painter) => Patch.Wash.Draw(painter, Around(120, 44), Palette.BurntInk, 0.85f);
}

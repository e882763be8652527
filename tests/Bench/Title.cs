namespace Canglan.Bench;

/// <summary>What a frame of the title costs, and what remains of it with no game around the drawing.</summary>
static class Title
{
    public static void Measure()
    {
        using var screen = new SmallScreen();
        Game.GameFlow.Game.Boot(screen.Host);
        screen.Settle(seconds: 5);
        screen.Print("frame-title");
    }
}

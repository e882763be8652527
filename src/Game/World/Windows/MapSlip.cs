namespace Canglan.Game.World;

/// <summary>A small slip of paper with what a sign on the map says.</summary>
sealed class MapSlip : Row
{
    public MapSlip() => (Padding, Gap, IsGhost) = ((9, 1), 4, true);

    public SKColor Color { get; set; } = Tones.Slip;

    public bool HasEdge { get; set; }

    protected override void Draw(Painter painter)
    {
        Patch.Block.Draw(painter, SKRect.Create(Size), Color, 0.95f);
        if (HasEdge) Patch.Frame.Draw(painter, SKRect.Create(Size), Palette.HeavyInk, 0.5f);
    }
}

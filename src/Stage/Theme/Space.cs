namespace Canglan.Stage.Theme;

/// <summary>Distances in logical units.</summary>
public static class Space
{
    public const float
        Unit = 8,
        Padding = 32,       // inside a sheet
        Groups = 24,        // between things that belong apart
        Buttons = 36,       // their strokes reach 8 beyond them
        Row = 56,
        Button = 56,
        Slot = 84;
}

namespace Canglan.Game.World;

/// <summary>The academy of a town: manuals are read for a fee, and used up.</summary>
public static class AcademyStudyFlow
{
    public static void Open() => throw new NotImplementedException();
}

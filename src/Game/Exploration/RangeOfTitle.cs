namespace Canglan.Game.Exploration;

/// <summary>How strong the enemies of a title are.</summary>
public sealed class RangeOfTitle
{
    public string title = "";
    public int min, max;
}

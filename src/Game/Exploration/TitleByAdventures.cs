namespace Canglan.Game.Exploration;

/// <summary>One step of the ladder of adventures; the adventures stand there by their ids.</summary>
public sealed class TitleByAdventures
{
    public int index;
    public string title = "";
    public List<string> adventures = [];
}

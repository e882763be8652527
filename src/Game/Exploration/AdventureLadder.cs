namespace Canglan.Game.Exploration;

/// <summary>The file LevelByAdventure.json: the lowest title first.</summary>
public sealed class AdventureLadder
{
    public List<TitleByAdventures> allDatas = [];
    public List<RangeOfTitle> ranges = [];
}

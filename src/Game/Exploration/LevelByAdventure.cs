namespace Canglan.Game.Exploration;

/// <summary>The ladder of adventures: the same titles as people bear, with the strength of whom one meets there.</summary>
public sealed class LevelByAdventure : MonoSingleton<LevelByAdventure>
{
    public string GetTitle(int index) => throw new NotImplementedException();
    public RangeOfTitle GetRange(string title) => throw new NotImplementedException();
    public string GetTitleByStreath(int score) => throw new NotImplementedException();
    public List<Adventure> GetAdventures(string title) => throw new NotImplementedException();
    public int GetIndex(string title) => throw new NotImplementedException();

    /// <summary>Mostly the same title, sometimes the one below or above.</summary>
    public string GetRandomTiTle_1(string title) => throw new NotImplementedException();

    /// <summary>The same title or the next.</summary>
    public string GetRandomTiTle_Add1(string title) => throw new NotImplementedException();
}

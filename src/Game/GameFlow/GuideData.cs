namespace Canglan.Game.GameFlow;

/// <summary>The steps of the tutorial that have been made.</summary>
[MessagePackObject(true)]
public sealed class GuideData
{
    public List<string> triggers = [];

    public bool HasTriggerd(string key) => triggers.Contains(key);
    public void Add(string key) => triggers.Add(key);

    /// <summary>Whether it is the first time.</summary>
    public bool TryAdd(string key)
    {
        if (HasTriggerd(key)) return false;
        Add(key);
        return true;
    }
}

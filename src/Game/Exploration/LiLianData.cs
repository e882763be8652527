namespace Canglan.Game.Exploration;

/// <summary>The training points of one fight, by the deeds that earned them.</summary>
public sealed class LiLianData
{
    public readonly OrderedDictionary<string, int> combatAttributes = [];

    public void Add(string name, int amount) => combatAttributes[name] = combatAttributes.GetValueOrDefault(name) + amount;
}

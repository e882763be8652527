namespace Canglan.Game.Characters;

/// <summary>What each part's injury does.</summary>
public sealed class ShangBingManager : MonoSingleton<ShangBingManager>
{
    public readonly OrderedDictionary<BodyPart, ShangBingAssets> dictionary = [];

    protected override void Awake()
    {
        base.Awake();
        foreach (var injury in Host.Current.Content.Assets<ShangBingAssets>("ShangBing", injury => injury.part))
            dictionary.Add(injury.part, injury);
    }

    public ShangBingAssets? GetAsset(BodyPart part) => dictionary.GetValueOrDefault(part);

    /// <summary>Takes from a person's numbers what their injuries cost, and forgets the healed ones.</summary>
    public void CalculateShangBing(Character character) => throw new NotImplementedException();
}

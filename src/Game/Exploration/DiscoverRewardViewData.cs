namespace Canglan.Game.Exploration;

/// <summary>A reward that isn't a thing to carry, such as money or a skill's experience, as a card shows it.</summary>
public sealed record DiscoverRewardViewData(string name, int amount, Sprite? icon, Rarity rarity);

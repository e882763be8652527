namespace Canglan.Game.Foundation;

/// <summary>
/// One previewed or rewarded thing, and what kind it is: 装备, 秘籍, 书籍 or 物品. Any other kind is shown as its own words.
/// </summary>
public sealed record ViewData(object? obj, string type);

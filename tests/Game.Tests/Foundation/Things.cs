/*
 * Builds sample stacks for the panel tests, where dish i has the amount i * i, so three dishes
 * hold 1, 4 and 9.
 */
using Canglan.Game.Foundation;
using Canglan.Game.Items;

namespace Canglan.Game.Tests.Foundation;

/// <summary>Things to show on cards.</summary>
static class Things
{
    public static ViewData Stack(string id, int amount) => new(new ItemByAmount { id = id, amount = amount }, "物品");

    public static ViewData[] Dishes(int count) => [.. Enumerable.Range(1, count).Select(i => Stack($"菜肴_{i}", i * i))];
}

namespace Canglan.Game.Exploration;

/// <summary>What somebody gets at once. The things in it are the very ones that they get, not copies.</summary>
public sealed class RewardData
{
    public readonly List<ItemByAmount> itemRewards = [];
    public readonly List<EquiomentData> datasRewards = [];
    public readonly List<MiJiItem> mijirewards = [];
    public readonly List<BookItem> bookRewards = [];

    public void AddItem(string id, int amount)
    {
        if (itemRewards.Find(stack => stack.id == id) is { } stack) stack.amount += amount;
        else itemRewards.Add(new() { id = id, amount = amount });
    }
}

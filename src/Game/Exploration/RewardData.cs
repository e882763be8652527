namespace Canglan.Game.Exploration;

/// <summary>What somebody gets at once. The things in it are the very ones that they get, not copies.</summary>
public sealed class RewardData
{
    public readonly List<ItemByAmount> itemRewards = [];
    public readonly List<EquiomentData> datasRewards = [];
    public readonly List<MiJiItem> mijirewards = [];
    public readonly List<BookItem> bookRewards = [];

    /// <summary>Both together, with the stacks of an item as one. Those of the second come first.</summary>
    public static RewardData operator +(RewardData b, RewardData c)
    {
        var sum = new RewardData();
        foreach (var stack in c.itemRewards.Concat(b.itemRewards)) sum.AddItem(stack.id, stack.amount);
        sum.datasRewards.AddRange([.. b.datasRewards, .. c.datasRewards]);
        sum.mijirewards.AddRange([.. b.mijirewards, .. c.mijirewards]);
        sum.bookRewards.AddRange([.. b.bookRewards, .. c.bookRewards]);
        return sum;
    }

    public void AddItem(string id, int amount)
    {
        if (itemRewards.Find(stack => stack.id == id) is { } stack) stack.amount += amount;
        else itemRewards.Add(new() { id = id, amount = amount });
    }
}

/*
 * Works directly on the collections of the character it is given and keeps no copy, so changes
 * show at once to whoever reads the character. Ordinary items are counts by id, while equipment,
 * manuals and books are single objects in lists. Stacks used up by MinusItem stay as entries of 0,
 * which is why the readers here test counts and not just keys.
 */
namespace Canglan.Game.Characters;

/// <summary>What a person carries, and how much of it they can.</summary>
public sealed class CharacterInventory(Character character)
{
    /// <summary>
    /// Compares character.weight and doesn't call CalculateWeight itself.
    /// </summary>
    public bool ToMuchWeight => character.weight > GetWeightLimit();

    /// <summary>
    /// A negative count is treated as 0 before adding: -2 and 3 more make 3.
    /// </summary>
    public void AddItem(string itemID, int amount) =>
        character.itemByCount[itemID] = Math.Max(0, GetItemCount(itemID)) + amount;

    public void AddItem(EquiomentData equipment) => character.equiomentData.Add(equipment);
    public void AddItem(BookItem book) => character.allBooks.Add(book);
    public void AddItem(MiJiItem manual) => character.allMiji.Add(manual);

    /// <summary>
    /// Taking 5 from a stack of 3 leaves 0, and an id that isn't carried is ignored.
    /// </summary>
    public void MinusItem(string itemID, int amount)
    {
        if (character.itemByCount.TryGetValue(itemID, out var count)) character.itemByCount[itemID] = Math.Max(0, count - amount);
    }

    public int GetItemCount(string id) => character.itemByCount.GetValueOrDefault(id);

    public void OnSellItem(int price) => character.money += price;

    /// <summary>A part of a random stack: at least one item is left if there were several.</summary>
    public ItemByAmount? GetItemFormCharacter()
    {
        List<string> carried = [.. character.itemByCount.Where(stack => stack.Value > 0).Select(stack => stack.Key)];
        if (carried.Count == 0) return null;
        // The upper bound is exclusive: a stack of 5 gives 1 to 4, a stack of 1 gives 1. Nothing
        // is taken out of the bag here.
        var id = carried.Random();
        return new() { id = id, amount = Host.Current.Random.Next(1, Math.Max(2, GetItemCount(id))) };
    }

    public EquiomentData? GetEquipmentFormCharacter() => character.equiomentData.Random();
    public MiJiItem? GetMijiFormCharacter() => character.allMiji.Random();
    public BookItem? GetBookFromCharacter() => character.allBooks.Random();

    /// <summary>Money and what is worn don't count.</summary>
    public bool IsCharacterEmpty() => character.itemByCount.Values.All(count => count < 1)
        && character.allMiji.Count == 0 && character.equiomentData.Count == 0 && character.allBooks.Count == 0;

    /// <summary>Takes everything away that is carried.</summary>
    public void Clear()
    {
        character.itemByCount.Clear();
        character.allMiji.Clear();
        character.equiomentData.Clear();
        character.allBooks.Clear();
    }

    /// <summary>What is worn weighs nothing.</summary>
    public float CalculateWeight()
    {
        // Three manuals weigh 0.9 and a hundred items 1. Books are not counted.
        const float Manual = 0.3f, Item = 0.01f;
        return character.equiomentData.Sum(piece => piece.GetWeight())
            + Manual * character.allMiji.Count + Item * character.itemByCount.Values.Sum();
    }

    /// <summary>
    /// Skill level 20 and a worn ride of strength 100 give 30 + 40 + 63 = 133; the ride's share is
    /// rounded down.
    /// </summary>
    public float GetWeightLimit() => 30 + 2 * character.GetJiYiLevel(JiYiData.JIAOCHENG)
        + (EquiomentData.IsWorn(character.ride) ? (int)MathF.Pow(character.ride.streath, 0.9f) : 0);
}

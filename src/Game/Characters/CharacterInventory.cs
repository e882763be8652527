namespace Canglan.Game.Characters;

/// <summary>What a person carries, and how much of it they can.</summary>
public sealed class CharacterInventory(Character character)
{
    public bool ToMuchWeight => character.weight > GetWeightLimit();

    public void AddItem(string itemID, int amount) =>
        character.itemByCount[itemID] = Math.Max(0, GetItemCount(itemID)) + amount;

    public void AddItem(EquiomentData equipment) => character.equiomentData.Add(equipment);
    public void AddItem(BookItem book) => character.allBooks.Add(book);
    public void AddItem(MiJiItem manual) => character.allMiji.Add(manual);

    public void MinusItem(string itemID, int amount)
    {
        if (character.itemByCount.TryGetValue(itemID, out var count)) character.itemByCount[itemID] = Math.Max(0, count - amount);
    }

    public int GetItemCount(string id) => character.itemByCount.GetValueOrDefault(id);

    public void OnSellItem(int price) => character.money += price;

    /// <summary>A random stack, of which at least one item is left if there were several.</summary>
    public ItemByAmount? GetItemFormCharacter() => throw new NotImplementedException();
    public EquiomentData? GetEquipmentFormCharacter() => throw new NotImplementedException();
    public MiJiItem? GetMijiFormCharacter() => throw new NotImplementedException();
    public BookItem? GetBookFromCharacter() => throw new NotImplementedException();

    /// <summary>Money and what is worn don't count.</summary>
    public bool IsCharacterEmpty() => character.itemByCount.Values.All(count => count < 1)
        && character.allMiji.Count == 0 && character.equiomentData.Count == 0 && character.allBooks.Count == 0;

    public void CalculateWeight() => throw new NotImplementedException();
    public float GetWeightLimit() => throw new NotImplementedException();
}

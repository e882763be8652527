namespace Canglan.Game.Interaction;

/// <summary>What a thief finds on somebody, and how it changes hands.</summary>
public sealed class Pockets(Character victim)
{
    const float StealItemMinRate = 0.3f, StealItemMaxRate = 0.8f;
    const int MostTries = 60, LearnedByGrade = 4;

    /// <summary>One thing of that kind: items, equipment, classics or manuals, counted from 0. Of a stack it is a part.</summary>
    public ViewData? Reach(int kind) => kind switch
    {
        0 when victim.GetItemFormCharacter() is { } stack =>
            new(new ItemByAmount { id = stack.id, amount = RollStealItemAmount(stack.amount) }, "物品"),
        1 when victim.GetEquipmentFormCharacter() is { } piece => new(piece, "装备"),
        2 when victim.GetBookFromCharacter() is { } book => new(book, "书籍"),
        3 when victim.GetMijiFormCharacter() is { } manual => new(manual, "秘籍"),
        _ => null,
    };

    /// <summary>Whatever comes into the thief's hand, or nothing if there is hardly anything.</summary>
    public ViewData? ReachBlindly()
    {
        for (var tries = 0; tries < MostTries; tries++)
            if (Reach(Host.Current.Random.Next(101) switch { < 25 => 0, < 50 => 1, < 75 => 2, _ => 3 }) is { } thing) return thing;
        return null;
    }

    /// <summary>Gives the thing to the player, marked as stolen, and tells what it was. Null if the victim has it no more.</summary>
    public string? Take(ViewData thing)
    {
        var player = GameData.Player;
        var gainWay = $"偷窃自{victim.cNamhe}";
        switch (thing.obj)
        {
            case ItemByAmount stack when stack.amount > 0 && victim.GetItemCount(stack.id) >= stack.amount:
                victim.MinusItem(stack.id, stack.amount);
                player.AddItem(stack.id, stack.amount);
                return Tell($"{ItemAssetMgr.Instance.GetItemName(stack.id)}x{stack.amount}", ItemAssetMgr.Instance.GetRarity(stack.id));
            case EquiomentData piece when victim.equiomentData.Remove(piece):
                (piece.gainWay, piece.isStolen) = (gainWay, true);
                player.AddItem(piece);
                return Tell(piece.GetDisplayNameWithStolenTag(), (Rarity)piece.rarity);
            case BookItem book when victim.allBooks.Remove(book):
                (book.gainWay, book.isStolen) = (gainWay, true);
                player.AddItem(book);
                return Tell(book.Name, book.rarity);
            case MiJiItem { gongFaData: { } art } manual when victim.allMiji.Remove(manual):
                (manual.gainWay, art.gainWay, manual.isStolen) = (gainWay, gainWay, true);
                player.AddItem(manual);
                return Tell(manual.GetDisplayNameWithStolenTag(), art.rarity);
            default: return null;
        }
    }

    public static int RollStealItemAmount(int amount)
    {
        var least = Math.Max(1, (int)(StealItemMinRate * amount));
        return Helper.Between(least, Math.Max(least, (int)(StealItemMaxRate * amount)));
    }

    /// The better the loot, the more a thief learns.
    string Tell(string name, Rarity rarity)
    {
        GameData.Player.OnGianJiYiExp(JiYiData.SHOUYI, LearnedByGrade * ((int)rarity + 1));
        return $"从{victim.cNamhe}身上偷窃了{name}";
    }
}

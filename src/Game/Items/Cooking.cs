namespace Canglan.Game.Items;

/// <summary>Food becomes dishes, and herbs become medicine, of the same grade or sometimes of the next.</summary>
public static class Cooking
{
    public const int Needed = 25;

    /// The chance that it turns out better than what it is made of.
    const float evolutionRate = 0.1f;

    /// <summary>The finer kinds that can go into the pot.</summary>
    public static readonly IReadOnlyList<string> Ingredients = ["药材", "食物"];

    /// <summary>Uses the ingredient up and gives the player what came of it. None, and nothing is used, when nothing can.</summary>
    public static ItemByAmount? Cook(ItemJsonData ingredient)
    {
        var (player, random) = (GameData.Player, Host.Current.Random);
        var (kind, amount) = ingredient.subType switch
        {
            "食物" => ("菜肴", random.Next(5, 16)),
            "药材" => ("药品", random.Next(1, 3)),
            _ => ("", 0),
        };
        if (player.GetItemCount(ingredient.itemID) < Needed || Product(kind, ingredient.GetRarity()) is not { } product) return null;

        player.MinusItem(ingredient.itemID, Needed);
        player.AddItem(product.itemID, amount);
        player.OnGianJiYiExp(JiYiData.YISHU, MathF.Pow((int)product.GetRarity() + 1, 1.75f) * 0.8f * amount);
        return new() { id = product.itemID, amount = amount };
    }

    static ItemJsonData? Product(string kind, Rarity grade) =>
        ItemAssetMgr.Instance.GetItemBySubTypeAndRarity(kind, GetEvolvedRarity(grade))
        ?? ItemAssetMgr.Instance.GetItemBySubTypeAndRarity(kind, grade);

    static Rarity GetEvolvedRarity(Rarity grade) =>
        Host.Current.Random.NextSingle() <= evolutionRate && grade < Rarity.Yipin ? grade + 1 : grade;
}

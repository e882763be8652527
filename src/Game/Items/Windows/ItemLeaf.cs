/*
 * Fills a leaf with a stack's face, kind, grade, description, source and amount. Show sets them
 * all together, while Amount can be set alone.
 */
namespace Canglan.Game.Items;

/// <summary>A stack of items on its leaf.</summary>
public sealed class ItemLeaf : ThingLeaf
{
    readonly Text itemDes = new("", TextStyle.Lead with { Size = 24 }), gainWay = new("", TextStyle.Note);
    readonly Text amountText = new("", TextStyle.Lead with { IsBold = true, LineHeight = 1.2f });

    public ItemLeaf()
    {
        GradeLine.Add(amountText);
        Body.With(itemDes, gainWay);
    }

    /// <summary>
    /// Lets ItemDetial lower the number after a use without showing the whole leaf again.
    /// </summary>
    public string Amount { set => amountText.Content = value; }

    public void Show(ItemJsonData item, int amount)
    {
        // This is the inherited overload, which takes the face, the type and a line of grade and
        // finer kind.
        Show(ThingFace.Of(new ItemByAmount { id = item.itemID, amount = amount }), item.type,
            $"{Localization.GetStr($"{item.GetRarity()}")}·{item.subType}");
        (itemDes.Content, gainWay.Content, Amount) = (item.des, item.gainWay, $"x{amount}");
    }
}

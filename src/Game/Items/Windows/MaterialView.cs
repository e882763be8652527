namespace Canglan.Game.Items;

/// <summary>A stack that the work uses up: what it is, how much the player holds, and how much it takes.</summary>
sealed class MaterialView : Row
{
    readonly Slot itemIcon;
    readonly Text itemName, itemType = new("", TextStyle.Note), itemAmount = new("", new(30, Palette.BurntInk, 1.3f));

    public MaterialView(float side, float name)
    {
        Gap = 26;
        itemIcon = new(side: side) { Name = "", IsGhost = true };
        itemName = new("", TextStyle.Title with { Size = name });
        this.With(itemIcon, new Column { Grow = 1 }.With(itemName, itemType, itemAmount));
    }

    public void Show(ItemJsonData item, int needed)
    {
        var (held, grade) = (GameData.Player.GetItemCount(item.itemID), ColorMgr.GetRarityColor(item.GetRarity()));
        (itemIcon.Icon, itemIcon.Grade) = (item.GetSprite(), grade);
        (itemName.Content, itemName.Color) = (item.itemName, grade);
        itemType.Content = item.subType;
        itemAmount.Content = Count(held, needed);
    }

    /// <summary>What is held of what is needed; red when it isn't enough.</summary>
    public static string Count(int held, int needed) =>
        $"<b>{(held < needed ? ColorMgr.Package($"{held}", ColorMgr.GetRarityColor(Rarity.Yipin)) : held)}</b>/{needed}";
}

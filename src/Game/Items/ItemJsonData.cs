namespace Canglan.Game.Items;

/// <summary>One thing of the catalogue. People hold only its id and an amount.</summary>
public sealed class ItemJsonData
{
    public string itemID = "", itemName = "";

    /// The kind, such as 材料 or 杂物, and the finer kind, such as 菜肴 or 药材.
    public string type = "", subType = "";
    public Rarity rarity;
    public string gainWay = "", des = "";

    /// Its window offers to use it.
    public bool useable;

    /// It can be lost, looted and confiscated, and turns up by chance.
    public bool dropable;
    public string spriteKey = "";

    /// What using it does; empty when the finer kind decides.
    public string classType = "";
    public int amount, liLianAmount, healAmount;

    /// What a gift pack holds.
    public List<ItemByAmount> items = [];

    public Rarity GetRarity() => rarity is >= Rarity.Qipin and <= Rarity.Yipin ? rarity : Rarity.Qipin;

    public Sprite? GetSprite() => SpriteMgr.GetSprite(spriteKey);

    /// <summary>Says whether it acted; only then does it cost the item.</summary>
    public bool Use(bool tip) => ItemJsonUseHandler.Use(this, tip);
}

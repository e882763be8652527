namespace Canglan.Game.Exploration;

/// What the player finds on the way, and what they eat there.
partial class AdventureWindow
{
    const int FewFrom = 4, AnotherFrom = (int)Rarity.SanPin;

    /// <summary>Materials; a find of a high grade brings a second, lesser one.</summary>
    public void Gift()
    {
        var grade = (int)currentAssets.gongFaRarity + Host.Current.Random.Next(2);
        var found = RarityHelper.GetRarityRandom_1_1(grade);
        Give(found, most: grade >= FewFrom ? 3 : 7);
        if (found >= AnotherFrom) Give(RarityHelper.GetRarityRandom_1_1((int)Rarity.LiuPin), most: 7);
    }

    public void TryRecoverAllHp() => Dishes.FillUp();

    public void Use() => Dishes.Choose();

    static void Give(int rarity, int most)
    {
        if (ItemAssetMgr.Instance.materialByRarity.GetValueOrDefault((Rarity)rarity)?[0] is not { } material) return;
        var amount = Helper.Between(1, most);
        GameData.Player.AddItem(material.itemID, amount);
        var found = ColorMgr.Package($"{material.itemName}x{amount}", ColorMgr.GetRarityColor((Rarity)rarity));
        MessageUI.Tell($"遭遇中意外获得{found}");
    }
}

/*
 * Fills a merchant's inventory and renews it on a countdown kept with the person.
 * InitializeMerchantInventory empties the inventory, puts in fifteen new items and draws the next
 * count. UpdateMerchantInventoryOnRound lowers that count month by month and comes back to
 * InitializeMerchantInventory once it is used up. Grades start from the rarity of the player's
 * title at the moment of renewal, so goods already in stock don't follow a later change of title.
 */
namespace Canglan.Game.Npc;

/// <summary>What merchants carry: manuals and gear around the player's own grade, all of it renewed about once a year.</summary>
public static class FunctionalMerchantInventoryHelper
{
    const int MerchantItemCount = 15;
    const int MerchantRefreshMinMonths = 8, MerchantRefreshMaxMonths = 15;
    const int MerchantEquipmentMinQuality = 80, MerchantEquipmentMaxQuality = 100;
    const float MerchantSuperYiPinPercent = 0.3f;

    static Random Random => Host.Current.Random;

    /// <summary>Does nothing for other people.</summary>
    public static void InitializeMerchantInventory(CharacterBehavior person)
    {
        if (!FunctionalCharacterHelper.IsMerchant(person.character)) return;
        RefreshMerchantInventory(person.character);
        person.SetMerchantStockMonths(Helper.Between(MerchantRefreshMinMonths, MerchantRefreshMaxMonths));
    }

    /// <summary>Once a month. The stock is renewed in the month after the count has run out.</summary>
    public static void UpdateMerchantInventoryOnRound(CharacterBehavior person)
    {
        if (!FunctionalCharacterHelper.IsMerchant(person.character)) return;
        var months = person.GetMerchantStockMonths();
        // A count of 8 is lowered in eight monthly calls to 0, and the ninth call renews the
        // stock.
        if (months < 1) InitializeMerchantInventory(person);
        else person.SetMerchantStockMonths(months - 1);
    }

    static void RefreshMerchantInventory(Character merchant)
    {
        merchant.Inventory.Clear();
        var playerRarity = (int)CharacterTypeMgr.Instance.GetRarity(GameData.Player.title);
        for (var i = 0; i < MerchantItemCount; i++)
        {
            // The sum may lie above Yipin. It isn't capped here, because NewEquipment and
            // NewManual turn the excess into stronger goods of that grade.
            var rarity = playerRarity + RollRarityOffset();
            if (Random.Next(2) == 0) merchant.AddItem(NewEquipment(rarity));
            else merchant.AddItem(NewManual(rarity));
        }
    }

    /// <summary>
    /// Rolls run from 0 to 99: 70 of them add nothing, 21 add one grade, 7 add two and 2 add three.
    /// No roll goes below the player's grade.
    /// </summary>
    static int RollRarityOffset() => Random.Next(100) switch { < 70 => 0, < 91 => 1, < 98 => 2, _ => 3 };

    static MiJiItem NewManual(int rarity)
    {
        if (rarity <= (int)Rarity.Yipin) return GongFaGenerate.Instance.Generate(rarity, 0);
        var manual = GongFaGenerate.Instance.GenerateStrongerThanYiPin(MerchantSuperYiPinPercent, 0);
        manual.gongFaData.isSuperYiPin = true;
        return manual;
    }

    static EquiomentData NewEquipment(int rarity) => rarity <= (int)Rarity.Yipin
        ? EquipmentFactory.GenerateEquipment(rarity, -1)
        : EquipmentFactory.GenerateEquipment(
            (int)Rarity.Yipin, Helper.Between(MerchantEquipmentMinQuality, MerchantEquipmentMaxQuality));
}

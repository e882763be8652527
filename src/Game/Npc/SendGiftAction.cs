/*
 * Brings the player a gift from a friend nearby. Active settles the price first, in lost relation,
 * rest and the shared hasGift flag that OnRoundPrepare clears, then picks the gift and leaves the
 * visit to CallOnPlayer. Give hands it over, records it and only then lets the friend speak.
 */
namespace Canglan.Game.Npc;

/// <summary>A good friend brings something. They like the player less for it, so the next gift is a long way off.</summary>
public sealed class SendGiftAction : CharacterAction
{
    const int Nearby = 10, Chance = 35, Rest = 12, Cost = 20;
    const int MostItems = 7, MostTries = 50;
    const float GoodFriend = 50;

    protected override void Active()
    {
        if (behavior.IsInPrison() || CharacterBehavior.hasGift || behavior.DistanceToPlayer > Nearby) return;
        // The relation must be above 50. The roll stands last, so it is made only when all else
        // allows a gift.
        if (character.RelationWithPlayer <= GoodFriend || behavior.sendGift > 0 || !Helper.GetChance(Chance)) return;
        GameData.I.characterEvent.giftCount++;
        character.RelationWithPlayer -= Cost;
        behavior.sendGift = Rest;
        CharacterBehavior.hasGift = true;
        // Drawn once, outside the lambda, so the visit delivers this very gift.
        var gift = ChooseGift();
        CallOnPlayer(CAvtions.Gift, () => Give(gift));
    }

    MissionReward ChooseGift()
    {
        var ladder = CharacterTypeMgr.Instance;
        var rarity = RarityHelper.GetRarityRandom_0((int)ladder.GetRarity(ladder.GetTitle(character.WuXue())));
        // Runs from 0 to 100: 33 values for an item, 33 for equipment and 35 for a MijiReward.
        // When FindItem comes back empty, a value below 33 falls through to equipment.
        var kind = Host.Current.Random.Next(101);
        if (kind < 33 && FindItem((Rarity)rarity) is { } item)
            return new ItemReward { itemID = item.itemID, amount = Helper.Between(1, MostItems) };
        return kind < 66
            ? new EquipmentReward { result = EquipmentFactory.GenerateEquipment(rarity, -1) }
            : new MijiReward { result = GongFaGenerate.Instance.Generate(rarity, 0) };
    }

    /// Not every kind of item exists in every grade.
    static ItemJsonData? FindItem(Rarity rarity)
    {
        var items = ItemAssetMgr.Instance;
        // Draws a random type up to fifty times, then gives up with null.
        for (var tries = 0; tries < MostTries; tries++)
            if (items.GetItemBySubTypeAndRarity(items.type.Random()!, rarity) is { } item) return item;
        return null;
    }

    async Task Give(MissionReward gift)
    {
        var face = ThingFace.Of(gift.GetReward());
        var news = $"收到来自{character.cNamhe}给予的{face.Name}{face.Amount}";
        Remember(NpcMemoryActionType.SendGift);
        // Granted before the first await, so the gift doesn't depend on how the talk or the panel
        // goes.
        gift.OnComplet();
        gift.SetGainWay($"赠予自{character.cNamhe}");
        GameData.I.AddHistory(news);

        var name = ColorMgr.Package(face.Name, ColorMgr.GetRarityColor((Rarity)gift.GetRarity()));
        await behavior.Talk($"{Markup.Plain(GameData.Player.cNamhe)},近来可好,我最近偶然获得了{name},这厢赠予你可好");
        if (RewardPanel.IsReady) await RewardPanel.I.Tell(news, [gift.GetReward()]);
    }
}

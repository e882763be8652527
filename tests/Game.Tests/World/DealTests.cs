/*
 * Checks trade between the player and a city through Deal, which lists the wares of both sides,
 * takes offers, gives a reason for refusing and then strikes. Each Deal is built from the current
 * goods, so tests fill the city and the bag first and make a new one after a trade. The big test
 * runs random deals and checks after each that money and goods add up; the others look at single
 * rules and exact prices.
 */
using Canglan.Game.Characters;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.World;

namespace Canglan.Game.Tests.World;

public class DealTests : GameTest
{
    readonly CityData city = new() { cityId = "city_yangxi", type = CellData.Town };
    readonly PlayerCharacter player = new() { characterId = Character.CHRARCTER_ID };

    public DealTests() => GameData.I = new() { playerCharacter = player };

    [Fact]
    public void AThousandDealsNeitherLoseNorDoubleACoinOrAThing()
    {
        // Gives the world a stock of manuals, grades 0 to 6 in turn, before Init fills the city's
        // shelves.
        for (var i = 0; i < 500; i++) GameData.World.allGongFaMiji.Add(Manual(i % 7));
        city.Init();
        for (var i = 0; i < 60; i++)
        {
            player.AddItem(Manual(i % 7));
            player.AddItem(EquipmentFactory.GenerateEquipment(i % 7, 0));
            player.AddItem(ItemAssetMgr.Instance.metialIds.Random()!.itemID, 1 + i);
        }
        player.money = 400_000;
        // Taken once after everything is handed out; from here on a trade may only move things
        // between shop and bag.
        var things = Things();
        var struck = 0;

        for (var round = 0; round < 1000; round++)
        {
            var deal = new Deal(city);
            // Makes up to eleven random offers on either side, including negative amounts and more
            // than may be there, so Offer has to keep them within bounds.
            for (var i = Host.Random.Next(12); i > 0; i--)
                (Host.Random.Next(2) == 0 ? deal.Shop : deal.Inventory).Random()?.Offer(Host.Random.Next(-3, 12));
            // Noted before Strike, which changes the player's money. A positive total is a gain
            // for the player and a negative one a cost.
            var (money, shown) = (player.money, deal.totalAmount);
            Assert.Equal(money + shown >= 0, deal.ChechPlayerMoney());
            if (deal.Refusal() == "")
            {
                deal.Strike();
                money += shown;
                struck++;
            }
            Assert.Equal(money, player.money);
            Assert.Equal(things, Things());
        }
        // Guards the test itself: enough deals must go through to prove something, and at least
        // one must be refused.
        Assert.InRange(struck, 300, 999);
    }

    /// <summary>
    /// Seven of nine dishes are offered, then the stock shrinks behind the deal's back. Seven left
    /// still cover the offer, six don't.
    /// </summary>
    [Theory]
    [InlineData(7, true)]
    [InlineData(6, false)]
    public void GoodsThatHaveGoneMeanwhileAreNotSold(int left, bool isPossible)
    {
        city.AddItem("菜肴_1", 9);
        player.money = 10_000;
        var deal = new Deal(city);
        deal.Shop[0].Offer(7);
        city.allItems["菜肴_1"] = left;
        Assert.Equal(isPossible, deal.IsStillPossible());
    }

    [Fact]
    public void OnlyTheLastCoinIsEnough()
    {
        // The dish costs 150, so 149 is refused and 150 is accepted and leaves nothing. Such a
        // purchase brings no trading experience.
        city.AddItem("菜肴_1", 1);
        player.money = 149;
        var deal = new Deal(city);
        deal.Shop[0].Offer(1);
        Assert.Equal("本店概不赊账,还请凑齐银两再来吧", deal.Refusal());
        player.money = 150;
        Assert.Equal("", deal.Refusal());
        deal.Strike();
        Assert.Equal((0, 1, 0f), (player.money, player.GetItemCount("菜肴_1"), player.GetJiYi(JiYiData.TRADE).exp));

        Assert.Equal("当前还未有交易品", new Deal(city).Refusal());
    }

    [Fact]
    public void AStolenManualIsCleanOnceItIsSold()
    {
        var manual = new MiJiItem(new LianTiData { rarity = Rarity.LiuPin }) { isStolen = true };
        player.AddItem(manual);
        player.AddItem(new MiJiItem(new LianTiData()) { isLocked = true });
        var deal = new Deal(city);
        // Two grades are asked for, but the locked manual stays in the bag. The player gets 447
        // for the other, which the shop then offers for 6700.
        deal.SellAll([Rarity.Qipin, Rarity.LiuPin], ["秘籍"]);
        deal.Strike();

        Assert.Equal(447, player.money);
        Assert.Equal((manual, 6700), (Assert.Single(new Deal(city).Shop).Manual, new Ware(manual).Price()));
        Assert.Single(player.allMiji);
    }

    [Fact]
    public void DishesAndMedicineAreOnlySoldInBulkWhenAskedFor()
    {
        foreach (var item in ItemAssetMgr.Instance.normalItemDic.Values) player.AddItem(item.itemID, 2);
        var deal = new Deal(city);
        // Asking for "物品" passes over dishes and medicine even when their grade fits; they have to
        // be named.
        deal.SellAll([Rarity.WuPin], ["物品"]);
        Assert.All(deal.Inventory, ware => Assert.Equal(
            ware.Grade == Rarity.WuPin && ware.Kind is not "菜肴" and not "药品" ? 2 : 0, ware.Offered));

        // Adds to the offers of the first call instead of replacing them, so now every ware of the
        // grade is offered with both its pieces.
        deal.SellAll([Rarity.WuPin], ["菜肴", "药品"]);
        Assert.All(deal.Inventory, ware => Assert.Equal(ware.Grade == Rarity.WuPin ? 2 : 0, ware.Offered));
    }

    static MiJiItem Manual(int grade) => GongFaGenerate.Instance.Generate(grade, 0);

    /// <summary>Everything in the shop and in the bag together.</summary>
    Dictionary<object, int> Things()
    {
        // Goods that come in numbers are counted by their id over both sides, single pieces by the
        // object itself. A lost piece is then missing from the result, and a doubled one counts 2.
        var all = new Dictionary<object, int>();
        foreach (var (id, count) in city.allItems.Concat(player.itemByCount)) all[id] = all.GetValueOrDefault(id) + count;
        object[] single = [.. city.allSaleEquipments, .. player.equiomentData, .. city.allMiJiItems, .. player.allMiji];
        foreach (var thing in single)
            all[thing] = all.GetValueOrDefault(thing) + 1;
        return all;
    }
}

/*
 * Drives the gathering window and the forging and cooking windows as a player would, by keys and
 * clicks, and checks the days, stacks and texts that result. The constructor raises two skills,
 * and OpenForest, Press and Material prepare the ground for the tests. Timing is part of what is
 * tested: Press waits after each key, while Player.Press in a loop sends keys without a pause,
 * into work that is still running. The tests share the hero and the world through Life, so the
 * counts are read from there and not from the windows.
 */
using Canglan.Game.Characters;
using Canglan.Game.Foundation;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.Tests.GameFlow;
using Canglan.Game.World;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Items;

public class CraftWindowTests : HudScene
{
    public CraftWindowTests()
    {
        player.GetJiYi(JiYiData.SHENGCUN).level = 40;
        player.GetJiYi(JiYiData.ZHIZUO).level = 23;
        Player.Wait(0.1);
    }

    static PlayerCharacter player => Life.playerCharacter;

    /// <summary>
    /// Sums all stacks whatever they hold, since a gathering may bring different things. Forged
    /// pieces lie in equiomentData and do not count here.
    /// </summary>
    static int Carried => player.itemByCount.Values.Sum();

    [Fact]
    public void AGatheringRunsOnceAndCannotBeLeft()
    {
        OpenForest();
        Picture("GatherWindow");
        Player.Press(Key.Space);
        // Read straight after the key, before any waiting: the find is in the bag already, and the
        // result window that comes later only tells of it.
        var found = Carried;
        // Sent while the gathering runs. Neither a second start nor Escape may take effect, so
        // Carried has to equal found at the end.
        foreach (var key in (Key[])[Key.Space, Key.R, Key.Escape]) Player.Press(key);
        Player.Wait(0.5);
        Picture("GatherWindow-running");

        Player.Wait(1);
        Assert.Equal((17, 4, found), (Life.currentRoundLeft, Gathering.Left(Life.currentPos), Carried));
        Assert.Contains("采集收获", Player.Look());
        Picture("GatherWindow-result");
        Press(Key.Space, Key.Escape);
        Assert.False(GatherWindow.I.OpenSelf);
    }

    [Fact]
    public void TooFewDaysEndTheMonthAndBarrenLandGivesNothing()
    {
        // Too few days to gather, so the month is ended instead. The 4 days are kept: 34
        // afterwards is 30 more.
        Life.currentRoundLeft = 4;
        OpenForest();
        Player.Click("过月");
        Player.Wait(3);
        Assert.Equal((31, 34, 0), (Life.roundCount, Life.currentRoundLeft, Carried));

        // With no gatherings left at this place the key brings a message and costs no day.
        Life.worldData.locGatherTime[Life.currentPos] = 0;
        Press(Key.Space);
        Assert.Contains("本地贫瘠至极", Player.Look());
        Assert.Equal((34, 0), (Life.currentRoundLeft, Carried));
    }

    [Fact]
    public void WhoeverIsTakenAwayGathersNoMore()
    {
        OpenForest();
        Walker.BringTo(Start);
        Player.Wait(0.5);
        Assert.False(GatherWindow.I.OpenSelf);
    }

    [Fact]
    public void ThreeHighGatheringsADayAreTold()
    {
        RewardPanel.I.Destroy();    // then the gathering tells by itself what it has brought
        OpenForest();
        // Each round has to dismiss its reward with Space, or the next click would meet the reward
        // and not the gathering window.
        for (var i = 0; i < 3; i++)
        {
            Player.Click("大采 · 5天");
            Player.Wait(2);
            Assert.Contains("收下", Player.Look());
            Picture("GatherReward");
            Press(Key.Space);
        }
        Assert.DoesNotContain("大采", Player.Look());
    }

    [Fact]
    public void APieceIsForgedOnce()
    {
        player.AddItem(Material("金属"), 56);
        Press(Key.D5);
        Picture("CraftSelectWindow");
        // R asks for a material before a kind of piece is chosen, which has to be refused with a
        // message.
        Press(Key.D1, Key.R);
        Assert.Contains("请先选择您要制作的物品的类型", Player.Look());
        Press(Key.Enter);
        Player.Click("剑");
        Press(Key.R);
        Player.Click("精钢");
        Press(Key.Space);
        Assert.Empty(player.equiomentData);     // the catalyst is missing
        // One forging takes 2 of these 5 and 25 of the 56 metal, hence 3 and 31 below; a second
        // run would show in both.
        player.AddItem("引子_2", 5);
        Press(Key.R);
        Player.Click("精钢");
        Player.Wait(0.3);
        Picture("EquipeCreate");

        foreach (var key in (Key[])[Key.Space, Key.Space, Key.Escape]) Player.Press(key);
        Player.Wait(0.2);
        Picture("EquipeCreate-running");
        Player.Wait(1);

        Assert.Contains("打造成功!!", Player.Look());
        Press(Key.Space);
        Picture("EquipeCreate-done");
        Assert.Equal((31, 3, 2), (player.GetItemCount(Material("金属")), player.GetItemCount("引子_2"), player.GetItemCount("引子_3")));
        Assert.Equal(("剑", 56), (Assert.Single(player.equiomentData).subType, player.equiomentData[0].quality));
    }

    [Fact]
    public void APotIsCookedOnceAndStaysChosen()
    {
        player.AddItem(Material("药材"), 56);
        Press(Key.D5, Key.D2, Key.Space);
        Assert.Contains("尚未添加材料", Player.Look());
        Press(Key.Enter, Key.R);
        Player.Click("茯苓");
        Player.Wait(0.3);
        Picture("FoodCreate");

        foreach (var key in (Key[])[Key.Space, Key.Space, Key.Escape]) Player.Press(key);
        Player.Wait(1);
        Assert.Equal(31, player.GetItemCount(Material("药材")));
        Assert.Contains("接骨丸", Player.Look());

        Press(Key.Space, Key.Space);    // once too often
        Assert.Equal(31, player.GetItemCount(Material("药材")));
        // Leaves 24, one less than the 25 that a pot takes. The message about the quantity,
        // instead of the one about missing ingredients, proves that the choice outlived the
        // closing of the window.
        player.MinusItem(Material("药材"), 7);
        Press(Key.Escape, Key.D5, Key.D2, Key.Space);
        Assert.Contains("物品数量不足无法完成制造", Player.Look());
        Assert.Equal(24, player.GetItemCount(Material("药材")));
    }

    /// <summary>
    /// Finds the id by kind and grade so that no test depends on the numbering of the catalogue. A
    /// kind without a thing of this grade would give null and fail here.
    /// </summary>
    static string Material(string kind) => ItemAssetMgr.Instance.GetItemBySubTypeAndRarity(kind, Rarity.SiPin)!.itemID;

    /// <summary>
    /// Takes the first forest within 8 of the hero, so the map has to have one there; D3 then opens
    /// the gathering window.
    /// </summary>
    void OpenForest()
    {
        StandOn(Loc.GetRoundLoc(Life.currentPos, 8).Find(loc => MapData.I[loc].type == CellData.Forest));
        Press(Key.D3);
    }

    void Press(params Key[] keys)
    {
        foreach (var key in keys)
        {
            Player.Press(key);
            Player.Wait(0.3);
        }
    }
}

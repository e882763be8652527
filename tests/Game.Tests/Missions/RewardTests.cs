/*
 * Checks that a mission reward puts its goods into the player's belongings and describes them
 * properly: where they came from, how many there are, and which kinds a mission may pay. The
 * constructor installs a new GameData before each test, so what the tests find on the player comes
 * from their own rewards.
 */
using Canglan.Game.Characters;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Missions;

namespace Canglan.Game.Tests.Missions;

public class RewardTests : GameTest
{
    public RewardTests() => GameData.I = new();

    static PlayerCharacter Hero => GameData.Player;

    [Fact]
    public void WhatIsGivenTellsWhereItCameFromThoughItIsNotedLater()
    {
        MissionReward[] rewards = [MissionMgr.NewManual(3), MissionMgr.NewEquipment(3), MissionMgr.NewBook(3)!];

        foreach (var reward in rewards)
        {
            // The goods are handed over before their origin is named, so the assertion holds only
            // if SetGainWay reaches the very object the player already owns.
            reward.OnComplet();
            reward.SetGainWay("来自故人的报答");
        }

        Assert.Equal(["来自故人的报答", "来自故人的报答", "来自故人的报答"],
            [Hero.allMiji.Single().gainWay, Hero.equiomentData.Single().gainWay, Hero.allBooks.Single().gainWay]);
    }

    [Fact]
    public void AStackIsNamedWithItsAmountAndLeavesTheCatalogueAsItIs()
    {
        var item = ItemAssetMgr.Instance.normalItemDic.Values.First();
        // Kept for the last assertion: naming the origin of the given stack must not write through
        // to the shared catalogue entry.
        var source = item.gainWay;
        var reward = new ItemReward { itemID = item.itemID, amount = 15 };

        reward.OnComplet();
        reward.SetGainWay("来自故人的报答");

        Assert.Equal(15, Hero.GetItemCount(item.itemID));
        Assert.EndsWith($">{item.itemName}</color>x15", reward.ResultDes());
        Assert.Equal(source, item.gainWay);
    }

    [Theory]
    [InlineData("")]
    [InlineData("在世传奇")]
    public void AMissionPaysAManualOrAPieceOfEquipment(string title)
    {
        for (var i = 0; i < 40; i++) Assert.True(MissionMgr.GetMissionReward(title) is MijiReward or EquipmentReward);
        Assert.Null(MissionMgr.GetMissionReward(title, "书籍"));
    }
}

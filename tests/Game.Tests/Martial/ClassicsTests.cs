using Canglan.Game.Characters;
using Canglan.Game.GameFlow;
using Canglan.Game.Martial;

namespace Canglan.Game.Tests.Martial;

public class ClassicsTests : GameTest
{
    [Fact]
    public void WhatThePlayerHasReadRaisesTheCraftSkill()
    {
        GameData.I = new() { playerCharacter = { characterId = Character.CHRARCTER_ID } };
        var (player, somebody) = (GameData.Player, new Character());
        var best = BookSOManager.Instance.jiYiByBooks[JiYiData.YISHU].MaxBy(book => book.rarity)!;
        player.allLearndBooks[best.id] = new() { yi = true, er = true, san = true, si = true };

        Assert.Equal(4 * 7, player.GetBookAmount("岐黄"));
        Assert.Equal(1, player.GetJiYiLevel(JiYiData.YISHU));
        Assert.Equal(0, somebody.GetJiYiLevel(JiYiData.YISHU));
    }
}

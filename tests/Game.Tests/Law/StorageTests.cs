/*
 * Follows confiscated goods into a town's storage chests and back out through the lock. Confiscate
 * puts goods into the town through CityStorageService, and the tests then settle an attempt
 * directly with its success or failure handler, or play it through the prison window and the lock
 * wheel. Both outcomes act on shared state: the chest list of the town, its alert, and the
 * player's wanted value in badFrame. The alert is counted in rounds, so tests move time by raising
 * roundCount.
 */
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Law;
using Canglan.Game.Martial;
using Canglan.Game.Tests.World;
using Canglan.Game.World;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Law;

public class StorageTests : TownScene
{
    static CityData city => GameData.GetCity("city_yangxi");

    /// <summary>
    /// Eleven chests are stored and those of rounds 2 to 11 remain, so the oldest gives way to the
    /// eleventh. Level 7 is brought down to 5, and a confiscation with nothing in it is refused.
    /// </summary>
    [Fact]
    public void WhatConstablesTakeWaitsInTheNearestTown()
    {
        for (var month = 1; month <= 11; month++)
        {
            Life.roundCount = month;
            Assert.True(Confiscate(level: 7));
        }
        Assert.False(CityStorageService.TryStoreConfiscatedGoods(new()));

        Assert.Equal(Enumerable.Range(2, 10), city.storageChests.Select(chest => chest.createRound));
        Assert.All(city.storageChests, chest => Assert.Equal(5, chest.difficultyLevel));
        Assert.Contains("阳溪城", Life.worldHistoryDatas[^1].content);
    }

    /// <summary>
    /// In these rows the attempts left are 7 less the level and the failures: level 5 after one
    /// failure leaves 1. At level 1 a failure adds 3 to the chance, so five of them lift it from 1
    /// to 16.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 1, 4, 6, 1, 35)]
    [InlineData(1, 5, 16, 19, 1, 1, 35)]
    [InlineData(0, 1, 3, 5, 4, 2, 30)]      // an unknown difficulty is the second
    [InlineData(5, 1, 2, 3, 1, 4, 15)]
    public void AHardLockForgivesLess(int level, int failures, int chance, int next, int attempts, int wanted, int most)
    {
        var chest = new StorageChestData { difficultyLevel = level, lockPickFailCount = failures };
        Assert.Equal([chance, next, attempts, wanted, most],
        [
            CityStorageService.CalculateStorageLockPickChance(chest),
            CityStorageService.CalculateStorageLockPickChanceAfterFail(chest),
            CityStorageService.GetStorageLockPickAttemptsLeft(chest),
            CityStorageService.GetStorageLockPickFailBadFrameAdd(chest),
            CityStorageService.GetStorageLockPickMaxChance(chest),
        ]);
    }

    /// <summary>
    /// The second call on the same chest must be harmless: goods, wanted value and experience are
    /// all counted once, because the chest has already left the town's list.
    /// </summary>
    [Fact]
    public void AnOpenChestGivesEverythingBackAndAlarmsTheGuards()
    {
        Confiscate(level: 2);
        var chest = city.storageChests[0];
        chest.mijiItems.Add(Manual(6));

        CityStorageService.HandleStorageChestSuccess(city, chest);
        CityStorageService.HandleStorageChestSuccess(city, chest);

        Assert.Equal((3, 1), (Hero.GetItemCount("菜肴_1"), Hero.allMiji.Count));
        Assert.Equal((10f, 7f), (Life.characterEvent.badFrame, Hero.GetJiYi(JiYiData.SHOUYI).exp));
        Assert.Empty(city.storageChests);
        Assert.Equal(6, CityStorageService.AlertMonthsLeft(city));
        Player.Wait(0.5);
        Assert.Contains("衙役", Player.Look());     // first the guards, then the player
        Player.Press(Key.Space);
        Player.Wait(0.5);
        Assert.Contains(Hero.cNamhe, Player.Look());
    }

    /// <summary>
    /// Level 5 allows two attempts, and the handler returns true when the last is spent. Each costs
    /// 4, which makes 8. The chest stays and its count returns to 0, so it can be tried afresh
    /// after the alert.
    /// </summary>
    [Fact]
    public void TheLastFailureClosesTheRoomForMonths()
    {
        Confiscate(level: 5);
        var chest = city.storageChests[0];
        Assert.False(CityStorageService.HandleStorageChestFailure(city, chest));
        Assert.True(CityStorageService.HandleStorageChestFailure(city, chest));

        Assert.Equal((0, 8f, 1), (chest.lockPickFailCount, Life.characterEvent.badFrame, city.storageChests.Count));
        // The alert lasts six rounds: it still holds after five and has ended at the sixth.
        Life.roundCount += 5;
        Assert.True(CityStorageService.IsStorageAlertActive(city));
        Life.roundCount++;
        Assert.False(CityStorageService.IsStorageAlertActive(city));
    }

    [Fact]
    public void AChestIsPickedInTheTownsPrison()
    {
        // The levels are stored out of order, so the window has a mixed list to show.
        foreach (var level in new[] { 2, 1, 4, 3, 5 }) Confiscate(level);
        Jail();
        Enter(city.cityId);
        Player.Click("监狱");
        Player.Wait(0.5);
        Picture("town-prison");
        // Three of the same dish count as one piece, since the label counts stacks and not
        // amounts.
        Player.Click("难度5级·1件");
        Player.Wait(0.5);
        Picture("storage-question");
        Assert.Contains("失败：通缉+4，剩余尝试2次，耗尽将触发戒备6个月", Player.Look());
        Player.Press(Key.Enter);
        Player.Wait(0.5);

        // The arc is brought under the brush frame by frame, which makes the pick succeed whatever
        // the small chance at level 5.
        var wheel = LockPickWindow.I.Find<LockWheel>()!;
        while (!LockPickWindow.IsAngleInRange(90, wheel.ArcStart, wheel.ArcLength)) Host.Frame();
        Player.Press(Key.Space);
        Player.Wait(3);
        Player.Press(Key.Space);
        Player.Wait(0.5);
        Player.Press(Key.Space);
        Player.Wait(0.5);

        Assert.Contains("失物取回", Player.Look());
        Player.Press(Key.Space);
        Player.Wait(0.5);

        Assert.DoesNotContain("难度5级", Player.Look());
        Assert.Contains("戒严中 剩余6个月", Player.Look());
        // The alert raised by the first chest bars the whole room, so another chest, though
        // untouched, answers with the refusal.
        Player.Click("难度1级·1件");
        Player.Wait(0.5);
        Picture("storage-on-alert");
        Assert.Contains("储藏间戒备森严，暂时无法进入。", Player.Look());
    }

    [Fact]
    public void AnEmptyPrisonSaysSo()
    {
        PrisonWindow.I.Show(city);
        Player.Wait(0.5);
        Picture("town-prison-empty");
        foreach (var words in new[] { "暂无囚犯", "暂无储藏箱", "守备松懈" }) Assert.Contains(words, Player.Look());
    }

    static bool Confiscate(int level) => CityStorageService.TryStoreConfiscatedGoods(new()
    {
        confiscateLevel = level, stackItems = [new ItemByAmount { id = "菜肴_1", amount = 3 }],
    });

    /// <summary>
    /// Five prisoners get terms of 3, 6, 9, 12 and 15 months, so that the rows differ.
    /// </summary>
    void Jail()
    {
        for (var step = 1; step < 6; step++)
        {
            var person = AddPerson(step);
            person.SetPrisonMonths(3 * step);
            city.prisonNpcIds.Add(person.character.characterId);
        }
    }
}

/*
 * Puts mazes, adventures and sect treasures into the world for testing. Each spawn first finds a
 * free cell, then builds the place, adds it to the world and refreshes the map signs, so a failed
 * search leaves the world as it was. Sect treasures also use up equipment from
 * Life.lastLifeEquips, which is topped up before the spawning starts.
 */
using System.ComponentModel;

namespace Canglan.Game.DevTools;

/// Places to enter, laid before the player's feet.
partial class TestMgr
{
    [AdmBtn("身边生成奇遇"), Category("地点")]
    public void SpawnDiscoverNearPlayer()
    {
        // The index holds one maze for each rarity, so the same setting yields the same maze each
        // time.
        if (!AdventureAssetMgr.Instance.discoverByRarity.TryGetValue(discoverSpawnRarity, out var maze))
            Warn($"未找到品级={discoverSpawnRarity} 的奇遇配置。");
        else if (TryPickAdventureLocNearPlayer(discoverSpawnRadius) is not { } loc)
            Warn("玩家附近没有可用空格，无法生成奇遇。");
        else
        {
            // At least one month is left, so a setting of 0 or -5 still gives 1.
            var place = new QiYuData
            {
                advType = InteractionData.TYPE_QIYU, sncCode = Helper.GetSNCCode(), currentPos = loc,
                discoverID = maze.id, advName = Localization.GetStr(maze.id), roundLeft = Math.Max(1, discoverRoundLeft),
            };
            World.AddAdventure(place);
            AdventureSignManager.Instance.Refresh();
            Info($"已生成奇遇：{place.advName} 位置={loc.x},{loc.y} 品级={discoverSpawnRarity}");
        }
    }

    [AdmBtn("身边生成最低难度副本")]
    public void SpawnLowestAdventureNearPlayer()
    {
        var near = TryPickAdventureLocNearPlayer(adventureSpawnRadius);
        // A full neighbourhood falls back to a random cell of the world; the spawn is given up
        // when that fails too.
        if ((near ?? World.TryPickRandomInteractionLoc()) is not { } loc)
        {
            Warn("未找到可用的副本坐标，无法生成副本。");
            return;
        }
        if (near == null) Warn("玩家附近无空位，已改为随机坐标生成副本。");
        var ladder = LevelByAdventure.Instance;
        // The title at position 0 stands for the lowest difficulty, and one of its adventures is
        // drawn at random.
        var adventure = ladder.GetAdventures(ladder.GetTitle(0)).Random()!;
        var place = new AdventureData { advType = InteractionData.TYPE_ADVENTURE, sncCode = Helper.GetSNCCode() };
        place.Init(loc, adventure);
        World.AddAdventure(place);
        AdventureSignManager.Instance.Refresh();
        Info($"已生成最低难度副本：{adventure.adventureName} 位置={loc.x},{loc.y} 称号={place.DiffcultLevel}");
    }

    [AdmBtn("生成门派至宝一处")] public void TestSpawnSectTreasure_One() => SpawnSectTreasureQiYuForTest(1);
    [AdmBtn("生成门派至宝两处")] public void TestSpawnSectTreasure_Two() => SpawnSectTreasureQiYuForTest(2);

    void SpawnSectTreasureQiYuForTest(int requestCount)
    {
        var existing = World.allAdventures.OfType<SectTreasureQiYuData>().Count();
        var capacity = SectTreasureEvent.MostTreasures - existing;
        if (capacity < 1)
        {
            Warn($"当前门派至宝已达上限({SectTreasureEvent.MostTreasures}个)，无法继续生成。");
            return;
        }
        // With room for 3 treasures and 2 already hidden, a request for 2 is cut down to 1.
        var needed = Math.Min(requestCount, capacity);
        // Has to come before the loop, because each spawn takes one piece out of the pool.
        EnsureLastLifeEquipPool(needed);
        var spawned = 0;
        while (spawned < needed && TrySpawnSingleSectTreasureQiYuForTest()) spawned++;
        Info($"门派至宝生成完成：请求={requestCount} 可生成={capacity} 实际生成={spawned} 当前总数={existing + spawned}");
    }

    /// <summary>What an earlier life should have left behind.</summary>
    static void EnsureLastLifeEquipPool(int needCount)
    {
        var pool = Life.lastLifeEquips;
        // Pieces already in the pool count towards the need: 1 there and 2 needed makes one new
        // piece. A pool that is large enough stays untouched.
        var missing = needCount - pool.Count;
        if (missing < 1) return;
        for (var i = 0; i < missing; i++)
        {
            var piece = EquipmentFactory.GenerateEquipment((int)WorldData.GetCurrentDiscoverRariry(), quality: 0);
            piece.gainWay = "TestMgr补齐上一世装备池";
            pool.Add(piece);
        }
        Info($"已补齐上一世装备池：补齐={missing} 当前数量={pool.Count}");
    }

    static bool TrySpawnSingleSectTreasureQiYuForTest()
    {
        // Cell and maze are settled before a treasure leaves the pool, so a failure costs no
        // equipment and ends the caller's loop.
        if (World.TryPickRandomInteractionLoc() is not { } loc)
        {
            Warn("未找到可用坐标，无法生成门派至宝。");
            return false;
        }
        if (SectTreasureEvent.Maze() is not { } maze)
        {
            Warn("未找到可用奇遇配置，无法生成门派至宝。");
            return false;
        }
        var treasure = Life.lastLifeEquips.Random()!;
        // Taken out so that the same piece cannot be hidden a second time.
        Life.lastLifeEquips.Remove(treasure);
        var place = SectTreasureEvent.Hide(treasure, loc, maze);
        AdventureSignManager.Instance.Refresh();
        Info($"已生成门派至宝：位置={loc.x},{loc.y} 参照城镇={World.NearestCity(loc)?.CityName ?? "某地"} 方位={place.nearCityDirection}");
        return true;
    }

    /// <summary>Free ground around the player, never under their feet.</summary>
    static Loc? TryPickAdventureLocNearPlayer(int radius)
    {
        // A radius below 1 counts as 1. The result is null when no cell of the square is free,
        // which callers must handle.
        Loc[] free = [.. Loc.GetSquare(Life.currentPos, Math.Max(1, radius)).Where(loc => loc != Life.currentPos && World.IsEmpty(loc))];
        return free.Length == 0 ? null : free.Random();
    }
}

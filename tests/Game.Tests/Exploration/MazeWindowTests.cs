/*
 * Drives the maze window through a simulated player and checks the map, the open windows and the
 * painted picture. Most tests open a place with Enter, which puts it into the world and starts its
 * maze; that fills DiscoverMap.Instance, on which Map and Put depend, so neither works before a
 * maze is open. Put then plants contents in a cell beside the player, keys or clicks act on it,
 * and waits give the window time to respond before the asserts. A few tests go round the window
 * and call the generator, the painter or a dialog directly.
 */
using Canglan.Game.Exploration;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.Missions;
using Canglan.Game.Tests.GameFlow;
using Canglan.Game.World;
using Canglan.Play;
using Canglan.Stage.Controls;
using Canglan.Stage.Input;
using SkiaSharp;

namespace Canglan.Game.Tests.Exploration;

public class MazeWindowTests : HudScene
{
    /// <summary>
    /// Looked up again at each use, because entering another maze replaces the instance and leaving
    /// one sets it to null.
    /// </summary>
    static DiscoverMap Map => DiscoverMap.Instance!;

    [Fact]
    public void ALifeFindsOpensTakesAndLeaves()
    {
        Life.playerCharacter.AddItem(ItemJsonUseHandler.HuoZheZiId, 2);
        Life.playerCharacter.AddItem(ItemJsonUseHandler.TiShenChaId, 1);
        var place = Enter();
        Player.Wait(0.1);
        Player.Press(Key.D1);
        Player.Press(Key.D1);       // a doubled press lights one torch
        Player.Press(Key.D2);
        // Two were stocked, so one left proves that the second D1 used nothing up; a second use
        // would leave 0.
        Assert.Equal((1, 90), (Life.playerCharacter.GetItemCount(ItemJsonUseHandler.HuoZheZiId), Map.CurrentAmount));
        Put(cell => cell.SetLockInternal(40, secret: true));
        // Put searches anew for each call and takes only cells that are empty and hold no chest,
        // so a cell marked here is passed over by later calls.
        Put(cell => (cell.isChest, cell.ra) = (true, Rarity.SiPin));
        Player.Wait(2);
        Picture("DiscoverMap");

        Player.Click("锁");
        Player.Wait(0.3);
        Player.Click("撬锁");
        Player.Wait(0.3);
        Picture("LockPickWindow-maze");
        Player.Press(Key.Escape);
        Player.Wait(0.5);
        Player.Press(Key.Escape);       // leaving takes a click
        Player.Wait(0.5);
        // Two Escapes have been sent by now, one for the lock window and one with only the maze
        // left, and the maze must still be open.
        Assert.True(DiscoverMapWindow.I.IsActive);

        Player.Click("离开奇遇");
        Player.Wait(0.5);
        Picture("DiscoverMap-leave");
        Player.Click("离开");
        Player.Wait(0.5);
        Player.Press(Key.Space);
        Player.Wait(0.5);
        Player.Click("关闭");
        Player.Wait(0.5);
        // Leaving has to undo all that entering did: the window closes, the place is taken out of
        // the world and the static instance is cleared.
        Assert.False(DiscoverMapWindow.I.IsActive);
        Assert.DoesNotContain(place, Life.worldData.allAdventures);
        Assert.Null(DiscoverMap.Instance);
    }

    [Fact]
    public void AKeyStepsOntoTheNextCellAndIntoNoWall()
    {
        Enter();
        Player.Wait(0.1);
        // Put fails when no empty cell lies beside the player, so this also makes sure that there
        // is somewhere to step. The values keep the step plain, with no reward or chest in the
        // way.
        Put(cell => (cell.currentType, cell.ra, cell.isChest) = (CellType.None, default, false));
        var (start, energy) = (Map.currentPlayerCell.pos, Map.CurrentAmount);
        // Which sides are walls differs from maze to maze, so the directions are tried until one
        // moves the player. Energy may fall by exactly 1 in all: if Left is a wall and Right is
        // open, two keys are pressed but only one step is paid for.
        foreach (var key in new[] { Key.Left, Key.Right, Key.Up, Key.Down })
        {
            Player.Press(key);
            Player.Wait(0.5);
            if (Map.currentPlayerCell.pos != start) break;
        }
        Assert.Equal((1, energy - 1), (Loc.Dictence(start, Map.currentPlayerCell.pos), Map.CurrentAmount));
    }

    [Fact]
    public void EveryMazeIsAPlaceOfItsOwn()
    {
        // Goes through the configured mazes, so a newly added id needs both of its sprites, the
        // plain one and the one ending in 地, before this passes.
        foreach (var id in AdventureAssetMgr.Instance.discoverDic.Keys)
        {
            Assert.NotNull(SpriteMgr.GetSprite($"maze_{id}"));
            Assert.NotNull(SpriteMgr.GetSprite($"maze_{id}_地"));
            Enter(id);
            Player.Wait(0.1);
            foreach (var cell in Map.Context.Map) cell.RevealByLight();
            Player.Wait(2.5);
            Picture($"DiscoverMap-{id}");
        }
    }

    [Fact]
    public void ThePaintedGroundGivesNothingAway()
    {
        Enter();
        // ToArray fixes the set while the cells are still hidden, so that both loops below work on
        // the same cells whatever happens to their state.
        var (here, unseen) = (Map.currentPlayerCell.pos, Map.Context.Map.Where(cell => cell.current == Statu.Locked).ToArray());
        var before = Look();
        // Swaps wall and floor under the cover: a Block becomes None and anything else becomes
        // Block. If Look stays equal, it can't depend on what a hidden cell holds.
        foreach (var cell in unseen) cell.currentType = cell.currentType == CellType.Block ? CellType.None : CellType.Block;
        Assert.Equal(before, Look());
        foreach (var cell in unseen) cell.RevealByLight();
        // The counterpart of the check above. The look must change once the same cells are seen,
        // which shows that the piece does cover some of them and that the equality meant
        // something.
        Assert.NotEqual(before, Look());

        // Builds a new piece for each call, so the map is read afresh. Its corner lies two cells
        // left of and two above the player, which keeps the player's surroundings inside it.
        int Look() => new MazePiece(Map.Context, new(here.x - 2, here.y + 2), 0, 0).Look;
    }

    /// <summary>
    /// The place looked at is one column past the right edge, at y 5, and touches the edge cells at
    /// y 4, 5 and 6. Lighting two of them leaves y 6 unseen and no wall may show; lighting the
    /// third brings the wall out.
    /// </summary>
    [Theory]
    [InlineData(2, false)]
    [InlineData(3, true)]
    public void AMazeEndsInAWallOnceAllBesideItsEdgeIsSeen(int seen, bool isWall)
    {
        var maze = DiscoverMapGenerator.GenerateMap(new() { mapSizeX = 1, mapSizeY = 6, minDistarnce = 50 });
        // Positions are taken from the generated maze's own XSize and not from the settings passed
        // in.
        var (beyond, corner) = (new Loc(maze.XSize, 5), new Loc(maze.XSize - 2, 6));
        for (var i = 0; i < seen; i++) maze[new(beyond.x - 1, beyond.y - 1 + i)]!.RevealByLight();

        using var sheet = new SKBitmap(MazePicture.Columns, MazePicture.Rows);
        sheet.Erase(SKColors.Lime, SKRectI.Create(MazePicture.Columns, MazePicture.Things));
        sheet.Erase(SKColors.Red, new(0, MazePicture.Tops, MazePicture.Columns, MazePicture.Rows));
        using var picture = SKImage.FromBitmap(sheet);
        const float Side = CellDiscoverUI.Side;
        using var painted = new SKBitmap((int)Side * MazePiece.Cells, (int)Side * MazePiece.Cells);
        // The canvas is disposed before the bitmap is read, so the drawing is finished by then.
        using (var canvas = new SKCanvas(painted)) new MazePiece(maze, corner, 0, 0).Paint(canvas, picture, 1);

        // Reads the middle of the cell. Map y grows upwards and picture y downwards, hence the
        // turned subtraction: the cell is 2 right of and 1 below the corner, which gives 2.5 and
        // 1.5 sides.
        var place = painted.GetPixel((int)(Side * (beyond.x - corner.x + 0.5f)), (int)(Side * (corner.y - beyond.y + 0.5f)));
        Assert.Equal(isWall, place.Red > place.Green);
    }

    [Fact]
    public void LitCellsSayItForOneAnother()
    {
        Enter();
        foreach (var cell in Map.Context.Map) cell.RevealByLight();
        Player.Wait(0.1);
        // Cell controls are named "x_y" after their position, which lets Says find the words of a
        // map cell. Single also demands exactly one text in each cell.
        var words = Host.Root.Subtree().OfType<CellDiscoverUI>()
            .ToDictionary(cell => cell.Name, cell => cell.Children.OfType<Text>().Single().Content);
        var lit = Map.Context.Map.Where(cell => cell is { current: Statu.Known, currentType: CellType.None, isChest: false }).ToArray();
        // At least one lit cell carries the word and at most half do, rounded down, so 9 lit cells
        // allow 4.
        Assert.InRange(lit.Count(Says), 1, lit.Length / 2);
        // Few words must still be enough: each lit cell needs one that says it no more than one
        // step away, diagonals included. A cell that says it counts for itself.
        Assert.All(lit, cell => Assert.Contains(lit, near =>
            Says(near) && Math.Abs(near.pos.x - cell.pos.x) <= 1 && Math.Abs(near.pos.y - cell.pos.y) <= 1));

        bool Says(CellDiscover cell) => words[$"{cell.pos.x}_{cell.pos.y}"] == "亮";
    }

    /// <summary>
    /// The last column tells whether the maze is still open after the click. "满载而归" ends it at
    /// once, while "离开奇遇" only leads to a further question, as the first test shows.
    /// </summary>
    [Theory]
    [InlineData(CellType.Great, "满载而归", false)]
    [InlineData(CellType.RandomFix, "离开奇遇", true)]
    public void QuestionsWantAnAnswer(CellType what, string wayOut, bool isThere)
    {
        Enter();
        Player.Wait(0.1);
        Put(cell => (cell.currentType, cell.ra) = (what, what == CellType.Great ? Rarity.Yipin : Rarity.Qipin));
        Player.Wait(0.1);
        var next = Map.Context.Map.First(cell => cell.current == Statu.Discover && cell.currentType == what);
        Player.Click($"{next.pos.x}_{next.pos.y}");
        Player.Wait(0.5);
        if (what == CellType.Great) Player.Press(Key.Space);
        Player.Wait(0.5);
        Picture($"DiscoverMap-{what}");
        Player.Press(Key.Escape);
        Player.Wait(0.5);
        // Escape must not dismiss the question; only an answer may.
        Assert.True(SelectFuntionWindow.I.IsActive);
        Player.Press(Key.D1);
        Player.Press(Key.D1);       // a doubled key lights no torch
        Player.Wait(0.5);
        Picture($"DiscoverMap-{what}-after");
        Assert.False(WarningWindow.I.IsActive);
        Assert.True(SelectFuntionWindow.I.ExitButtonVisible);
        Player.Click(wayOut);
        Player.Wait(0.5);
        Assert.Equal(isThere, DiscoverMapWindow.I.IsActive);
    }

    /// <summary>
    /// Runs a camp mission from acceptance to the point of reporting. The player is made far too
    /// strong to lose, so that the result hangs on the mission's course and not on luck in a fight.
    /// </summary>
    [Theory]
    [InlineData(CampMissionType.Raid)]
    [InlineData(CampMissionType.Infiltrate)]
    public void ATownsCampIsTakenAndReported(CampMissionType type)
    {
        var player = Life.playerCharacter;
        player.Statu.self = player.Statu.self with { gengu = 9000, qili = 9000, congHui = 9000, lingMin = 9000 };
        player.LearnGongFa(GongFaGenerate.Instance.GetWuGong((int)Rarity.Yipin, "拳法", 10));
        player.Refresh();
        var mission = MissionMgr.GenerateCampMission(Life.currentPos, 6, type);
        Life.currentMissions.Add(mission);
        mission.OnAcectp();
        // Accepting the mission is what puts the camp into the world, and exactly one may appear.
        var camp = Assert.Single(Life.worldData.allAdventures.OfType<CampQiYuData>());
        camp.OnClickEnter!();
        Player.Wait(0.5);
        Player.PlayMaze();

        Assert.True(mission.IsReadyToReport());
        Assert.DoesNotContain(camp, Life.worldData.allAdventures);
        Assert.True(player.liLian > 0);
    }

    [Fact]
    public void ACampShowsWhatTheGuardsSuspect()
    {
        Life.playerCharacter.Statu.currrentHpRate = 0.4f;
        // Works out the health points from the rate set just before, so the order of these two
        // lines matters.
        Life.playerCharacter.Statu.SetHpWithRate();
        Life.playerCharacter.AddItem("菜肴_1", 3);
        var data = DiscoverData.ForCamp("营地", "", CampMissionType.Raid, "江湖新秀");
        var camp = new CampQiYuData { sncCode = "camp", runtimeDiscoverData = data, roundLeft = 9 };
        camp.OnClickEnter!();
        Player.Wait(2);
        Player.Click("食用菜肴");
        Player.Wait(0.5);
        Picture("DiscoverMap-camp-food");
        Player.Press(Key.Escape);
        foreach (var cell in Map.Context.Map) cell.RevealByLight();
        Player.Wait(0.5);
        Picture("DiscoverMap-camp");
    }

    [Fact]
    public void FortyFindsHaveRoom()
    {
        // Items and rewards alternate to mix both kinds of entry. Amounts run up to 39 and rewards
        // up to 48126 (1234 * 39), so long numbers are laid out too.
        ViewData[] found = [.. Enumerable.Range(0, 40).Select(i => i % 2 == 0
            ? new ViewData(new ItemByAmount { id = "菜肴_1", amount = i + 1 }, "物品")
            : new(new DiscoverRewardViewData("历练", 1234 * i, SpriteMgr.GetSprite("奇遇奖励_历练"), Rarity.SiPin), "奇遇奖励"))];
        bool? isLeaving = null;
        // Started as a flow and not awaited here, because Ask finishes only after the click below.
        // Until then isLeaving stays null, which the final assert would reject as well.
        Session.I.Flows.Start(async () => isLeaving = await DiscoverReward.I.Ask("大奖已得", found));
        Player.Wait(1);
        Picture("DiscoverReward");
        Player.Click("满载而归");
        Player.Wait(0.5);
        Assert.True(isLeaving);
    }

    [Theory]
    [InlineData(3, "本月时间已经不足探索此处")]
    [InlineData(4.5f, null)]
    public void APreviewLeadsStraightIn(float days, string? refusal)
    {
        Life.currentRoundLeft = days;
        DiscoveryView.I.Show(new() { discoverID = "QiYu_1", roundLeft = 7 });
        Player.Wait(0.5);
        Picture("DiscoveryView");
        Player.Click("开始探索");
        Player.Wait(0.5);
        Assert.Equal(refusal == null, DiscoverMapWindow.I.IsActive);
        if (refusal != null) Assert.Contains(refusal, Player.Look());
        // Looking at the place and opening it costs no days, whether entry is granted or refused.
        Assert.Equal(days, Life.currentRoundLeft);
    }

    [Theory]
    [InlineData("没有了", 8, "奇遇配置缺失，无法进入。")]
    [InlineData("camp", 8, "营地奇遇数据缺失，无法进入。")]
    [InlineData("camp", 0, "奇遇地图配置异常，无法开始探索。")]
    public void APlaceWithoutAMazeSaysSo(string id, int size, string message)
    {
        // In the camp rows size only picks the case: 8 leaves the maze data out altogether, 0
        // gives data with a width of zero. The first row never reads it and fails on its unknown
        // id.
        QiYuData place = id != "camp" ? new QiYuData { discoverID = id }
            : new CampQiYuData { runtimeDiscoverData = size > 0 ? null : new() { mapSizeX = size } };
        place.OnClickEnter!();
        Player.Wait(0.5);
        Assert.Contains(message, Player.Look());
        Player.Click("确认");
        Player.Wait(0.5);
        // The history key has to work again, which shows that the refused entry doesn't go on
        // holding the player's input.
        Player.Press(Key.H);
        Player.Wait(0.5);
        Assert.True(HistoryWindow.I.IsActive);
    }

    /// <summary>
    /// Adds the place to the world before opening it, so that leaving can be checked by its
    /// absence. It doesn't wait; callers do so before they touch the window.
    /// </summary>
    static QiYuData Enter(string id = "QiYu_2")
    {
        var place = new QiYuData
        {
            advType = InteractionData.TYPE_QIYU, sncCode = "maze", discoverID = id, currentPos = Life.currentPos, roundLeft = 9,
        };
        Life.worldData.AddAdventure(place);
        place.OnClickEnter!();
        return place;
    }

    /// <summary>Puts something beside the player, where nothing stands yet.</summary>
    static void Put(Action<CellDiscover> put) =>
        put(Map.Context.Map.First(cell => cell is { current: Statu.Discover, currentType: CellType.None, isChest: false }));
}

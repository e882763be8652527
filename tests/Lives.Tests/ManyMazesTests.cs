/*
 * Sends a random player through a thousand mazes in one session and checks after each that nothing
 * has piled up. PlaceFor builds the place, its click handler opens the maze, and Wander acts until
 * the window closes. All mazes share one life, so whatever a maze leaves behind would show in a
 * later check.
 */
using Canglan.Game.Exploration;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.World;
using Canglan.Stage.Input;
using SkiaSharp;

namespace Canglan.Lives.Tests;

/// Somebody clicks and types at random in a thousand mazes, and wants to leave each of them sooner or later.
public class ManyMazesTests : HudScene
{
    const int Mazes = 1000, CampEvery = 100, Patience = 20, MostClicks = 600;

    static readonly Key[] keys = [Key.Escape, Key.Space, Key.Enter, Key.D1, Key.D2, Key.D3, Key.F, Key.R];

    [Fact]
    public void EveryMazeEndsAndLeavesNothingBehind()
    {
        var player = Life.playerCharacter;
        player.Statu.self = player.Statu.self with { gengu = 9000, qili = 9000, congHui = 9000, lingMin = 9000 };
        player.LearnGongFa(GongFaGenerate.Instance.GetWuGong((int)Rarity.Yipin, "拳法", 10));
        player.Refresh();
        // The number of running flows before the first maze; a flow that outlives its maze would
        // raise it.
        var flows = Session.I.Flows.Count;
        Assert.True(SelectFuntionWindow.I.ExitButtonVisible);
        for (var i = 0; i < Mazes; i++)
        {
            // The bag is reset each time, so that finds from earlier mazes don't add up.
            player.itemByCount.Clear();
            player.AddItem(ItemJsonUseHandler.TiShenChaId, 2);
            var place = PlaceFor(i);
            Life.worldData.AddAdventure(place);
            place.OnClickEnter!();
            Player.Wait(0.05);
            Assert.True(DiscoverMapWindow.I.IsActive);
            Wander();

            Assert.Null(DiscoverMap.Instance);
            // A camp stays on the map after a visit, while other places must be gone.
            Assert.Equal(place is CampQiYuData, Life.worldData.allAdventures.Contains(place));
            Assert.Equal(flows, Session.I.Flows.Count);
            Assert.True(SelectFuntionWindow.I.ExitButtonVisible, $"{i} {place.discoverID}");
            // Takes away the camp that the visit left standing.
            Life.worldData.RemoveAdv(place);
        }
        // After the last maze the keyboard must still reach the main screen.
        Player.Press(Key.H);
        Player.Wait(0.5);
        Assert.True(HistoryWindow.I.IsActive, Player.Look());
    }

    QiYuData PlaceFor(int i)
    {
        // Matters for camps alone, which come at each multiple of 100: maze 0 gets purpose 1, maze
        // 100 purpose 2, maze 200 purpose 1 again.
        var purpose = (CampMissionType)(1 + i / CampEvery % 2);
        var place = i % CampEvery > 0 ? new QiYuData { discoverID = $"QiYu_{i % 7}" }
            : new CampQiYuData { runtimeDiscoverData = DiscoverData.ForCamp("营地", "", purpose, "习武布衣") };
        (place.advType, place.sncCode, place.currentPos, place.roundLeft) = (InteractionData.TYPE_QIYU, $"maze{i}", new(40, 20), 9);
        return place;
    }

    void Wander()
    {
        for (var clicks = 0; DiscoverMapWindow.I.IsActive; clicks++)
        {
            Assert.True(clicks < MostClicks, $"There is no way out:\n{Player.Look()}");
            // From the 22nd round on a way out is tried first; a successful click skips the random
            // act but still counts towards the limit.
            if (clicks > Patience && (Player.TryClick("离开") || Player.TryClick("离开奇遇"))) continue;
            // Two of the four numbers fall to the default, so half of the acts are steps on the
            // map.
            switch (Host.Random.Next(4))
            {
                case 0: Player.ClickAt(new(Host.Random.Next(1920), Host.Random.Next(1080))); break;
                case 1: Player.Press(keys[Host.Random.Next(keys.Length)]); break;
                default: Step(twice: Host.Random.Next(3) == 0); break;
            }
            Player.Wait(0.05);
        }
    }

    void Step(bool twice)
    {
        // Keeps the cells whose centre really receives a click; one that lies under another
        // control or outside the view drops out.
        SKPoint[] near = [.. DiscoverMapWindow.I.Subtree().OfType<CellDiscoverUI>().Where(cell => cell.IsEnabled)
            .Select(cell => cell.ScreenBounds()).Select(place => new SKPoint(place.MidX, place.MidY))
            .Where(place => Host.Input.ControlAt(place) is CellDiscoverUI)];
        if (near.Length == 0) return;
        var cell = near[Host.Random.Next(near.Length)];
        Player.ClickAt(cell);
        if (twice) Player.ClickAt(cell);
    }
}

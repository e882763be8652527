using Canglan.Game.Characters;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Interaction;
using Canglan.Game.Items;
using Canglan.Game.Missions;
using Canglan.Game.Npc;
using Canglan.Game.Online;
using Canglan.Game.World;
using Canglan.Stage;

namespace Canglan.Game.Tests.GameFlow;

public class HudTests : WindowTest
{
    readonly GameData game;

    public HudTests()
    {
        game = GameData.I = new() { roundCount = 30, currentRoundLeft = 22.4f, currentPos = new(32, 23) };
        game.Init();
        var player = game.playerCharacter;
        (player.cNamhe, player.iconID, player.characterId, player.money) = ("沈清和", "女_07", Character.CHRARCTER_ID, 1286);
        player.Refresh();
        player.statu.FirstInitHp();
        var scene = new GameScene();
        foreach (var window in scene.Subtree().OfType<WindowUI>().ToArray()) window.WindowInit();
        Host.Scenes.Add(scene);
        foreach (var seen in Loc.GetRoundLoc(game.currentPos, 14)) WarFogManager.Instance.Show(seen);
        PlayerManager.Instance.playerSign.Position = WorldMap.ToPos(game.currentPos);
        CameraControl.Instance.OnDragEnd();
        Player.Wait(1);
    }

    [Fact]
    public void Everything()
    {
        Put<LocalCharacterWindow>();
        Put<CityWindow>();
        Put<GatherWindow>();
        var player = game.playerCharacter;
        player.shangBingRate.Add(BodyPart.ZuoTui, 0.3f);
        player.shangBingRate.Add(BodyPart.Fei, 0.12f);
        player.statu.currrentHpRate = 0.78f;
        player.Refresh();
        player.weight = 999;
        player.currentEffect = Character.WuXingEffect.Jian;
        player.lastWuXue = 150;
        game.characterEvent.badFrame = 12.7f;
        PlayerManager.Instance.currentCellCharacter = [new(), new(), new()];
        NetWorkPlyaerMgr.I.UpdateAdsCoin(3);
        var mission = new CarrireMissionData { missionName = "寒江信使", targetLoc = new(38, 25), sncCode = "m", exsitTime = 3 };
        game.currentMissions.Add(mission);
        game.currentTrack = mission;
        game.worldData.AddAdventure(new QiYuData { currentPos = game.currentPos, roundLeft = 3, discoverID = "x" });
        AdventureSignManager.Instance.Refresh();
        Player.Wait(3);
        Picture("MainUI");
        game.currentRoundLeft = 7;
        PlayerControl.Instance.TryPreviewPathToTarget(new(37, 25));
        Player.Wait(5);
        Picture("MainUI-night");
        foreach (var (w, h, name) in new[] { (1280, 720, "small"), (1024, 768, "4-3"), (2560, 1080, "21-9") })
        {
            Host.Screen.Resize(w, h);
            game.currentRoundLeft = 20;
            Player.Wait(5);
            Picture("MainUI-" + name);
        }
    }
}

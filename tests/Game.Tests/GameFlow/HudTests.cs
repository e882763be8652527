using Canglan.Game.Characters;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.World;
using Canglan.Stage;

namespace Canglan.Game.Tests.GameFlow;

public class HudTests : WindowTest
{
    public HudTests()
    {
        GameData.I = new() { roundCount = 30, currentRoundLeft = 22.4f, currentPos = new(32, 23) };
        GameData.I.Init();
        var player = GameData.Player;
        (player.cNamhe, player.iconID, player.characterId, player.money) = ("沈清和", "女_07", Character.CHRARCTER_ID, 1286);
        player.statu.FirstInitHp();
        player.Refresh();
        var scene = new GameScene();
        foreach (var window in scene.Subtree().OfType<WindowUI>().ToArray()) window.WindowInit();
        Host.Scenes.Add(scene);
        foreach (var seen in Loc.GetRoundLoc(GameData.I.currentPos, 14)) WarFogManager.Instance.Show(seen);
        PlayerManager.Instance.playerSign.Position = WorldMap.ToPos(GameData.I.currentPos);
        Player.Wait(3);
    }

    [Fact]
    public void Day()
    {
        Picture("MainUI");
    }
}

/*
 * Prepares the state that the display tests count from: round 30, 22.4 days left and thus daytime,
 * no missions, and a place two cells east of the town gate. The display's scenes are added first,
 * then the windows, and the player is placed last. Changing these numbers breaks expectations in
 * derived tests.
 */
using Canglan.Game.GameFlow;
using Canglan.Game.Law;
using Canglan.Game.Tests.World;

namespace Canglan.Game.Tests.GameFlow;

/// <summary>The map with its whole display, in the third year of a life, beside a town.</summary>
public abstract class HudScene : MapScene
{
    protected HudScene()
    {
        (Life.roundCount, Life.currentRoundLeft) = (30, 22.4f);
        var player = Life.playerCharacter;
        (player.cNamhe, player.iconID, player.money) = ("沈清和", "女_07", 1286);
        player.Refresh();
        player.statu.FirstInitHp();
        Host.Scenes.Add(new PlayerPrisonWindow());
        Host.Scenes.Add(new MainUI());
        Host.Scenes.Add(new DayMgr());
        Host.Scenes.Add(new EnterTitle());
        Host.Scenes.Add(new NewRoundMaskUI());
        Host.Scenes.Add(new WorldBigThingUI());
        PutAllWindows();
        StandOn(new(32, 23));
    }

    protected static GameData Life => GameData.I;
}

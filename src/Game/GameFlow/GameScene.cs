using Canglan.Stage.Controls;

namespace Canglan.Game.GameFlow;

/// <summary>Everything on the stage while a life is played, from the back to the front: the land, what lies over it, the windows.</summary>
public sealed class GameScene : Panel
{
    public GameScene()
    {
        Fill();
        this.With(
            new PlayerManager(),
            new AduioMgr(),
            new WorldMap(),
            new WarFogManager(),
            new WorldUiManager(),
            new AdventureSignManager(),
            new CameraControl(),
            new PlayerControl(),
            new MiniMap(),
            new StartingWindow(),
            new Interaction.TalkMgr(),
            new PreviewPanel(),
            new RewardPanel(),
            new SelectFuntionWindow(),
            new FuntionWindows(),
            new HelpMgr(),
            new StatuCanvas(),
            new MessageUI(),
            new WarningWindow(),
            new LoadingWindow());
    }
}

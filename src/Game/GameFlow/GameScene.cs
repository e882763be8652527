/*
 * Composes the scene in which a life is played, as one flat list of children without logic of its
 * own. Game.Boot registers a factory that makes a new GameScene and calls WindowInit on each
 * WindowUI in its subtree before handing it on. The order of the list therefore settles two
 * things: what covers what, and what already exists when DataManager begins the life.
 */
using Canglan.Stage.Controls;

namespace Canglan.Game.GameFlow;

/// <summary>The stage while a life is played, from the back to the front: the land, what lies over it, the windows.</summary>
public sealed class GameScene : Panel
{
    public GameScene()
    {
        Fill();
        // Later entries lie over earlier ones: WarningWindow comes after MessageUI, so a warning
        // covers a message, and LoadingWindow covers both. A new window goes where it should lie
        // in this order, but before DataManager, or the life would begin without it.
        this.With(
            new PlayerManager(),
            new AduioMgr(),
            new WorldMap(),
            new WarFogManager(),
            new WorldUiManager(),
            new AdventureSignManager(),
            new MainUI(),
            new CameraControl(),
            new PlayerControl(),
            new DayMgr(),
            new EnterTitle(),
            new NewRoundMaskUI(),
            new InteractionViewUI(),
            new CloudMgr(),
            new MiniMap(),
            new HistoryWindow(),
            new SettingPanel(),
            new MenuWindow(),
            new StartingWindow(),
            new Interaction.TalkMgr(),
            new CharacterInfoViewUI(),
            new CharacterStatuDetial(),
            new ShangBingDetial(),
            new HealWindow(),
            new WuXingWindow(),
            new WuXueView(),
            new AdventureWindow(),
            new AdventureReward(),
            new FightScreen(),
            new BeforeCombatWindow(),
            new CombatResultWindow(),
            new CombatDeitalWindow(),
            new CityWindow(),
            new CityTravelWindow(),
            new LocalRankWindow(),
            new PrisonWindow(),
            new LockPickWindow(),
            new EquipmentDetial(),
            new ItemDetial(),
            new MiJiDetial(),
            new WoGongDetial(),
            new AllKnowlagyWindow(),
            new BookWindow(),
            new DianJiDetial(),
            new BookDetial(),
            new LearnedMijiMask(),
            new ItemRootUI(),
            new PreviewPanel(),
            new RewardPanel(),
            new SelectFuntionWindow(),
            new FuntionWindows(),
            new HelpMgr(),
            new StatuCanvas(),
            new WorldBigThingUI(),
            new MessageUI(),
            new WarningWindow(),
            new LoadingWindow(),
            new DataManager());   // begins the life, so the rest is there before it
    }
}

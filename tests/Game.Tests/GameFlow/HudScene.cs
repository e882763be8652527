using Canglan.Game.Characters;
using Canglan.Game.Exploration;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.Tests.World;
using Canglan.Game.World;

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
        Host.Scenes.Add(new MainUI());
        Host.Scenes.Add(new DayMgr());
        Host.Scenes.Add(new EnterTitle());
        Host.Scenes.Add(new NewRoundMaskUI());
        Host.Scenes.Add(new WorldBigThingUI());
        Put<LoadingWindow>();
        Put<InteractionViewUI>();
        Put<MiniMap>();
        Put<HistoryWindow>();
        Put<SettingPanel>();
        Put<MenuWindow>();
        Put<HelpMgr>();
        Put<CharacterInfoViewUI>();
        Put<CharacterStatuDetial>();
        Put<ShangBingDetial>();
        Put<HealWindow>();
        Put<WuXingWindow>();
        Put<WuXueView>();
        Put<EquipmentDetial>();
        Put<ItemDetial>();
        Put<MiJiDetial>();
        Put<WoGongDetial>();
        Put<BookDetial>();
        Put<StatuCanvas>();
        Put<FuntionWindows>();
        Put<AllKnowlagyWindow>();
        Put<BookWindow>();
        Put<DianJiDetial>();
        Put<LearnedMijiMask>();
        StandOn(new(32, 23));
    }

    protected static GameData Life => GameData.I;
}

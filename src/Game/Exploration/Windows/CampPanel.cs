/*
 * Shows health, suspicion and danger of a camp maze, a text and a bar for each, above two buttons
 * for food. DiscoverMapWindow calls Refresh from its Update while the maze is a camp. No values
 * are kept between calls: they are read anew from the player and the map.
 */
namespace Canglan.Game.Exploration;

/// <summary>How well the player is in a camp, what the guards suspect, and how often they have come.</summary>
public sealed class CampPanel : Sheet
{
    readonly Text hp = new("", TextStyle.Lead), suspicion = new("", TextStyle.Lead), danger = new("", TextStyle.Lead);
    readonly Bar hpBar = new(Palette.Cinnabar), suspicionBar = new(Palette.BurntInk), dangerBar = new(Palette.Ochre);
    readonly PushButton recoverAll = new("补满气血", Dishes.FillUp) { Shortcut = Key.R };
    readonly PushButton useFood = new("食用菜肴", Dishes.ChooseInCamp) { Shortcut = Key.F };

    public CampPanel()
    {
        (Padding, Gap) = (new(28, 24, 28, 28), 6);
        this.With(hp, hpBar, suspicion, suspicionBar, danger, dangerBar,
            new Column { Gap = 22, Padding = new(0, 12, 0, 0) }.With(recoverAll, useFood));
    }

    public void Refresh(DiscoverMap map)
    {
        var statu = GameData.Player.Statu;
        hp.Content = $"气血{statu.currentHp}/{Math.Max(1, statu.hpLimit)}";
        suspicion.Content = $"可疑度 <b>{map.currentSuspicion}/{DiscoverMap.SuspicionThreshold}</b>";
        danger.Content = $"危险值 <b>{map.campDangerValue}/{DiscoverMap.CampDangerMax}</b>";
        hpBar.Value = Math.Clamp(statu.currrentHpRate, 0, 1);
        // The cast keeps the fraction: 30 of 120 gives 0.25, where whole numbers would divide to
        // 0.
        suspicionBar.Value = (float)map.currentSuspicion / DiscoverMap.SuspicionThreshold;
        dangerBar.Value = (float)map.campDangerValue / DiscoverMap.CampDangerMax;
        // Both buttons go dark at full health or without a dish.
        recoverAll.Enabled = useFood.Enabled = statu.currrentHpRate < 1 && Dishes.HasAny;
    }
}

/*
 * Shows date, place and remaining days beside the day and night fan. MainUI calls Refresh on each
 * update while its panel is shown, so the texts follow the state without events.
 */
namespace Canglan.Game.GameFlow;

/// <summary>When and where: the month, the region, and the days that are left beside their fan.</summary>
public sealed class MonthPanel : Row
{
    static readonly TextStyle
        date = new(50, Palette.BurntInk, 1.15f) { IsBrushed = true, HasHalo = true },
        days = new(42, Palette.Grades[^1], 1) { IsBold = true, HasHalo = true },
        words = new(23, Palette.BurntInk, 1.35f) { HasHalo = true };

    readonly Text currentTime = new("", date), currentArea = new("", words), currentTimeLeft = new("", days);

    public MonthPanel()
    {
        (Gap, Across) = (24, Align.Start);
        (TakesPointer, Tooltip) = (true, "走路做事都要花日子。日子用完，便要过月。");
        this.With(
            new Column { Across = Align.End }.With(
                currentTime, currentArea, new Row { Gap = 8 }.With(new Text("余", words), currentTimeLeft, new Text("天", words))),
            new DayNightUIMgr());
    }

    public void Refresh()
    {
        var player = PlayerManager.Instance;
        var town = player.GetCurrentCityName;
        currentTime.Content = GameData.CurrentTimeText;
        // Outside a town the name is empty, and the dash goes with it.
        currentArea.Content = $"当前:{Localization.GetStr(player.currentCell.areaName)}{(town == "" ? "" : $"-{town}")}";

        var left = $"{player.RoundLefe:0}";
        // Compares the rounded text, not the number: from 7.4 to 7.2 both read 7 and nothing
        // jumps. Whatever must be refreshed each time belongs above this return.
        if (left == currentTimeLeft.Content) return;
        currentTimeLeft.Content = left;
        currentTimeLeft.PunchScale(by: 0.2f, seconds: 0.2);
    }
}

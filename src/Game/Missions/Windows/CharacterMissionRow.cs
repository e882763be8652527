/*
 * Lays out one errand on a straight sheet (tilt 0) and hands the click to the caller's accept,
 * which does the taking on and the removal.
 */
namespace Canglan.Game.Missions;

/// <summary>An errand as a person tells of it. A click takes it on.</summary>
public sealed class CharacterMissionRow : Notice
{
    /// <summary>
    /// As wide as the right-hand panel of CharacterMissionWindow, where the rows are stacked; the
    /// description's 740 leaves room for the seal at the lower right.
    /// </summary>
    static readonly SKSize Paper = new(1010, 196);

    public CharacterMissionRow(CharacterMission mission, Func<Task> accept) : base(Paper, 0)
    {
        Flow = accept;
        var renQing = new Seal("人情", 56, Palette.Malachite) { Right = 28, Bottom = 18 };
        renQing.SetActive(mission.HasRenQing());
        Add(new Panel { Grow = 1, Height = Paper.Height }.With(
            new Row { Left = 38, Top = 24, Gap = 22 }.With(
                new Text(mission.GetName(), TextStyle.Title with { Size = 44 }),
                new Text(mission.GetSubdes(), TextStyle.Button) { MaxLines = 1 }),
            new Text(mission.GetDes(), TextStyle.Body with { Size = 23 }) { Left = 38, Top = 80, Width = 740, MaxLines = 3 },
            new Text($"奖励 {mission.GetReward()}", TextStyle.Button) { Right = 34, Top = 30, Along = Align.End },
            renQing));
    }
}

/*
 * Shows the ranked fighters side by side before a street of the current town. The cells are made
 * once, one for each rank up to RankLimit; Show fills them by index and opens the window last,
 * when all is in place.
 */
namespace Canglan.Game.World;

/// <summary>The eight best fighters of the world, on a wall of a town.</summary>
public sealed class LocalRankWindow : WindowInstance<LocalRankWindow>, IShowsTown
{
    readonly List<RankCharacterCell> rankCharacterCells =
        [.. Enumerable.Range(0, CharacterMgrRegistry.RankLimit).Select(index => new RankCharacterCell(index))];

    readonly Backdrop street = new("town-day", 0.56f);

    public LocalRankWindow()
    {
        exitButton = new CloseButton { Right = 56, Top = 40 };
        this.With(street, new Panel { Left = 0, Right = 0, Height = 1080 }.With(
            new Text("江湖排行", TextStyle.Title with { Size = 72 }) { Top = 26 },
            new Beam { Top = 146, Width = 1860, Height = 22 },
            new Row { Top = 208, Gap = 36, Across = Align.Start }.With([.. rankCharacterCells]),
            exitButton));
    }

    public void Show()
    {
        // Reads the town from CityWindow, so one has to be current there before Show is called.
        street.Picture = CityWindow.Street(CityWindow.I.current.cityId);
        for (var i = 0; i < rankCharacterCells.Count; i++)
            rankCharacterCells[i].Show(CharacterMgr.Instance.GetRankCharacterByIndex(i));
        Open();
    }
}

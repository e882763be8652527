/*
 * Offers the towns for travel on a small map, with one button for each city in the map data.
 * Opening the window sets which buttons can be seen, flags the town nearest to the followed goal
 * and hides the details. A click on a button stores selectedCityId and fills the details, and the
 * start button hands that id to CityWindow, which asks for the fare and makes the journey. The
 * start is CityWindow's current place, so that must be set before this window opens.
 */
namespace Canglan.Game.World;

/// <summary>The post station: on the map the player chooses among known towns, and sees what the way costs.</summary>
public sealed class CityTravelWindow : WindowInstance<CityTravelWindow>, IShowsTown
{
    const float MapWidth = 1716, Silk = 40, Edge = 14;

    readonly Backdrop street = new("town-day", 0.62f);
    readonly Overview miniMap = new(MapWidth);
    readonly List<CityTravelBtn> buttons;
    readonly FollowSign targetSign = new();
    readonly Sheet detialPanel = new() { Top = 764, Width = 800, Height = 292, Padding = 24 };
    readonly Picture chatu = new((Sprite?)null) { Fit = PictureFit.Cover };
    readonly Text selectCityName = new("", TextStyle.Title), goText = new("", TextStyle.Lead);
    readonly Text noWay = new("驿站只送客人去他走到过的地方。", TextStyle.Lead) { Top = 800 };
    readonly PushButton gobtn;
    string selectedCityId = "";

    public CityTravelWindow()
    {
        exitButton = new CloseButton { Right = 56, Top = 14 };
        gobtn = new("启程", Go) { IsMain = true, Width = 220, Shortcut = Key.Space };
        // Map units for one cell, so that WorldWidth cells fill MapWidth; the buttons place
        // themselves with it.
        const float Cell = MapWidth / MapData.WorldWidth;
        buttons = [.. MapData.I.cityDatas.Select(city => new CityTravelBtn(city, Cell, OnCityButtonClick))];
        chatu.Fill();
        this.With(street, new Panel { Left = 0, Right = 0, Height = 1080 }.With(
            new Text("驿站", TextStyle.Title) { Left = 92, Top = 16 },
            new ScrollSheet { Top = 118, Width = MapWidth + 2 * Silk, Height = miniMap.Height + 2 * Edge, Padding = (Silk, Edge) }
                .With(miniMap.With([.. buttons, targetSign])),
            detialPanel.With(new Row { Grow = 1, Gap = 36, Across = Align.Stretch }.With(
                new Frame(Palette.ThickInk) { Width = 316 }.With(chatu),
                new Column { Grow = 1, Gap = 12, Across = Align.Start }.With(
                    selectCityName, goText, new Panel { Grow = 1 }, gobtn))),
            noWay, exitButton));
    }

    protected override void WindowOpen()
    {
        base.WindowOpen();
        street.Picture = CityWindow.Street(CityWindow.I.current.cityId);
        miniMap.SetPlayerPos();
        foreach (var button in buttons)
        {
            button.IsHere = button.CityId == CityWindow.I.current.cityId;
            button.IsChosen = false;
            // The present town is shown as well, but IsHere disables its button.
            button.SetActive(button.IsHere || GameData.I.knownCity.Contains(button.CityId));
        }
        ShowTarget();
        detialPanel.SetActive(false);
        // Needs the states set in the loop above: the notice appears when no visible button leads
        // elsewhere.
        noWay.SetActive(!buttons.Exists(button => button is { ActiveSelf: true, IsHere: false }));
    }

    /// <summary>Flags the place nearest to what the player follows, even if he has never been there.</summary>
    void ShowTarget()
    {
        var target = TargetCityId();
        // Hidden buttons are searched too, so the flag can stand on a town the player doesn't know
        // yet.
        var place = buttons.Find(button => button.CityId == target);
        targetSign.SetActive(place != null);
        if (place != null) (targetSign.Left, targetSign.Top) = place.FlagPlace;
    }

    /// <summary>The place from which it isn't far to what the player follows.</summary>
    static string? TargetCityId()
    {
        if (GameData.I.currentTrack is not { } track || !track.HasDistance()) return null;
        var goal = track.GetLoc();
        // A mission without a place of its own at the moment falls back on its baseLoc; if that is
        // default too, there is no flag.
        if (goal == default && track is MissionBase mission) goal = mission.baseLoc;
        return goal == default ? null : MapData.I.NearestCity(goal)?.des;
    }

    Task Go() => CityWindow.I.OnDistaionClick(selectedCityId);

    void OnCityButtonClick(CityTravelBtn chosen)
    {
        selectedCityId = chosen.CityId;
        foreach (var button in buttons) button.IsChosen = button == chosen;
        // Only a preview, as the journey works the cost out again. With 40 steps and no skill it
        // gives 1400 coins and 12 days.
        var (money, days) = CityWindow.I.TravelCost(GameData.GetCity(selectedCityId));
        selectCityName.Content = Localization.GetStr(selectedCityId);
        goText.Content = $"路程<b>{days}</b>天 费用<b>{money}</b>文钱";
        chatu.Sprite = SpriteMgr.GetSprite("插图_" + selectedCityId);
        // The panel makes its entrance on the first choice after opening; later choices only
        // change its contents.
        if (detialPanel.ActiveSelf) return;
        detialPanel.SetActive(true);
        detialPanel.Enter();
    }
}

/*
 * Lists one person's errands beside their picture, under a bar for the relation with the player.
 * Show sets the person first, since the bar and the offers both read current. Taking an errand
 * runs through MissionWindow.Offer, then drops it from the person's list and rebuilds the rows.
 */
namespace Canglan.Game.Missions;

/// <summary>What somebody would have the player do this month, and how far they still are from asking for favours.</summary>
public sealed class CharacterMissionWindow : WindowInstance<CharacterMissionWindow>, IShowsPeople
{
    const float LeftSide = 0, RightSide = 1120;

    readonly MeetingPlace place = new(LeftSide, RightSide);
    readonly Text nAme = new("", TextStyle.Title with { Size = 72 }) { Left = 100, Top = 40, Markup = false };
    readonly Bar progress = new(Palette.Cinnabar) { Width = 560, Height = 26 };
    readonly Text progressText = new("", TextStyle.Lead);
    readonly Row favour = new() { Top = 58, Left = 0, Gap = 22 };
    readonly Column roots = new() { Top = 160, Left = 0, Gap = 30 };
    CharacterBehavior current = null!;

    public CharacterMissionWindow()
    {
        exitButton = new CloseButton { Right = 56, Top = 40 };
        this.With(place, new Panel { Left = 0, Right = 0, Height = 1080 }.With(
            nAme,
            new Panel { Right = 110, Width = 1010, Height = 1080 }.With(
                favour.With(
                    new Picture("icons/ink-heart") { Width = 38, Height = 38, Tint = Palette.Cinnabar }, progress, progressText),
                roots),
            exitButton));
    }

    public void Show(CharacterBehavior person)
    {
        current = person;
        CancelClosing();
        Open();
        place.Show(person);
        nAme.Content = person.GetName();
        RefreshRenQingProgress();
        ShowOffers();
    }

    void ShowOffers()
    {
        roots.Clear();
        foreach (var mission in current.GetMission()) roots.Add(new CharacterMissionRow(mission, () => Accept(mission)));
    }

    void RefreshRenQingProgress()
    {
        var relation = current.character.RelationWithPlayer;
        // Rounded to whole steps and held between 0 and Trusted, so a relation of -3.2 shows an
        // empty bar. A relation of exactly Trusted still shows the full bar; only above it does
        // the row vanish. The cast to float keeps the division from cutting down to 0 or 1.
        var steps = Math.Clamp((int)MathF.Round(relation), 0, ErrandOffers.Trusted);
        favour.SetActive(relation <= ErrandOffers.Trusted);
        (progress.Value, progressText.Content) = ((float)steps / ErrandOffers.Trusted, $"({steps}/{ErrandOffers.Trusted})");
    }

    async Task Accept(CharacterMission mission)
    {
        if (!await MissionWindow.Offer(mission)) return;
        // Works on the list that GetMission() hands out, so that must be the person's own and not
        // a copy, or the errand would be offered again. The rows are rebuilt from it before they
        // are counted, and the window closes after the last errand.
        current.GetMission().Remove(mission);
        ShowOffers();
        if (roots.Children.Count == 0) Close();
    }
}

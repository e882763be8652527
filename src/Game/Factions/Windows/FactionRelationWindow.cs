/*
 * Lists the sects and martial families of the world as scrolls, a page at a time. Show takes a
 * fresh array of both, sects first. Arrows, wheel and reopening alike go through Turn, which
 * clamps the page number, rebuilds the row and sets the arrows to match.
 */
namespace Canglan.Game.Factions;

/// <summary>How sects and families stand to the player: a scroll for each, seven on the wall at a time.</summary>
public sealed class FactionRelationWindow : Panel
{
    const int OnTheWall = 7;

    readonly Row scrolls = new() { Top = 82, Gap = 32 };
    readonly Text pageText = new("", TextStyle.Button);
    readonly ArrowButton before, after;
    readonly Row pages = new() { Bottom = 6, Gap = 20 };
    IGetRelation[] factions = [];
    int page;

    public FactionRelationWindow()
    {
        (Width, Height, TakesPointer) = (1800, 956, true);
        before = new(isBack: true, () => Turn(page - 1)) { HasGround = true };
        after = new(isBack: false, () => Turn(page + 1)) { HasGround = true };
        this.With(new Beam { Left = 0, Right = 0, Top = 22, Height = 22 }, scrolls, pages.With(before, pageText, after));
    }

    /// <summary>
    /// Rounds up: 15 factions make (15 + 6) / 7 = 3 pages, and none make 0.
    /// </summary>
    int Pages => (factions.Length + OnTheWall - 1) / OnTheWall;

    public void Show()
    {
        factions = [.. GameData.World.allSects, .. GameData.World.martialFamilies];
        pages.SetActive(Pages > 1);
        // Reopens at the page last looked at, which Turn lowers if the list has become shorter.
        Turn(page);
    }

    protected override bool OnWheel(PointerEvent pointer)
    {
        // Only the sign counts, so a positive wheel value goes back one page however large it is.
        Turn(page - MathF.Sign(pointer.Wheel));
        return true;
    }

    void Turn(int to)
    {
        // With no factions Pages is 0, and the Max keeps the upper bound from sinking to -1, on
        // which Math.Clamp would throw.
        page = Math.Clamp(to, 0, Math.Max(0, Pages - 1));
        scrolls.Clear();
        foreach (var faction in factions.Skip(page * OnTheWall).Take(OnTheWall)) scrolls.Add(new FactionRelationUI(faction));
        pageText.Content = $"{page + 1}/{Pages}";
        (before.Enabled, after.Enabled) = (page > 0, page + 1 < Pages);
    }
}

/*
 * Shows a list of people in pages of ten, with arrows and a page count in the heading. Show swaps
 * the list and goes through Turn, as the arrows do; Turn alone sets the page, rebuilds the rows
 * and updates the arrows.
 */
namespace Canglan.Game.Interaction;

/// <summary>Friends or foes, ten a page.</summary>
public sealed class RelationColumn : Sheet
{
    const int itemsPerPage = 10;
    const float RowHeight = 82;

    readonly Column rows = new() { Left = 0, Right = 0, Top = 0 };
    readonly Text none;
    readonly Text pageText = new("", TextStyle.Button);
    readonly ArrowButton prevBtn, nextBtn;
    IReadOnlyList<CharacterBehavior> people = [];
    int pageIndex;

    public RelationColumn(string seal, string name, SKColor color, string noneText)
    {
        none = new(noneText, TextStyle.Lead.In(Palette.HeavyInk));
        (Width, Height, Gap, Padding) = (880, 936, 10, new(44, 26, 44, 20));
        prevBtn = new(isBack: true, () => Turn(pageIndex - 1));
        nextBtn = new(isBack: false, () => Turn(pageIndex + 1));
        this.With(
            new Row { Gap = 22, Height = 58 }.With(
                new Seal(seal, 42, color), new Text(name, TextStyle.Heading) { Grow = 1 }, prevBtn, pageText, nextBtn),
            new Panel { Grow = 1 }.With(rows, none));
    }

    /// <summary>
    /// Rounds up, and counts an empty list as one page: 0 people give 1, 10 give 1, 11 give 2.
    /// </summary>
    int Pages => Math.Max(1, (people.Count + itemsPerPage - 1) / itemsPerPage);

    public void Show(IReadOnlyList<CharacterBehavior> people)
    {
        this.people = people;
        // Stays on the reader's page where it still exists: if 23 people shrink to 15, the third
        // page gives way to the second.
        Turn(pageIndex);
    }

    /// <summary>Beyond the last page there is none.</summary>
    public void Turn(int to)
    {
        pageIndex = Math.Clamp(to, 0, Pages - 1);
        rows.Clear();
        foreach (var person in people.Skip(pageIndex * itemsPerPage).Take(itemsPerPage))
            rows.Add(new RelationCharacterUI(person, RowHeight));
        none.SetActive(people.Count == 0);
        pageText.Content = $"{pageIndex + 1}/{Pages}";
        (prevBtn.Enabled, nextBtn.Enabled) = (pageIndex > 0, pageIndex + 1 < Pages);
    }
}

namespace Canglan.Game.Interaction;

/// <summary>Friends or foes, ten a page.</summary>
public sealed class RelationColumn : Sheet
{
    const int itemsPerPage = 10;
    const float RowHeight = 82;

    readonly Column rows = new();
    readonly Text pageText = new("", TextStyle.Button);
    readonly ArrowButton prevBtn, nextBtn;
    IReadOnlyList<CharacterBehavior> people = [];
    int pageIndex;

    public RelationColumn(string seal, string name, SKColor color)
    {
        (Width, Height, Gap, Padding) = (880, 936, 10, new(44, 26, 44, 20));
        prevBtn = new(isBack: true, () => Turn(pageIndex - 1));
        nextBtn = new(isBack: false, () => Turn(pageIndex + 1));
        this.With(
            new Row { Gap = 22, Height = 58 }.With(
                new Seal(seal, 42, color), new Text(name, TextStyle.Heading) { Grow = 1 }, prevBtn, pageText, nextBtn),
            rows);
    }

    int Pages => Math.Max(1, (people.Count + itemsPerPage - 1) / itemsPerPage);

    public void Show(IReadOnlyList<CharacterBehavior> people)
    {
        this.people = people;
        Turn(pageIndex);
    }

    /// <summary>Beyond the last page there is none.</summary>
    public void Turn(int to)
    {
        pageIndex = Math.Clamp(to, 0, Pages - 1);
        rows.Clear();
        foreach (var person in people.Skip(pageIndex * itemsPerPage).Take(itemsPerPage))
            rows.Add(new RelationCharacterUI(person, RowHeight));
        pageText.Content = $"{pageIndex + 1}/{Pages}";
        (prevBtn.Enabled, nextBtn.Enabled) = (pageIndex > 0, pageIndex + 1 < Pages);
    }
}

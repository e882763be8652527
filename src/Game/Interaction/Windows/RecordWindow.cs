namespace Canglan.Game.Interaction;

/// <summary>Those whom the player has marked, two a row.</summary>
public sealed class RecordWindow : Sheet
{
    readonly ScrollList<CharacterBehavior> root = new(new SKSize(600, 98), person => new RelationCharacterUI(person, height: 98))
    {
        Grow = 1, Gap = 0,
    };
    readonly Text none = new("还没有记下谁", TextStyle.Lead.In(Palette.HeavyInk));

    public RecordWindow()
    {
        (Width, Height) = (1330, 936);
        Add(new Panel { Grow = 1 }.With(root, none));
        root.Fill();
    }

    public void Show()
    {
        root.Items = Bookmarks.People;
        none.SetActive(root.Items.Count == 0);
    }
}

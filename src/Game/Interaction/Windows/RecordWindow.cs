namespace Canglan.Game.Interaction;

/// <summary>Those whom the player has marked, two a row.</summary>
public sealed class RecordWindow : Sheet
{
    const float RowHeight = 98;

    readonly PeopleList root = new(new(600, RowHeight), person => new RelationCharacterUI(person, RowHeight), "还没有记下谁");

    public RecordWindow()
    {
        (Width, Height) = (1330, 936);
        Add(root);
    }

    public void Show() => root.Show(Bookmarks.People);
}

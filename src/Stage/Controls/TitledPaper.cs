namespace Canglan.Stage.Controls;

/// <summary>Paper to read from: what is added to it stands in a column under its title.</summary>
public abstract class TitledPaper : Column
{
    readonly Text title = new("", TextStyle.Title);

    /// <param name="border">What its edge takes of the width at each side.</param>
    protected TitledPaper(string title, float border)
    {
        TakesPointer = true;
        Padding = new(border + Space.Padding, Space.Padding, border + Space.Padding, Space.Padding);
        Gap = Space.Groups;
        Add(this.title);
        Title = title;
    }

    public string Title
    {
        get => title.Content;
        set
        {
            title.Content = value;
            title.SetActive(value != "");
        }
    }

    public override string Label => title.Label;
}

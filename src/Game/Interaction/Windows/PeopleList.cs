namespace Canglan.Game.Interaction;

/// <summary>People to scroll through, without the dead; where nobody is left, a few words stand instead.</summary>
public sealed class PeopleList : Panel
{
    readonly ScrollList<CharacterBehavior> root;
    readonly Text none;

    /// <param name="cell">The height of a row; with a width too, several stand side by side.</param>
    public PeopleList(SKSize cell, Func<CharacterBehavior, Control> build, string noneText)
    {
        Grow = 1;
        root = new(cell, build);
        root.Fill();
        none = new(noneText, TextStyle.Lead.In(Palette.HeavyInk));
        this.With(root, none);
    }

    public void Show(IEnumerable<CharacterBehavior> people)
    {
        root.Items = [.. people.Where(person => person.IsInWorld)];
        none.SetActive(root.Items.Count == 0);
    }
}

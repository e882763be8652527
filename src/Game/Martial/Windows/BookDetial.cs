namespace Canglan.Game.Martial;

/// <summary>All about a copy of a classic, and which of the ten volumes it holds.</summary>
public sealed class BookDetial : WindowInstance<BookDetial>
{
    public void Show(BookItem book) => throw new NotImplementedException();

    /// <summary>Without anything to do.</summary>
    public void ShowPreview(BookItem book) => throw new NotImplementedException();

    /// <summary>One more button, until the next copy is shown.</summary>
    public void SetExternalAction(string label, Action? action) => throw new NotImplementedException();
}

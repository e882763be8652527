namespace Canglan.Game.Martial;

/// <summary>A copy of a classic in a list. A click shows all about it.</summary>
public sealed class BookItemUI : ThingCell
{
    public BookItemUI(BookItem book) : base(ThingFace.Of(book) with { Icon = book.Icon }, Localization.GetStr(book.targetSkill))
    {
        current = book;
        Clicked += () => BookDetial.I.Show(book, CharacterInfoViewUI.isPlayerInfo);
    }

    public BookItem current { get; }

    protected override void Update() => IsChosen = BookDetial.I.OpenSelf && BookDetial.I.current == current;
}

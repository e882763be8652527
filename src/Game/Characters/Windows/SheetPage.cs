namespace Canglan.Game.Characters;

/// <summary>
/// A page of the character sheet: bag, skills, arts, gear. It lies inside the sheet, fills the room that it gets there, and shows
/// <see cref="CharacterInfoViewUI.current"/> anew each time it is opened. Keys and Esc belong to the sheet.
/// </summary>
public abstract class SheetPage<T> : WindowInstance<T> where T : SheetPage<T>
{
    protected SheetPage() => (isModal, setLastSbilingOnOpen) = (false, false);
}

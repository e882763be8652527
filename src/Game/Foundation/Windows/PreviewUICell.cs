/*
 * Shows one entry and, where picking is allowed, one of two signs at the same corner for picked or
 * free. A click only reports to the caller; the state changes when IsSelected is set from outside.
 */
namespace Canglan.Game.Foundation;

/// <summary>One thing of a preview. Where things can be picked, a small box at its corner says whether it is.</summary>
public sealed class PreviewUICell : ViewUI
{
    readonly bool isSelectable;
    readonly Seal selected_Sign = new("选", 36) { IgnoresLayout = true, Left = 8, Top = -8 };
    readonly EmptyBox un_selected_Sign = new() { IgnoresLayout = true, Left = 8, Top = -8 };

    public PreviewUICell(ViewData entry, Action<ViewData>? onSelect, bool showSelectSign) : base(entry)
    {
        if (onSelect != null) OverrideClick(() => onSelect(entry));
        // With the sign switched off the cell can still be clicked and marked as chosen; only the
        // two signs stay hidden.
        isSelectable = onSelect != null && showSelectSign;
        Add(selected_Sign);
        Add(un_selected_Sign);
    }

    /// <summary>
    /// Setting false matters too: the constructor adds both signs without hiding either, and this
    /// setter settles which one shows.
    /// </summary>
    public bool IsSelected
    {
        get;
        set
        {
            field = value;
            IsChosen = value;
            selected_Sign.SetActive(isSelectable && value);
            un_selected_Sign.SetActive(isSelectable && !value);
        }
    }

    sealed class EmptyBox : Control
    {
        public EmptyBox() => (Width, Height) = (32, 32);

        protected override void Draw(Painter painter)
        {
            Patch.Seal.Draw(painter, SKRect.Create(Size), Palette.Paper);
            Patch.Frame.Draw(painter, SKRect.Create(Size), Palette.HeavyInk);
        }
    }
}

/*
 * Pairs a clickable picture of a type with its localized name; a click only passes the type to the
 * callback, and the highlight changes only through IsSelected.
 */
namespace Canglan.Game.Items;

/// <summary>One kind of piece that can be forged.</summary>
public sealed class TypeViewUI : Column
{
    readonly Slot btn;

    public TypeViewUI(string type, Action<string> choose)
    {
        (current, Gap, Across) = (type, 4, Align.Centre);
        btn = new(SpriteMgr.GetSprite(type), side: 118, click: () => choose(type)) { Name = Localization.GetStr(type) };
        this.With(btn, new Text(btn.Name, TextStyle.Body));
    }

    public string current { get; }

    public bool IsSelected { set => btn.IsChosen = value; }
}

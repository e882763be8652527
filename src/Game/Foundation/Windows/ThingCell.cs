namespace Canglan.Game.Foundation;

/// <summary>
/// One thing of a list: its picture, its name in its grade and what it is; at the right what counts, and small seals.
/// </summary>
public class ThingCell : ListRow
{
    const float PictureSide = 78, SealSide = 30, NameWidth = 148, SmallestName = 16;

    readonly Row notes = new() { Gap = 4 };

    public ThingCell(ThingFace face, string kind, Action? click = null) : base(click)
    {
        (Height, Gap, Padding, HasLine) = (100, 12, (8, 0), false);
        this.With(
            new Slot(face.Icon, face.Grade, PictureSide) { Name = "", IsGhost = true },
            new Column { Grow = 1 }.With(
                new Text(face.Name, TextStyle.Body with { IsBold = true, Size = NameSize(face.Name) })
                {
                    Color = face.Grade, MaxLines = 1,
                },
                new Row { Height = SealSide }.With(new Text(kind, TextStyle.Note) { Grow = 1, MaxLines = 1 }, notes)));
        if (face.Amount != "") Note(new Text(face.Amount, TextStyle.Body with { IsBold = true }));
        if (face.IsStolen) Mark("赃");
    }

    /// <summary>Something small at the right, such as an element.</summary>
    public void Note(Control note) => notes.Add(note);

    /// <summary>A small seal: 锁, 赃, 门, 家, 佩 or 成.</summary>
    public Seal Mark(string word)
    {
        var seal = new Seal(word, SealSide, ColorMgr.OfMark(word));
        Note(seal);
        return seal;
    }

    protected override void OnClick() => this.PunchScale(by: 0.05f, seconds: 0.2);

    static float NameSize(string name) => Math.Clamp(NameWidth / Math.Max(1, name.Length), SmallestName, TextStyle.Body.Size);
}

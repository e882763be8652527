namespace Canglan.Game.Foundation;

/// <summary>
/// All about one thing on one leaf: picture and name, what its window adds below them, and the buttons at the foot.
/// </summary>
public class ThingLeaf : Sheet
{
    const float BesideName = 298, LargestName = 52, SmallestName = 30;

    readonly Slot picture = new(side: 148) { Name = "", IsGhost = true };
    readonly Text name = new(), kind = new("", TextStyle.Body), grade = new("", TextStyle.Body with { IsBold = true });

    public ThingLeaf(Control? close = null, float width = 648)
    {
        (Width, Height, Padding, Gap) = (width, 976, new(44, 40, 44, 34), 16);
        var besideTheCross = new Row { Padding = new(0, 0, 32, 0) };
        KindLine.Add(kind);
        GradeLine.Add(grade);
        this.With(
            new Row { Gap = 30, Height = 156, Across = Align.Start }.With(
                picture, new Column { Grow = 1, Gap = 4 }.With(besideTheCross.With(name), KindLine, GradeLine)),
            new Rule(), Body, new Rule(), Foot);
        if (close != null) Add(close);
    }

    /// <summary>The two lines under the name. What is added to them stands at the right.</summary>
    public Row KindLine { get; } = new() { Along = Align.Stretch };
    public Row GradeLine { get; } = new() { Along = Align.Stretch };

    public ScrollArea Body { get; } = new() { Grow = 1, Gap = 10 };

    public Row Foot { get; } = new() { Gap = 40, Height = 70 };

    /// <summary>What counts for the buttons stands right above them, under a rule of its own.</summary>
    public void AddAboveFoot(Control line)
    {
        Insert(Foot.SiblingIndex - 1, line);
        Insert(line.SiblingIndex, new Rule());
    }

    /// <summary>A small seal on the picture, such as 佩.</summary>
    public string Mark { set => picture.Mark = value; }

    public void Show(ThingFace face, string kindOfThing, string gradeOfThing)
    {
        (picture.Icon, picture.Grade) = (face.Icon, face.Grade);
        var size = Math.Clamp((Width!.Value - BesideName) / Math.Max(1, face.Name.Length), SmallestName, LargestName);
        (name.Content, name.Color, name.Style) = (face.Name, face.Grade, TextStyle.Title with { Size = size });
        (kind.Content, grade.Content, grade.Color) = (kindOfThing, gradeOfThing, face.Grade);
    }
}

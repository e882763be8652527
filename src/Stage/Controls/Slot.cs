namespace Canglan.Stage.Controls;

/// <summary>
/// A cell for one thing: its picture on a wash in the colour of its grade, how many there are, a small seal for what matters.
/// </summary>
public class Slot : Clickable
{
    static readonly TextStyle counting = TextStyle.Note with { IsBold = true, Color = Palette.BurntInk, HasHalo = true };

    readonly Picture picture = new() { IgnoresLayout = true };
    readonly Text hint = new("", TextStyle.Note) { IgnoresLayout = true };
    readonly Text count = new("", counting) { IgnoresLayout = true, Right = 10, Bottom = 6 };
    readonly Seal mark = new("", 24) { IgnoresLayout = true, Left = 2, Top = 2 };

    public Slot(Sprite? icon = null, SKColor? grade = null, float side = Space.Slot, Action? click = null) : base(click)
    {
        (Width, Height, Grade) = (side, side, grade);
        picture.Width = picture.Height = side * 0.76f;
        foreach (var part in new Control[] { picture, hint, count, mark }) Add(part);
        (Icon, Mark) = (icon, "");
    }

    public Sprite? Icon
    {
        get => picture.Sprite;
        set => picture.Sprite = value;
    }

    public SKColor? Grade { get; set; }

    /// <summary>How many, as it is written: "3", "x12".</summary>
    public string Count
    {
        get => count.Content;
        set => count.Content = value;
    }

    /// <summary>佩 for what is worn, 新 for what is new.</summary>
    public string Mark
    {
        get => mark.Text;
        set
        {
            mark.Text = value;
            mark.SetActive(value != "");
        }
    }

    /// <summary>What belongs into an empty cell.</summary>
    public string Hint
    {
        get => hint.Content;
        set => hint.Content = value;
    }

    public bool IsChosen { get; set; }

    public override string Label
    {
        get
        {
            string?[] parts = [Name == nameof(Slot) ? Icon?.Name : Name, Count, Mark, Hint];
            return string.Join(' ', parts.Where(part => !string.IsNullOrEmpty(part)));
        }
    }

    protected internal override void Draw(Painter painter)
    {
        var place = SKRect.Create(Size);
        var grade = Grade ?? Palette.PaleInk;
        picture.Opacity = IsEnabled ? 1 : 0.4f;
        Patch.Seal.Draw(painter, place, Palette.OldPaper, 0.55f);
        if (Icon != null && Grade != null) Patch.Wash.Draw(painter, Around(2, 2), grade, 0.42f);
        if (IsChosen || IsLit) Patch.Frame.Draw(painter, Around(5, 5), IsChosen ? Palette.Cinnabar : Palette.BurntInk);
        else Patch.Frame.Draw(painter, place, grade, Icon == null ? 0.5f : 0.8f);
    }
}

/*
 * Edits one line of text by keyboard and pointer. The Editing object holds the content, caret,
 * anchor and selection; the control turns input into calls on it and draws the result. Changes by
 * the player pass through Edit, which raises Changed, while setting Content goes straight to
 * Editing and doesn't. Places along the line come from WidthTo, which measures the text before an
 * index, shifted by scrolled, which Draw brings up to date first.
 */
namespace Canglan.Stage.Controls;

/// <summary>One line to write in. It shows exactly what was typed, tags included.</summary>
public class TextInput : Control, ITextTarget, IClipsContent
{
    const float Margin = 16;

    readonly Editing text = new();
    float scrolled;

    public TextInput(string content = "", string placeholder = "", int maxLength = 0)
    {
        (TakesPointer, Height) = (true, 52);
        (Content, Placeholder, MaxLength) = (content, placeholder, maxLength);
    }

    /// <summary>Told of every change that the player makes.</summary>
    public event Action<string>? Changed;

    /// <summary>Enter was pressed.</summary>
    public event Action<string>? Submitted;

    public string Content
    {
        get => text.Content;
        set => text.Replace(0, text.Content.Length, value);
    }

    public TextStyle Style { get; init; } = TextStyle.Body;

    /// <summary>What belongs here, shown while it is empty.</summary>
    public string Placeholder { get; set; }

    /// <summary>In characters as a reader counts them; 0 sets no limit.</summary>
    public int MaxLength { get => text.MaxLength; set => text.MaxLength = value; }

    public bool Enabled { get; set; } = true;

    public override bool IsEnabled => Enabled;

    /// <summary>Nobody may read it on the screen, or copy it from there.</summary>
    public bool IsSecret { get; init; }

    public override string Label => Content != "" ? Shown : Placeholder;

    /// <summary>
    /// In screen coordinates, unlike Stretch, whose rectangle is relative to the control.
    /// </summary>
    public SKRect Caret
    {
        get
        {
            var caret = Stretch(text.Caret, 2);
            caret.Offset(ScreenBounds().Location);
            return caret;
        }
    }

    /// <summary>
    /// One dot for each char, so that an index into Content is valid here too, as WidthTo needs.
    /// </summary>
    string Shown => IsSecret ? new('●', Content.Length) : Content;

    bool IsFocused => Host.Current.Input.Focused == this;

    public void Type(string typed) => Edit(() => text.Type(typed));

    public void OnFocus(bool focused)
    {
        if (!focused) text.Select(text.Caret, text.Caret);
    }

    protected override SKSize MeasureContent(SKSize room) => new(MathF.Min(300, room.Width), 52);

    protected internal override bool OnPress(PointerEvent pointer)
    {
        if (pointer.Button != PointerButton.Left || !Enabled) return false;
        Host.Current.Input.Focus(this);
        var at = IndexAt(pointer.Position);
        text.Select(at, at);
        if (pointer.Clicks > 1) text.Select(0, Content.Length);
        return true;
    }

    protected internal override void OnDrag(PointerEvent pointer) => text.Select(text.Anchor, IndexAt(pointer.Position));

    protected internal override bool TakesRepeats => true;

    protected internal override bool OnKey(KeyEvent key)
    {
        if (!IsFocused) return false;
        var desktop = Host.Current.Desktop;
        switch (key)
        {
            // Held down, these two act once: the repeats are swallowed here, before the cases that
            // would submit or leave again.
            case { Key: Key.Enter or Key.Escape, IsRepeat: true }: break;
            case { Key: Key.Enter }: Submitted?.Invoke(Content); break;
            case { Key: Key.Escape }:
                Host.Current.Input.Focus(null);
                return Content != "";       // where nothing was written, it closes the window too
            case { Key: Key.Tab }: Host.Current.Input.Focus(Neighbour(key.Shift ? -1 : 1)); break;
            case { Key: Key.Left }: text.Move(-1, key.Shift); break;
            case { Key: Key.Right }: text.Move(1, key.Shift); break;
            // Select takes the anchor first, then the caret. Shift keeps the anchor and so
            // stretches the selection; without it both land on the same spot.
            case { Key: Key.Home or Key.Up }: text.Select(key.Shift ? text.Anchor : 0, 0); break;
            case { Key: Key.End or Key.Down }: text.Select(key.Shift ? text.Anchor : Content.Length, Content.Length); break;
            case { Key: Key.Backspace }: Edit(() => text.Delete(-1)); break;
            case { Key: Key.Delete }: Edit(() => text.Delete(1)); break;
            case { Key: Key.A, Control: true }: text.Select(0, Content.Length); break;
            // Must stand before the cases for copy and cut, or a secret would reach the clipboard.
            case { Key: Key.C or Key.X, Control: true } when IsSecret: break;
            case { Key: Key.C, Control: true }: desktop.Clipboard = text.Selected; break;
            case { Key: Key.V, Control: true }: Type(desktop.Clipboard); break;
            case { Key: Key.X, Control: true }:
                desktop.Clipboard = text.Selected;
                Edit(() => text.Type(""));
                break;
        }
        return true;   // while it is written in, no letter is a shortcut
    }

    protected internal override void Draw(Painter painter)
    {
        // Comes first, because caret, selection and words are all placed by scrolled.
        KeepCaretInView();
        var line = SKRect.Create(4, Size.Height - 8, Size.Width - 8, 8);
        Patch.Seal.Draw(painter, SKRect.Create(Size), Palette.SizedPaper, 0.8f);
        Patch.Line.Draw(painter, line, IsFocused ? Palette.Cinnabar : Palette.HeavyInk);
        painter.Canvas.Save();
        // The negative reach moves the clip 14 inside each side, 2 less than the margin, which
        // leaves the caret its width at the far end.
        painter.Clip(Around(2 - Margin, 0));
        var (from, to) = text.Selection;
        if (from < to) painter.Fill(Stretch(from, WidthTo(to) - WidthTo(from)), Palette.Gold.WithAlpha(0x60));
        DrawWords(painter);
        if (IsFocused && Host.Current.Clock.RealTime % 1 < 0.6) painter.Fill(Stretch(text.Caret, 2), Palette.Cinnabar);
        painter.Canvas.Restore();
    }

    void DrawWords(Painter painter)
    {
        var isEmpty = Content == "";
        var words = BlockOf(isEmpty ? Placeholder : Shown);
        var corner = painter.Device(new SKPoint(Margin - scrolled, (Size.Height - words.Size.Height) / 2));
        var color = isEmpty || !Enabled ? Palette.HeavyInk : Style.Color;
        foreach (var (writing, at) in words.Place(Size.Width, 0)) painter.Write(writing, corner + at, color);
    }

    SKRect Stretch(int from, float width)
    {
        var height = Style.Size * 1.24f;
        return SKRect.Create(Margin - scrolled + WidthTo(from), (Size.Height - height) / 2, width, height);
    }

    /// <summary>Another field of the same window, and after the last one the first.</summary>
    TextInput Neighbour(int step)
    {
        var window = FindAbove<IOwnsFlows>() as Node ?? this;
        TextInput[] fields = [.. window.Subtree().OfType<TextInput>().Where(field => field is { IsActive: true, Enabled: true })];
        // Adding the length keeps the index from going negative: of three fields, one step back
        // from the first is (0 - 1 + 3) % 3 = 2, the last.
        return fields[(Array.IndexOf(fields, this) + step + fields.Length) % fields.Length];
    }

    /// <summary>
    /// Compares before and after, so a key that alters nothing raises no event.
    /// </summary>
    void Edit(Action change)
    {
        var before = Content;
        change();
        if (Content != before) Changed?.Invoke(Content);
    }

    void KeepCaretInView()
    {
        // The shift changes no more than it must. With a room of 200, a caret at 260 allows 60 to
        // 260, so 0 becomes 60; back at 40 it allows 0 to 40, so 60 becomes 40.
        var (at, room) = (WidthTo(text.Caret), Size.Width - Margin * 2);
        scrolled = Math.Clamp(scrolled, MathF.Max(0, at - room), at);
    }

    /// <summary>
    /// Undoes the shift of Stretch to get a distance within the words, then takes the nearest stop,
    /// so a press beyond the text lands at its end.
    /// </summary>
    int IndexAt(SKPoint pointer)
    {
        var x = pointer.X - ScreenBounds().Left - Margin + scrolled;
        return text.Stops.MinBy(stop => MathF.Abs(WidthTo(stop) - x));
    }

    float WidthTo(int index) => index == 0 ? 0 : BlockOf(Shown[..index]).Size.Width;

    /// <summary>
    /// The vast width keeps everything on one line, and a single plain span shows tags as they were
    /// typed.
    /// </summary>
    TextBlock BlockOf(string words) => new([new(words)], Style, 1e6f, Host.Current.Screen.Scale, Host.Current.Fonts);
}

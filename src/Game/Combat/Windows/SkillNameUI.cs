namespace Canglan.Game.Combat;

/// <summary>The name of an art on one black stroke, at the side of whoever uses it. It is written letter by letter.</summary>
public sealed class SkillNameUI : Panel
{
    const double Interval = 0.7, StrokeTime = 0.14, LetterTime = 0.16;
    const float Margin = 74, Pitch = 112, LeastWidth = 640;

    public static readonly TextStyle Letter = new(104, Tones.Slip, 1.1f) { IsBrushed = true };

    readonly List<DamageTextUI> letters = [];
    float drawn;

    public SkillNameUI(bool isLeft)
    {
        (Height, IsGhost) = (170, true);
        if (isLeft) (Left, Top) = (44, 186);    // below the player's own face
        else (Right, Top) = (44, 104);
        SetActive(false);
    }

    public override string Label => string.Concat(letters.Select(text => text.Words));

    /// <summary>Ends when the last letter stands. Letters take real time, and half of it in a fast fight.</summary>
    public async Task Show(string name, bool isFast)
    {
        Width = MathF.Max(LeastWidth, name.Length * Pitch + Margin * 2 + 60);
        SetActive(true);
        _ = this.Animate(StrokeTime, share => drawn = share);
        foreach (var character in name)
        {
            Drop(character.ToString());
            AduioMgr.Instance.PlaySkillText();
            await Wait.RealSeconds(Interval / name.Length * (isFast ? 0.5 : 1));
        }
    }

    public void Hide()
    {
        GameObjectPool.Instance.Collect(letters);
        SetActive(false);
    }

    protected override void Draw(Painter painter)
    {
        painter.Canvas.Save();
        painter.Clip(SKRect.Create(-30, -30, (Size.Width + 60) * drawn, Size.Height + 60));
        Patch.StrongStroke.Draw(painter, Around(16, 0), Palette.BurntInk);
        painter.Canvas.Restore();
    }

    void Drop(string character)
    {
        var text = GameObjectPool.Instance.Create(DamageTextUI.Template, this);
        text.Write(character, Letter, SKColors.Transparent);
        var uneven = letters.Count % 2 == 0 ? 1 : -1;
        text.Offset = new(Margin + letters.Count * Pitch, 26 + 4 * uneven);
        text.Tilt = -2.5f * uneven;
        letters.Add(text);
        text.Live(LetterTime, share => (text.Pop, text.Opacity) = (1.5f - 0.5f * share * share, 0.3f + 0.7f * share));
    }
}

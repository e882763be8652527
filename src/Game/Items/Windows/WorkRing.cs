namespace Canglan.Game.Items;

/// <summary>What lies in the fire or in the pot, in a ring that closes while the work is done.</summary>
sealed class WorkRing : RadialFill
{
    readonly Picture picture = new() { Width = 230, Height = 230 };

    public WorkRing() : base(Palette.ThickInk, value: 1, side: 390) => Add(picture);

    /// <summary>None leaves the ring empty.</summary>
    public Sprite? Icon
    {
        get => picture.Sprite;
        set => picture.Sprite = value;
    }

    public SKColor? Grade { get; set; }

    public async Task Work(float seconds)
    {
        Color = Palette.Cinnabar;
        try { await this.Animate(seconds, share => Value = share, Ease.Linear); }
        finally { (Color, Value) = (Palette.ThickInk, 1); }
        _ = picture.PunchScale();
    }

    protected override void Draw(Painter painter)
    {
        if (Grade is { } grade && Icon != null) Patch.Wash.Draw(painter, Around(-26, -26), grade, 0.26f);
        base.Draw(painter);
    }
}

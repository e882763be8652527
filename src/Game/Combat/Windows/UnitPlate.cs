namespace Canglan.Game.Combat;

/// <summary>Name and life of a fighter, and what has been done to him, on paper below the place where he stands.</summary>
public sealed class UnitPlate : Column
{
    static readonly TextStyle
        name = TextStyle.Body with { IsBold = true }, number = TextStyle.Note.In(Palette.BurntInk);

    readonly Text unitName, hp = new("", number);
    readonly LifeBar progress = new() { Height = 18 };
    readonly Row buffRoot = new() { Gap = 8, Along = Align.Centre, Height = 28 };
    readonly Dictionary<string, BuffSign> allBuffSigns = [];
    readonly bool isPlayer;

    /// <param name="place">The middle of its upper edge.</param>
    public UnitPlate(EntityUnit unit, SKPoint place, float width)
    {
        (Left, Top, Width, Gap, IsGhost) = (place.X - width / 2, place.Y, width, 2, true);
        isPlayer = unit.current.IsPlayer;
        unitName = new(unit.Name, name) { Grow = 1, Markup = false, MaxLines = 1 };
        this.With(new Row { Gap = 8 }.With(unitName, hp), progress, buffRoot);
        Show(unit.CurrentHp, unit.hpLimit, unit.maxRecoverHp, isNew: true);
    }

    /// <summary>It is his turn.</summary>
    public bool IsActing
    {
        set => unitName.Color = value ? Palette.Cinnabar : null;
    }

    public void Show(int life, int limit, int recoverable, bool isNew = false)
    {
        hp.Content = $"{life}/{limit}";
        progress.Show((float)life / limit, isPlayer ? (float)recoverable / limit : 0, isNew);
    }

    public void AddBuff(string id)
    {
        if (!allBuffSigns.TryGetValue(id, out var sign)) buffRoot.Add(allBuffSigns[id] = sign = new(id, ColorOf(id)));
        sign.PunchScale(0.4f);
    }

    public void RemoveBuff(string id)
    {
        if (allBuffSigns.Remove(id, out var sign)) sign.Destroy();
    }

    protected override void Draw(Painter painter) =>
        Patch.Wash.Draw(painter, SKRect.Create(-22, -8, Size.Width + 44, 72), Tones.Slip, 0.85f);

    static SKColor ColorOf(string buff) =>
        buff switch { BleedBuff.Id => Palette.Cinnabar, PosionBuff.Id => Palette.Malachite, _ => Palette.Gold };
}

/// <summary>A few characters on their own colour, such as a buff under its holder.</summary>
public sealed class BuffSign : Row
{
    readonly SKColor color;

    public BuffSign(string id, SKColor color)
    {
        this.color = color;
        Padding = (9, 1);
        Add(new Text(id, TextStyle.Note.In(Tones.OnInk)));
    }

    protected override void Draw(Painter painter) => Patch.Seal.Draw(painter, SKRect.Create(Size), color);
}

/// <summary>Life, with a pale stretch as far as healing still reaches. What has just been lost drains away as ink.</summary>
public sealed class LifeBar : Control
{
    const float Hesitation = 0.3f, Falling = 0.9f;

    static readonly SKColor recoverableColor = new(0xC9, 0x83, 0x72);

    float life, recoverable, lost;
    double falls;

    /// <param name="isNew">Nothing has been lost yet.</param>
    public void Show(float life, float recoverable, bool isNew = false)
    {
        (this.life, this.recoverable, lost) = (life, recoverable, isNew ? life : MathF.Max(lost, this.life));
        falls = Host.Current.Clock.Time + Hesitation;
    }

    protected override void Update()
    {
        var clock = Host.Current.Clock;
        if (clock.Time > falls) lost = MathF.Max(life, lost - (float)clock.Delta * Falling);
    }

    protected override SKSize MeasureContent(SKSize room) => new(MathF.Min(240, room.Width), 16);

    protected override void Draw(Painter painter)
    {
        var place = SKRect.Create(Size);
        Patch.Bar.Draw(painter, place, Palette.PaleInk, 0.34f);
        if (recoverable > life) Patch.Bar.Draw(painter, place, recoverableColor, 0.7f, share: recoverable);
        if (lost > life) Patch.Bar.Draw(painter, place, Palette.BurntInk, share: lost);
        if (life > 0) Patch.Bar.Draw(painter, place, Palette.Cinnabar, share: life);
    }
}

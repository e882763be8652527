namespace Canglan.Game.Combat;

/// <summary>
/// All words and numbers that fly over the fighters. None covers another: what comes later finds a place above. Totals stay until
/// the next action, in which they begin anew.
/// </summary>
public sealed partial class DamageTextMgr : Panel
{
    const double Lifetime = 1.2;

    /// Shares of that time.
    const float Landing = 0.12f, Swinging = 0.3f, Fading = 0.3f;

    /// From the feet to where numbers and words appear.
    const float AboveHead = 490, Shoulders = 360, Waist = 250, Knees = 90;

    static readonly TextStyle
        number = new(54, Palette.BurntInk, 1.1f) { IsBold = true },
        critical = number with { Size = 1.75f * number.Size },
        total = new(36, Palette.BurntInk, 1.1f) { IsBold = true },
        word = new(62, Palette.BurntInk, 1.1f) { IsBrushed = true },
        arc = word with { Size = 78 },
        stance = word with { Size = 44 },
        smallStance = word with { Size = 32, LineHeight = 1.3f },
        moveName = new(70, Palette.BurntInk, 1.1f) { IsBrushed = true };

    /// Where the player's own life and the round are shown, and the buttons.
    static readonly SKRect head = new(0, 0, 1920, 176);

    readonly Dictionary<Control, SKRect> taken = [];
    readonly Dictionary<(CombatUnitUI Unit, string Label), (DamageTextUI Text, int Amount)> totals = [];
    readonly Dictionary<(CombatUnitUI Unit, string Label), (Scrap Badge, int Count)> effects = [];
    DamageTextUI? move;

    public DamageTextMgr()
    {
        IsGhost = true;
        Fill();
    }

    /// <summary>The number of a hit. Critical ones can't be overlooked.</summary>
    public void Show(CombatUnitUI unit, Damage damage)
    {
        var style = damage.critcal ? critical.In(ColorMgr.Instance.YiPin) : number.In(ColorMgr.GetDamageModeColor(damage.damageMode));
        var text = Write(FormatEx.FormatCN(damage.amount), style, Above(unit));
        text.Tilt = damage.critcal ? -5 : Scatter(5);
        Jump(text);
    }

    /// <summary>A word of the brush, such as 追击 or 流血-19.</summary>
    public void Show(CombatUnitUI unit, string words, SKColor? color = null)
    {
        var style = (words.Any(char.IsAsciiDigit) ? total : word).In(color ?? Palette.BurntInk);
        var text = Write(words, style, Beside(unit, Shoulders));
        Jump(text);
    }

    /// <summary>闪 or 挡, which swing away from the blow or against it.</summary>
    public void ShowArc(CombatUnitUI unit, string words, SKColor color, bool forward)
    {
        var side = forward ? unit.Ahead : -unit.Ahead;
        var text = Write(words, arc.In(color), unit.Offset + new SKPoint(90 * side, -Shoulders));
        Swing(text, side);
    }

    /// <summary>The name of a move. The next one takes its place.</summary>
    public void ShowImage(CombatUnitUI unit, string name)
    {
        if (move is { IsActive: true }) Collect(move);
        move = Write(name, moveName, unit.Offset + new SKPoint(-40 * unit.Ahead, -AboveHead - 20));
        move.Tilt = -4;
        Jump(move);
    }

    /// <summary>
    /// The name of a light-body art whose stance has succeeded. All of a fighter's stand in one column: beside whoever stands in
    /// front, and on the robes of those behind, so that none lies over a neighbour.
    /// </summary>
    public void ShowQingGong(CombatUnitUI unit, string name, Rarity rarity)
    {
        var style = StanceOf(unit.Entity, rarity);
        var place = IsInFront(unit.Entity) ? new SKPoint(120 * unit.Ahead, -Waist) : new(0, -Knees);
        Jump(Write(name, style, unit.Offset + place, rows: 7, air: 0));
    }

    /// <summary>Adds to what one kind of damage or healing has come to in this action.</summary>
    public void ShowGroup(CombatUnitUI unit, string label, int amount, SKColor color)
    {
        if (totals.TryGetValue((unit, label), out var known)) amount += known.Amount;
        else known.Text = Write(label, total, Beside(unit, Waist + 60));
        known.Text.Write(amount < 1 ? label : $"{label}{amount}", total.In(color));
        totals[(unit, label)] = (known.Text, amount);
        known.Text.Live(0.22, share => known.Text.Pop = 1 + 0.35f * Pulse(share));
    }

    /// <summary>An effect of something that is worn, and how often it has acted in this action.</summary>
    public void ShowEquipEffect(CombatUnitUI unit, string label)
    {
        if (!effects.TryGetValue((unit, label), out var known)) known.Badge = Note(unit, label);
        known.Count++;
        known.Badge.Write($"{label}x{known.Count}");
        effects[(unit, label)] = known;
    }

    /// <summary>Something of less weight, on a scrap of paper.</summary>
    public void ShowNote(CombatUnitUI unit, string words, SKColor? color = null, Sprite? picture = null)
    {
        var scrap = Note(unit, words, color, picture);
        scrap.Live(Lifetime, share => Dry(scrap, share));
    }

    /// <summary>Before each action: takes totals and badges away.</summary>
    public void OnRoundPass()
    {
        foreach (var (text, _) in totals.Values) Collect(text);
        foreach (var (badge, _) in effects.Values) Collect(badge);
        totals.Clear();
        effects.Clear();
    }

    public void CollectAll()
    {
        OnRoundPass();
        foreach (var text in taken.Keys.ToArray()) Collect(text);
    }

    static float Scatter(float range) => (Host.Current.Random.NextSingle() * 2 - 1) * range;

    static TextStyle StanceOf(EntityUnit unit, Rarity rarity) =>
        (IsInFront(unit) ? stance : smallStance).In(ColorMgr.GetRarityColor(rarity));

    static bool IsInFront(EntityUnit unit) => unit.Fight.baseAllUnits.First(other => other.tag == unit.tag) == unit;

    static SKPoint Above(CombatUnitUI unit) => unit.Offset + new SKPoint(0, -AboveHead);

    /// Behind a fighter, where nobody strikes.
    static SKPoint Beside(CombatUnitUI unit, float height) => unit.Offset + new SKPoint(-130 * unit.Ahead, -height);

    DamageTextUI Write(string words, TextStyle style, SKPoint middle, int rows = 3, float air = Air)
    {
        var text = GameObjectPool.Instance.Create(DamageTextUI.Template, this);
        text.Write(words, style);
        Place(text, middle, new(text.Width!.Value, text.Height!.Value), rows, air);
        return text;
    }

    Scrap Note(CombatUnitUI unit, string words, SKColor? color = null, Sprite? picture = null)
    {
        var scrap = GameObjectPool.Instance.Create(Scrap.Template, this);
        scrap.Write(words, color, picture);
        Place(scrap, Beside(unit, Waist), scrap.Measure(Size));
        return scrap;
    }
}

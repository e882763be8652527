namespace Canglan.Game.Combat;

/// <summary>
/// A fighter as seen on the ground: what he is doing, and where. The point between his feet is his <see cref="Control.Offset"/>.
/// </summary>
public sealed class CombatUnitUI : Control
{
    readonly FigureWeapon weapon;
    readonly FigureFrames frames;
    readonly float size, sharpness;
    Movement movement;
    double time, pace = 1, held;
    float thrown;

    /// It begins when somebody looks.
    Task? painting;

    /// It stays while the next one is still being painted.
    PaintedFrame shown;

    /// <param name="size">Logical units to one of the figure.</param>
    /// <param name="sharpness">Device pixels to one logical unit, as it is painted.</param>
    public CombatUnitUI(EntityUnit entity, SKPoint home, float size, float sharpness)
    {
        (Entity, Home, Offset, this.size, this.sharpness) = (entity, home, home, size, sharpness);
        (Left, Top, Width, Height) = (0, 0, 0, 0);
        var character = entity.current;
        weapon = Poses.Weapon(character.WeaponInHand);
        var look = Look.Of(character);
        if (!entity.IsPlayerSide) look = look.Unlike(Look.Of(GameData.Player));
        frames = new(look, weapon, size * sharpness, !entity.IsPlayerSide, seed: 3,
            entity.skillses.Select(art => ArtPoses.Of(art.gType)));
        time = Host.Current.Random.NextDouble() * frames.Seconds(Movement.Stand);   // nobody breathes in step
    }

    public EntityUnit Entity { get; }

    /// <summary>Where he stands when nothing happens.</summary>
    public SKPoint Home { get; }

    /// <summary>1 if he looks to the right, else -1.</summary>
    public float Ahead => Entity.IsPlayerSide ? 1 : -1;

    /// <summary>It is his turn.</summary>
    public bool IsActing { get; set; }

    /// <summary>He lies on the ground and stays there.</summary>
    public bool HasFallen => movement == Movement.Fall;

    /// <summary>He strikes from where he stands.</summary>
    public bool Throws => weapon == FigureWeapon.Darts;

    /// <summary>How far ahead of his feet a blow lands.</summary>
    public float ReachOf(Movement blow) => size * frames.Reach(blow);

    /// <summary>How much quicker than at the beginning of the fight he does everything.</summary>
    public double Haste { get; set; } = 1;

    public void Do(Movement next, double speed = 1)
    {
        if (!HasFallen) (movement, pace, time) = (next, speed, 0);
    }

    /// <summary>Throws him back by that much, from where he finds his footing again.</summary>
    public void ThrowBack(float by) => this.Animate(0.45, share => thrown = -Ahead * by * share, Ease.Swing(1));

    /// <summary>Freezes him in what he is doing, so that the eye can see it.</summary>
    public void Hold(double seconds) => held = Math.Max(held, seconds);

    public void Release() => held = 0;

    /// <summary>Waits until that share of the movement is done, or he does something else.</summary>
    public Wait Done(float share)
    {
        var awaited = movement;
        return Wait.Until(() => movement != awaited || movement == Movement.Stand || time >= share * frames.Seconds(awaited));
    }

    protected override void Update()
    {
        var passed = Host.Current.Clock.Delta;
        var still = Math.Min(held, passed);
        held -= still;
        time += (passed - still) * pace * Haste;
        var goesOn = movement is Movement.Stand or Movement.Dash or Movement.Fall;
        if (!goesOn && time >= frames.Seconds(movement)) Do(Movement.Stand);
    }

    protected override void Draw(Painter painter)
    {
        painting ??= Host.Current.Workers.Run("fighter", frames.PaintAll);
        if (!frames.IsReady) return;
        shown = frames.At(movement, (float)time) ?? (shown.Picture == null ? frames.At(Movement.Stand, 0)!.Value : shown);
        Patch.Wash.Draw(painter, SKRect.Create(thrown - 130, -15, 260, 30), Palette.BurntInk, HasFallen ? 0.12f : 0.3f);
        if (IsActing) Patch.Ring.Draw(painter, SKRect.Create(-125, -27, 250, 54), Palette.Cinnabar, 0.85f);
        painter.DrawFrame(shown, painter.Scale / sharpness, new(thrown, 0));
    }

    protected override void OnDestroy() => frames.Dispose();
}

/// <summary>The fighters, the nearer ones in front of the others. Whoever lies on the ground lies behind all who stand.</summary>
public sealed class FightLine : Panel
{
    const float Depth = 1000;

    public FightLine() => Fill();

    protected override void Update() =>
        SortChildren(node => node is CombatUnitUI unit ? unit.Offset.Y - (unit.HasFallen ? Depth : 0) : 0);
}

namespace Canglan.Game.Combat;

/// <summary>What bursts and flies around the fighters, painted ahead for each fight.</summary>
public sealed class HitFx : Panel
{
    EffectFrames? fromLeft, fromRight;
    float sharpness;

    /// Not painted yet: that begins when somebody looks.
    FightEffect[] needed = [];

    public HitFx()
    {
        IsGhost = true;
        Fill();
    }

    /// <param name="size">Logical units to one of the effects.</param>
    /// <param name="sharpness">Device pixels to one logical unit, as they are painted.</param>
    /// <param name="needed">What the fight is sure to show. Anything else is painted when it comes, and seen a moment late.</param>
    public void Prepare(float size, float sharpness, params FightEffect[] needed)
    {
        this.sharpness = sharpness;
        (fromLeft, fromRight) = (new(size * sharpness, fromRight: false), new(size * sharpness, fromRight: true));
        this.needed = needed;
    }

    /// <param name="size">Above 1 for a blow that weighs more than others.</param>
    public void Show(CombatUnitUI unit, FightEffect effect, float size = 1)
    {
        var frames = unit.Ahead < 0 ? fromLeft! : fromRight!;
        GameObjectPool.Instance.Create(FxObject.Template, this).Show(frames[effect], size / sharpness, unit.Offset);
    }

    protected override void Draw(Painter painter)
    {
        if (needed is not { Length: > 0 } effects) return;
        needed = [];
        foreach (var side in new[] { fromLeft!, fromRight! })
            Host.Current.Workers.Run("effects", () => Array.ForEach(effects, effect => side[effect].PaintAll()));
    }

    public void CollectAll()
    {
        GameObjectPool.Instance.CollectChildren(this);
        fromLeft?.Dispose();
        fromRight?.Dispose();
    }
}

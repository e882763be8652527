namespace Canglan.Game.Combat;

public enum FightEffect { Hit, Block, PalmWave, Darts, Heal, Fire, Frost, Thunder, Earth, Air }

/// <summary>
/// All effects of a fight on one side, painted when first needed; they lie around the point between a fighter's feet.
/// </summary>
public sealed class EffectFrames : IDisposable
{
    static readonly SKRect Room = new(-440, -620, 440, 90);

    readonly Dictionary<FightEffect, FrameStrip> strips = [];

    /// <param name="fromRight">Whether the blow comes from the right.</param>
    public EffectFrames(float scale, bool fromRight)
    {
        Add(FightEffect.Hit, 0.4f, FightEffects.Hit);
        Add(FightEffect.Block, 0.4f, FightEffects.Block);
        Add(FightEffect.PalmWave, 0.5f, FightEffects.PalmWave);
        Add(FightEffect.Darts, 0.3f, FightEffects.Darts);
        Add(FightEffect.Heal, 0.9f, FightEffects.Heal);
        Add(FightEffect.Fire, 0.7f, ElementBursts.Fire);
        Add(FightEffect.Frost, 0.7f, ElementBursts.Frost);
        Add(FightEffect.Thunder, 0.6f, ElementBursts.Thunder);
        Add(FightEffect.Earth, 0.7f, ElementBursts.Earth);
        Add(FightEffect.Air, 0.7f, ElementBursts.Air);

        void Add(FightEffect effect, float seconds, Action<Brush, float> paint)
        {
            const int Frames = 8;
            strips[effect] = new(Frames, seconds, Room, scale, fromRight,
                (canvas, t) => paint(new Brush(canvas, (int)effect + 5), t + 0.6f / Frames));
        }
    }

    public FrameStrip this[FightEffect effect] => strips[effect];

    public void Dispose()
    {
        foreach (var strip in strips.Values) strip.Dispose();
    }
}

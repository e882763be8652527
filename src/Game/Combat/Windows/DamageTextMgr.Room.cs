namespace Canglan.Game.Combat;

/// Where texts find room, how they move there, and how they go.
partial class DamageTextMgr
{
    const float Air = 24;

    /// Looks for room upwards first, then to both sides. Numbers need air between them, or two would read as one.
    void Place(Control text, SKPoint middle, SKSize size, int rows = 3, float air = Air)
    {
        const int Columns = 24;
        const float Touching = 0.06f, Aside = 44;

        var left = Math.Clamp(middle.X - size.Width / 2, 0, MathF.Max(0, Size.Width - size.Width));
        var wanted = SKRect.Create(left, middle.Y - size.Height / 2, size.Width, size.Height);
        wanted.Inflate(air, -Touching * size.Height);
        var place = Enumerable.Range(0, rows * Columns).Select(Shifted).FirstOrDefault(IsFree, wanted);
        taken[text] = place;
        text.Offset = place.Location + new SKPoint(air, -Touching * size.Height);

        bool IsFree(SKRect room) =>
            SKRect.Create(Size).Contains(room) && !head.IntersectsWith(room) && !taken.Values.Any(room.IntersectsWith);

        SKRect Shifted(int i)
        {
            var (column, row) = Math.DivRem(i, rows);
            var shifted = wanted;
            shifted.Offset((column % 2 == 0 ? column / 2 : -column / 2 - 1) * Aside, -row * wanted.Height * 1.05f);
            return shifted;
        }
    }

    void Collect(Control text)
    {
        taken.Remove(text);
        GameObjectPool.Instance.Collect(text);
    }

    /// Lands with weight and rises a little.
    void Jump(DamageTextUI text)
    {
        var from = text.Offset;
        text.Live(Lifetime, share =>
        {
            text.Pop = 1 + 0.7f * Pulse(share / Landing);
            text.Offset = from - new SKPoint(0, 34 * Ease.Out(share));
            Dry(text, share);
        });
    }

    /// Swings in a part of a circle around a point at that side.
    void Swing(DamageTextUI text, float side)
    {
        var (from, radius, angle) = (text.Offset, 80 + Scatter(20), (60 + Scatter(15)) * MathF.PI / 180);
        text.Live(Lifetime, share =>
        {
            var (sin, cos) = MathF.SinCos(angle * Ease.InOut(MathF.Min(1, share / Swinging)));
            text.Offset = from + new SKPoint(side * radius * (1 - cos), -radius * sin);
            (text.Pop, text.Tilt) = (1 + 0.3f * Pulse(share / Swinging), 12 * Pulse(share / Swinging));
            Dry(text, share);
        });
    }

    /// From 1 to 0, and 0 from then on.
    static float Pulse(float share) => share >= 1 ? 0 : 1 - share * share;

    void Dry(Control text, float share)
    {
        text.Opacity = MathF.Min(1, (1 - share) / Fading);
        if (share == 1) Collect(text);
    }
}

namespace Canglan.Game.GameFlow;

/// <summary>
/// The month as a folding fan. Its hand sweeps from the left edge to the top while the days run out: once under the sun, and once
/// more under the moon.
/// </summary>
public sealed class DayNightUIMgr : Control
{
    const float MaxRoundLeft = 30, ClockSmoothTime = 0.08f, WholeSweep = 90, EndOfSweep = 1;
    const double ClockHideSeconds = 1;

    readonly Hand clockSign = new();
    float? target;
    float velocity, nightShare;
    bool isNight;

    public DayNightUIMgr()
    {
        (Width, Height) = (FanPainter.Side, FanPainter.Side);
        clockSign.Fill();
        Add(clockSign);
    }

    /// <summary>Where the hand stands: 90° when the month's days or its nights begin, 0° when they end.</summary>
    public static float AngleOf(float daysLeft)
    {
        var (days, threshold) = (Math.Clamp(daysLeft, 0, MaxRoundLeft), DayMgr.NightThresholdDays);
        return WholeSweep * (days >= threshold ? (days - threshold) / (MaxRoundLeft - threshold) : days / threshold);
    }

    protected override void OnShown()
    {
        isNight = clockSign.IsMoon = DayMgr.Instance.isNight;
        nightShare = isNight ? 1 : 0;
        target = null;
        clockSign.Opacity = 1;
    }

    protected override void Update()
    {
        Turn(AngleOf(GameData.I.currentRoundLeft));
        if (DayMgr.Instance.isNight == isNight) return;
        isNight = !isNight;
        Start(ChangeSign);
    }

    protected override void Draw(Painter painter)
    {
        if (nightShare < 1) Leaf(isNight: false, 1);
        if (nightShare > 0) Leaf(isNight: true, nightShare);

        void Leaf(bool isNight, float opacity) =>
            painter.Kept((typeof(DayNightUIMgr), isNight), Around(FanPainter.Margin, FanPainter.Margin), (canvas, size) =>
                FanPainter.Paint(canvas, size, isNight), opacity);
    }

    /// <summary>A spring without a swing; from the end of one sweep to the beginning of the next it jumps.</summary>
    void Turn(float angle)
    {
        var jumps = target is not { } before || (angle >= WholeSweep - EndOfSweep && before <= EndOfSweep);
        if (jumps) (clockSign.Angle, velocity) = (angle, 0);
        target = angle;
        var (pull, seconds) = (2 / ClockSmoothTime, (float)Host.Current.Clock.Delta);
        var away = clockSign.Angle - angle;
        var speed = velocity + pull * away;
        var left = MathF.Exp(-pull * seconds);
        clockSign.Angle = angle + (away + speed * seconds) * left;
        velocity = (velocity - pull * speed * seconds) * left;
    }

    async Task ChangeSign()
    {
        var (from, to) = (nightShare, isNight ? 1 : 0);
        _ = clockSign.FadeTo(0, ClockHideSeconds / 4);
        await this.Animate(ClockHideSeconds, share => nightShare = from + (to - from) * share);
        clockSign.IsMoon = isNight;
        await clockSign.FadeTo(1, ClockHideSeconds / 4);
    }

    /// <summary>The stick that turns, with the sun or the moon on it.</summary>
    sealed class Hand : Control
    {
        static readonly SKColor moon = new(0xEF, 0xE6, 0xD2);

        readonly SKPaint ink = new() { IsAntialias = true, StrokeWidth = 5, StrokeCap = SKStrokeCap.Round };

        public float Angle { get; set; }

        public bool IsMoon { get; set; }

        protected override void Draw(Painter painter)
        {
            var canvas = painter.Canvas;
            canvas.Save();
            var pivot = painter.Device(FanPainter.Pivot);
            canvas.Translate(pivot.X, pivot.Y);
            canvas.Scale(painter.Scale);
            canvas.RotateDegrees(-Angle);
            ink.Color = painter.Faded(Palette.Cinnabar);
            canvas.DrawLine(0, 0, 0, -FanPainter.Radius - 10, ink);
            if (IsMoon) ink.Color = painter.Faded(moon);
            canvas.DrawCircle(0, -FanPainter.Radius * 0.78f, 15, ink);
            ink.Color = painter.Faded(Palette.ThickInk);
            canvas.DrawCircle(0, 0, 8, ink);
            canvas.Restore();
        }

        protected override void OnDestroy() => ink.Dispose();
    }
}

namespace Canglan.Stage.Controls;

/// <summary>Short phrases for what moves: <c>await sheet.FadeTo(1, 0.16)</c>. None of them touches the layout.</summary>
public static class ControlTweens
{
    public static Tween FadeTo(this Control control, float opacity, double seconds, Easing? ease = null)
    {
        var from = control.Opacity;
        return control.Animate(seconds, share => control.Opacity = from + (opacity - from) * share, ease);
    }

    public static Tween MoveTo(this Control control, SKPoint offset, double seconds, Easing? ease = null)
    {
        var from = control.Offset;
        var way = offset - from;
        return control.Animate(seconds, share => control.Offset = from + new SKPoint(way.X * share, way.Y * share), ease);
    }

    public static Tween ScaleTo(this Control control, float scale, double seconds, Easing? ease = null)
    {
        var from = control.Scale;
        return control.Animate(seconds, share => control.Scale = from + (scale - from) * share, ease);
    }

    /// <summary>Grows by that share for a moment and falls back.</summary>
    public static Tween PunchScale(this Control control, float by = 0.15f, double seconds = 0.3) =>
        control.Animate(seconds, share => control.Scale = 1 + by * share, Ease.Swing(3));

    /// <summary>Trembles sideways by that distance and comes to rest.</summary>
    public static Tween Shake(this Control control, float by = 10, double seconds = 0.4) =>
        control.Animate(seconds, share => control.Offset = new(by * share, 0), Ease.Swing(9));

    /// <summary>As every sheet comes: it appears and rises a little.</summary>
    public static Tween Enter(this Control control, double seconds = Theme.Motion.SheetIn) => new Tween(control, seconds, share =>
    {
        control.Opacity = share;
        control.Offset = new(0, 12 * (1 - share));
    }) { IsInRealTime = true }.Play();
}

/*
 * Draws a line of text unwrapped and, if it is wider than its room, slides it to and fro.
 * Arranging works out the overhang in move, Update turns the time since creation into an offset,
 * and Draw and DrawOver enclose the text in a layer whose edges are faded.
 */
namespace Canglan.Game.Interaction;

/// <summary>One line of speech. What is longer than its place wanders to its end and back, and fades at the edges.</summary>
public sealed class WanderingLine : Control, IClipsContent
{
    const float Endless = 1e5f, Beyond = 10, Fading = 44;
    const double contentScrollDuration = 5, contentScrollPause = 0.5;

    readonly Text content;
    readonly double start = Host.Current.Clock.Time;
    float move;

    public WanderingLine(string text, TextStyle style) => Add(content = new(text.ReplaceLineEndings(" "), style));

    bool IsLonger => move > 0;

    protected override SKSize MeasureContent(SKSize room) => new(room.Width, content.Measure(new(Endless, room.Height)).Height);

    protected override void ArrangeContent(SKSize size)
    {
        var whole = content.Measure(new(Endless, size.Height));
        // The width that doesn't fit; zero or less means the line stands still and needs no layer.
        move = whole.Width - size.Width;
        content.Arrange(SKRect.Create(whole));
    }

    protected override void Update()
    {
        if (!IsLonger) return;
        const double There = contentScrollPause + contentScrollDuration;
        // One way takes 5.5 seconds, pause included, and a full round 11. At 3 seconds the share
        // is (3 - 0.5) / 5 = 0.5; at 8 seconds the way back is 0.4 done, so the share is 0.6.
        var time = (Host.Current.Clock.Time - start) % (2 * There);
        var share = Math.Clamp((time % There - contentScrollPause) / contentScrollDuration, 0, 1);
        content.Offset = new(-(move + Beyond) * (float)(time < There ? share : 1 - share), 0);
    }

    protected override void Draw(Painter painter)
    {
        // This layer is closed by Restore in DrawOver, so both must hang on the same condition.
        if (IsLonger) painter.Canvas.SaveLayer(painter.Device(SKRect.Create(Size)), null);
    }

    protected override void DrawOver(Painter painter)
    {
        if (!IsLonger) return;
        var place = painter.Device(SKRect.Create(Size));
        var edge = Fading / Size.Width;
        // An edge fades only while text is hidden behind it: at rest the beginning is clear, at
        // the far end the last words are.
        var (before, after) = (content.Offset.X < 0 ? SKColors.Transparent : SKColors.White,
            -content.Offset.X < move ? SKColors.Transparent : SKColors.White);
        using var fade = SKShader.CreateLinearGradient(new(place.Left, 0), new(place.Right, 0),
            [before, SKColors.White, SKColors.White, after], [0, edge, 1 - edge, 1], SKShaderTileMode.Clamp);
        // DstIn keeps the layer's pixels only as far as the gradient is opaque.
        using var paint = new SKPaint { Shader = fade, BlendMode = SKBlendMode.DstIn };
        painter.Canvas.DrawRect(place, paint);
        painter.Canvas.Restore();
    }
}

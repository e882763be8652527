/*
 * Paints a Person into a new 512 by 640 bitmap with a transparent ground, which the caller owns.
 * Paint moves the origin to the eyes, PaintFigure lays the parts from back to front, RunOut fades
 * the edges and PaperGrain finishes the pixels. All parts of the figure share one brush seeded
 * from the name, so adding or moving a stroke can alter those after it.
 */
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// <summary>Paints one person from the crown to the chest, on nothing. The eyes are always at the same height.</summary>
static class Portrait
{
    public const int Width = 512, Height = 640;
    /// <summary>
    /// The figure is drawn with the eyes as origin and 1.22 times as large: y 100 lands at 282 +
    /// 122 = 404, and the lower edge of the picture is at about y 293.
    /// </summary>
    const float EyesX = 253, EyesY = 282, Scale = 1.22f;

    /// <summary>
    /// Gives a mask that is full above y 530 and gone by 630, and fades over 26 pixels at each
    /// side. With rough at 1 the cloud shifts these limits by up to 18 and 8 pixels; at 0 they are
    /// straight. The numbers are bitmap pixels and must follow Width and Height.
    /// </summary>
    static readonly SKRuntimeEffect Water = SKRuntimeEffect.CreateShader(
        """
        uniform shader cloud;
        uniform float rough;
        half4 main(float2 p) {
            float c = (cloud.eval(p * 0.7).a - 0.5) * rough;
            float side = min(p.x, 512 - p.x);
            return half4((1 - smoothstep(530, 630, p.y + c * 36)) * smoothstep(0, 26, side + c * 16));
        }
        """, out _);

    /// <param name="rough">How uneven the watery edge is, from 0 to 1. An even one packs much smaller.</param>
    public static SKBitmap Paint(Person person, float rough = 1)
    {
        var bitmap = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.Save();
        canvas.Translate(EyesX, EyesY);
        canvas.Scale(Scale);
        PaintFigure(canvas, person);
        canvas.Restore();
        RunOut(canvas, rough);
        // The grain works on the bitmap and not through the canvas, so the drawing has to be
        // finished first.
        canvas.Flush();
        PaperGrain.Apply(bitmap, strength: 0.6f);
        return bitmap;
    }

    static void PaintFigure(SKCanvas canvas, Person person)
    {
        var brush = new Brush(canvas, Seed(person.Name));
        var (features, pose) = (person.Face, person.Pose);
        var head = new Head(pose, features.Shape);
        var face = new Face(brush, head, person);
        var hair = new Hair(brush, head, person);
        var wear = new Headwear(brush, head, person.Wear, person.Accent, hair.Knot);
        var torso = new Torso(pose, features.Woman, person.Build);
        var robe = new Robe(brush, torso, person, face);

        bool behind = person.Cut == RobeCut.Behind; // then hair and weapons hang before the robe
        if (!behind)
        {
            PaintBack();
            robe.PaintNape();
        }
        Headwise(robe.PaintNeck);
        robe.PaintBody();
        if (behind) PaintBack();
        var overwear = new Overwear(brush, torso, person);
        foreach (var over in person.Over) overwear.Paint(over);
        // The head comes after the robe and overwear, so beard and braids fall over the cloth. A
        // mask covers the face but not the front hair. A knot behind the head has been painted by
        // PaintBack already.
        Headwise(() =>
        {
            face.Paint();
            if (person.Mark == Mark.Mask) face.Mask(person.Accent);
            hair.PaintFront();
            new Beard(brush, head, person.Beard, person.Grey, 19 + features.Lips.Width).Paint();
            if (!wear.HidesKnot && !hair.KnotBehind) hair.PaintKnot();
            hair.PaintFringe();
            if (person.Wisps) hair.PaintWisps();
            hair.PaintBraids();
            wear.PaintFront();
        });

        // Runs once, before the robe or after it. Gear hangs from the torso, so it stays outside
        // Headwise.
        void PaintBack()
        {
            new Gear(brush, torso, person).Paint(person.Carried);
            Headwise(() =>
            {
                wear.PaintBack();
                hair.PaintBack();
                if (hair.KnotBehind) hair.PaintKnot();
            });
        }

        // the head may look either way; the robe never mirrors
        void Headwise(Action paint)
        {
            canvas.Save();
            canvas.Translate(0, features.Woman ? 5 : 0);
            // The mirroring below acts on the points first, so the lean changes sign to give a
            // true mirror image: Tilted turns by 6 degrees, Tilted.ToRight by -6.
            canvas.RotateDegrees(pose.Right ? -pose.Lean : pose.Lean, 0, 110);
            if (pose.Right) canvas.Scale(-1, 1);
            paint();
            canvas.Restore();
        }
    }

    /// <summary>The figure runs out into the paper below and at the sides, with a watery edge.</summary>
    static void RunOut(SKCanvas canvas, float rough)
    {
        using var cloud = Cloud.Shader(1, 0, 0);
        using var shader = Water.ToShader(new SKRuntimeEffectUniforms(Water) { ["rough"] = rough },
            new SKRuntimeEffectChildren(Water) { ["cloud"] = cloud });
        // DstIn multiplies what is already painted by the mask's alpha, so this must follow the
        // whole figure.
        using var paint = new SKPaint { Shader = shader, BlendMode = SKBlendMode.DstIn };
        canvas.DrawPaint(paint);
    }

    /// <summary>
    /// string.GetHashCode differs between runs, so the name is hashed here to give the same strokes
    /// each time. Overflow wraps; "A" gives 17 * 31 + 65 = 592.
    /// </summary>
    static int Seed(string name) => name.Aggregate(17, (seed, letter) => unchecked(seed * 31 + letter));
}

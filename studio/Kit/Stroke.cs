using Canglan.Stage.Painting;
using static Canglan.Stage.Painting.Curves;

namespace Canglan.Studio.Kit;

/// <summary>One brush stroke from left to right: pressed head, bristles that follow its outline, dry tail.</summary>
/// <param name="Tail">The share of the length over which the brush dries.</param>
/// <param name="Head">The share over which it is set down.</param>
/// <param name="Body">The share of the height that the stroke fills.</param>
sealed record Stroke(int Seed, float Dry, float Tail, float Body = 0.72f, float Wobble = 0.05f, float Head = 0.05f)
{
    public Field Paint(int width, int height)
    {
        const int Hairs = 512;
        var dice = new Dice(Seed);
        float bends = (2.2f + dice.Next()) * MathF.PI, phase = dice.Next() * 6;
        Field upper = Spectrum.Noise(4096, 1, Seed + 1, 1.1f), lower = Spectrum.Noise(4096, 1, Seed + 2, 1.1f);
        Field hair = Spectrum.Noise(Hairs, Hairs, Seed + 3, 0.75f, 7, 0.35f), pool = Spectrum.Noise(1024, 128, Seed + 5, 1.6f);
        return Field.Paint(width, height, (x, y) =>
        {
            float along = x / (width - 1f), across = y * 2f / (height - 1) - 1, soft = 2.2f / height;
            float middle = Wobble * MathF.Sin(along * bends + phase), half = Body * Width(along);
            float top = middle - half * (0.85f + 0.3f * upper.At(along * 2048, 0));
            float bottom = middle + half * (0.85f + 0.3f * lower.At(along * 2048, 0));
            float inside = Step(-soft, soft, across - top) * Step(-soft, soft, bottom - across);
            if (inside == 0) return 0;

            float row = Math.Clamp((across - top) / MathF.Max(bottom - top, 0.001f), 0, 1);
            float streak = hair.At(along * 500, row * 500);
            float thirst = Dry * (0.10f + 0.30f * along + 0.95f * Step(1 - Tail * 2.2f, 1, along)
                + 0.18f * MathF.Pow(MathF.Abs(2 * row - 1), 3));
            float ink = Step(thirst - 0.10f, thirst + 0.16f, streak + 0.12f);
            return inside * ink * (0.84f + 0.16f * pool.At(along * 1023, y * 127f / height) + 0.10f * MathF.Exp(-along / 0.06f));
        });
    }

    float Width(float along)
    {
        float pressed = MathF.Sqrt(1 - MathF.Pow(1 - Math.Min(along / Head, 1), 2));
        float slimmer = 1 - 0.18f * MathF.Sin(MathF.PI * Math.Min(along * 1.05f, 1));
        return pressed * slimmer * (1 - 0.55f * Step(1 - Tail * 1.3f, 1.02f, along));
    }
}

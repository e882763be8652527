using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Game.Combat;

/// <summary>
/// What flies and bursts around a fighter, in the fighters' own hand and around the point between his feet.
/// Progress runs from 0 to 1: the ink arrives fast, then dries and fades.
/// </summary>
public static class FightEffects
{
    const float Chest = -250;

    static readonly SKColor Force = Mix(Ink, Azurite, 0.35f);

    /// <summary>The path of a blade, newest point first: wet at the steel, dry where it has long passed.</summary>
    public static void Trail(Brush b, SKPoint[] tips, SKPoint[] hands, float strength)
    {
        if (tips.Length < 3) return;
        for (int i = 0; i < 7; i++)
        {
            var line = new SKPoint[tips.Length];
            for (int k = 0; k < tips.Length; k++) line[k] = Between(tips[k], hands[k], i * 0.105f);
            var color = i switch { 0 => Ink, 1 => Mix(Ink, Force, 0.5f), 2 => Force, _ => Mix(Force, Paper, 0.12f * i) };
            b.Broad(color.Thin(strength * (0.92f - 0.11f * i)), 34 - i * 2, i < 2 ? Load.Half : Load.Dry, 0.25f, line);
        }
        for (int i = 0; i < 16; i++) // drops thrown off the edge
        {
            int k = b.Dice.Pick(tips.Length);
            float far = b.Dice.Range(1.06f, 1.34f), size = b.Dice.Range(1.5f, 5.5f);
            var drop = Between(hands[k], tips[k], far);
            b.Dot(drop.X, drop.Y, size, size * 0.8f, Ink.Thin(0.8f * strength));
        }
    }

    /// <summary>The force of a palm: one curved crest, pushed by dry strokes that spread from the hand.</summary>
    public static void PalmWave(Brush b, float progress)
    {
        float strength = Fade(progress), radius = 60 + 210 * Arrive(progress);
        b.Glow(radius * 0.6f, Chest, radius * 0.8f, radius * 0.75f, Force.Thin(0.3f * strength));
        for (int i = -8; i <= 8; i++) // from the crest back towards the palm
        {
            float angle = i * 0.105f + b.Dice.Around(0.04f), reach = radius * (1 - 0.025f * MathF.Abs(i));
            float back = radius * b.Dice.Range(0.1f, 0.55f);
            var color = i % 4 == 0 ? Ink : Mix(Force, Ink, b.Dice.Range(0, 0.5f));
            b.Broad(color.Thin(strength * b.Dice.Range(0.45f, 0.85f)), radius * b.Dice.Range(0.07f, 0.15f),
                i % 3 == 0 ? Load.Half : Load.Dry, 0.25f,
                Away(angle, reach), Away(angle * 0.9f, (reach + back) / 2), Away(angle * 0.7f, back));
        }
        for (int crest = 0; crest < 2; crest++)
        {
            var arc = new SKPoint[11];
            for (int i = 0; i < arc.Length; i++)
                arc[i] = Away((i - 5) * (0.21f - 0.05f * crest),
                    radius * (1.02f + 0.11f * crest) * (1 - 0.006f * (i - 5) * (i - 5)));
            var color = crest == 0 ? Ink : Mix(Force, Ink, 0.3f);
            b.Line(color.Thin(strength * (0.95f - 0.35f * crest)), crest == 0 ? 25 : 9, 0.6f, 0.45f, arc);
        }
        for (int i = 0; i < 14; i++)
            Drop(b, Away(b.Dice.Around(0.9f), radius * b.Dice.Range(1.12f, 1.5f)), Ink.Thin(0.8f * strength));
    }

    /// <summary>Three darts on their way from the left, each pulling a dry line behind it.</summary>
    public static void Darts(Brush b, float progress)
    {
        const float Way = 380;
        for (int i = -1; i <= 1; i++)
        {
            float flown = Math.Clamp(progress * 1.15f - (i + 1) * 0.07f, 0, 1), rise = i * 34 * MathF.Sin(flown * MathF.PI);
            float back = MathF.Min(230, Way * flown);
            SKPoint at = new(Way * (flown - 1), Chest + rise + i * 16);
            b.Broad(Force.Thin(0.7f), 13, Load.Dry, 0.2f, at, new(at.X - back / 2, at.Y), new(at.X - back, at.Y - rise * 0.4f));
            WeaponPainter.Dart(b, at.X, at.Y, 0);
        }
    }

    /// <summary>A hit: ink bursts away from the blow, to the right.</summary>
    public static void Hit(Brush b, float progress)
    {
        float burst = Arrive(progress), strength = Fade(progress, 0.6f);
        for (int i = 0; i < 5; i++)
        {
            var at = Away(b.Dice.Around(1.2f), b.Dice.Range(0, 34) * burst);
            using var blot = b.Blot(at.X, at.Y, b.Dice.Range(10, 30) * burst, b.Dice.Range(8, 24) * burst, 0.45f, 13);
            b.Wash(blot, i < 4 ? Ink.Thin(0.8f * strength) : Cinnabar.Thin(0.55f * strength), 0.6f);
        }
        for (int i = 0; i < 62; i++)
        {
            float angle = b.Dice.Around(1) * b.Dice.Range(0.3f, 1.7f), far = b.Dice.Range(30, 210) * burst;
            float length = b.Dice.Range(8, 62) * (1 - far / 260) * burst;
            var color = (i % 5 == 0 ? Cinnabar : Ink).Thin(strength * b.Dice.Range(0.6f, 0.95f));
            b.Line(color, b.Dice.Range(3, 13) * (1 - far / 280), 0.85f, 0.12f, Away(angle, far), Away(angle, far + length));
            if (i % 3 == 0) Drop(b, Away(angle + 0.06f, far + length + b.Dice.Range(6, 40)), color);
        }
    }

    /// <summary>A blocked blow: a bow of dry ink and short gold sparks.</summary>
    public static void Block(Brush b, float progress)
    {
        float open = Arrive(progress * 1.4f), strength = Fade(progress);
        for (int i = 0; i < 3; i++)
        {
            float radius = (150 + i * 30) * (0.6f + 0.4f * open);
            var arc = new SKPoint[9];
            for (int k = 0; k < arc.Length; k++)
            {
                var (sin, cos) = MathF.SinCos((k * 0.25f - 1) * open * (i == 1 ? -1 : 1));
                arc[k] = new(cos * radius - 130, Chest + sin * radius);
            }
            b.Broad((i == 1 ? Gold : Force).Thin(strength * 0.85f), 38 - i * 10, i == 0 ? Load.Half : Load.Dry, 0.5f, arc);
        }
        for (int i = 0; i < 18; i++)
        {
            float angle = i / 18f * MathF.Tau + b.Dice.Around(0.15f), from = 16 + 18 * open;
            var color = i % 3 == 0 ? Cinnabar : i % 3 == 1 ? Gold : Ink;
            b.Line(color.Thin(strength), 5.5f, 0.2f, 0.8f, Away(angle, from), Away(angle, from + b.Dice.Range(20, 110) * open));
        }
    }

    /// <summary>Healing: green breath that rises in a slow spiral, with a few gold motes.</summary>
    public static void Heal(Brush b, float progress)
    {
        float rise = Arrive(progress), strength = Fade(progress, 0.7f);
        b.Glow(0, -200, 150, 270, Malachite.Thin(0.3f * strength));
        for (int i = 0; i < 5; i++)
        {
            var wisp = new SKPoint[12];
            for (int k = 0; k < wisp.Length; k++)
            {
                float t = k / 11f, turn = t * 4.6f + i * 1.3f + progress * 2;
                wisp[k] = new(MathF.Cos(turn) * (120 - 58 * t), MathF.Sin(turn) * 20 - t * 430 * rise);
            }
            b.Broad(Mix(Malachite, i % 2 == 0 ? Paper : Azurite, 0.25f).Thin(0.75f * strength), 21,
                i % 2 == 0 ? Load.Half : Load.Dry, 0.3f, wisp);
        }
        for (int i = 0; i < 26; i++)
            Drop(b, new(b.Dice.Around(130), -b.Dice.Next() * 440 * rise), (i % 3 == 0 ? Malachite : Gold).Thin(0.9f * strength));
    }

    internal static float Arrive(float t) => 1 - MathF.Pow(1 - Math.Clamp(t, 0, 1), 3);

    internal static float Fade(float t, float from = 0.55f) => 1 - Step(from, 1, t);

    internal static void Drop(Brush b, SKPoint at, SKColor color)
    {
        float size = b.Dice.Range(1.5f, 5);
        b.Dot(at.X, at.Y, size * 1.2f, size, color);
    }

    /// A point at some distance from the chest.
    static SKPoint Away(float angle, float distance) => new(MathF.Cos(angle) * distance, Chest + MathF.Sin(angle) * distance);
}

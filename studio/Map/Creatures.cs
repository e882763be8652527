/*
 * Draws small birds from a few brush strokes around one point. Each method gathers pale shapes and
 * dark lines in two paths and fills the dark one last, so that neck, legs and wing tips stay
 * visible on the body. Heading is 1 for right or -1 for left and mirrors the offsets along x;
 * another size would stretch the bird.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Map;

/// <summary>Animals of a finger's width.</summary>
static class Creatures
{
    public static readonly SKColor Egret = new(250, 247, 238), Goose = new(120, 108, 92);

    /// <summary>Two wings, a neck, trailing legs.</summary>
    public static void Flying(Brush b, float x, float y, float span, float heading, SKColor color)
    {
        SKPathBuilder wings = new(), ink = new();
        // Height grows downward, so subtracting the lift raises the wing tips above the body.
        float lift = b.Dice.Range(3, 8);
        wings.Stroke(
            [
                new(x - span, y - lift), new(x - span * 0.4f, y - lift * 0.9f), new(x, y),
                new(x + span * 0.4f, y - lift * 0.9f), new(x + span, y - lift),
            ], 5.5f, b.Dice, 0.2f, 0.3f);
        wings.Stroke(x - heading * 5, y + 1, x + heading * 8, y, 4, b.Dice, 0, 0.5f, 0.3f);
        ink.Stroke(x + heading * 7, y, x + heading * 14, y - 1, 1.3f, b.Dice);
        ink.Stroke(x - heading * 5, y + 1, x - heading * 13, y + 2.5f, 0.9f, b.Dice);
        // Dark tips lie along the outer part of both wings: with span 10 and lift 5 they run from
        // 10 out and 5 up to 4.5 out and 2.75 up.
        foreach (int side in (int[])[-1, 1])
            ink.Stroke(x + side * span, y - lift, x + side * span * 0.45f, y - lift * 0.55f, 2, b.Dice, 0, 1, 0.2f);
        b.Fill(wings, color);
        b.Fill(ink, Ink.Thin(0.75f));
    }

    /// <summary>An egret on one leg.</summary>
    public static void Standing(Brush b, float x, float foot, float heading)
    {
        // Everything is measured up from the foot, so the caller gives the place on the ground and
        // not the middle of the bird.
        SKPathBuilder body = new(), ink = new();
        body.Blob(x, foot - 7, 4.5f, 3, b.Dice, 0.1f);
        body.Stroke([new(x + heading * 2, foot - 8), new(x + heading * 5, foot - 11), new(x + heading * 3, foot - 14)], 2.2f,
            b.Dice, 1, 0.8f);
        ink.Stroke(x, foot - 5, x, foot, 0.9f, b.Dice, 0, 1, 1);
        ink.Stroke(x + heading * 3, foot - 14, x + heading * 8, foot - 13, 1.2f, b.Dice, 0, 1, 0.2f);
        ink.Stroke(x - heading * 5, foot - 7, x - heading * 1, foot - 5.5f, 0.9f, b.Dice);
        b.Fill(body, Egret);
        b.Fill(ink, Ink.Thin(0.8f));
    }
}

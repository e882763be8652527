/*
 * Paints the weapon in a figure's hand from the grip, flow and opening of its pose. Paint moves
 * and turns the canvas, so that sword, sabre, fan and darts can be drawn in fixed coordinates
 * along the x axis, and then restores it. The whip is drawn on the unturned canvas, because its
 * line bends by the opening and not by the grip. Sword and sabre end with a tassel, which turns
 * back against the grip so that it still hangs down.
 */
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Game.Combat;

/// <summary>Each weapon lies along the x axis with the hand at 0, then turns with the grip.</summary>
public static class WeaponPainter
{
    static readonly SKColor Steel = Mix(White, Azurite, 0.16f);

    /// <summary>
    /// The hand is in the canvas's coordinates at the time of the call. Fists have no case below,
    /// so nothing is painted for them.
    /// </summary>
    public static void Paint(Brush b, FigureWeapon weapon, SKPoint hand, Pose pose)
    {
        if (weapon == FigureWeapon.Whip)
        {
            // In the Lie pose Pose.Blade puts the hand some 13 above the ground, while the whip at
            // rest reaches 128 below the hand.
            if (!pose.IsLying) Whip(b, hand, pose);
            return;
        }
        b.Canvas.Save();
        // Moving comes before turning, so that the weapon turns around the hand; the other way
        // round, the hand's own place would be turned too.
        b.Canvas.Translate(hand.X, hand.Y);
        b.Canvas.RotateRadians(pose.Grip);
        switch (weapon)
        {
            case FigureWeapon.Sword: Sword(b, pose); break;
            case FigureWeapon.Sabre: Sabre(b, pose); break;
            // Lie leaves the opening at 0, which would put all ribs on one line. The least value
            // still spreads the fan by 0.1 to each side.
            case FigureWeapon.Fan: Fan(b, MathF.Max(0.08f, pose.Open)); break;
            case FigureWeapon.Darts: foreach (float angle in (float[])[-0.35f, 0, 0.35f]) Dart(b, 12, 0, angle); break;
        }
        b.Canvas.Restore();
    }

    /// <summary>
    /// The point is at 194 from the hand, while Pose.Blade reckons with 184 for the trail; a new
    /// length concerns both.
    /// </summary>
    static void Sword(Brush b, Pose pose)
    {
        using (var blade = Path([new(18, -4.6f), new(176, -2.6f), new(194, 0), new(176, 2.6f), new(18, 4.6f)]))
            b.Fill(blade, Steel);
        b.Line(Ink.Thin(0.95f), 2.8f, 0.02f, 0.4f, new(18, 4.4f), new(100, 3.6f), new(176, 2.6f), new(195, 0));
        b.Line(Ink.Thin(0.7f), 1.7f, 0.02f, 0.4f, new(18, -4.4f), new(100, -3.6f), new(176, -2.6f), new(195, 0));
        b.Line(Azurite.Thin(0.7f), 1.6f, 0.1f, 0.6f, new(22, 0), new(160, 0));
        b.Taper(Mix(Wood, Ink, 0.6f), 8, 8, new(-22, 0), new(-4, 0), new(16, 0));
        b.Line(Gold, 9, 0.3f, 0.3f, new(18, -13), new(18, 13));
        b.Dot(-24, 0, 5, 5, Gold, 0.05f);
        Tassel(b, new(-27, 0), pose, 62);
    }

    static void Sabre(Brush b, Pose pose)
    {
        // The outlines further down repeat these points, and the shade runs 1 to 3 units beneath
        // the spine, so a new shape has to be carried into all of them.
        var spine = Curve([new(16, -7), new(90, -11), new(150, -20), new(184, -34)], step: 5);
        var edge = Curve([new(16, 6), new(90, 7), new(146, 3), new(184, -34)], step: 5);
        // Out along the spine and back along the edge: without the reversal the outline would
        // cross itself.
        using (var blade = Path([.. spine, .. edge.Reverse()]))
        {
            b.Fill(blade, Steel);
            b.Inside(blade, () => b.Broad(Ink.Thin(0.55f), 13, Load.Half, 0.6f, new(16, -6), new(90, -9), new(150, -17),
                new(184, -33)));
        }
        b.Line(Ink, 3.6f, 0.02f, 0.3f, new(16, -7), new(90, -11), new(150, -20), new(184, -34));
        b.Line(Ink.Thin(0.85f), 2.2f, 0.05f, 0.3f, new(16, 6), new(90, 7), new(146, 3), new(184, -34));
        b.Taper(Mix(Cinnabar, Ink, 0.45f), 9, 9, new(-26, 2), new(-4, 0), new(14, 0));
        b.Line(Gold, 10, 0.3f, 0.3f, new(16, -14), new(16, 13));
        Tassel(b, new(-28, 2), pose, 46);
    }

    /// <summary>The tassel hangs and flies with the wind, whatever way the weapon points.</summary>
    static void Tassel(Brush b, SKPoint from, Pose pose, float length)
    {
        if (pose.IsLying) return;
        float cos = MathF.Cos(pose.Grip), sin = MathF.Sin(pose.Grip);
        // The place at share t of the length, worked out upright first. Wind pushes it aside by t
        // squared and lifts it by up to 60%: with a flow of -96 and a length of 62, t = 1 gives x
        // = -72 and y = 24.8.
        SKPoint Hang(float t)
        {
            float x = pose.Flow.X * 0.75f * t * t, y = length * t * (1 - MathF.Min(0.6f, MathF.Abs(pose.Flow.X) / 160));
            // Turns by minus the grip, which cancels the canvas's rotation. With the weapon
            // pointing up, the tassel lies along negative x here and so hangs down on the canvas.
            return new(from.X + x * cos + y * sin, from.Y - x * sin + y * cos);
        }
        for (int i = 0; i < 3; i++)
            b.Line(Cinnabar, 4.5f, 0.5f, 0.6f, from, Hang(0.4f + i * 0.03f), Hang(0.7f), Hang(1.05f + i * 0.12f));
    }

    /// <summary>
    /// Restores its own move and turn, so the angles of darts painted in a row don't add up.
    /// </summary>
    public static void Dart(Brush b, float x, float y, float angle)
    {
        b.Canvas.Save(); b.Canvas.Translate(x, y); b.Canvas.RotateRadians(angle);
        using (var steel = Path([new(0, -2.5f), new(22, -6), new(48, 0), new(22, 6), new(0, 2.5f)])) b.Fill(steel, Ink);
        b.Line(Steel, 2, 0.2f, 0.5f, new(10, -0.5f), new(44, 0));
        b.Line(Cinnabar, 4, 0.3f, 0.7f, new(0, 0), new(-12, 3), new(-24, 0));
        b.Canvas.Restore();
    }

    static void Fan(Brush b, float open)
    {
        const float Inner = 34, Outer = 98;
        // Half the spread in radians: 1.25 to each side when fully open.
        float half = 1.25f * open;
        SKPoint At(float angle, float r) => new(MathF.Cos(angle) * r, MathF.Sin(angle) * r);
        var rim = new List<SKPoint>();
        for (int i = 0; i <= 20; i++) rim.Add(At(-half + half * i / 10, Outer));
        // The inner rim runs backwards to close the ring without crossing.
        for (int i = 20; i >= 0; i--) rim.Add(At(-half + half * i / 10, Inner));
        using (var paper = Path(rim))
        {
            b.Fill(paper, Mix(Paper, White, 0.6f));
            b.Inside(paper, () => // a mountain and a sun no larger than a thumb
            {
                // Angles are shares of half, so the picture folds up with the fan.
                b.Broad(Azurite.Thin(0.75f), 20, Load.Half, 0.7f, At(-half * 0.7f, 62), At(-half * 0.2f, 74),
                    At(half * 0.6f, 56));
                b.Broad(Ink.Thin(0.65f), 13, Load.Dry, 0.7f, At(-half * 0.3f, 52), At(half * 0.2f, 64), At(half, 48));
                b.Dot(At(half * 0.5f, 84).X, At(half * 0.5f, 84).Y, 5, 5, Cinnabar);
            });
        }
        for (int i = 0; i <= 12; i++)
            b.Line(Mix(Wood, Ink, 0.4f).Thin(0.75f), i is 0 or 12 ? 5 : 1.7f, 0.05f, 0.1f, At(0, 4),
                At(-half + half * i / 6, i is 0 or 12 ? Outer + 4 : Outer));
        b.Line(Ink.Thin(0.8f), 2.2f, 0.1f, 0.1f, At(-half, Outer), At(-half * 0.5f, Outer), At(0, Outer), At(half * 0.5f, Outer),
            At(half, Outer));
    }

    static void Whip(Brush b, SKPoint hand, Pose pose)
    {
        // Point i is the same place on the whip in all three shapes, so they need equal lengths
        // and the same order.
        SKPoint[] rest = [new(0, 0), new(26, 6), new(44, 50), new(8, 96), new(-26, 62), new(8, 40), new(34, 84), new(20, 128)];
        SKPoint[] behind = [new(0, 0), new(-26, -30), new(-90, -58), new(-160, -30), new(-190, 26), new(-150, 62), new(-196, 92),
            new(-250, 70)];
        SKPoint[] ahead = [new(0, 0), new(36, -6), new(96, -46), new(168, -34), new(226, 16), new(290, 22), new(338, -16),
            new(392, -34)];
        // Both sides start from rest at 0, so a movement from -1 to 1 changes sides without a
        // jump.
        var to = pose.Open < 0 ? behind : ahead;
        var line = new SKPoint[8];
        for (int i = 0; i < 8; i++) line[i] = hand + Between(rest[i], to[i], MathF.Abs(pose.Open));
        b.Taper(Mix(Wood, Ink, 0.55f), 8, 2, line);
        b.Line(Ink, 5, 0.05f, 0.5f, line);
        b.Line(Cinnabar, 7, 0.5f, 0.8f, line[7], new(line[7].X + 8, line[7].Y + 10), new(line[7].X + 4, line[7].Y + 26));
        var along = new SKPoint(MathF.Cos(pose.Grip), MathF.Sin(pose.Grip));
        // Only the handle follows the grip; it comes last to cover the start of the line.
        b.Taper(Mix(Cinnabar, Ink, 0.5f), 9, 8, new(hand.X - along.X * 20, hand.Y - along.Y * 20), hand,
            new(hand.X + along.X * 14, hand.Y + along.Y * 14));
    }
}

/*
 * Draws small people and animals seen from the side. The figures go through Turned, the porter by
 * way of Walker: it moves the canvas to their feet and mirrors it if needed, so the painting
 * inside starts from the origin and looks to the right. A local At turns shares of the height or
 * size, ahead and up, into points, with up made negative because y grows downwards. Parts are
 * painted from back to front, so moving a call changes what covers what.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// <summary>What tells people apart from afar.</summary>
enum Who { Man, Worker, Woman, Elder, Child }

/// Those who are on their way, and what walks with them.
static partial class Folk
{
    /// <summary>Somebody who walks to the right, or to the left.</summary>
    /// <param name="hand">Where the hand is, in heights: ahead and up.</param>
    /// <param name="lean">How far the head is ahead of the feet: into the wind, or down to the ground.</param>
    /// <param name="with">Paints what is carried; it gets a place ahead and up.</param>
    public static void Walker(Brush b, float x, float foot, float height, SKColor robe, bool left = false, bool hat = false,
        (float Ahead, float Up)? hand = null, float lean = 0.04f, Action<Func<float, float, SKPoint>>? with = null,
        Who who = Who.Man) =>
        Turned(b, x, foot, left, () =>
        {
            if (who == Who.Elder) lean += 0.14f;
            // The lean grows with the square of up, so the feet stay put and the back bends: at
            // height 100 and up 0.8, a lean of 0.04 moves a point 2.56 ahead, and the elder's 0.18
            // moves it 11.5.
            SKPoint At(float ahead, float up) => new((ahead + lean * up * up) * height, -up * height);
            b.Dot(0, 0, height * 0.2f, height * 0.025f, Ink.Thin(0.2f));
            foreach (float step in (float[])[-0.09f, 0.1f])
                b.Line(Ink, height * 0.045f + 0.5f, 0.3f, 0.3f, At(step - 0.02f, 0.02f), At(step + 0.07f, 0.005f));
            float belt = 0.47f;
            // Workers and children wear a short coat, with its hem near 0.3, over trousers. The
            // legs go first so that the coat hides their tops at 0.42.
            if (who is Who.Worker or Who.Child)
            {
                foreach (float step in (float[])[-0.1f, 0.1f])
                    b.Taper(Mix(Mix(Paper, robe, 0.35f), Ink, 0.3f), height * 0.11f, height * 0.07f, At(step * 0.3f, 0.42f),
                        At(step * 0.8f, 0.2f), At(step, 0.03f));
                Cloth(b, height, robe, [At(-0.14f, 0.32f), At(-0.1f, 0.5f), At(-0.115f, 0.72f), At(-0.03f, 0.81f)],
                    [At(0.05f, 0.8f), At(0.11f, 0.7f), At(0.09f, 0.5f), At(0.13f, 0.31f)]);
            }
            else if (who == Who.Woman)
            {
                // Her belt sits higher. The skirt reaches up to 0.58 and the upper robe down to
                // 0.5, so the robe, painted second, covers the seam.
                belt = 0.57f;
                Cloth(b, height, Mix(robe, White, 0.6f), [At(-0.23f, 0.03f), At(-0.14f, 0.28f), At(-0.065f, 0.58f)],
                    [At(0.06f, 0.58f), At(0.1f, 0.28f), At(0.19f, 0.03f)]);
                Cloth(b, height, robe, [At(-0.085f, 0.5f), At(-0.06f, 0.6f), At(-0.085f, 0.73f), At(-0.03f, 0.81f)],
                    [At(0.045f, 0.8f), At(0.08f, 0.71f), At(0.055f, 0.6f), At(0.08f, 0.5f)]);
                b.Line(Mix(robe, Ink, 0.4f), height * 0.022f + 0.5f, 0.1f, 0.6f, At(0.03f, 0.56f), At(0.05f, 0.4f),
                    At(0.02f, 0.24f));
            }
            else
                Cloth(b, height, robe, [At(-0.17f, 0.05f), At(-0.1f, 0.4f), At(-0.105f, 0.72f), At(-0.03f, 0.81f)],
                    [At(0.05f, 0.8f), At(0.1f, 0.7f), At(0.08f, 0.42f), At(0.15f, 0.04f)]);
            b.Line(Mix(robe, Ink, 0.65f), height * 0.035f, 0.1f, 0.1f, At(-0.085f, belt), At(0.075f, belt));
            // The load is painted over the robe but before stick, arm and head, so the hand can
            // lie on top of it. The At it gets has the lean in it.
            with?.Invoke(At);
            // A hand given by the caller wins over these places and also takes away the elder's
            // stick.
            var (ahead, up) = hand ?? (who == Who.Elder ? (0.26f, 0.48f) : (0.12f, 0.46f));
            if (who == Who.Elder && hand == null)
                b.Line(Mix(Wood, Ink, 0.3f), height * 0.03f + 0.5f, 0.1f, 0.1f, At(ahead, up + 0.08f), new(height * 0.36f, 0));
            // The elbow follows the hand: for the usual hand at 0.12, 0.46 it lies at 0.04, 0.53,
            // and for the porter's raised one at 0.2, 0.76 it hangs below it at 0.08, 0.68.
            Sleeve(b, height, robe, At(-0.01f, 0.74f), At(ahead * 0.5f - 0.02f, (up + 0.68f) / 2 - 0.04f), At(ahead, up));
            Head(b, At(0.03f, who == Who.Child ? 0.89f : 0.865f), height * (who == Who.Child ? 0.125f : 0.085f), who, hat, robe);
        });

    /// <summary>Somebody on a stool, as tall as he would stand.</summary>
    public static void Sitter(Brush b, float x, float foot, float height, SKColor robe, bool left = false, bool hat = false,
        Who who = Who.Man) =>
        Turned(b, x, foot, left, () =>
        {
            // The height is that of the person standing; seated, the head comes to 0.69 of it
            // instead of 0.865. There is no lean, even for an elder.
            SKPoint At(float ahead, float up) => new(ahead * height, -up * height);
            b.Dot(height * 0.06f, 0, height * 0.24f, height * 0.025f, Ink.Thin(0.2f));
            foreach (float leg in (float[])[-0.1f, 0.06f])
                b.Line(Mix(Wood, Ink, 0.4f), height * 0.035f + 0.5f, 0.1f, 0.1f, At(leg, 0.24f), At(leg * 1.2f, 0));
            b.Line(Ink, height * 0.05f + 0.5f, 0.3f, 0.3f, At(0.2f, 0.02f), At(0.31f, 0.005f));
            // The cloth from lap to feet goes first so that the upper robe falls over it; a
            // woman's is paler than her robe, anybody else's slightly darker.
            Cloth(b, height, who == Who.Woman ? Mix(robe, White, 0.6f) : Mix(robe, Ink, 0.12f),
                [At(0.12f, 0.04f), At(0.1f, 0.2f), At(-0.13f, 0.21f), At(-0.11f, 0.34f)],
                [At(0.14f, 0.36f), At(0.25f, 0.33f), At(0.28f, 0.05f)]);
            Cloth(b, height, robe, [At(-0.13f, 0.23f), At(-0.12f, 0.42f), At(-0.09f, 0.56f), At(-0.02f, 0.63f)],
                [At(0.05f, 0.62f), At(0.1f, 0.52f), At(0.08f, 0.32f)]);
            Sleeve(b, height, robe, At(0, 0.56f), At(0.06f, 0.38f), At(0.2f, 0.39f));
            Head(b, At(0.05f, 0.69f), height * (who == Who.Child ? 0.1f : 0.085f), who, hat, robe);
        });

    /// <summary>
    /// The back must run from hem to shoulder and the front from shoulder to hem, because the two
    /// are joined into one outline. The dry shade relies on this too, going from the back's last
    /// point down to its first. Only these two edges are inked; neck and hem stay open.
    /// </summary>
    static void Cloth(Brush b, float height, SKColor robe, SKPoint[] back, SKPoint[] front)
    {
        using (var body = Path([.. Curve(back), .. Curve(front)]))
        {
            b.Fill(body, Mix(Paper, robe, 0.55f));
            b.Wash(body, robe.Thin(0.75f), 0.7f);
            b.Inside(body, () => b.Broad(Ink.Thin(0.35f), height * 0.12f, Load.Dry, 1.2f, back[^1], back[0]));
        }
        b.Line(Ink.Thin(0.85f), height * 0.016f + 0.8f, 0.3f, 0.4f, back);
        b.Line(Ink.Thin(0.85f), height * 0.016f + 0.8f, 0.3f, 0.4f, front);
    }

    /// <summary>
    /// The hand is painted first and the sleeve stops at 0.92 of the way from elbow to hand, so the
    /// hand peeps out.
    /// </summary>
    static void Sleeve(Brush b, float height, SKColor robe, SKPoint shoulder, SKPoint elbow, SKPoint hand)
    {
        b.Dot(hand.X, hand.Y, height * 0.026f, height * 0.026f, Skin);
        b.Taper(Mix(Mix(Paper, robe, 0.8f), Ink, 0.2f), height * 0.07f, height * 0.085f, shoulder, elbow,
            Between(elbow, hand, 0.92f));
    }

    /// <summary>
    /// Places are in head sizes from the middle of the face. The order makes the profile: a woman's
    /// long hair, then the face over it, then a cap of hair set back by 0.3, which leaves the face
    /// free in front.
    /// </summary>
    static void Head(Brush b, SKPoint face, float size, Who who, bool hat, SKColor robe)
    {
        SKPoint At(float ahead, float up) => new(face.X + ahead * size, face.Y - up * size);
        var hair = who == Who.Elder ? Mix(Paper, Ink, 0.2f) : Ink;
        if (who == Who.Woman) b.Dot(At(-0.75f, 0).X, face.Y, size * 0.6f, size * 0.95f, hair, 0.1f);
        b.Dot(face.X, face.Y, size * 0.85f, size, Skin, 0.06f);
        b.Dot(At(-0.3f, 0).X, At(0, 0.45f).Y, size * 0.9f, size * 0.8f, hair, 0.1f);
        if (who == Who.Elder) b.Line(hair, size * 0.6f, 0.2f, 0.8f, At(0.45f, -0.6f), At(0.5f, -1.3f), At(0.3f, -2.2f));
        // Under a hat, knots and ribbon are left out; the hair and beard already painted stay.
        if (hat)
        {
            using var cone = Path([At(-2.1f, -0.05f), At(-0.2f, 1.75f), At(2, 0.1f), At(0, 0.35f)]);
            b.Fill(cone, Mix(Ochre, Ink, 0.3f));
            b.Line(Ink.Thin(0.6f), size * 0.19f + 0.8f, 0.2f, 0.2f, At(-2.1f, -0.05f), At(0, 0.35f), At(2, 0.1f));
            return;
        }
        // The cast gives the bracketed lists in the switch a type, as they have none of their own.
        foreach (var (ahead, up, knot) in (IEnumerable<(float, float, float)>)(who switch
        {
            Who.Woman => [(-0.95f, 1.15f, 0.62f), (-0.1f, 1.3f, 0.45f)],
            Who.Child => [(-0.9f, 1.05f, 0.36f), (0.25f, 1.2f, 0.36f)],
            _ => [(-0.4f, 1.4f, 0.4f)],
        }))
            b.Dot(At(ahead, 0).X, At(0, up).Y, size * knot, size * knot, hair);
        if (who is Who.Woman or Who.Child)
            b.Dot(At(-0.45f, 0).X, At(0, 1.05f).Y, size * 0.24f, size * 0.2f, Mix(robe, Cinnabar, 0.7f));
    }

    /// <summary>Two loads on a pole across the shoulder.</summary>
    public static void Porter(Brush b, float x, float foot, float height, SKColor robe, SKColor load, bool left = false) =>
        Walker(b, x, foot, height, robe, left, hat: true, hand: (0.2f, 0.76f), who: Who.Worker, with: at =>
        {
            // This runs inside Walker's turned canvas, so the porter needs no mirroring of his
            // own. The loads hang at -0.52 and 0.56, just inside the ends of the pole at -0.56 and
            // 0.6.
            foreach (float end in (float[])[-0.52f, 0.56f])
            {
                SKPoint tip = at(end, 0.75f), low = at(end, 0.1f);
                foreach (float side in (float[])[-0.1f, 0.1f])
                    b.Rule(Ink.Thin(0.6f), 1.2f, tip.X, tip.Y, low.X + side * height, low.Y - height * 0.17f);
                Props.Basket(b, low.X, low.Y, height * 0.13f, load);
            }
            b.Line(Mix(Ochre, Ink, 0.4f), height * 0.035f, 0.1f, 0.1f, at(-0.56f, 0.74f), at(0, 0.8f), at(0.6f, 0.74f));
        });

    /// <summary>A horse that stands; a mule is smaller, and of another colour.</summary>
    public static void Horse(Brush b, float x, float foot, float size, SKColor hide, bool left = false) =>
        Turned(b, x, foot, left, () =>
        {
            SKPoint At(float ahead, float up) => new(ahead * size, -up * size);
            // Mane and tail are fitted to a neck of 1, for which Beast puts the head at 0.74 +
            // 0.42 = 1.16; another neck needs other points.
            Beast(b, size, hide, 1, 1);
            b.Line(Mix(hide, Ink, 0.8f), size * 0.11f, 0.2f, 0.4f, At(0.62f, 1.22f), At(0.46f, 1.04f), At(0.32f, 0.78f));
            b.Line(Mix(hide, Ink, 0.8f), size * 0.09f, 0.1f, 0.7f, At(-0.54f, 0.74f), At(-0.7f, 0.56f), At(-0.66f, 0.2f));
        });

    /// <summary>A goat; without horns it is a deer, which carries its head higher.</summary>
    public static void Goat(Brush b, float x, float foot, float size, SKColor hide, bool left = false, bool horns = true) =>
        Turned(b, x, foot, left, () =>
        {
            SKPoint At(float ahead, float up) => new(ahead * size, -up * size);
            // The top repeats the sum in Beast and must change with it, or horns and ears part
            // from the head: 0.95 with horns, 1.181 without.
            float neck = horns ? 0.5f : 1.05f, top = 0.74f + 0.42f * neck;
            Beast(b, size, hide, neck, 0.75f);
            b.Line(Mix(hide, Ink, 0.4f), size * 0.07f, 0.1f, 0.6f, At(-0.52f, 0.72f), At(-0.62f, 0.8f));
            if (horns)
                b.Line(Ink, size * 0.05f, 0.1f, 0.7f, At(0.62f, top + 0.04f), At(0.56f, top + 0.24f), At(0.4f, top + 0.26f));
            else b.Line(hide, size * 0.08f, 0.3f, 0.6f, At(0.62f, top), At(0.5f, top + 0.16f));
        });

    public static void Dog(Brush b, float x, float foot, float size, SKColor hide, bool left = false) =>
        Turned(b, x, foot, left, () =>
        {
            SKPoint At(float ahead, float up) => new(ahead * size, -up * size);
            Beast(b, size, hide, 0.45f, 0.9f);
            b.Line(hide, size * 0.1f, 0.1f, 0.6f, At(-0.5f, 0.7f), At(-0.7f, 0.86f), At(-0.56f, 1.04f));
            b.Line(Mix(hide, Ink, 0.5f), size * 0.1f, 0.3f, 0.5f, At(0.6f, 1), At(0.54f, 0.84f));
        });

    /// <summary>A cat that sits and waits for fish.</summary>
    public static void Cat(Brush b, float x, float foot, float size, SKColor fur, bool left = false) =>
        Turned(b, x, foot, left, () =>
        {
            // A sitting cat has an outline of its own and doesn't use Beast. The tail goes before
            // the body and the ears before the head, so their roots are covered.
            SKPoint At(float ahead, float up) => new(ahead * size, -up * size);
            b.Dot(0, 0, size * 0.6f, size * 0.06f, Ink.Thin(0.2f));
            b.Line(fur, size * 0.15f, 0.2f, 0.4f, At(-0.3f, 0.08f), At(-0.75f, 0.08f), At(-0.9f, 0.4f), At(-0.7f, 0.56f));
            using (var body = Shape(At(-0.42f, 0), At(-0.44f, 0.34f), At(-0.16f, 0.72f), At(0.1f, 0.92f), At(0.3f, 0.7f),
                At(0.28f, 0.3f), At(0.36f, 0)))
            {
                b.Fill(body, fur);
                b.Inside(body, () => b.Broad(Ink.Thin(0.35f), size * 0.22f, Load.Dry, 1, At(-0.1f, 0.8f), At(-0.36f, 0.1f)));
            }
            foreach (float ear in (float[])[0.03f, 0.34f])
                b.Fill(Path([At(ear - 0.1f, 1.16f), At(ear + 0.02f, 1.48f), At(ear + 0.13f, 1.14f)]), fur);
            b.Dot(size * 0.2f, -size * 1.04f, size * 0.27f, size * 0.24f, fur, 0.05f);
            b.Dot(size * 0.32f, -size * 1.08f, size * 0.035f, size * 0.05f, Ink, 0.05f);
        });

    /// What all four-legged animals share. It looks to the right, from the middle of its feet.
    static void Beast(Brush b, float size, SKColor hide, float neck, float girth)
    {
        SKPoint At(float ahead, float up) => new(ahead * size, -up * size);
        b.Dot(0, 0, size * 0.7f, size * 0.05f, Ink.Thin(0.2f));
        // The far legs, mixed half with ink, come first, and the near ones at 0.2 cross in front
        // of them. The body is painted later and hides the hips at 0.52, since its belly reaches
        // down to between 0.42 and 0.48.
        foreach (var (hip, hoof, shade) in ((float, float, float)[])[(-0.34f, -0.28f, 0.5f), (0.32f, 0.24f, 0.5f),
            (-0.44f, -0.48f, 0.2f), (0.4f, 0.44f, 0.2f)])
            b.Taper(Mix(hide, Ink, shade), size * 0.13f, size * 0.055f, At(hip, 0.52f), At((hip + hoof) / 2 - 0.03f, 0.26f),
                At(hoof, 0));
        // A longer neck raises the head: 0.45 gives 0.929, and 1 gives 1.16. The girth changes
        // only the neck's width at the shoulder; the body's outline stays the same.
        float top = 0.74f + 0.42f * neck;
        b.Taper(hide, size * 0.3f * girth, size * 0.16f, At(0.34f, 0.64f), At(0.5f, 0.76f + 0.14f * neck), At(0.63f, top));
        b.Taper(hide, size * 0.17f, size * 0.09f, At(0.6f, top + 0.01f), At(0.76f, top - 0.08f), At(0.92f, top - 0.2f));
        using (var body = Shape(At(-0.56f, 0.66f), At(-0.4f, 0.78f), At(0, 0.73f), At(0.36f, 0.77f), At(0.5f, 0.62f),
            At(0.36f, 0.45f), At(0, 0.42f), At(-0.42f, 0.48f)))
        {
            b.Fill(body, hide);
            b.Inside(body, () => b.Broad(Ink.Thin(0.35f), size * 0.2f, Load.Dry, 1, At(-0.6f, 0.44f), At(0, 0.42f),
                At(0.5f, 0.5f)));
        }
        b.Line(Ink.Thin(0.7f), size * 0.022f + 0.8f, 0.2f, 0.3f, At(-0.56f, 0.66f), At(-0.4f, 0.78f), At(0, 0.73f),
            At(0.3f, 0.77f));
        b.Line(Mix(hide, Ink, 0.3f), size * 0.05f, 0.2f, 0.6f, At(0.6f, top + 0.05f), At(0.62f, top + 0.17f));
    }

    /// Paints around a place on the ground, where ahead is to the right, or to the left.
    static void Turned(Brush b, float x, float foot, bool left, Action paint)
    {
        // Moving before scaling mirrors the figure about its own feet, not about the canvas edge.
        // Save and Restore keep the change from reaching the next figure.
        b.Canvas.Save();
        b.Canvas.Translate(x, foot);
        b.Canvas.Scale(left ? -1 : 1, 1);
        paint();
        b.Canvas.Restore();
    }
}

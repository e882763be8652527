namespace Canglan.Studio.Portraits;

enum Mood { Calm, Stern, Warm, Sly, Fierce, Sad, Tired, Haughty }

enum Mark { None, Mole, BeautySpot, CheekScar, EyeScar, EyePatch, Mask, Petal, Freckles, Plaster }

/// <summary>What makes a face this person's face, whatever the mood and the light.</summary>
sealed record Features(bool Woman, int Age, Shape Shape, Eyes Eyes, Brows Brows, Nose Nose, Lips Lips)
{
    /// <summary>0 as long as the skin is smooth, 1 for the very old.</summary>
    public float Old => Math.Clamp((Age - (Woman ? 41 : 34)) / 42f, 0, 1);
}

/// <summary>The skull and its flesh, as departures from an even oval. Length stretches the face below the eyes.</summary>
readonly record struct Shape(float Temple, float Cheek, float Jaw, float Chin, float Length)
{
    public static readonly Shape
        Oval = new(0, -2, -5, -2, 0.95f),
        Round = new(3, 7, 6, 3, 0.84f),
        Heart = new(3, 2, -9, -6, 0.9f),
        Long = new(-4, -5, -3, 0, 1.08f),
        Square = new(0, 2, 10, 9, 0.98f),
        Diamond = new(-7, 6, -6, -3, 0.99f),
        Broad = new(2, 9, 12, 6, 0.97f),
        Gaunt = new(-2, 3, -10, 1, 1.1f),
        Child = new(5, 5, -1, -3, 0.8f),
        Plump = new(3, 13, 17, 9, 0.88f),
        Lantern = new(-5, -3, 11, 9, 1.14f),
        Wedge = new(5, 9, -10, -9, 1.02f);

    /// <summary>The same face with less bone in it.</summary>
    public Shape Soft => new(Temple * 0.7f, Cheek * 0.7f, Jaw * (Jaw > 0 ? 0.4f : 0.9f) - 1, Chin * 0.5f - 1,
        0.93f + (Length - 0.96f) * 0.7f);
}

/// <summary>Peak moves the top of the lid towards the nose (-1) or the temple (1); Fold is the crease above it.</summary>
readonly record struct Eyes(float Width, float Open, float Tilt, float Peak, float Fold, float Gap = 0)
{
    public static readonly Eyes
        Almond = new(1.06f, 1.02f, 3.5f, 0, 1),
        Phoenix = new(1.18f, 0.8f, 8.5f, 0.7f, 0.6f),
        Round = new(1.06f, 1.42f, 1.5f, -0.2f, 1),
        Peach = new(1.12f, 1.12f, 0, 0.3f, 1, -0.5f),
        Narrow = new(1.02f, 0.62f, 4, 0.1f, 0, 1),
        Sleepy = new(1.08f, 0.78f, -1.5f, -0.3f, 1.3f),
        Small = new(0.82f, 0.86f, 2, 0, 0.3f, 2.5f),
        Deep = new(0.98f, 0.9f, 3, -0.4f, 1.4f, -1.5f),
        Wide = new(0.98f, 1.15f, 4, 0, 0.8f, 3.5f);
}

readonly record struct Brows(float Length, float Width, float Tilt, float Arch, float Lift = 0)
{
    public static readonly Brows
        Willow = new(1.05f, 0.7f, 1, 8, 2),
        Straight = new(0.95f, 1, 1.5f, 0.5f),
        Distant = new(0.85f, 0.7f, -2, 4.5f, 4),
        Sword = new(1.1f, 1.35f, 9, 1.5f),
        Heavy = new(1.05f, 1.9f, 3, 3, -1),
        Short = new(0.66f, 1.5f, 2, 3, 2),
        Drooping = new(1, 1, -6, 4, 2),
        Sparse = new(0.85f, 0.55f, 2, 3),
        Winged = new(1.12f, 0.9f, 8, 6, 1),
        Bushy = new(1.12f, 2.5f, 5, 4, -2);
}

/// <summary>Hook bends the ridge outwards; a negative one makes a snub nose.</summary>
readonly record struct Nose(float Length, float Width, float Hook)
{
    public static readonly Nose
        Straight = new(0, 0, 0),
        Small = new(-6, -2.5f, -1),
        Snub = new(-7, 1, -4),
        Broad = new(-1, 5, -1),
        Long = new(5, -1, 1),
        Hooked = new(5, 1, 5),
        Fine = new(-2, -2.5f, 1.5f),
        Bulbous = new(2, 6, 2);
}

readonly record struct Lips(float Width, float Upper, float Lower, float Corner)
{
    public static readonly Lips
        Even = new(0, 1, 1, 0.3f),
        Bud = new(-5.5f, 1.35f, 1.25f, 0.3f),
        Full = new(0, 1.5f, 1.55f, 0.2f),
        Wide = new(5, 0.95f, 1.1f, 0.9f),
        Thin = new(1, 0.5f, 0.6f, 0),
        Pout = new(-3, 0.9f, 1.7f, -0.3f),
        Smiling = new(3, 0.9f, 0.95f, 1.6f),
        Bitter = new(2, 0.6f, 0.8f, -0.9f);
}

/// <summary>A mood is only brows, lids and the corners of the mouth.</summary>
readonly record struct Expression(float BrowTilt, float BrowDrop, float Open, float Corner, float Glower = 0, float Gaze = 0)
{
    public static Expression Of(Mood mood) => mood switch
    {
        Mood.Stern => new(3, 2, 0.88f, -0.7f),
        Mood.Warm => new(-2, -1, 0.88f, 1.1f),
        Mood.Sly => new(5, 1.5f, 0.72f, 1, Gaze: 0.1f),
        Mood.Fierce => new(8, 5.5f, 0.94f, -1.4f, Glower: 1),
        Mood.Sad => new(-6, 0, 0.86f, -0.9f),
        Mood.Tired => new(-3, 0, 0.68f, -0.5f, Glower: 0.7f),
        Mood.Haughty => new(2, -2, 0.72f, -0.3f),
        _ => new(0, 0, 1, 0),
    };
}

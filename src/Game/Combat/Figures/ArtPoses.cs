namespace Canglan.Game.Combat;

/// <summary>How each style of art winds up and strikes, whatever its owner has in hand.</summary>
static class ArtPoses
{
    static readonly Dictionary<string, Movement> styles = new()
    {
        ["拳法"] = Movement.FistArt, ["掌法"] = Movement.PalmArt, ["刀法"] = Movement.SabreArt, ["剑法"] = Movement.SwordArt,
        ["枪法"] = Movement.SpearArt, ["棍法"] = Movement.StaffArt, ["九流"] = Movement.TrickArt, ["奇门"] = Movement.SecretArt,
    };

    static readonly Dictionary<Movement, (Pose WindUp, Pose Strike)> poses = new()
    {
        // a fist from the hip
        [Movement.FistArt] = (
            new(new(-14, -184), -0.04f, 0, new(-42, 104), new(118, 22), new(92, 0), new(-108, 0), 0.2f, new(20, 2)),
            new(new(64, -170), 0.36f, -0.14f, new(138, 4), new(-58, 88), new(176, 0), new(-122, 0), 0, new(-98, -14))),

        // both palms from above
        [Movement.PalmArt] = (
            new(new(-10, -244), -0.1f, -0.15f, new(-20, -122), new(56, -116), new(34, 0), new(-46, 0), -1.9f, new(10, 16), 0.2f),
            new(new(52, -186), 0.26f, -0.1f, new(134, -12), new(122, 30), new(152, 0), new(-116, 0), -0.4f, new(-92, -16), 0.8f)),

        // over the head, and down with the whole weight
        [Movement.SabreArt] = (
            new(new(-16, -236), -0.22f, -0.1f, new(-44, -118), new(0, -124), new(70, 0), new(-74, 0), -2.6f, new(24, 14), -0.6f),
            new(new(56, -152), 0.66f, 0.05f, new(104, 92), new(78, 106), new(164, 0), new(-112, 0), 0.62f, new(-70, -62), 1)),

        // on one leg like a crane, then as far ahead as an arm reaches
        [Movement.SwordArt] = (
            new(new(-12, -250), -0.06f, 0.06f, new(-80, -64), new(120, -10), new(46, -132), new(-10, 0), -0.5f, new(26, 8), 0.1f),
            new(new(78, -152), 0.56f, -0.34f, new(140, 8), new(-124, -58), new(196, 0), new(-134, 0), 0.02f, new(-112, -26), 1)),

        // low behind the back foot, then up from the ground
        [Movement.SpearArt] = (
            new(new(-52, -176), -0.2f, 0.2f, new(-102, 70), new(86, 66), new(98, 0), new(-122, 0), 0.1f, new(34, 4), -1),
            new(new(60, -206), 0.16f, -0.3f, new(130, -66), new(64, 52), new(148, 0), new(-104, 0), -0.5f, new(-94, 18), 1)),

        // out of a leap
        [Movement.StaffArt] = (
            new(new(0, -316), -0.16f, 0.1f, new(-98, -80), new(94, 6), new(58, -128), new(-70, -96), -2.7f, new(-30, 66), -0.8f),
            new(new(40, -138), 0.74f, 0.1f, new(118, 76), new(-86, 58), new(130, 0), new(-96, 0), 0.44f, new(-52, -84), 1)),

        // half turned away, and out of the sleeve
        [Movement.TrickArt] = (
            new(new(-20, -214), 0.42f, 0.4f, new(-78, 84), new(-52, 104), new(44, 0), new(-70, 0), 2.7f, new(40, 6), 0.1f),
            new(new(24, -238), 0.06f, -0.1f, new(134, -34), new(-122, -54), new(26, 0), new(-156, -122), -0.2f, new(-84, -6), 1)),

        // gathered small, then open in all directions
        [Movement.SecretArt] = (
            new(new(-6, -168), 0.3f, 0.45f, new(30, 62), new(52, 48), new(74, 0), new(-82, 0), 2.2f, new(6, 4), 0.1f),
            new(new(34, -246), -0.16f, -0.3f, new(124, -74), new(-116, -80), new(104, 0), new(-52, 0), -0.6f, new(-60, -40), 1)),
    };

    /// <summary>The blow of a style such as 拳法.</summary>
    public static Movement Of(string style) => styles.GetValueOrDefault(style, Movement.Strike);

    public static (Pose WindUp, Pose Strike) Of(Movement art) => poses[art];

    public static bool Has(Movement movement) => poses.ContainsKey(movement);
}

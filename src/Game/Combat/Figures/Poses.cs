/*
 * Keeps key poses as plain numbers and picks one for a weapon and an act. Weapon turns a subtype
 * into a FigureWeapon, and Of looks up the pose: standing, winding up, striking, gathering and
 * sweeping have a table by weapon, while the other acts share one body whatever is carried.
 * Nothing is stored apart from Upright, so equal arguments give equal poses. Pose.Between can mix
 * two of them, so the angles of poses that follow each other have to be chosen together.
 */
namespace Canglan.Game.Combat;

/// <summary>What a fighter can be seen doing.</summary>
public enum Act { Stand, Dash, WindUp, Strike, Gather, Sweep, Chamber, Kick, Hurt, Dodge, Guard, Kneel, Lie }

/// <summary>The weapons that figures carry; everybody else fights with bare fists.</summary>
public enum FigureWeapon { Fists, Sword, Sabre, Darts, Fan, Whip }

/// <summary>The key poses of each weapon; all movement runs between them.</summary>
public static class Poses
{
    /// <summary>
    /// The stance that Stand starts from. Stand replaces at most the hands, the grip and the
    /// opening, so a change of hip, feet or flow here reaches every weapon.
    /// </summary>
    static readonly Pose Upright = new(new(0, -252), 0.02f, 0, new(40, 112), new(-34, 108), new(36, 0), new(-36, 0), 0.92f,
        new(-26, 2));

    /// <summary>
    /// The whole text has to match; null or an unlisted subtype gives Fists instead of an error.
    /// </summary>
    public static FigureWeapon Weapon(string subType) => subType switch
    {
        "剑" => FigureWeapon.Sword,
        "刀" => FigureWeapon.Sabre,
        "飞镖" => FigureWeapon.Darts,
        "扇" => FigureWeapon.Fan,
        "鞭" => FigureWeapon.Whip,
        _ => FigureWeapon.Fists,
    };

    /// <summary>
    /// A foot with a negative y is off the ground: Kick lifts the front one to -262, higher than
    /// the hip at -236.
    /// </summary>
    public static Pose Of(FigureWeapon weapon, Act act)
    {
        // These two vary the shared bodies. A blade gets its own grip, such as -1.15 in Guard,
        // which points ahead and steeply up, since up is negative. Only a fan gets an opening; a
        // whip keeps 0 in these acts and so is painted at rest.
        bool blade = weapon is FigureWeapon.Sword or FigureWeapon.Sabre, fan = weapon is FigureWeapon.Fan;
        // The last arm serves Lie and any value outside the enum. Its lean of -1.5 is beyond the
        // 1.2 of Pose.IsLying, and that makes WeaponPainter leave out tassels and the whip; a lean
        // nearer to upright than 1.2 would bring them back.
        return act switch
        {
            Act.Stand => Stand(weapon),
            Act.WindUp => WindUp(weapon),
            Act.Strike => Strike(weapon),
            Act.Gather => Gather(weapon),
            Act.Sweep => Sweep(weapon),
            Act.Dash => new(new(20, -236), 0.62f, -0.5f, new(-96, 40), new(-70, 74), new(104, -92), new(-186, -98),
                blade ? 2.9f : 2.6f, new(-118, -26), fan ? 0.1f : 0),
            Act.Chamber => new(new(-8, -238), -0.12f, 0.05f, new(-70, 66), new(84, 40), new(70, -150), new(-22, 0),
                blade ? 2.5f : 0.6f, new(-20, 4), fan ? 0.3f : 0),
            Act.Kick => new(new(44, -236), -0.42f, 0.28f, new(-92, 44), new(66, 66), new(262, -262), new(-6, 0),
                blade ? 2.9f : 2.2f, new(-76, 6), fan ? 0.8f : 0),
            Act.Hurt => new(new(-26, -224), -0.46f, -0.35f, new(66, 84), new(86, 8), new(44, 0), new(-92, 0), 0.9f, new(52, -12),
                fan ? 0.5f : 0),
            Act.Dodge => new(new(-46, -286), -0.3f, 0.15f, new(-40, 104), new(118, 18), new(48, -106), new(-92, -58),
                blade ? 2.7f : 0.4f, new(92, -52), fan ? 0.6f : 0),
            Act.Guard => new(new(-36, -198), -0.16f, 0.16f, new(74, 22), new(86, 66), new(78, 0), new(-94, 0),
                blade ? -1.15f : -0.8f, new(34, 2), fan ? 1 : 0),
            Act.Kneel => new(new(-14, -136), 0.4f, 0.6f, new(72, 108), new(-6, 116), new(64, 0), new(-122, -6),
                blade ? 1.5f : 0.8f, new(-14, 10), fan ? 0.3f : 0),
            _ => new(new(-30, -26), -1.5f, -0.8f, new(80, 24), new(-66, 6), new(196, -4), new(168, -8),
                0.02f, new(0, 0)),
        };
    }

    /// <summary>
    /// Here the last arm is the sword, which keeps Upright as it is; in the other tables it is the
    /// whip.
    /// </summary>
    static Pose Stand(FigureWeapon weapon) => weapon switch
    {
        FigureWeapon.Fists => Upright with { Lead = new(66, 62), Rear = new(92, 34), Grip = -0.5f },
        FigureWeapon.Fan => Upright with { Lead = new(62, 70), Rear = new(-34, 112), Grip = -1.1f, Open = 0.75f },
        FigureWeapon.Sabre => Upright with { Lead = new(24, 122), Grip = 0.55f },
        FigureWeapon.Darts => Upright with { Lead = new(58, 66), Grip = -0.7f },
        FigureWeapon.Whip => Upright with { Lead = new(48, 96), Grip = 0.3f },
        _ => Upright,
    };

    /// <summary>
    /// The weapon hand is behind the neck for each weapon (negative x), so that it has a way to
    /// travel to Strike. Pose.Between takes the shorter way round: the sabre's hand turns 3.02 from
    /// here to Strike, over the head. That is just under π, and a small shift of either hand could
    /// send it round below instead.
    /// </summary>
    static Pose WindUp(FigureWeapon weapon) => weapon switch
    {
        FigureWeapon.Sword =>
            new(new(-30, -216), -0.1f, 0.04f, new(-74, 74), new(112, 6), new(70, 0), new(-82, 0), -0.12f, new(26, 4)),
        FigureWeapon.Sabre =>
            new(new(-24, -226), -0.16f, 0.04f, new(-82, -72), new(92, 36), new(62, 0), new(-78, 0), -2.15f, new(22, 2)),
        FigureWeapon.Fists =>
            new(new(-28, -214), -0.06f, 0.02f, new(-34, 108), new(112, 18), new(70, 0), new(-80, 0), 0, new(20, 2)),
        FigureWeapon.Darts =>
            new(new(-20, -226), -0.14f, 0, new(-92, -40), new(96, 30), new(60, 0), new(-76, 0), -2.4f, new(24, 2)),
        FigureWeapon.Fan =>
            new(new(-16, -226), -0.08f, 0.1f, new(-52, 66), new(62, -34), new(50, 0), new(-60, 0), 2.8f, new(34, 2), 0.12f),
        _ =>
            new(new(-26, -226), -0.18f, 0, new(-98, -58), new(96, 30), new(62, 0), new(-78, 0), -2.5f, new(22, 2), -1),
    };

    /// <summary>
    /// The fan strikes on one foot, with the back one 96 above the ground; the others keep both
    /// feet down. Opening 1 means a fan at its full spread and a whip stretched out ahead.
    /// </summary>
    static Pose Strike(FigureWeapon weapon) => weapon switch
    {
        FigureWeapon.Sword =>
            new(new(64, -172), 0.44f, -0.25f, new(136, 14), new(-122, -38), new(172, 0), new(-118, 0), 0.02f, new(-96, -18)),
        FigureWeapon.Sabre =>
            new(new(58, -178), 0.5f, -0.2f, new(112, 76), new(-104, 8), new(160, 0), new(-112, 0), 0.5f, new(-84, -34)),
        FigureWeapon.Fists =>
            new(new(56, -176), 0.3f, -0.12f, new(136, 2), new(-46, 92), new(158, 0), new(-116, 0), 0, new(-92, -12)),
        FigureWeapon.Darts =>
            new(new(34, -206), 0.22f, -0.1f, new(132, -24), new(-104, 44), new(112, 0), new(-88, 0), -0.15f, new(-74, -14)),
        FigureWeapon.Fan =>
            new(new(24, -236), 0.2f, -0.08f, new(118, -58), new(-122, -6), new(34, 0), new(-132, -96), -0.55f, new(-80, -8), 1),
        _ =>
            new(new(44, -196), 0.28f, -0.1f, new(130, -6), new(-108, 30), new(132, 0), new(-98, 0), 0, new(-76, -16), 1),
    };

    /// <summary>
    /// Grip is mixed as a plain number, not by the shorter turn, so its sign decides the way round.
    /// The blades go from 2.5 here to -0.62 in Sweep, through π/2, and thus cut upwards from below;
    /// the fan starts at -2.2 and comes down from above.
    /// </summary>
    static Pose Gather(FigureWeapon weapon) => weapon switch
    {
        FigureWeapon.Sword or FigureWeapon.Sabre =>
            new(new(4, -196), 0.24f, -0.1f, new(-62, 116), new(58, 30), new(84, 0), new(-96, 0), 2.5f, new(18, 6)),
        FigureWeapon.Fists =>
            new(new(6, -196), 0.2f, -0.08f, new(-10, 122), new(94, 46), new(84, 0), new(-90, 0), 0.6f, new(18, 4)),
        FigureWeapon.Darts =>
            new(new(-4, -212), 0.1f, 0, new(-84, 84), new(88, 40), new(70, 0), new(-82, 0), 2.6f, new(22, 2)),
        FigureWeapon.Fan =>
            new(new(-10, -228), -0.12f, 0.1f, new(-44, -92), new(76, 44), new(52, 0), new(-64, 0), -2.2f, new(30, 2), 0.1f),
        _ =>
            new(new(-10, -206), 0.06f, 0, new(-104, 62), new(86, 38), new(74, 0), new(-84, 0), 2.6f, new(24, 2), -1),
    };

    /// <summary>
    /// Sword and sabre share a pose here as they do in Gather; giving one of them its own means
    /// splitting the arm in both tables.
    /// </summary>
    static Pose Sweep(FigureWeapon weapon) => weapon switch
    {
        FigureWeapon.Sword or FigureWeapon.Sabre =>
            new(new(42, -206), 0.08f, -0.16f, new(112, -70), new(-112, 34), new(134, 0), new(-104, 0), -0.62f, new(-88, -8)),
        FigureWeapon.Fists =>
            new(new(48, -198), 0.1f, -0.2f, new(118, -56), new(-30, 104), new(142, 0), new(-104, 0), -0.5f, new(-82, -6)),
        FigureWeapon.Darts =>
            new(new(30, -200), 0.26f, -0.1f, new(132, 30), new(-98, 62), new(116, 0), new(-92, 0), 0.1f, new(-72, -10)),
        FigureWeapon.Fan =>
            new(new(44, -196), 0.34f, -0.16f, new(128, 46), new(-112, -34), new(140, 0), new(-108, 0), 0.35f, new(-86, -12), 1),
        _ =>
            new(new(40, -186), 0.36f, -0.1f, new(126, 44), new(-112, 10), new(136, 0), new(-106, 0), 0.22f, new(-80, -14), 1),
    };
}

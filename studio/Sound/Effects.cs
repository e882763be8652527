/*
 * Describes short sound effects as recipes and turns them into samples. Render seeds a random
 * source, hands it with the take's number to the effect's Make, which stacks synthesised layers at
 * times in seconds, and then has Layers.Mix add the room, set the loudness and trim the ends. The
 * recipes stand in static tables that All joins. Within a recipe the layers draw from one random
 * source in the order they are written, so adding or moving a layer also changes the chance
 * details of those after it.
 */
using static Canglan.Studio.Sound.Modes;
using static Canglan.Studio.Sound.Percussion;
using static Canglan.Studio.Sound.Textures;

namespace Canglan.Studio.Sound;

/// One kind of effect. `Takes` are its variants; `Lufs` is the loudness of its loudest 400 ms, which is the game's mix. What is
/// heard every second has stronger and weaker takes: the weakest is softer by `Spread`.
sealed record Effect(string Name, int Takes, double Lufs, Space Space, Func<Rng, int, Layers> Make, double Spread = 0)
{
    /// <summary>
    /// Takes count from zero in code but from one in names: take 0 of "door" gives "door-1", while
    /// "gate", with a single take, stays "gate".
    /// </summary>
    public string FileOf(int take) => Takes == 1 ? Name : $"{Name}-{take + 1}";

    /// <summary>
    /// `take` runs from 0 to Takes - 1.
    /// </summary>
    public float[] Render(int take)
    {
        // The seed hangs only on take and name, so neither the clock nor the order of rendering
        // matters. Renaming an effect can therefore change its sound.
        var rng = new Rng((ulong)(take + 1) * 7919 + (ulong)Name.Sum(c => c * 31));
        // Multiplying by 3 scatters the softer takes instead of fading them in order. With 10
        // takes and a Spread of 4, takes 0 to 3 give 0, 3, 6 and 9 ninths of it, so take 3 of an
        // effect at -22 is set to -26. A number of takes divisible by 3 would repeat some levels
        // and miss others. The test for a single take avoids dividing by zero.
        return Make(rng, take).Mix(Space, Lufs - (Takes > 1 ? Spread * (take * 3 % Takes) / (Takes - 1) : 0));
    }
}

/// The short sounds of daily life; those of fights stand in a file of their own.
static partial class Effects
{
    /// <summary>
    /// Joined at each read, not in a static initialiser, because the tables lie in several parts of
    /// the class, whose order of initialisation is not defined.
    /// </summary>
    public static IEnumerable<Effect> All => [.. Paper, .. Things, .. Animals, .. Fights];

    /// <summary>
    /// Small steps in pitch tell the takes apart: "click" climbs from 230 to 275 Hz over its six.
    /// The knock of "scroll" comes at 0.60, just as its whoosh ends. The bell of "month" rings for
    /// 7 * 0.9 = 6.3 seconds before the valley's tail is added.
    /// </summary>
    static readonly Effect[] Paper =
    [
        new("click", 6, -42, Space.Dry, (rng, take) => new Layers()
            .Add(0, Burst(rng, 230 + 9 * take, 1.2, 0.002, 0.035, 0.05, 1.2))
            .Add(0.001, Grains(rng, 900, 2200, 6000, 0.028, t => 1 - t, 0.5))),
        new("letter", 3, -41, Space.Dry, (rng, take) => new Layers()
            .Add(0, Burst(rng, 2400 + 250 * take, 1, 0.0006, 0.008, 0.014, 0.6))
            .Add(0, Burst(rng, 520, 1.5, 0.001, 0.012, 0.02, 0.5))),
        new("scroll", 2, -30, Space.Dry, (rng, take) => new Layers()
            .Add(0, Grains(rng, 1500, 1500, 6500, 0.62, Unrolling, 0.5))
            .Add(0, Whoosh(rng, 900, 2600, 0.6, 0.6, 0.25))
            .Add(0.60, Wood(rng, 410 + 30 * take, 0.35, 0.05))),
        new("month", 1, -25, Space.Valley, (rng, _) => new Layers().Add(0, Bell(rng, 146.83, 7, 0.6))),
    ];

    /// <summary>
    /// Layers with the same start fuse into one blow, so move them together. In "door" both closing
    /// layers wait until 0.60 + 0.1 * take, because the creak's own figure grows by the same 0.1;
    /// changing one without the other shifts the thud against the creak.
    /// </summary>
    static readonly Effect[] Things =
    [
        new("gate", 1, -22, Space.Hall, (rng, _) => new Layers()
            .Add(0, Creak(rng, 1.1, 38, 70, [140, 290, 520, 900], 2.2))
            .Add(0.1, Burst(rng, 90, 0.8, 0.3, 1.2, 1.2, 0.7))
            .Add(1.15, Drum(rng, 52, 0.5, 0.9, 0.7))
            .Add(1.15, Wood(rng, 190, 0.8, 0.16))
            .Add(1.32, Metal(rng, 410, 0.35, 0.4, 14), 0.35)),
        new("door", 2, -26, Space.Street, (rng, take) => new Layers()
            .Add(0, Wood(rng, 620, 0.3, 0.04))
            .Add(0.06, Creak(rng, 0.42 + 0.1 * take, 70, 150 - 20 * take, [310, 640, 1150, 1900], 1.2))
            .Add(0.60 + 0.1 * take, Wood(rng, 170, 0.8, 0.12))
            .Add(0.60 + 0.1 * take, Burst(rng, 110, 0.9, 0.002, 0.12, 0.16, 1))),
        new("prison", 1, -20, Space.Hall, (rng, _) => new Layers()
            .Add(0, Creak(rng, 0.7, 90, 230, [720, 1500, 2350, 3300], 0.3))
            .Add(0.72, Metal(rng, 118, 1.5, 0.9, 46))
            .Add(0.72, Drum(rng, 64, 0.4, 0.8, 0.5))
            .Add(0.98, Metal(rng, 880, 0.2, 0.4, 12), 0.5)
            .Add(1.07, Metal(rng, 760, 0.25, 0.5, 12), 0.5)),
        new("chest", 1, -25, Space.Street, (rng, _) => new Layers()
            .Add(0, Metal(rng, 1400, 0.10, 0.5, 10), 0.6)
            .Add(0.09, Metal(rng, 1150, 0.12, 0.5, 10), 0.5)
            .Add(0.20, Creak(rng, 0.45, 80, 190, [380, 760, 1400, 2200], 1.1))
            .Add(0.70, Wood(rng, 230, 0.7, 0.12))
            .Add(0.71, Burst(rng, 140, 0.9, 0.002, 0.1, 0.14, 0.7))),
        new("lock-tick", 4, -41, Space.Dry, (rng, take) => new Layers()
            .Add(0, Metal(rng, 2300 + 170 * take, 0.035, 0.5, 9))
            .Add(0, Wood(rng, 700 + 40 * take, 0.25, 0.03))),
        new("lock-open", 1, -26, Space.Dry, (rng, _) => new Layers()
            .Add(0, Metal(rng, 2100, 0.04, 0.5, 9))
            .Add(0.07, Grains(rng, 500, 2500, 5000, 0.09, t => t, 0.4))
            .Add(0.17, Metal(rng, 1250, 0.22, 0.8, 14))
            .Add(0.17, Wood(rng, 420, 0.6, 0.07))
            .Add(0.26, Metal(rng, 2900, 0.3, 0.25, 8), 0.5)),
        new("lock-fail", 1, -27, Space.Dry, (rng, _) => new Layers()
            .Add(0, Metal(rng, 900, 0.05, 0.6, 9))
            .Add(0.06, Metal(rng, 820, 0.05, 0.5, 9))
            .Add(0.13, Wood(rng, 240, 0.8, 0.07))
            .Add(0.13, Metal(rng, 560, 0.07, 0.5, 8))),
        new("coin", 3, -29, Space.Dry, (rng, take) =>
        {
            var coins = new Layers();
            // Takes 0, 1 and 2 drop 3, 4 and 5 coins. The chance delay of up to 0.03 is shorter
            // than the step of 0.055, so the coins keep their order, at least 0.025 seconds apart.
            for (int k = 0; k < 3 + take; k++)
                coins.Add(k * 0.055 + rng.Range(0, 0.03),
                    Metal(rng, rng.Range(3300, 5200), rng.Range(0.12, 0.35), rng.Range(0.4, 0.9), 7));
            return coins.Add(0.02, Grains(rng, 200, 4000, 9000, 0.15, t => 1 - t, 0.15));
        }),
        new("craft", 3, -25, Space.Street, (rng, take) => new Layers()
            .Add(0, Grains(rng, 700, 900, 3500, 0.30, Passing, 0.5))
            .Add(0.38, Hammer(rng, 0.7, take))
            .Add(0.62, Hammer(rng, 0.8, take))
            .Add(0.98, Hammer(rng, 1.0, take))),
        new("step", 6, -42, Space.Dry, (rng, take) => new Layers()
            .Add(0, Burst(rng, rng.Range(85, 120), 1.1, 0.004, 0.07, 0.10, 1.3))
            .Add(0.004, Grains(rng, 700, 900, 4200, 0.075, t => 1 - t, 0.35 + 0.04 * take))
            .Add(rng.Range(0.075, 0.10), Grains(rng, 500, 1200, 5200, 0.06, Passing, 0.22))),
    ];

    /// <summary>
    /// Each curve is a list of places and pitches, the places running from 0 at the start of a call
    /// to 1 at its end.
    /// </summary>
    static readonly Effect[] Animals =
    [
        new("owl", 2, -30, Space.Valley, (rng, take) => new Layers()
            .Add(0, Call(rng, 0.42, [1, 0.10, 0.05], 0.12, 0.02, (0, 350), (0.3, 392), (1, 365)))
            .Add(0.85, Call(rng, 0.16, [1, 0.08, 0.04], 0.12, 0.02, (0, 360), (1, 385)))
            .Add(1.09 + 0.03 * take, Call(rng, 0.75, [1, 0.10, 0.05], 0.12, 0.02, (0, 365), (0.25, 396), (1, 345)))),
        new("cock", 2, -27, Space.Valley, (rng, take) =>
        {
            double[] throat = [0.6, 1, 0.85, 0.6, 0.42, 0.25, 0.16, 0.1, 0.05];
            // The second cock is lower by one factor for all pitches, which keeps the intervals of
            // the tune: its 960 Hz becomes about 893.
            double size = take == 0 ? 1 : 0.93;
            // Only the pitches are scaled; places and seconds stay, so both cocks crow in the same
            // rhythm.
            float[] Crow(double seconds, double rough, params (double At, double Hz)[] curve) =>
                Call(rng, seconds, throat, 0.05, rough, [.. curve.Select(p => (p.At, p.Hz * size))]);
            // Starts and lengths belong together: the calls end at 0.17, 0.36 and 0.71, leaving
            // short breaths before 0.23, 0.41 and 0.74. The gains climb to the long last call.
            return new Layers()
                .Add(0, Crow(0.17, 0.10, (0, 430), (0.5, 640), (1, 560)), 0.6)
                .Add(0.23, Crow(0.13, 0.10, (0, 640), (0.5, 780), (1, 700)), 0.75)
                .Add(0.41, Crow(0.30, 0.07, (0, 720), (0.4, 960), (1, 900)), 0.95)
                .Add(0.74, Crow(0.95, 0.09, (0, 820), (0.12, 930), (0.55, 860), (0.85, 690), (1, 520)));
        }),
    ];

    /// <summary>
    /// Swells from 0 to 1 at the middle and back to 0, for t from 0 to 1.
    /// </summary>
    static double Passing(double t) => Math.Sin(Math.PI * t);

    /// <summary>
    /// The power moves the peak of the swell forward to about t = 0.37, and the second factor
    /// flutters between 0.4 and 1. A negative t would give NaN.
    /// </summary>
    static double Unrolling(double t) => Math.Sin(Math.PI * Math.Pow(t, 0.7)) * (0.7 + 0.3 * Math.Sin(40 * t));
}

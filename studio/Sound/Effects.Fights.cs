using static Canglan.Studio.Sound.Modes;
using static Canglan.Studio.Sound.Percussion;
using static Canglan.Studio.Sound.Textures;

namespace Canglan.Studio.Sound;

partial class Effects
{
    // The blow falls at the very start, with the flash on the screen: only the last moment of the flight is heard before it.
    static readonly Effect[] Fights =
    [
        new("sword", 10, -22, Space.Street, (rng, take) => new Layers()
            .Add(0, Metal(rng, 1050 + 50 * take, 0.6, 0.7, 12))
            .Add(0, Metal(rng, 1410 + 35 * take, 0.75, 0.6, 12))
            .Add(0.004, Metal(rng, 2230 - 28 * take, 0.5, 0.5, 8))
            .Add(0, Burst(rng, 3600, 0.6, 0.0008, 0.05, 0.07, 1.1))
            .Add(0.01, Whoosh(rng, 6500, 2800, 0.1, 0.22, 0.35))
            .Add(0, Burst(rng, 240, 1, 0.001, 0.05, 0.07, 1.2)), 4),
        new("sabre", 10, -22, Space.Street, (rng, take) => new Layers()
            .Add(0, Metal(rng, 520 + 24 * take, 0.42, 0.8, 16))
            .Add(0, Metal(rng, 835 + 18 * take, 0.36, 0.6, 14))
            .Add(0, Drum(rng, 95, 0.16, 0.9, 0.9))
            .Add(0, Burst(rng, 1900, 0.5, 0.0008, 0.06, 0.09, 1.4))
            .Add(0.01, Whoosh(rng, 3200, 1100, 0.1, 0.2, 0.5)), 4),
        new("fist", 10, -22, Space.Dry, (rng, take) => new Layers()
            .Add(0, Drum(rng, 72 + 3 * take, 0.20, 1, 0.35), 0.3)
            .Add(0, Burst(rng, 340 + 16 * take, 0.8, 0.001, 0.09, 0.12, 1.4))
            .Add(0, Burst(rng, 780 + 36 * take, 0.7, 0.001, 0.06, 0.08, 1.5))
            .Add(0.003, Burst(rng, 2600, 0.6, 0.001, 0.03, 0.05, 0.7))
            .Add(0.02, Grains(rng, 600, 800, 3000, 0.07, t => 1 - t, 0.2)), 4),
        new("dart", 7, -25, Space.Dry, (rng, take) => new Layers()
            .Add(-0.09, Whoosh(rng, 2400, 6000, 0.8, 0.11, 0.8))
            .Add(0.02, Wood(rng, 460 + 22 * take, 0.9, 0.07))
            .Add(0.02, Burst(rng, 3100, 0.7, 0.0005, 0.012, 0.02, 1))
            .Add(0.025, Ring([new(212 + 7 * take, 0.30, 0.35), new(640 + 17 * take, 0.14, 0.25)], 0.4, Quiver)), 4),
        new("whip", 10, -25, Space.Street, (rng, take) => new Layers()
            .Add(-0.15, Whoosh(rng, 300, 2600 + 100 * take, 0.92, 0.17, 0.8))
            .Add(0.02, Burst(rng, 2600 + 100 * take, 0.35, 0.0002, 0.012, 0.03, 3.2))
            .Add(0.02, Burst(rng, 900, 0.6, 0.0005, 0.03, 0.05, 1.6))
            .Add(0.03, Whoosh(rng, 2200, 500, 0.05, 0.16, 0.25)), 4),
        new("miss", 7, -27, Space.Dry, (rng, take) => new Layers()
            .Add(0, Whoosh(rng, 500 + 40 * take, 1900 + 110 * take, 0.55, 0.24, 1)), 4),
    ];

    /// The shaft of a dart that stuck.
    static double Quiver(double t) => 0.6 * Math.Sin(170 * t);
}

/*
 * Builds a city's name sign once, in the constructor: its type decides the slip's colour, the size
 * of the writing, the tooltip and the height.
 */
namespace Canglan.Game.World;

/// <summary>The name of a town or village, above its walls.</summary>
public sealed class CityUITitle : MapSign
{
    static readonly TextStyle town = new(32, Tones.OnInk, 1.15f) { IsBrushed = true }, village = town with { Size = 25 };

    static readonly SKPoint[] shifts = SignRoom.Within(88, 110);

    public CityUITitle(CellData city)
    {
        var isTown = city.type == CellData.Town;
        var slip = isTown
            ? new MapSlip { Color = Palette.BurntInk, Padding = (20, 5) }
            : new MapSlip { Color = Palette.HeavyInk, Padding = (16, 3) };
        Add(slip.With(new Text(Localization.GetStr(city.des), isTown ? town : village)));
        Tooltip = isTown ? "城镇。走到近旁就能入城。" : "村庄。走到近旁就能进村。";
        // A town's name is placed 2 up from its index cell, a village's 1.
        PlaceOn(city.index, up: isTown ? 2 : 1);
    }

    /// <summary>
    /// Gives the sign the rank of a town, for villages as well.
    /// </summary>
    internal override SignRank Rank => SignRank.Town;

    private protected override ReadOnlySpan<SKPoint> Shifts => shifts;
}

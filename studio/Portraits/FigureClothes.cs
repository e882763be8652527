/*
 * Boils a Person down to the key and value pairs a small fighting figure needs. Of yields the
 * colours for everyone and adds the rest only where it departs from the plain figure. The switches
 * below fold the many portrait styles into fewer figure ones, and whatever they don't list falls
 * to the plain value, which Of leaves out. Values come out as finished JSON, with quotes round
 * words and colours but not round true or numbers, because Gallery.List writes them unchanged.
 */
using Canglan.Game.Combat;
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// <summary>What of a portrait a small figure on the fighting ground can show.</summary>
static class FigureClothes
{
    static readonly SKColor Black = new(0x2A, 0x27, 0x28);

    /// <summary>Only what differs from a plain <see cref="Clothes"/>, as text.</summary>
    public static IEnumerable<(string Key, string Value)> Of(Person person)
    {
        yield return ("robe", Hex(person.Cloth));
        yield return ("trim", Hex(person.Trim));
        yield return ("sash", Hex(person.Sash));
        yield return ("hair", Hex(Hair.Tone(person.Grey)));
        yield return ("skin", Hex(Palette.Mix(new(0xF2, 0xDC, 0xC2), new(0xBC, 0x8C, 0x64), person.Tan)));
        // The cap colour is given even to a bare head; the three hats of office are black whatever
        // the person's accent.
        yield return ("cap", Hex(person.Wear is Wear.OfficialHat or Wear.GuardHat or Wear.ConstableHat
            ? Black : person.Accent));
        // The pattern tests and names the value in one go, so hairdo is set only when it is not
        // the plain one; the next lines work alike.
        if (HairdoOf(person.Hair) is not Hairdo.Topknot and var hairdo) yield return ("hairdo", Word(hairdo));
        if (BeardOf(person.Beard) is not FigureBeard.None and var beard) yield return ("beard", Word(beard));
        if (HatOf(person.Wear) is not Hat.None and var hat) yield return ("hat", Word(hat));
        // A person may wear several things over the robe but a figure shows one mantle. Max takes
        // the highest enum value, so the order of Mantle's members decides which wins; with
        // nothing worn, DefaultIfEmpty supplies the zero value.
        if (person.Over.Select(MantleOf).DefaultIfEmpty().Max() is not Mantle.None and var mantle) yield return ("mantle",
            Word(mantle));
        // Falling hair is separate from the hairdo: HalfUp keeps the plain topknot and is told
        // apart by this key alone, while TwinLoops yields both.
        if (person.Hair is HairStyle.HalfUp or HairStyle.Wild or HairStyle.LongParted or HairStyle.TwinLoops or HairStyle.Loose)
            yield return ("falls", "true");
        if (person.Mark == Mark.Mask) yield return ("isMasked", "true");
        if (person.Mark == Mark.EyePatch) yield return ("hasPatch", "true");
        if (person.Cut == RobeCut.Coarse) yield return ("isShort", "true");
        // The invariant format keeps a decimal point on every machine; a decimal comma would break
        // the JSON.
        if (person.Build != 0) yield return ("build", FormattableString.Invariant($"{person.Build}"));
    }

    static Hairdo HairdoOf(HairStyle hair) => hair switch
    {
        HairStyle.Ponytail => Hairdo.Tail,
        HairStyle.Wild or HairStyle.Loose => Hairdo.Loose,
        HairStyle.Shaven => Hairdo.Shaven,
        HairStyle.HighBun or HairStyle.Tower or HairStyle.LongParted => Hairdo.Bun,
        HairStyle.SideBun or HairStyle.CloudBun => Hairdo.Clouds,
        HairStyle.TwinLoops or HairStyle.TwinBuns => Hairdo.Loops,
        HairStyle.LowBun => Hairdo.LowBun,
        HairStyle.Braid or HairStyle.TwinBraids => Hairdo.Braid,
        _ => Hairdo.Topknot,
    };

    static FigureBeard BeardOf(BeardStyle beard) => beard switch
    {
        BeardStyle.Stubble => FigureBeard.Stubble,
        BeardStyle.Moustache => FigureBeard.Moustache,
        BeardStyle.Goatee => FigureBeard.Goatee,
        BeardStyle.Whiskers or BeardStyle.Short => FigureBeard.Full,
        BeardStyle.Long or BeardStyle.Forked => FigureBeard.Long,
        _ => FigureBeard.None,
    };

    static Hat HatOf(Wear wear) => wear switch
    {
        Wear.Band => Hat.Band,
        Wear.Scarf => Hat.Scarf,
        Wear.Turban => Hat.Turban,
        Wear.ScholarCap or Wear.OfficialHat or Wear.GuardHat or Wear.ConstableHat => Hat.Box,
        Wear.SoftCap => Hat.SoftCap,
        Wear.BambooHat or Wear.VeilHat => Hat.Straw,
        Wear.FurHat => Hat.Fur,
        Wear.FeltHat => Hat.Felt,
        Wear.Hood or Wear.Kerchief => Hat.Hood,
        _ => Hat.None,
    };

    static Mantle MantleOf(Over over) => over switch
    {
        Over.Fur => Mantle.Fur,
        Over.Cloak => Mantle.Cloak,
        Over.StrawCape => Mantle.Straw,
        Over.Armour => Mantle.Armour,
        _ => Mantle.None,
    };

    /// <summary>
    /// Two digits per channel keep the length fixed, and alpha is dropped: Black becomes "#2A2728".
    /// </summary>
    static string Hex(SKColor color) => Quoted($"#{color.Red:X2}{color.Green:X2}{color.Blue:X2}");

    static string Word(Enum value) => Quoted(value.ToString());

    /// <summary>
    /// Nothing is escaped, which suffices for hex colours and enum names; freer text would need it.
    /// </summary>
    static string Quoted(string text) => '"' + text + '"';
}

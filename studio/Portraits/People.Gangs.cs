/*
 * Builds forty portraits, four ranks for each of ten gangs, in three layers. Man or Lady makes the
 * face, a method for the gang puts it into the common clothes and forms the name through Gang, and
 * a with expression in the table adds what is particular to that person. A change in a gang's
 * method therefore reaches its members except where an entry names the same property. The whole
 * table is computed when the class's static fields are initialised.
 */
namespace Canglan.Studio.Portraits;

/// Ten gangs with four ranks each. A gang shares its cloth and its trade; nobody shares a face.
static partial class People
{
    /// <summary>
    /// Indexed by rank, 0 for the leader down to 3 for a plain member, and the text becomes part of
    /// each portrait's name. It must stay above Gangs, whose initialiser reads it through Gang;
    /// placed below, it would still be null at that moment and the class would fail to initialise.
    /// </summary>
    static readonly string[] Ranks = ["Leader", "ZeiShou", "TouMu", "Member"];

    /// <summary>
    /// Entries stand in order of gang and rank, so gang 6, rank 2 is at index (6 - 1) * 4 + 2 = 22.
    /// The name comes from the arguments and not from the position, so moving an entry does not
    /// rename it. A list given in the braces replaces the gang's list and is not added to it: the
    /// first Tiger repeats Over.TigerTail beside Over.Fur to keep the tail, while the last Banner
    /// names only Over.Patches and so loses the armour.
    /// </summary>
    public static readonly Person[] Gangs =
    [
        Tiger(0, Man(44, Shape.Broad, Eyes.Wide, Brows.Heavy, Nose.Broad, Lips.Wide)) with
            { Hair = HairStyle.Wild, Beard = BeardStyle.Whiskers, Wear = Wear.Band, Over = [Over.Fur, Over.TigerTail],
              Pose = Pose.Proud },
        Tiger(1, Man(33, Shape.Square, Eyes.Narrow, Brows.Sword, Nose.Hooked, Lips.Thin)) with
            { Hair = HairStyle.Shaven, Beard = BeardStyle.Short, Mark = Mark.CheekScar, Pose = Pose.Turned.ToRight },
        Tiger(2, Man(28, Shape.Long, Eyes.Round, Brows.Short, Nose.Snub, Lips.Full)) with
            { Hair = HairStyle.Ponytail, Beard = BeardStyle.Stubble, Carried = Carried.Sabre, Pose = Pose.Glancing },
        Tiger(3, Man(21, Shape.Round, Eyes.Small, Brows.Distant, Nose.Bulbous, Lips.Smiling)) with
            { Wear = Wear.Scarf, Mood = Mood.Warm, Pose = Pose.Open.ToRight },

        Sack(0, Man(49, Shape.Gaunt, Eyes.Round, Brows.Drooping, Nose.Bulbous, Lips.Wide)) with
            { Wear = Wear.Wrap, Beard = BeardStyle.Goatee, Mood = Mood.Sly, Pose = Pose.Proud.ToRight },
        Sack(1, Man(37, Shape.Round, Eyes.Sleepy, Brows.Heavy, Nose.Broad, Lips.Pout)) with
            { Hair = HairStyle.Wild, Beard = BeardStyle.Stubble, Build = 0.1f, Pose = Pose.Tilted },
        Sack(2, Lady(31, Shape.Broad, Eyes.Wide, Brows.Short, Nose.Snub, Lips.Wide)) with
            { Hair = HairStyle.LowBun, Parting = Parting.Side, Wear = Wear.Scarf, Tan = 0.4f, Mood = Mood.Stern,
              Pose = Pose.Turned.ToRight },
        Sack(3, Man(18, Shape.Heart, Eyes.Peach, Brows.Sparse, Nose.Long, Lips.Smiling)) with
            { Hair = HairStyle.Ponytail, Mark = Mark.Plaster, Build = -0.06f, Mood = Mood.Warm, Pose = Pose.Bowed },

        Porter(0, Man(47, Shape.Square, Eyes.Deep, Brows.Straight, Nose.Straight, Lips.Even)) with
            { Wear = Wear.BambooHat, Beard = BeardStyle.Short, Over = [Over.Towel], Mood = Mood.Stern, Pose = Pose.Upright },
        Porter(1, Lady(34, Shape.Square, Eyes.Narrow, Brows.Heavy, Nose.Broad, Lips.Even)) with
            { Hair = HairStyle.HighBun, Wear = Wear.Band, Over = [Over.Rope], Tan = 0.5f, Mood = Mood.Stern,
              Pose = Pose.Glancing },
        Porter(2, Man(29, Shape.Diamond, Eyes.Wide, Brows.Sword, Nose.Snub, Lips.Full)) with
            { Wear = Wear.Scarf, Beard = BeardStyle.Moustache, Over = [Over.Rope], Pose = Pose.Turned.ToRight },
        Porter(3, Man(56, Shape.Long, Eyes.Sleepy, Brows.Sparse, Nose.Hooked, Lips.Smiling)) with
            { Beard = BeardStyle.Stubble, Over = [Over.Towel], Build = 0, Mood = Mood.Warm, Pose = Pose.Lowered.ToRight },

        Salt(0, Man(41, Shape.Long, Eyes.Deep, Brows.Winged, Nose.Long, Lips.Thin)) with
            { Hair = HairStyle.HalfUp, Wear = Wear.Pin, Beard = BeardStyle.Goatee, Over = [Over.Cloak, Over.Salt],
              Pose = Pose.Upright.ToRight },
        Salt(1, Man(36, Shape.Gaunt, Eyes.Phoenix, Brows.Straight, Nose.Hooked, Lips.Bitter)) with
            { Wear = Wear.Scarf, Beard = BeardStyle.Moustache, Mark = Mark.EyeScar, Cut = RobeCut.Behind, Carried = Carried.Sword,
              Pose = Pose.Glancing },
        Salt(2, Man(27, Shape.Oval, Eyes.Small, Brows.Heavy, Nose.Broad, Lips.Even)) with
            { Hair = HairStyle.Ponytail, Beard = BeardStyle.Stubble, Carried = Carried.Basket, Pose = Pose.Turned },
        Salt(3, Man(22, Shape.Round, Eyes.Sleepy, Brows.Distant, Nose.Straight, Lips.Pout)) with
            { Wear = Wear.Band, Carried = Carried.Basket, Pose = Pose.Bowed.ToRight },

        Lamp(0, Lady(45, Shape.Oval, Eyes.Phoenix, Brows.Willow, Nose.Long, Lips.Smiling)) with
            { Hair = HairStyle.SideBun, Parting = Parting.Side, Wear = Wear.Pin, Mood = Mood.Warm, Grey = 0.3f,
              Pose = Pose.Lowered },
        Lamp(1, Man(38, Shape.Heart, Eyes.Peach, Brows.Straight, Nose.Fine, Lips.Smiling)) with
            { Wear = Wear.ScholarCap, Cap = Dyes.Soot, Beard = BeardStyle.Moustache, Mood = Mood.Warm,
              Pose = Pose.Bowed.ToRight },
        Lamp(2, Lady(26, Shape.Diamond, Eyes.Almond, Brows.Straight, Nose.Straight, Lips.Thin)) with
            { Hair = HairStyle.Ponytail, Wear = Wear.Hood, Cap = Dyes.Soot, Pose = Pose.Upright.ToRight },
        Lamp(3, Man(23, Shape.Oval, Eyes.Wide, Brows.Distant, Nose.Small, Lips.Even)) with
            { Wear = Wear.Scarf, Cap = Dyes.Soot, Mark = Mark.Mask, Pose = Pose.Open },

        Ferry(0, Man(54, Shape.Broad, Eyes.Narrow, Brows.Heavy, Nose.Bulbous, Lips.Thin)) with
            { Wear = Wear.BambooHat, Beard = BeardStyle.Long, Grey = 0.6f, Carried = Carried.Oar, Pose = Pose.Upright },
        Ferry(1, Man(35, Shape.Diamond, Eyes.Deep, Brows.Sword, Nose.Broad, Lips.Bitter)) with
            { Hair = HairStyle.Wild, Wear = Wear.Band, Beard = BeardStyle.Whiskers, Carried = Carried.Oar, Mood = Mood.Stern,
              Pose = Pose.Turned.ToRight },
        Ferry(2, Man(26, Shape.Heart, Eyes.Sleepy, Brows.Short, Nose.Hooked, Lips.Wide)) with
            { Wear = Wear.Scarf, Cap = Dyes.Moss, Mark = Mark.EyePatch, Mood = Mood.Sly, Pose = Pose.Tilted },
        Ferry(3, Lady(24, Shape.Round, Eyes.Round, Brows.Straight, Nose.Snub, Lips.Full)) with
            { Hair = HairStyle.Braid, Parting = Parting.Centre, Wear = Wear.BambooHat, Tan = 0.45f,
              Pose = Pose.Glancing.ToRight },

        Needle(0, Lady(52, Shape.Long, Eyes.Narrow, Brows.Winged, Nose.Hooked, Lips.Thin)) with
            { Hair = HairStyle.Tower, Wear = Wear.Tassels, Cut = RobeCut.Layered, Grey = 0.5f, Mood = Mood.Haughty,
              Pose = Pose.Proud },
        Needle(1, Lady(36, Shape.Square, Eyes.Deep, Brows.Straight, Nose.Straight, Lips.Even)) with
            { Hair = HairStyle.HighBun, Wear = Wear.Comb, Cut = RobeCut.Standing, Cloth = Dyes.Indigo, Mood = Mood.Stern,
              Pose = Pose.Turned },
        Needle(2, Lady(27, Shape.Oval, Eyes.Peach, Brows.Willow, Nose.Fine, Lips.Smiling)) with
            { Hair = HairStyle.CloudBun, Parting = Parting.Centre, Wear = Wear.Flowers, Cut = RobeCut.Open, Cloth = Dyes.Lilac,
              Mood = Mood.Sly, Pose = Pose.Glancing.ToRight },
        Needle(3, Lady(18, Shape.Heart, Eyes.Wide, Brows.Short, Nose.Small, Lips.Bud)) with
            { Hair = HairStyle.TwinBraids, Parting = Parting.Centre, Fringe = Fringe.Thin, Cloth = Dyes.Rose, Pose = Pose.Open },

        Ledger(0, Lady(49, Shape.Diamond, Eyes.Small, Brows.Straight, Nose.Long, Lips.Bitter)) with
            { Hair = HairStyle.LowBun, Parting = Parting.Centre, Wear = Wear.Quill, Cut = RobeCut.High, Cloth = Dyes.Slate,
              Over = [Over.Abacus], Mood = Mood.Stern, Pose = Pose.Upright },
        Ledger(1, Man(58, Shape.Gaunt, Eyes.Narrow, Brows.Drooping, Nose.Hooked, Lips.Thin)) with
            { Wear = Wear.ScholarCap, Cap = Dyes.Night, Beard = BeardStyle.Forked, Over = [Over.InkStains, Over.Abacus],
              Pose = Pose.Bowed.ToRight },
        Ledger(2, Man(34, Shape.Round, Eyes.Sleepy, Brows.Sparse, Nose.Small, Lips.Pout)) with
            { Wear = Wear.Quill, Beard = BeardStyle.Moustache, Cut = RobeCut.Standing, Build = 0.06f, Mood = Mood.Tired,
              Pose = Pose.Lowered },
        Ledger(3, Man(20, Shape.Long, Eyes.Round, Brows.Distant, Nose.Fine, Lips.Even)) with
            { Wear = Wear.Quill, Build = -0.08f, Cloth = Dyes.Hemp, Pose = Pose.Open.ToRight },

        Coffin(0, Man(57, Shape.Long, Eyes.Deep, Brows.Heavy, Nose.Straight, Lips.Thin)) with
            { Wear = Wear.Hood, Beard = BeardStyle.Long, Grey = 0.7f, Pose = Pose.Upright },
        Coffin(1, Man(40, Shape.Square, Eyes.Narrow, Brows.Sparse, Nose.Broad, Lips.Even)) with
            { Wear = Wear.Band, Hair = HairStyle.HalfUp, Beard = BeardStyle.Short, Pose = Pose.Open.ToRight },
        Coffin(2, Man(31, Shape.Gaunt, Eyes.Wide, Brows.Straight, Nose.Long, Lips.Bitter)) with
            { Wear = Wear.Scarf, Carried = Carried.Pole, Pose = Pose.Upright.ToRight },
        Coffin(3, Man(24, Shape.Broad, Eyes.Sleepy, Brows.Distant, Nose.Snub, Lips.Full)) with
            { Wear = Wear.Wrap, Build = 0.13f, Pose = Pose.Open },

        Banner(0, Lady(39, Shape.Square, Eyes.Phoenix, Brows.Sword, Nose.Straight, Lips.Even)) with
            { Hair = HairStyle.HalfUp, Wear = Wear.Crown, Cap = Dyes.Silver, Carried = Carried.Flag, Tan = 0.25f,
              Pose = Pose.Proud.ToRight },
        Banner(1, Man(46, Shape.Broad, Eyes.Deep, Brows.Heavy, Nose.Hooked, Lips.Bitter)) with
            { Wear = Wear.Band, Beard = BeardStyle.Whiskers, Mark = Mark.EyePatch, Carried = Carried.Sabre, Build = 0.08f,
              Pose = Pose.Turned },
        Banner(2, Man(32, Shape.Oval, Eyes.Narrow, Brows.Straight, Nose.Broad, Lips.Wide)) with
            { Hair = HairStyle.Ponytail, Beard = BeardStyle.Stubble, Carried = Carried.Bow, Mark = Mark.CheekScar,
              Pose = Pose.Glancing.ToRight },
        Banner(3, Man(19, Shape.Child, Eyes.Round, Brows.Drooping, Nose.Bulbous, Lips.Even)) with
            { Wear = Wear.Scarf, Carried = Carried.Spear, Over = [Over.Patches], Mood = Mood.Sad, Pose = Pose.Lowered },
    ];

    /// <summary>
    /// The four keep these colours, the build and the tan, as no entry overrides them. The fierce
    /// mood holds for the first three; the last one sets Mood.Warm.
    /// </summary>
    static Person Tiger(int rank, Features face) => new(Gang(1, rank), face)
        { Cloth = Dyes.Rust, Trim = Dyes.Night, Sash = Dyes.Mustard, Cut = RobeCut.Coarse, Over = [Over.TigerTail], Build = 0.14f,
          Tan = 0.5f, Mood = Mood.Fierce };

    /// <summary>
    /// No mood is given here, so rank 1, whose entry names none either, keeps whatever Person
    /// starts with. Rank 2 lowers the tan from 0.6 to 0.4, and ranks 1 and 3 set a build of their
    /// own.
    /// </summary>
    static Person Sack(int rank, Features face) => new(Gang(2, rank), face)
        { Cloth = Dyes.Hemp, Trim = Dyes.Grey, Sash = Dyes.Moss, Cut = RobeCut.Coarse, Over = [Over.Sacks], Tan = 0.6f };

    /// <summary>
    /// The pole is common to all four, but no Over is set, because each entry chooses a towel or a
    /// rope. The last porter has to write Build = 0 to cancel the 0.06 given here; leaving it out
    /// would keep the broader build.
    /// </summary>
    static Person Porter(int rank, Features face) => new(Gang(3, rank), face)
        { Cloth = Dyes.Indigo, Trim = Dyes.Hemp, Sash = Dyes.Straw, Cut = RobeCut.Coarse, Carried = Carried.Pole, Tan = 0.7f,
          Build = 0.06f };

    /// <summary>
    /// The tired mood reaches all four unchanged. The leader lists Over.Cloak and Over.Salt
    /// together, since naming the cloak alone would drop the salt. Rank 1 swaps the crossed cut for
    /// RobeCut.Behind.
    /// </summary>
    static Person Salt(int rank, Features face) => new(Gang(4, rank), face)
        { Cloth = Dyes.Slate, Trim = Dyes.Night, Sash = Dyes.Sky, Cut = RobeCut.Crossed, Over = [Over.Salt], Tan = 0.45f,
          Mood = Mood.Tired };

    /// <summary>
    /// Nothing is worn over the robe in this gang, neither here nor in its entries. Cap is not set
    /// here either, so ranks 1 to 3 each name Dyes.Soot themselves; a change of headwear colour has
    /// to be made in three places.
    /// </summary>
    static Person Lamp(int rank, Features face) => new(Gang(5, rank), face)
        { Cloth = Dyes.Soot, Trim = Dyes.Night, Sash = Dyes.Slate, Cut = RobeCut.High, Tan = 0.05f };

    /// <summary>
    /// The straw cape stays on all four because no entry names Over. An entry that added something
    /// would have to list Over.StrawCape again.
    /// </summary>
    static Person Ferry(int rank, Features face) => new(Gang(6, rank), face)
        { Cloth = Dyes.Teal, Trim = Dyes.Night, Sash = Dyes.Moss, Cut = RobeCut.Coarse, Over = [Over.StrawCape], Tan = 0.65f };

    /// <summary>
    /// The gang is held together by its trim, sash and embroidery rather than its cloth: ranks 1 to
    /// 3 replace the plum with indigo, lilac and rose, and only the leader keeps it. Cut is left to
    /// the entries as well. All four faces come from Lady, but nothing here demands that.
    /// </summary>
    static Person Needle(int rank, Features face) => new(Gang(7, rank), face)
        { Cloth = Dyes.Plum, Trim = Dyes.Wine, Sash = Dyes.Rose, Over = [Over.Blossoms, Over.Needle] };

    /// <summary>
    /// Ink stains reach ranks 2 and 3 from here. The leader's list holds only the abacus and so
    /// removes them, and rank 1 names both to have both. The cloth is also replaced twice, with
    /// slate for the leader and hemp for the last rank.
    /// </summary>
    static Person Ledger(int rank, Features face) => new(Gang(8, rank), face)
        { Cloth = Dyes.Grey, Trim = Dyes.Night, Sash = Dyes.Straw, Over = [Over.InkStains], Tan = 0.08f };

    /// <summary>
    /// Cloth and sash share one colour, which leaves the hemp trim as the contrast. The rope stays
    /// on all four, and no mood is named here or in the entries, so Person's own starting mood
    /// applies throughout.
    /// </summary>
    static Person Coffin(int rank, Features face) => new(Gang(9, rank), face)
        { Cloth = Dyes.Snow, Trim = Dyes.Hemp, Sash = Dyes.Snow, Cut = RobeCut.Coarse, Over = [Over.Rope], Tan = 0.2f,
          Build = 0.08f };

    /// <summary>
    /// Armour and the stern mood hold for the first three ranks. The youngest replaces both, with
    /// patches and Mood.Sad, but keeps the colours, the round cut and the tan of 0.4.
    /// </summary>
    static Person Banner(int rank, Features face) => new(Gang(10, rank), face)
        { Cloth = Dyes.Brick, Trim = Dyes.Slate, Sash = Dyes.Wine, Cut = RobeCut.Round, Over = [Over.Armour], Tan = 0.4f,
          Mood = Mood.Stern };

    /// <summary>
    /// Gives names such as BangPai_6_TouMu for gang 6, rank 2, and BangPai_10_Member for the last
    /// entry; the number is not padded. A rank outside 0 to 3 throws, and since the calls run
    /// during static initialisation, that would stop the class from being used at all.
    /// </summary>
    static string Gang(int number, int rank) => $"BangPai_{number}_{Ranks[rank]}";

    /// <summary>
    /// Makes only a face, with false marking a man and the shape passed on as given. Another Man in
    /// this class takes a number before the age and returns a whole Person; the compiler tells them
    /// apart by the count of arguments, six here and seven there.
    /// </summary>
    static Features Man(int age, Shape shape, Eyes eyes, Brows brows, Nose nose, Lips lips) =>
        new(false, age, shape, eyes, brows, nose, lips);

    /// <summary>
    /// Unlike Man, this passes true and softens the shape, so entries write plain shapes:
    /// Shape.Square becomes Shape.Square.Soft. Writing .Soft in the table as well would apply it
    /// twice.
    /// </summary>
    static Features Lady(int age, Shape shape, Eyes eyes, Brows brows, Nose nose, Lips lips) =>
        new(true, age, shape.Soft, eyes, brows, nose, lips);
}

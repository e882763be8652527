/*
 * Builds the table of sixteen enemy portraits, eight men and eight women. Each entry calls Enemy
 * for the name, age and face along with a common dark outfit, then uses a with expression to
 * replace whatever should differ. The sex is not passed as an argument: Enemy reads it from the
 * first character of the name. The table is filled once, when the class's static fields are
 * initialised, and it relies on the colour declared above it.
 */
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// The dark faces of enemies: black and one hot colour, a lowered brow.
static partial class People
{
    /// <summary>
    /// Has to stay above Dark. Static fields in one source text are initialised from top to bottom,
    /// so if this stood below, the entries that use it would copy a default SKColor instead of this
    /// shade.
    /// </summary>
    static readonly SKColor Bruise = new(0x54, 0x40, 0x54);

    /// <summary>
    /// A with expression runs after Enemy has returned, so a value named in the braces wins and
    /// anything left out keeps Enemy's choice. 男B_01 names no Cloth, Trim, Sash or Mood and stays
    /// in soot and cinnabar with a fierce look, while 女B_05 replaces all four. Grey is set by hand
    /// where it goes against the age: 0 for a man of 50, 1 for a woman of 25.
    /// </summary>
    static readonly Person[] Dark =
    [
        Enemy("男B_01", 34, Shape.Diamond, Eyes.Phoenix, Brows.Winged, Nose.Hooked, Lips.Thin) with
            { Hair = HairStyle.HalfUp, Parting = Parting.Peak, Wear = Wear.Crown, Cap = Dyes.Silver, Beard = BeardStyle.Goatee,
              Tan = 0, Wisps = true },
        Enemy("男B_02", 38, Shape.Broad, Eyes.Narrow, Brows.Heavy, Nose.Broad, Lips.Bitter) with
            { Hair = HairStyle.Wild, Wear = Wear.Band, Beard = BeardStyle.Whiskers, Cloth = Dyes.Wine, Over = [Over.Fur],
              Mark = Mark.EyeScar, Tan = 0.5f, Build = 0.12f, Carried = Carried.Sabre, Pose = Pose.Turned.ToRight },
        Enemy("男B_03", 29, Shape.Gaunt, Eyes.Deep, Brows.Straight, Nose.Straight, Lips.Even) with
            { Wear = Wear.BambooHat, Cut = RobeCut.High, Mark = Mark.Mask, Cap = Dyes.Wine, Carried = Carried.Sword,
              Pose = Pose.Lowered },
        Enemy("男B_04", 66, Shape.Gaunt, Eyes.Deep, Brows.Sword, Nose.Long, Lips.Thin) with
            { Hair = HairStyle.Wild, Beard = BeardStyle.Forked, Cloth = Bruise, Trim = Dyes.Soot, Mood = Mood.Sly, Tan = 0.1f,
              Pose = Pose.Bowed.ToRight },
        Enemy("男B_05", 41, Shape.Square, Eyes.Small, Brows.Short, Nose.Bulbous, Lips.Thin) with
            { Hair = HairStyle.Shaven, Beard = BeardStyle.Short, Mark = Mark.EyePatch, Cut = RobeCut.Crossed, Over = [Over.Beads],
              Build = 0.14f, Tan = 0.35f },
        Enemy("男B_06", 24, Shape.Heart, Eyes.Sleepy, Brows.Winged, Nose.Fine, Lips.Smiling) with
            { Hair = HairStyle.Ponytail, Fringe = Fringe.Curtain, Wear = Wear.Ribbon, Cut = RobeCut.Layered, Cloth = Dyes.Slate,
              Tan = 0, Mood = Mood.Sly, Pose = Pose.Tilted.ToRight },
        Enemy("男B_07", 50, Shape.Long, Eyes.Narrow, Brows.Sword, Nose.Hooked, Lips.Bitter) with
            { Wear = Wear.ConstableHat, Beard = BeardStyle.Long, Cut = RobeCut.Round, Patterned = true, Grey = 0,
              Pose = Pose.Proud },
        Enemy("男B_08", 32, Shape.Oval, Eyes.Wide, Brows.Heavy, Nose.Snub, Lips.Wide) with
            { Hair = HairStyle.Loose, Parting = Parting.Side, Beard = BeardStyle.Stubble, Mark = Mark.CheekScar,
              Cloth = Dyes.Night, Over = [Over.Armour], Tan = 0.4f, Pose = Pose.Glancing },
        Enemy("女B_01", 26, Shape.Heart, Eyes.Phoenix, Brows.Winged, Nose.Fine, Lips.Full) with
            { Hair = HairStyle.LongParted, Parting = Parting.Centre, Wear = Wear.Tassels, Cut = RobeCut.Open, Mark = Mark.Petal,
              Mood = Mood.Haughty, Wisps = true },
        Enemy("女B_02", 33, Shape.Square, Eyes.Narrow, Brows.Sword, Nose.Straight, Lips.Thin) with
            { Hair = HairStyle.Ponytail, Wear = Wear.Band, Over = [Over.Fur], Mark = Mark.CheekScar, Tan = 0.4f,
              Cloth = Dyes.Wine, Trim = Dyes.Soot, Carried = Carried.Sabre, Pose = Pose.Turned },
        Enemy("女B_03", 22, Shape.Oval, Eyes.Almond, Brows.Straight, Nose.Small, Lips.Bud) with
            { Hair = HairStyle.Ponytail, Wear = Wear.Ribbon, Fringe = Fringe.Curtain, Cut = RobeCut.High, Carried = Carried.Sword,
              Mark = Mark.Mask, Pose = Pose.Glancing.ToRight },
        Enemy("女B_04", 67, Shape.Gaunt, Eyes.Deep, Brows.Drooping, Nose.Hooked, Lips.Bitter) with
            { Hair = HairStyle.Loose, Parting = Parting.Centre, Cloth = Bruise, Trim = Dyes.Soot, Over = [Over.Beads],
              Mood = Mood.Sly, Pose = Pose.Bowed },
        Enemy("女B_05", 29, Shape.Diamond, Eyes.Sleepy, Brows.Willow, Nose.Long, Lips.Smiling) with
            { Hair = HairStyle.CloudBun, Parting = Parting.Side, Wear = Wear.Flowers, Cut = RobeCut.Behind, Cloth = Dyes.Wine,
              Trim = Dyes.Soot, Sash = Dyes.Soot, Cap = Palette.Cinnabar, Mark = Mark.BeautySpot, Mood = Mood.Sly,
              Pose = Pose.Tilted.ToRight },
        Enemy("女B_06", 24, Shape.Round, Eyes.Round, Brows.Short, Nose.Snub, Lips.Smiling) with
            { Hair = HairStyle.TwinLoops, Parting = Parting.Centre, Fringe = Fringe.Blunt, Wear = Wear.Comb, Cloth = Bruise,
              Mood = Mood.Sly, Pose = Pose.Open },
        Enemy("女B_07", 38, Shape.Long, Eyes.Deep, Brows.Winged, Nose.Hooked, Lips.Even) with
            { Hair = HairStyle.Tower, Parting = Parting.Peak, Wear = Wear.Coronet, Cut = RobeCut.Layered, Patterned = true,
              Mood = Mood.Haughty, Pose = Pose.Proud.ToRight },
        Enemy("女B_08", 25, Shape.Oval, Eyes.Wide, Brows.Sparse, Nose.Fine, Lips.Pout) with
            { Hair = HairStyle.LongParted, Parting = Parting.Centre, Grey = 1, Cut = RobeCut.Standing, Cloth = Dyes.Slate,
              Trim = Dyes.Soot, Mood = Mood.Sad, Wisps = true, Pose = Pose.Lowered.ToRight },
    ];

    /// <summary>
    /// Takes the full name rather than a number, since the name also decides the sex. Shape is
    /// given in its plain form for both sexes; callers should not soften it themselves, because
    /// that happens inside.
    /// </summary>
    static Person Enemy(string name, int age, Shape shape, Eyes eyes, Brows brows, Nose nose, Lips lips)
    {
        // Only the first character is tested: 女B_03 gives true, and any other beginning counts as
        // a man. An empty name would throw here, and as the call comes from a static initialiser,
        // it would make the whole class fail to load.
        bool woman = name[0] == '女';
        // A woman's face takes the Soft variant of the shape, so Shape.Heart becomes
        // Shape.Heart.Soft, while a man's is used unchanged. The initialiser gives the common
        // outfit and mood, which an entry may then override.
        return new(name, new(woman, age, woman ? shape.Soft : shape, eyes, brows, nose, lips)) { Cloth = Dyes.Soot,
            Trim = Palette.Cinnabar, Sash = Palette.Cinnabar, Mood = Mood.Fierce };
    }
}

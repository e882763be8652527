/*
 * Lists twenty-four men who belong to neither the gangs nor the enemies, each with an outfit of
 * his own. Man turns a number, an age and the facial features into a bare Person, and the with
 * expression beside it supplies hair, clothes, colours, mood and pose. No common outfit stands
 * behind them, so whatever an entry leaves out keeps the value Person itself starts with. A change
 * to one man touches no other, and a change meant for all of them has to be made entry by entry.
 */
namespace Canglan.Studio.Portraits;

/// Men of town, road and village. 男_05 is missing here: he has a part of his own.
static partial class People
{
    /// <summary>
    /// Index and number do not match. Numbers 1 to 4 sit at number - 1, but from 6 on the gap moves
    /// them to number - 2, so 男_06 is at index 4 and 男_25 at 23; find a man by name rather than by
    /// position. Every entry sets Cloth and Sash. Trim is left out by exactly the five cut as
    /// RobeCut.Coarse: 2, 8, 12, 16 and 20. Build runs from -0.12 to 0.12 here and Tan from 0 to
    /// 0.75, which gives a measure for new entries.
    /// </summary>
    static readonly Person[] Men =
    [
        Man(1, 20, Shape.Oval, Eyes.Almond, Brows.Sword, Nose.Straight, Lips.Even) with
            { Hair = HairStyle.HalfUp, Wear = Wear.Ribbon, Cloth = Dyes.Sky, Trim = Dyes.Snow, Sash = Dyes.Indigo, Wisps = true,
              Tan = 0.12f },
        Man(2, 36, Shape.Square, Eyes.Narrow, Brows.Heavy, Nose.Broad, Lips.Thin) with
            { Beard = BeardStyle.Whiskers, Wear = Wear.Wrap, Cut = RobeCut.Coarse, Cloth = Dyes.Rust, Sash = Dyes.Indigo,
              Tan = 0.6f, Build = 0.06f, Mood = Mood.Stern, Pose = Pose.Turned.ToRight },
        Man(3, 68, Shape.Long, Eyes.Sleepy, Brows.Drooping, Nose.Long, Lips.Smiling) with
            { Beard = BeardStyle.Long, Wear = Wear.Pin, Cut = RobeCut.High, Cloth = Dyes.Grey, Trim = Dyes.Night,
              Sash = Dyes.Moss, Mood = Mood.Warm, Pose = Pose.Open },
        Man(4, 25, Shape.Heart, Eyes.Phoenix, Brows.Winged, Nose.Fine, Lips.Thin) with
            { Wear = Wear.Crown, Cap = Dyes.Gold, Cut = RobeCut.Layered, Cloth = Dyes.Snow, Trim = Dyes.Plum, Sash = Dyes.Lilac,
              Tan = 0.02f, Mood = Mood.Haughty, Pose = Pose.Proud.ToRight },
        Man(6, 43, Shape.Round, Eyes.Small, Brows.Short, Nose.Bulbous, Lips.Wide) with
            { Beard = BeardStyle.Moustache, Wear = Wear.ScholarCap, Cap = Dyes.Wine, Cut = RobeCut.Standing, Cloth = Dyes.Mustard,
              Trim = Dyes.Wine, Sash = Dyes.Wine, Build = 0.08f, Mood = Mood.Warm, Pose = Pose.Upright },
        Man(7, 29, Shape.Diamond, Eyes.Deep, Brows.Straight, Nose.Hooked, Lips.Even) with
            { Hair = HairStyle.Wild, Beard = BeardStyle.Stubble, Wear = Wear.Band, Cap = Dyes.Brick, Cloth = Dyes.Night,
              Trim = Dyes.Slate, Sash = Dyes.Brick, Tan = 0.45f, Carried = Carried.Sabre, Mood = Mood.Stern,
              Pose = Pose.Glancing },
        Man(8, 17, Shape.Child, Eyes.Round, Brows.Short, Nose.Snub, Lips.Smiling) with
            { Wear = Wear.Ribbon, Cut = RobeCut.Coarse, Cloth = Dyes.Moss, Sash = Dyes.Mustard, Build = -0.12f, Tan = 0.4f,
              Mood = Mood.Warm, Pose = Pose.Tilted.ToRight },
        Man(9, 51, Shape.Gaunt, Eyes.Narrow, Brows.Sparse, Nose.Long, Lips.Bitter) with
            { Beard = BeardStyle.Forked, Wear = Wear.ScholarCap, Cap = Dyes.Night, Cloth = Dyes.Indigo, Trim = Dyes.Night,
              Sash = Dyes.Grey, Tan = 0.1f, Mood = Mood.Sly, Pose = Pose.Bowed },
        Man(10, 33, Shape.Broad, Eyes.Wide, Brows.Sword, Nose.Broad, Lips.Full) with
            { Hair = HairStyle.Shaven, Cut = RobeCut.Crossed, Cloth = Dyes.Straw, Trim = Dyes.Rust, Sash = Dyes.Rust,
              Over = [Over.Beads], Tan = 0.4f, Build = 0.08f, Pose = Pose.Upright.ToRight },
        Man(11, 40, Shape.Long, Eyes.Deep, Brows.Heavy, Nose.Straight, Lips.Even) with
            { Beard = BeardStyle.Short, Wear = Wear.BambooHat, Cut = RobeCut.Behind, Cloth = Dyes.Slate, Trim = Dyes.Night,
              Sash = Dyes.Hemp, Tan = 0.5f, Carried = Carried.Sword, Pose = Pose.Lowered },
        Man(12, 23, Shape.Square, Eyes.Round, Brows.Heavy, Nose.Bulbous, Lips.Full) with
            { Wear = Wear.Scarf, Cap = Dyes.Teal, Cut = RobeCut.Coarse, Cloth = Dyes.Hemp, Sash = Dyes.Teal, Over = [Over.Towel],
              Tan = 0.55f, Build = 0.07f, Mood = Mood.Warm, Pose = Pose.Open.ToRight },
        Man(13, 27, Shape.Oval, Eyes.Peach, Brows.Willow, Nose.Fine, Lips.Bud) with
            { Hair = HairStyle.HalfUp, Parting = Parting.Centre, Wear = Wear.Pin, Cut = RobeCut.Layered, Cloth = Dyes.Jade,
              Trim = Dyes.Pine, Sash = Dyes.Peach, Tan = 0, Wisps = true, Mood = Mood.Sly, Pose = Pose.Glancing.ToRight },
        Man(14, 58, Shape.Broad, Eyes.Small, Brows.Heavy, Nose.Hooked, Lips.Thin) with
            { Beard = BeardStyle.Whiskers, Hair = HairStyle.HalfUp, Cut = RobeCut.Round, Cloth = Dyes.Wine, Trim = Dyes.Night,
              Sash = Dyes.Night, Tan = 0.5f, Over = [Over.Fur], Build = 0.1f, Mood = Mood.Stern, Pose = Pose.Proud },
        Man(15, 31, Shape.Gaunt, Eyes.Sleepy, Brows.Distant, Nose.Hooked, Lips.Pout) with
            { Hair = HairStyle.Wild, Beard = BeardStyle.Goatee, Cloth = Dyes.Plum, Trim = Dyes.Slate, Sash = Dyes.Straw,
              Over = [Over.Strap], Tan = 0.2f, Mood = Mood.Tired, Pose = Pose.Tilted },
        Man(16, 46, Shape.Diamond, Eyes.Narrow, Brows.Straight, Nose.Broad, Lips.Wide) with
            { Beard = BeardStyle.Goatee, Wear = Wear.Scarf, Cap = Dyes.Slate, Cut = RobeCut.Coarse, Cloth = Dyes.Grey,
              Sash = Dyes.Slate, Tan = 0.75f, Carried = Carried.Basket, Pose = Pose.Turned },
        Man(17, 22, Shape.Long, Eyes.Wide, Brows.Sword, Nose.Long, Lips.Full) with
            { Hair = HairStyle.Ponytail, Wear = Wear.Band, Cap = Dyes.Snow, Cut = RobeCut.Round, Cloth = Dyes.Indigo,
              Trim = Dyes.Snow, Sash = Dyes.Snow, Carried = Carried.Spear, Tan = 0.35f, Pose = Pose.Upright },
        Man(18, 74, Shape.Round, Eyes.Narrow, Brows.Heavy, Nose.Snub, Lips.Wide) with
            { Hair = HairStyle.Shaven, Beard = BeardStyle.Short, Cut = RobeCut.Crossed, Cloth = Dyes.Moss, Trim = Dyes.Hemp,
              Sash = Dyes.Rust, Over = [Over.Vest], Tan = 0.35f, Mood = Mood.Warm, Pose = Pose.Lowered.ToRight },
        Man(19, 35, Shape.Heart, Eyes.Almond, Brows.Straight, Nose.Straight, Lips.Thin) with
            { Beard = BeardStyle.Moustache, Wear = Wear.Crown, Cap = Dyes.Silver, Cut = RobeCut.Standing, Cloth = Dyes.Teal,
              Trim = Dyes.Night, Sash = Dyes.Slate, Over = [Over.Cloak], Tan = 0.15f, Pose = Pose.Upright.ToRight },
        Man(20, 26, Shape.Broad, Eyes.Narrow, Brows.Short, Nose.Snub, Lips.Pout) with
            { Wear = Wear.Band, Cap = Dyes.Mustard, Cut = RobeCut.Coarse, Cloth = Dyes.Brick, Sash = Dyes.Mustard, Build = 0.12f,
              Tan = 0.5f, Mark = Mark.Plaster, Mood = Mood.Sad, Pose = Pose.Bowed.ToRight },
        Man(21, 39, Shape.Oval, Eyes.Deep, Brows.Winged, Nose.Hooked, Lips.Bitter) with
            { Hair = HairStyle.HalfUp, Parting = Parting.Peak, Beard = BeardStyle.Short, Wear = Wear.Pin, Cloth = Dyes.Pine,
              Trim = Dyes.Gold, Sash = Dyes.Night, Patterned = true, Grey = 0.3f, Tan = 0.25f, Mood = Mood.Haughty,
              Pose = Pose.Turned.ToRight },
        Man(22, 30, Shape.Round, Eyes.Peach, Brows.Distant, Nose.Broad, Lips.Smiling) with
            { Wear = Wear.FurHat, Cap = Dyes.Rust, Cut = RobeCut.High, Cloth = Dyes.Straw, Trim = Dyes.Brick, Sash = Dyes.Brick,
              Over = [Over.Fur], Tan = 0.6f, Build = 0.05f, Mood = Mood.Warm, Pose = Pose.Glancing },
        Man(23, 62, Shape.Diamond, Eyes.Deep, Brows.Sparse, Nose.Long, Lips.Thin) with
            { Hair = HairStyle.Wild, Beard = BeardStyle.Forked, Wear = Wear.Band, Cap = Dyes.Night, Cloth = Dyes.Hemp,
              Trim = Dyes.Slate, Sash = Dyes.Slate, Over = [Over.Patches], Tan = 0.55f, Pose = Pose.Proud.ToRight },
        Man(24, 21, Shape.Gaunt, Eyes.Small, Brows.Drooping, Nose.Fine, Lips.Even) with
            { Wear = Wear.ScholarCap, Cap = Dyes.Sky, Cloth = Dyes.Snow, Trim = Dyes.Sky, Sash = Dyes.Sky, Tan = 0,
              Build = -0.06f, Mood = Mood.Sad, Pose = Pose.Bowed },
        Man(25, 48, Shape.Square, Eyes.Phoenix, Brows.Sword, Nose.Straight, Lips.Even) with
            { Hair = HairStyle.HalfUp, Beard = BeardStyle.Long, Wear = Wear.Crown, Cap = Dyes.Gold, Cut = RobeCut.Layered,
              Cloth = Dyes.Night, Trim = Dyes.Wine, Sash = Dyes.Gold, Grey = 0.15f, Receding = 0.2f, Tan = 0.2f, Build = 0.06f,
              Mood = Mood.Stern, Pose = Pose.Upright },
    ];

    /// <summary>
    /// The format 00 pads to two digits, so 1 becomes 男_01 and 25 becomes 男_25; a number reused by
    /// mistake would give two people the same name, as nothing checks for it. Number and age are
    /// both plain integers, and swapping them compiles: Man(20, 1, ...) would be 男_20, aged one.
    /// The false marks a man, and his shape is used without softening. With seven parameters this
    /// stays distinct from the six-parameter Man that returns only Features.
    /// </summary>
    static Person Man(int number, int age, Shape shape, Eyes eyes, Brows brows, Nose nose, Lips lips) =>
        new($"男_{number:00}", new(false, age, shape, eyes, brows, nose, lips));
}

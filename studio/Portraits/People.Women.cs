/*
 * Builds the second group of People.Known, twenty-four women from 14 to 71, all through the Woman
 * helper. The helper fills in the name, the woman flag and a softened shape, and Person works out
 * its defaults from them. The with-expression then copies that record and replaces just the listed
 * properties, so an entry without Grey keeps the one for her age. The number makes the name, and
 * the name seeds the brush in Portrait, so it is an identity and not a position: give a new woman
 * an unused number and leave the others as they are.
 */
using Canglan.Stage.Painting;

namespace Canglan.Studio.Portraits;

/// Women of town, road and village, from girls to grandmothers.
static partial class People
{
    /// <summary>
    /// A colour can show in several places. Sash also colours the bodice in OpenCollar, as for
    /// Woman 6, and one layer in LayeredCollar, as for 14. It is Accent too when Cap is missing:
    /// Woman 1 gets a rose accent from her sash, while 11 has a night sash and a gold accent.
    /// Entries in the Coarse cut give no Trim, since CoarseCollar takes its edge from the cloth.
    /// Grey follows age unless stated: Woman 12, at 56, gets 14 / 28 = 0.5, while 8, at 44, states
    /// 0.35 in place of about 0.07.
    /// </summary>
    static readonly Person[] Women =
    [
        Woman(1, 18, Shape.Heart, Eyes.Round, Brows.Distant, Nose.Small, Lips.Bud) with
            { Hair = HairStyle.LongParted, Parting = Parting.Centre, Fringe = Fringe.Thin, Wear = Wear.Flowers, Cloth = Dyes.Jade,
              Trim = Dyes.Pine, Sash = Dyes.Rose, Wisps = true, Pose = Pose.Tilted.ToRight },
        Woman(2, 27, Shape.Long, Eyes.Phoenix, Brows.Winged, Nose.Fine, Lips.Thin) with
            { Hair = HairStyle.Tower, Wear = Wear.Tassels, Cut = RobeCut.Layered, Cloth = Dyes.Wine, Trim = Dyes.Night,
              Sash = Dyes.Gold, Mood = Mood.Haughty, Pose = Pose.Proud },
        Woman(3, 23, Shape.Round, Eyes.Peach, Brows.Willow, Nose.Snub, Lips.Smiling) with
            { Hair = HairStyle.TwinBraids, Parting = Parting.Centre, Cut = RobeCut.Coarse, Cloth = Dyes.Indigo, Sash = Dyes.Brick,
              Over = [Over.Apron], Tan = 0.35f, Mark = Mark.Freckles, Mood = Mood.Warm, Pose = Pose.Open },
        Woman(4, 31, Shape.Square, Eyes.Narrow, Brows.Straight, Nose.Straight, Lips.Even) with
            { Hair = HairStyle.Ponytail, Wear = Wear.Band, Cut = RobeCut.High, Cloth = Dyes.Slate, Trim = Dyes.Brick,
              Sash = Dyes.Brick, Tan = 0.25f, Over = [Over.Strap], Carried = Carried.Sword, Mood = Mood.Stern,
              Pose = Pose.Turned },
        Woman(5, 64, Shape.Broad, Eyes.Small, Brows.Sparse, Nose.Bulbous, Lips.Wide) with
            { Hair = HairStyle.LowBun, Parting = Parting.Centre, Cloth = Dyes.Hemp, Trim = Dyes.Slate, Sash = Dyes.Moss,
              Over = [Over.Vest], Tan = 0.35f, Mood = Mood.Warm, Pose = Pose.Lowered.ToRight },
        Woman(6, 21, Shape.Oval, Eyes.Almond, Brows.Willow, Nose.Fine, Lips.Full) with
            { Hair = HairStyle.CloudBun, Parting = Parting.Side, Wear = Wear.Flowers, Cut = RobeCut.Open, Cloth = Dyes.Peach,
              Trim = Dyes.Brick, Sash = Dyes.Brick, Over = [Over.Shawl], Mark = Mark.BeautySpot, Pose = Pose.Glancing },
        Woman(7, 14, Shape.Child, Eyes.Round, Brows.Short, Nose.Snub, Lips.Bud) with
            { Hair = HairStyle.TwinBuns, Parting = Parting.Centre, Fringe = Fringe.Blunt, Cloth = Dyes.Brick, Trim = Dyes.Snow,
              Sash = Dyes.Mustard, Build = -0.12f, Pose = Pose.Open.ToRight },
        Woman(8, 44, Shape.Diamond, Eyes.Deep, Brows.Winged, Nose.Hooked, Lips.Even) with
            { Hair = HairStyle.HighBun, Parting = Parting.Peak, Wear = Wear.Comb, Cut = RobeCut.Standing, Cloth = Dyes.Teal,
              Trim = Dyes.Night, Sash = Dyes.Gold, Grey = 0.35f, Pose = Pose.Upright },
        Woman(9, 19, Shape.Long, Eyes.Sleepy, Brows.Distant, Nose.Long, Lips.Pout) with
            { Hair = HairStyle.Loose, Parting = Parting.Side, Cloth = Dyes.Snow, Trim = Dyes.Sky, Sash = Dyes.Sky, Wisps = true,
              Mood = Mood.Sad, Pose = Pose.Bowed.ToRight },
        Woman(10, 38, Shape.Round, Eyes.Small, Brows.Short, Nose.Broad, Lips.Wide) with
            { Hair = HairStyle.LowBun, Parting = Parting.Side, Wear = Wear.Scarf, Cap = Dyes.Indigo, Cut = RobeCut.Coarse,
              Cloth = Dyes.Moss, Sash = Dyes.Rust, Tan = 0.5f, Over = [Over.Towel], Mood = Mood.Warm, Pose = Pose.Tilted },
        Woman(11, 25, Shape.Heart, Eyes.Phoenix, Brows.Sword, Nose.Straight, Lips.Full) with
            { Hair = HairStyle.Ponytail, Fringe = Fringe.Curtain, Wear = Wear.Ribbon, Cut = RobeCut.Round, Cloth = Dyes.Brick,
              Trim = Dyes.Night, Sash = Dyes.Night, Cap = Dyes.Gold, Patterned = true, Pose = Pose.Proud.ToRight },
        Woman(12, 56, Shape.Gaunt, Eyes.Deep, Brows.Drooping, Nose.Long, Lips.Bitter) with
            { Hair = HairStyle.HighBun, Wear = Wear.Pin, Cut = RobeCut.High, Cloth = Dyes.Night, Trim = Dyes.Slate,
              Sash = Dyes.Grey, Mood = Mood.Stern, Over = [Over.Beads], Pose = Pose.Upright.ToRight },
        Woman(13, 22, Shape.Broad, Eyes.Wide, Brows.Heavy, Nose.Broad, Lips.Full) with
            { Hair = HairStyle.Braid, Parting = Parting.Side, Cut = RobeCut.Crossed, Cloth = Dyes.Rust, Trim = Dyes.Hemp,
              Sash = Dyes.Teal, Over = [Over.Fur], Tan = 0.45f, Build = 0.05f, Pose = Pose.Upright },
        Woman(14, 20, Shape.Diamond, Eyes.Almond, Brows.Willow, Nose.Small, Lips.Thin) with
            { Hair = HairStyle.TwinLoops, Parting = Parting.Centre, Wear = Wear.Comb, Cut = RobeCut.Layered, Cloth = Dyes.Lilac,
              Trim = Dyes.Plum, Sash = Dyes.Rose, Mark = Mark.Petal, Pose = Pose.Lowered },
        Woman(15, 29, Shape.Oval, Eyes.Peach, Brows.Straight, Nose.Hooked, Lips.Smiling) with
            { Hair = HairStyle.SideBun, Parting = Parting.Side, Wear = Wear.Tassels, Cut = RobeCut.Open, Cloth = Dyes.Pine,
              Trim = Dyes.Gold, Sash = Dyes.Mustard, Mood = Mood.Sly, Pose = Pose.Glancing.ToRight },
        Woman(16, 17, Shape.Round, Eyes.Wide, Brows.Sparse, Nose.Small, Lips.Pout) with
            { Hair = HairStyle.Braid, Parting = Parting.Centre, Fringe = Fringe.Thin, Cut = RobeCut.Standing, Cloth = Dyes.Rose,
              Trim = Dyes.Wine, Sash = Dyes.Wine, Pose = Pose.Bowed },
        Woman(17, 33, Shape.Long, Eyes.Almond, Brows.Straight, Nose.Fine, Lips.Even) with
            { Hair = HairStyle.HalfUp, Parting = Parting.Peak, Wear = Wear.Crown, Cap = Dyes.Silver, Cut = RobeCut.Crossed,
              Cloth = Dyes.Snow, Trim = Dyes.Slate, Sash = Dyes.Sky, Carried = Carried.Sword, Pose = Pose.Upright.ToRight },
        Woman(18, 71, Shape.Round, Eyes.Narrow, Brows.Drooping, Nose.Bulbous, Lips.Smiling) with
            { Hair = HairStyle.HighBun, Wear = Wear.Band, Cap = Dyes.Wine, Cut = RobeCut.Standing, Cloth = Dyes.Plum,
              Trim = Dyes.Night, Sash = Dyes.Gold, Mood = Mood.Warm, Pose = Pose.Open },
        Woman(19, 24, Shape.Heart, Eyes.Sleepy, Brows.Winged, Nose.Straight, Lips.Bud) with
            { Hair = HairStyle.LongParted, Parting = Parting.Centre, Wear = Wear.VeilHat, Cut = RobeCut.High, Cloth = Dyes.Sky,
              Trim = Dyes.Indigo, Sash = Dyes.Sky, Pose = Pose.Upright },
        Woman(20, 35, Shape.Square, Eyes.Round, Brows.Heavy, Nose.Bulbous, Lips.Full) with
            { Hair = HairStyle.LowBun, Parting = Parting.Side, Cut = RobeCut.Crossed, Cloth = Dyes.Mustard, Trim = Dyes.Rust,
              Sash = Dyes.Pine, Over = [Over.Vest], Tan = 0.2f, Mark = Mark.Mole, Mood = Mood.Warm, Pose = Pose.Turned.ToRight },
        Woman(21, 26, Shape.Gaunt, Eyes.Narrow, Brows.Distant, Nose.Hooked, Lips.Thin) with
            { Hair = HairStyle.Loose, Parting = Parting.Centre, Wear = Wear.Hood, Cap = Dyes.Slate, Cloth = Dyes.Grey,
              Trim = Dyes.Slate, Sash = Dyes.Slate, Over = [Over.Cloak], Mood = Mood.Tired, Pose = Pose.Lowered.ToRight },
        Woman(22, 22, Shape.Round, Eyes.Almond, Brows.Willow, Nose.Straight, Lips.Smiling) with
            { Hair = HairStyle.HighBun, Parting = Parting.Centre, Wear = Wear.Flowers, Cap = Palette.Cinnabar, Cut = RobeCut.Open,
              Cloth = Dyes.Teal, Trim = Dyes.Snow, Sash = Dyes.Peach, Carried = Carried.Umbrella, Mood = Mood.Warm,
              Pose = Pose.Glancing },
        Woman(23, 28, Shape.Diamond, Eyes.Wide, Brows.Sword, Nose.Snub, Lips.Wide) with
            { Hair = HairStyle.Ponytail, Parting = Parting.Side, Wear = Wear.Band, Cap = Dyes.Teal, Cut = RobeCut.Coarse,
              Cloth = Dyes.Hemp, Sash = Dyes.Teal, Tan = 0.6f, Carried = Carried.Bow, Over = [Over.Strap], Pose = Pose.Turned },
        Woman(24, 47, Shape.Oval, Eyes.Sleepy, Brows.Straight, Nose.Long, Lips.Pout) with
            { Hair = HairStyle.SideBun, Parting = Parting.Side, Wear = Wear.Coronet, Cut = RobeCut.Layered, Cloth = Dyes.Night,
              Trim = Dyes.Wine, Sash = Dyes.Lilac, Patterned = true, Grey = 0.1f, Mood = Mood.Haughty, Pose = Pose.Proud },
    ];

    /// <summary>
    /// The format pads to two digits, so 1 gives 女_01 and 24 gives 女_24. True marks a woman, which
    /// makes Person start with a Tan of 0.05 and a Receding of 0. Pass the plain shape, since Soft
    /// is taken here: Woman 1 hands over Shape.Heart and gets Shape.Heart.Soft. Use each number
    /// once, because pictures and clothes are stored by name.
    /// </summary>
    static Person Woman(int number, int age, Shape shape, Eyes eyes, Brows brows, Nose nose, Lips lips) =>
        new($"女_{number:00}", new(true, age, shape.Soft, eyes, brows, nose, lips));
}

/*
 * Builds a fixed array of Person records, the fourth of the five groups that People.Known joins.
 * Each entry gives a name and Features, from which Person works out its defaults; the braces then
 * replace those that do not suit. Nothing is painted here: Portrait reads the finished record and
 * seeds its brush from the name, so the name shapes the strokes too. The records are made once,
 * when People is initialised, and no entry depends on another or on the other tables.
 */
using Canglan.Stage.Painting;

namespace Canglan.Studio.Portraits;

/// People with a trade or a part in the story.
static partial class People
{
    /// <summary>
    /// What an entry leaves out still has a value. 老人_01 is 71 and sets neither Grey nor Receding,
    /// so (71 - 42) / 28 and (71 - 40) / 25 are both clamped to 1. 男_05 at 41 would get 0 and 0.04,
    /// and states 0.25 and 0.3 instead. 衙役 gives no Sash and no Cap, so Accent is the default
    /// cinnabar. Shape.Round with a Jaw of 13 is a copy, which leaves the shared Shape.Round alone.
    /// The first flag marks a woman: 民女 has to ask for Shape.Round.Soft, which the Woman helper
    /// does for its own entries.
    /// </summary>
    static readonly Person[] Speakers =
    [
        new("男_05", new(false, 41, Shape.Gaunt, Eyes.Deep, Brows.Distant, Nose.Fine, Lips.Smiling))
            { Hair = HairStyle.HalfUp, Parting = Parting.Peak, Wear = Wear.Pin, Cap = Dyes.Silver, Cut = RobeCut.Layered,
              Cloth = Dyes.Grey, Trim = Dyes.Slate, Sash = Dyes.Snow, Beard = BeardStyle.Goatee, Grey = 0.25f, Receding = 0.3f,
              Tan = 0, Wisps = true, Pose = Pose.Lowered.ToRight },
        new("老人_01", new(false, 71, Shape.Diamond, Eyes.Peach, Brows.Heavy, Nose.Bulbous, Lips.Smiling))
            { Wear = Wear.Pin, Beard = BeardStyle.Long, Cut = RobeCut.Coarse, Cloth = Dyes.Hemp, Sash = Dyes.Moss, Tan = 0.3f,
              Mood = Mood.Warm, Pose = Pose.Open },
        new("小贼", new(false, 33, Shape.Broad, Eyes.Wide, Brows.Bushy, Nose.Bulbous, Lips.Wide))
            { Wear = Wear.Scarf, Cap = Dyes.Brick, Beard = BeardStyle.Whiskers, Cut = RobeCut.Coarse, Cloth = Dyes.Slate,
              Sash = Dyes.Mustard, Over = [Over.Patches], Build = 0.12f, Tan = 0.5f, Mood = Mood.Sly, Pose = Pose.Glancing },
        new("民女", new(true, 19, Shape.Round.Soft, Eyes.Almond, Brows.Straight, Nose.Small, Lips.Even))
            { Hair = HairStyle.Braid, Parting = Parting.Centre, Cut = RobeCut.High, Cloth = Dyes.Brick, Trim = Dyes.Snow,
              Sash = Dyes.Indigo, Over = [Over.Fur], Wear = Wear.FurHat, Tan = 0.12f, Pose = Pose.Bowed.ToRight },
        new("衙役", new(false, 32, Shape.Square, Eyes.Wide, Brows.Heavy, Nose.Broad, Lips.Even))
            { Wear = Wear.GuardHat, Beard = BeardStyle.Whiskers, Cut = RobeCut.Round, Cloth = Dyes.Slate, Trim = Palette.Cinnabar,
              Build = 0.08f, Tan = 0.5f, Mood = Mood.Stern, Pose = Pose.Upright.ToRight },
        new("县令", new(false, 52, Shape.Round, Eyes.Sleepy, Brows.Straight, Nose.Straight, Lips.Thin))
            { Wear = Wear.OfficialHat, Beard = BeardStyle.Forked, Cut = RobeCut.Round, Cloth = Dyes.Brick, Trim = Dyes.Night,
              Sash = Dyes.Gold, Tan = 0.1f, Build = 0.06f, Grey = 0.2f, Mood = Mood.Stern, Pose = Pose.Open },
        new("狱卒", new(false, 45, Shape.Broad, Eyes.Small, Brows.Short, Nose.Bulbous, Lips.Bitter))
            { Wear = Wear.Scarf, Cap = Dyes.Night, Beard = BeardStyle.Stubble, Cut = RobeCut.Coarse, Cloth = Dyes.Night,
              Sash = Palette.Cinnabar, Over = [Over.Strap], Build = 0.12f, Tan = 0.35f, Mood = Mood.Tired, Pose = Pose.Turned },
        new("cha_名捕", new(false, 37, Shape.Diamond, Eyes.Phoenix, Brows.Sword, Nose.Straight, Lips.Thin))
            { Wear = Wear.ConstableHat, Beard = BeardStyle.Moustache, Cut = RobeCut.Round, Cloth = Dyes.Night,
              Trim = Palette.Cinnabar, Patterned = true, Carried = Carried.Sabre, Tan = 0.25f, Mood = Mood.Stern,
              Pose = Pose.Turned.ToRight },
        new("cha_富商", new(false, 47, Shape.Round with { Jaw = 13 }, Eyes.Small, Brows.Distant, Nose.Broad, Lips.Smiling))
            { Wear = Wear.ScholarCap, Cap = Dyes.Plum, Beard = BeardStyle.Moustache, Cut = RobeCut.Layered, Cloth = Dyes.Gold,
              Trim = Dyes.Plum, Sash = Dyes.Wine, Over = [Over.Fur], Patterned = true, Build = 0.12f, Tan = 0.1f,
              Mood = Mood.Warm, Pose = Pose.Upright },
        new("cha_行商", new(false, 39, Shape.Long, Eyes.Peach, Brows.Short, Nose.Hooked, Lips.Wide))
            { Wear = Wear.BambooHat, Beard = BeardStyle.Goatee, Cut = RobeCut.Crossed, Cloth = Dyes.Teal, Trim = Dyes.Hemp,
              Sash = Dyes.Rust, Over = [Over.Strap], Carried = Carried.Basket, Tan = 0.55f, Mood = Mood.Warm,
              Pose = Pose.Open.ToRight },
        new("cha_乞丐", new(false, 55, Shape.Gaunt, Eyes.Round, Brows.Sparse, Nose.Snub, Lips.Wide))
            { Hair = HairStyle.Wild, Beard = BeardStyle.Whiskers, Cut = RobeCut.Coarse, Cloth = Dyes.Hemp, Sash = Dyes.Grey,
              Over = [Over.Patches], Tan = 0.75f, Mood = Mood.Sly, Pose = Pose.Tilted },
        new("cha_铁匠", new(false, 42, Shape.Square, Eyes.Deep, Brows.Heavy, Nose.Broad, Lips.Full))
            { Wear = Wear.Band, Cap = Dyes.Brick, Beard = BeardStyle.Short, Cut = RobeCut.Coarse, Cloth = Dyes.Slate,
              Sash = Dyes.Rust, Over = [Over.Apron], Build = 0.14f, Tan = 0.9f, Grey = 0, Receding = 0,
              Pose = Pose.Upright.ToRight },
        new("cha_保镖", new(false, 34, Shape.Long with { Jaw = 4 }, Eyes.Narrow, Brows.Straight, Nose.Straight, Lips.Even))
            { Wear = Wear.Wrap, Beard = BeardStyle.Stubble, Cut = RobeCut.High, Cloth = Dyes.Pine, Trim = Dyes.Night,
              Sash = Dyes.Mustard, Over = [Over.Strap], Carried = Carried.Sword, Build = 0.1f, Tan = 0.4f, Mood = Mood.Stern,
              Pose = Pose.Glancing.ToRight },
    ];
}

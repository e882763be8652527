using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// Ten gangs with four ranks each. A gang shares its cloth and its trade; nobody shares a face.
static partial class People
{
    static readonly string[] Ranks = ["Leader", "ZeiShou", "TouMu", "Member"];

    static readonly Person[] Gangs =
    [
        .. Gang(1, Of(Dyes.Rust, Dyes.Night, Dyes.Mustard) with { Cut = RobeCut.Coarse, Over = [Over.TigerTail], Build = 0.14f,
            Tan = 0.5f, Mood = Mood.Fierce }, (Man(44, Shape.Broad, Eyes.Wide, Brows.Heavy, Nose.Broad, Lips.Wide),
            p => p with { Hair = HairStyle.Wild, Beard = BeardStyle.Whiskers, Wear = Wear.Band, Over = [Over.Fur, Over.TigerTail],
            Pose = Pose.Proud }), (Man(33, Shape.Square, Eyes.Narrow, Brows.Sword, Nose.Hooked, Lips.Thin),
            p => p with { Hair = HairStyle.Shaven, Beard = BeardStyle.Short, Mark = Mark.CheekScar, Pose = Pose.Turned.ToRight }),
            (Man(28, Shape.Long, Eyes.Round, Brows.Short, Nose.Snub, Lips.Full),
            p => p with { Hair = HairStyle.Ponytail, Beard = BeardStyle.Stubble, Carried = Carried.Sabre, Pose = Pose.Glancing }),
            (Man(21, Shape.Round, Eyes.Small, Brows.Distant, Nose.Bulbous, Lips.Smiling),
            p => p with { Wear = Wear.Scarf, Mood = Mood.Warm, Pose = Pose.Open.ToRight })),

        .. Gang(2, Of(Dyes.Hemp, Dyes.Grey, Dyes.Moss) with { Cut = RobeCut.Coarse, Over = [Over.Sacks], Tan = 0.6f },
            (Man(49, Shape.Gaunt, Eyes.Round, Brows.Drooping, Nose.Bulbous, Lips.Wide),
            p => p with { Wear = Wear.Wrap, Beard = BeardStyle.Goatee, Mood = Mood.Sly, Pose = Pose.Proud.ToRight }),
            (Man(37, Shape.Round, Eyes.Sleepy, Brows.Heavy, Nose.Broad, Lips.Pout),
            p => p with { Hair = HairStyle.Wild, Beard = BeardStyle.Stubble, Build = 0.1f, Pose = Pose.Tilted }),
            (Lady(31, Shape.Broad, Eyes.Wide, Brows.Short, Nose.Snub, Lips.Wide),
            p => p with { Hair = HairStyle.LowBun, Parting = Parting.Side, Wear = Wear.Scarf, Tan = 0.4f, Mood = Mood.Stern,
            Pose = Pose.Turned.ToRight }), (Man(18, Shape.Heart, Eyes.Peach, Brows.Sparse, Nose.Long, Lips.Smiling),
            p => p with { Hair = HairStyle.Ponytail, Mark = Mark.Plaster, Build = -0.06f, Mood = Mood.Warm, Pose = Pose.Bowed })),

        .. Gang(3, Of(Dyes.Indigo, Dyes.Hemp, Dyes.Straw) with { Cut = RobeCut.Coarse, Carried = Carried.Pole, Tan = 0.7f,
            Build = 0.06f }, (Man(47, Shape.Square, Eyes.Deep, Brows.Straight, Nose.Straight, Lips.Even),
            p => p with { Wear = Wear.BambooHat, Beard = BeardStyle.Short, Over = [Over.Towel], Mood = Mood.Stern,
            Pose = Pose.Upright }), (Lady(34, Shape.Square, Eyes.Narrow, Brows.Heavy, Nose.Broad, Lips.Even),
            p => p with { Hair = HairStyle.HighBun, Wear = Wear.Band, Over = [Over.Rope], Tan = 0.5f, Mood = Mood.Stern,
            Pose = Pose.Glancing }), (Man(29, Shape.Diamond, Eyes.Wide, Brows.Sword, Nose.Snub, Lips.Full),
            p => p with { Wear = Wear.Scarf, Beard = BeardStyle.Moustache, Over = [Over.Rope], Pose = Pose.Turned.ToRight }),
            (Man(56, Shape.Long, Eyes.Sleepy, Brows.Sparse, Nose.Hooked, Lips.Smiling),
            p => p with { Beard = BeardStyle.Stubble, Over = [Over.Towel], Build = 0, Mood = Mood.Warm,
            Pose = Pose.Lowered.ToRight })),

        .. Gang(4, Of(Dyes.Slate, Dyes.Night, Dyes.Sky) with { Cut = RobeCut.Crossed, Over = [Over.Salt], Tan = 0.45f,
            Mood = Mood.Tired }, (Man(41, Shape.Long, Eyes.Deep, Brows.Winged, Nose.Long, Lips.Thin),
            p => p with { Hair = HairStyle.HalfUp, Wear = Wear.Pin, Beard = BeardStyle.Goatee, Over = [Over.Cloak, Over.Salt],
            Pose = Pose.Upright.ToRight }), (Man(36, Shape.Gaunt, Eyes.Phoenix, Brows.Straight, Nose.Hooked, Lips.Bitter),
            p => p with { Wear = Wear.Scarf, Beard = BeardStyle.Moustache, Mark = Mark.EyeScar, Carried = Carried.Sword,
            Pose = Pose.Glancing }), (Man(27, Shape.Oval, Eyes.Small, Brows.Heavy, Nose.Broad, Lips.Even),
            p => p with { Hair = HairStyle.Ponytail, Beard = BeardStyle.Stubble, Carried = Carried.Basket, Pose = Pose.Turned }),
            (Man(22, Shape.Round, Eyes.Sleepy, Brows.Distant, Nose.Straight, Lips.Pout),
            p => p with { Wear = Wear.Band, Carried = Carried.Basket, Pose = Pose.Bowed.ToRight })),

        .. Gang(5, Of(Soot, Dyes.Night, Dyes.Slate) with { Cut = RobeCut.High, Tan = 0.05f },
            (Lady(45, Shape.Oval, Eyes.Phoenix, Brows.Willow, Nose.Long, Lips.Smiling),
            p => p with { Hair = HairStyle.SideBun, Parting = Parting.Side, Wear = Wear.Pin, Mood = Mood.Warm, Grey = 0.3f,
            Pose = Pose.Lowered }), (Man(38, Shape.Heart, Eyes.Peach, Brows.Straight, Nose.Fine, Lips.Smiling),
            p => p with { Wear = Wear.ScholarCap, Cap = Soot, Beard = BeardStyle.Moustache, Mood = Mood.Warm,
            Pose = Pose.Bowed.ToRight }), (Lady(26, Shape.Diamond, Eyes.Almond, Brows.Straight, Nose.Straight, Lips.Thin),
            p => p with { Hair = HairStyle.Ponytail, Wear = Wear.Hood, Cap = Soot, Pose = Pose.Upright.ToRight }),
            (Man(23, Shape.Oval, Eyes.Wide, Brows.Distant, Nose.Small, Lips.Even),
            p => p with { Wear = Wear.Scarf, Cap = Soot, Mark = Mark.Mask, Pose = Pose.Open })),

        .. Gang(6, Of(Dyes.Teal, Dyes.Night, Dyes.Moss) with { Cut = RobeCut.Coarse, Over = [Over.StrawCape], Tan = 0.65f },
            (Man(54, Shape.Broad, Eyes.Narrow, Brows.Heavy, Nose.Bulbous, Lips.Thin),
            p => p with { Wear = Wear.BambooHat, Beard = BeardStyle.Long, Grey = 0.6f, Carried = Carried.Oar,
            Pose = Pose.Upright }), (Man(35, Shape.Diamond, Eyes.Deep, Brows.Sword, Nose.Broad, Lips.Bitter),
            p => p with { Hair = HairStyle.Wild, Wear = Wear.Band, Beard = BeardStyle.Whiskers, Carried = Carried.Oar,
            Mood = Mood.Stern, Pose = Pose.Turned.ToRight }), (Man(26, Shape.Heart, Eyes.Sleepy, Brows.Short, Nose.Hooked,
            Lips.Wide), p => p with { Wear = Wear.Scarf, Cap = Dyes.Moss, Mark = Mark.EyePatch, Mood = Mood.Sly,
            Pose = Pose.Tilted }), (Lady(24, Shape.Round, Eyes.Round, Brows.Straight, Nose.Snub, Lips.Full),
            p => p with { Hair = HairStyle.Braid, Parting = Parting.Centre, Wear = Wear.BambooHat, Tan = 0.45f,
            Pose = Pose.Glancing.ToRight })),

        .. Gang(7, Of(Dyes.Plum, Dyes.Wine, Dyes.Rose) with { Over = [Over.Blossoms, Over.Needle] },
            (Lady(52, Shape.Long, Eyes.Narrow, Brows.Winged, Nose.Hooked, Lips.Thin),
            p => p with { Hair = HairStyle.Tower, Wear = Wear.Tassels, Cut = RobeCut.Layered, Grey = 0.5f, Mood = Mood.Haughty,
            Pose = Pose.Proud }), (Lady(36, Shape.Square, Eyes.Deep, Brows.Straight, Nose.Straight, Lips.Even),
            p => p with { Hair = HairStyle.HighBun, Wear = Wear.Comb, Cut = RobeCut.Standing, Cloth = Dyes.Indigo,
            Mood = Mood.Stern, Pose = Pose.Turned }), (Lady(27, Shape.Oval, Eyes.Peach, Brows.Willow, Nose.Fine, Lips.Smiling),
            p => p with { Hair = HairStyle.CloudBun, Parting = Parting.Centre, Wear = Wear.Flowers, Cut = RobeCut.Open,
            Cloth = Dyes.Lilac, Mood = Mood.Sly, Pose = Pose.Glancing.ToRight }),
            (Lady(18, Shape.Heart, Eyes.Wide, Brows.Short, Nose.Small, Lips.Bud),
            p => p with { Hair = HairStyle.TwinBraids, Parting = Parting.Centre, Fringe = Fringe.Thin, Cloth = Dyes.Rose,
            Pose = Pose.Open })),

        .. Gang(8, Of(Dyes.Grey, Dyes.Night, Dyes.Straw) with { Over = [Over.InkStains], Tan = 0.08f },
            (Lady(49, Shape.Diamond, Eyes.Small, Brows.Straight, Nose.Long, Lips.Bitter),
            p => p with { Hair = HairStyle.LowBun, Parting = Parting.Centre, Wear = Wear.Quill, Cut = RobeCut.High,
            Cloth = Dyes.Slate, Over = [Over.Abacus], Mood = Mood.Stern, Pose = Pose.Upright }),
            (Man(58, Shape.Gaunt, Eyes.Narrow, Brows.Drooping, Nose.Hooked, Lips.Thin),
            p => p with { Wear = Wear.ScholarCap, Cap = Dyes.Night, Beard = BeardStyle.Forked,
            Over = [Over.InkStains, Over.Abacus], Pose = Pose.Bowed.ToRight }),
            (Man(34, Shape.Round, Eyes.Sleepy, Brows.Sparse, Nose.Small, Lips.Pout),
            p => p with { Wear = Wear.Quill, Beard = BeardStyle.Moustache, Cut = RobeCut.Standing, Build = 0.06f,
            Mood = Mood.Tired, Pose = Pose.Lowered }), (Man(20, Shape.Long, Eyes.Round, Brows.Distant, Nose.Fine, Lips.Even),
            p => p with { Wear = Wear.Quill, Build = -0.08f, Cloth = Dyes.Hemp, Pose = Pose.Open.ToRight })),

        .. Gang(9, Of(Dyes.Snow, Dyes.Hemp, Dyes.Snow) with { Cut = RobeCut.Coarse, Over = [Over.Rope], Tan = 0.2f,
            Build = 0.08f }, (Man(57, Shape.Long, Eyes.Deep, Brows.Heavy, Nose.Straight, Lips.Thin),
            p => p with { Wear = Wear.Hood, Beard = BeardStyle.Long, Grey = 0.7f, Pose = Pose.Upright }),
            (Man(40, Shape.Square, Eyes.Narrow, Brows.Sparse, Nose.Broad, Lips.Even),
            p => p with { Wear = Wear.Band, Hair = HairStyle.HalfUp, Beard = BeardStyle.Short, Pose = Pose.Open.ToRight }),
            (Man(31, Shape.Gaunt, Eyes.Wide, Brows.Straight, Nose.Long, Lips.Bitter),
            p => p with { Wear = Wear.Scarf, Carried = Carried.Pole, Pose = Pose.Upright.ToRight }),
            (Man(24, Shape.Broad, Eyes.Sleepy, Brows.Distant, Nose.Snub, Lips.Full),
            p => p with { Wear = Wear.Wrap, Build = 0.13f, Pose = Pose.Open })),

        .. Gang(10, Of(Dyes.Brick, Dyes.Slate, Dyes.Wine) with { Cut = RobeCut.Round, Over = [Over.Armour], Tan = 0.4f,
            Mood = Mood.Stern }, (Lady(39, Shape.Square, Eyes.Phoenix, Brows.Sword, Nose.Straight, Lips.Even),
            p => p with { Hair = HairStyle.HalfUp, Wear = Wear.Crown, Cap = Dyes.Silver, Carried = Carried.Flag, Tan = 0.25f,
            Pose = Pose.Proud.ToRight }), (Man(46, Shape.Broad, Eyes.Deep, Brows.Heavy, Nose.Hooked, Lips.Bitter),
            p => p with { Wear = Wear.Band, Beard = BeardStyle.Whiskers, Mark = Mark.EyePatch, Carried = Carried.Sabre,
            Build = 0.08f, Pose = Pose.Turned }), (Man(32, Shape.Oval, Eyes.Narrow, Brows.Straight, Nose.Broad, Lips.Wide),
            p => p with { Hair = HairStyle.Ponytail, Beard = BeardStyle.Stubble, Carried = Carried.Bow, Mark = Mark.CheekScar,
            Pose = Pose.Glancing.ToRight }), (Man(19, Shape.Child, Eyes.Round, Brows.Drooping, Nose.Bulbous, Lips.Even),
            p => p with { Wear = Wear.Scarf, Carried = Carried.Spear, Over = [Over.Patches], Mood = Mood.Sad,
            Pose = Pose.Lowered })),
    ];

    static Person Of(SKColor cloth, SKColor trim, SKColor sash) => new("", Man(0, default, default, default, default, default))
        { Cloth = cloth, Trim = trim, Sash = sash };

    static Features Man(int age, Shape shape, Eyes eyes, Brows brows, Nose nose, Lips lips) =>
        new(false, age, shape, eyes, brows, nose, lips);

    static Features Lady(int age, Shape shape, Eyes eyes, Brows brows, Nose nose, Lips lips) =>
        new(true, age, shape.Soft, eyes, brows, nose, lips);

    /// <summary>Dresses the four ranks of a gang in its common look, then each in what is their own.</summary>
    static IEnumerable<Person> Gang(int number, Person look, params (Features Face, Func<Person, Person> Own)[] members) =>
        members.Select((member, rank) => member.Own(new Person($"BangPai_{number}_{Ranks[rank]}", member.Face)
        {
            Cloth = look.Cloth, Trim = look.Trim, Sash = look.Sash, Cut = look.Cut, Over = look.Over, Carried = look.Carried,
            Build = look.Build, Tan = look.Tan, Mood = look.Mood,
        }));
}

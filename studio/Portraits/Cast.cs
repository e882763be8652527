/*
 * Derives people from numbers by arithmetic alone, so the same number gives the same person on
 * each run. Ordinary does the basic work for both sexes: it picks head and cloth from tables,
 * spreads the face's measures over their ranges, and then settles what depends on age. Villain and
 * Bandit ask it for a person at a shifted number and replace the traits that mark their kind,
 * while Speakers does the same by hand for named characters. Numbers should be zero or more, since
 * a negative remainder would index before the start of a table.
 */
using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// <summary>Who lives in the world. Ordinary people come from a number alone; neighbours in the row differ in every trait.</summary>
static class Cast
{
    static readonly SKColor Grey = new(0x8C, 0x87, 0x80), Slate = new(0x55, 0x5C, 0x60), Hemp = new(0xBC, 0xAC, 0x90), Plum = new(0x8E, 0x66, 0x60), Snow = new(0xD6,
        0xD2, 0xC8), Night = new(0x42, 0x3F, 0x41);
    static readonly SKColor Rose = new(0xC6, 0x90, 0x82), Moss = new(0x80, 0x8A, 0x74), Sky = new(0x6E, 0x8A, 0x98), Jade = new(0x7E, 0x9C, 0x8C), Straw = new(0xBE,
        0x9C, 0x70), Brick = new(0xA8, 0x5E, 0x52);

    /// <summary>
    /// Ordinary picks with n % 12, so both head tables need twelve pairs: a shorter one would
    /// throw, and pairs beyond the twelfth would not be reached.
    /// </summary>
    static readonly (HairStyle Hair, Wear Wear)[] MenHeads =
    [
        (HairStyle.Topknot, Wear.Pin), (HairStyle.HalfUp, Wear.Crown), (HairStyle.Topknot, Wear.Scarf), (HairStyle.Ponytail, Wear.Ribbon), (HairStyle.Topknot,
            Wear.ScholarCap), (HairStyle.Wild, Wear.Band),
        (HairStyle.Topknot, Wear.Wrap), (HairStyle.HalfUp, Wear.Pin), (HairStyle.Topknot, Wear.BambooHat), (HairStyle.Topknot, Wear.Crown), (HairStyle.Shaven,
            Wear.None), (HairStyle.HalfUp, Wear.Ribbon),
    ];
    /// <summary>
    /// Order matters here too: Ordinary gives a fringe by position to numbers 5 and 8, the twin
    /// loops with a comb and the parted hair with flowers.
    /// </summary>
    static readonly (HairStyle Hair, Wear Wear)[] WomenHeads =
    [
        (HairStyle.HighBun, Wear.Flowers), (HairStyle.LongParted, Wear.Pin), (HairStyle.SideBun, Wear.Tassels), (HairStyle.Ponytail, Wear.Ribbon), (HairStyle.LowBun,
            Wear.None), (HairStyle.TwinLoops, Wear.Comb),
        (HairStyle.TwinBuns, Wear.None), (HairStyle.HighBun, Wear.Comb), (HairStyle.LongParted, Wear.Flowers), (HairStyle.LowBun, Wear.Scarf), (HairStyle.SideBun,
            Wear.Flowers), (HairStyle.HighBun, Wear.Tassels),
    ];
    /// <summary>
    /// Must stay below the colours, because static fields are filled from top to bottom. Nine
    /// cloths against twelve heads repeat a pairing only after 36 men, eight against twelve after
    /// 24 women. Night sits where n % 3 is 2, so an ordinary man in Night cloth gets a mixed trim
    /// and not a Night one.
    /// </summary>
    static readonly SKColor[] MenCloth = [Sky, Grey, Hemp, Slate, Jade, Plum, Snow, Moss, Night];
    static readonly SKColor[] WomenCloth = [Jade, Rose, Snow, Sky, Straw, Grey, Brick, Moss];
    static readonly SKColor[] Accents = [Palette.Cinnabar, Palette.Azurite, Palette.Malachite, Palette.Ochre];

    public static Person Man(int n) => Ordinary(n, false);
    public static Person Woman(int n) => Ordinary(n, true);

    /// <summary>
    /// Later steps read the age, so the order is fixed: draw it, soften it for youthful hair, then
    /// choose mark, beard, grey and fringe.
    /// </summary>
    static Person Ordinary(int n, bool woman)
    {
        // steps by square roots of primes: evenly spread, never in step with each other
        int trait = 0;
        // Each draw uses up one number, and nineteen of the 21 are drawn. Inserting, removing or
        // swapping a draw changes the traits after it for everybody; a 22nd draw would run off the
        // end.
        float[] root = [1.41421f, 1.73205f, 2.23607f, 2.64575f, 3.31662f, 3.60555f, 4.12311f, 4.3589f, 4.79583f, 5.38516f, 5.56776f, 6.08276f, 6.40312f, 6.55744f,
            6.85565f, 7.28011f, 7.68115f, 7.81025f, 8.18535f, 8.42615f, 8.544f];
        // Keeps the fraction of the product and stretches it from a to b. For man 0 the first draw
        // is 1 × 1.41421, fraction 0.41421, so his age is -0.3 + 0.41421 × 1.15 = 0.18. Women are
        // shifted by 0.37, so that woman 0 is no sister of man 0: her age comes to 0.48.
        float Next(float a, float b) { float v = (n + 1) * root[trait++] + (woman ? 0.37f : 0); return a + (v - MathF.Floor(v)) * (b - a); }

        var head = (woman ? WomenHeads : MenHeads)[n % 12];
        // Women are drawn gentler: higher, thinner brows, larger eyes, a short nose.
        float age = woman ? MathF.Max(0, Next(-0.5f, 0.75f)) : MathF.Max(0, Next(-0.3f, 0.85f));
        // Ranges that begin below zero make a good share of people exactly 0. This step makes
        // youthful hair younger still: a ponytailed man of 0.85 drops to 0.255, too young for a
        // long beard or grey hair.
        if (head.Hair is HairStyle.TwinBuns or HairStyle.TwinLoops or HairStyle.Ponytail) age *= 0.3f;
        var cloths = woman ? WomenCloth : MenCloth;
        // The extra n / 4 shifts the cycle after every four people: 0, 1, 2, 3, then 1, 2, 3, 0.
        SKColor cloth = cloths[n % cloths.Length], accent = Accents[(n + n / 4) % 4];
        // Pale cloth is given a Slate trim below, as a Snow one would hardly show on it.
        bool pale = cloth == Snow || cloth == Hemp;
        var face = new Features
        {
            Woman = woman, Age = age,
            Cheek = woman ? Next(-6, 5) : Next(-4, 6), Jaw = woman ? Next(-6, 2) : Next(-6, 6), Chin = woman ? Next(-5, 1) : Next(-2, 7), Long = Next(0.93f,
                1.09f) - (woman ? 0.08f : 0),
            EyeSize = Next(0.84f, 1.12f) + (woman ? 0.09f : 0), EyeOpen = Next(0.74f, 1.1f) + (woman ? 0.08f : 0), EyeTilt = Next(-1.5f, 7), EyeGap = Next(-1.5f, 2.2f),
            BrowWidth = Next(0.6f, 1.7f), BrowTilt = woman ? Next(-2, 3) : Next(-1, 8), BrowDrop = woman ? -2 : 0, BrowArch = Next(0.5f, 8.5f),
            NoseLength = woman ? Next(-7, -1) : Next(-4, 4), NoseWidth = Next(-2, 3.5f), NoseBridge = Next(-2, 3),
            MouthWidth = Next(-3.5f, 3.5f), MouthFull = Next(0.7f, 1.5f), MouthCurve = Next(-0.3f, 1), Tan = woman ? Next(0, 0.25f) : Next(0.1f, 0.6f),
            Mark = woman ? (n % 7 == 3 && age < 0.35f ? Mark.Petal : n % 9 == 4 ? Mark.Mole : Mark.None) : n % 11 == 6 ? Mark.CheekScar : Mark.None,
        };
        // Replaces measures already drawn, so the draws for other traits keep their places.
        if (head.Hair == HairStyle.TwinBuns) face = face with { Long = 0.86f, EyeSize = 1.18f, NoseLength = -6, Chin = -3, Cheek = 3 };      // girls
        // Steps of 5 modulo 7 visit all seven values before repeating: 1, 6, 4, 2, 0, 5, 3 for n
        // from 0 to 6.
        BeardStyle beard = woman || age < 0.12f ? BeardStyle.None : (BeardStyle)((n * 5 + 1) % 7);
        if (beard == BeardStyle.Long && age < 0.4f) beard = BeardStyle.Moustache;
        // The small products modulo 5, 7 or 8 scatter traits among neighbours without dice: Build
        // runs from -0.05 to 0.05, Yaw from 0.22 to 0.424. Men's moods go 0, 0, 1, 1, 2 and so
        // depend on the order of Mood. Seeds of men are multiples of 7 and those of women are 3
        // more, so the two never meet. Grey starts at age 0.5, and 0.6 gives 0.22.
        return new Person
        {
            Seed = n * 7 + (woman ? 3 : 0), Face = face, Mood = woman ? (n % 3 == 1 ? Mood.Warm : Mood.Calm) : (Mood)(n * 3 % 5 % 3), Hair = head.Hair,
                Wear = head.Wear, Accent = head.Wear switch { Wear.Crown => Palette.Gold, Wear.ScholarCap or Wear.Scarf => Palette.Mix(accent, Slate, 0.6f), _ => accent },
            Grey = Math.Clamp((age - 0.5f) * 2.2f, 0, 0.9f), Receding = age > 0.5f ? 0.8f : 0, Wisps = (woman && age < 0.4f && n % 3 != 0) || head.Hair == HairStyle.HalfUp,
            Fringe = woman && age < 0.3f && (head.Hair is HairStyle.TwinBuns or HairStyle.Ponytail || n % 12 is 5 or 8), Beard = beard, Cloth = cloth,
                Trim = pale ? Slate : n % 3 == 0 ? Snow : n % 3 == 1 ? Night : Palette.Mix(cloth, Palette.Ink, 0.6f), Patterned = n % 4 == 1,
            Build = ((n * 7 % 5) - 2) * 0.025f, Yaw = 0.22f + n * 5 % 7 * 0.034f, Nod = 0.02f + n % 4 * 0.02f, Lean = (n * 3 % 5 - 2) * 1.2f, Mirror = n * 5 % 8 < 4,
        };
    }

    /// <summary>The menacing variant: dark ground, dark robe with one hot colour, lowered brow.</summary>
    public static Person Villain(int n, bool woman)
    {
        (HairStyle Hair, Wear Wear)[] heads = woman
            ? [(HairStyle.LongParted, Wear.Tassels), (HairStyle.HighBun, Wear.Tassels), (HairStyle.Ponytail, Wear.Ribbon), (HairStyle.SideBun, Wear.Flowers),
                (HairStyle.Wild, Wear.Band), (HairStyle.TwinLoops, Wear.Comb), (HairStyle.HighBun, Wear.Comb), (HairStyle.LongParted, Wear.Pin)]
            : [(HairStyle.HalfUp, Wear.Crown), (HairStyle.Wild, Wear.Band), (HairStyle.Topknot, Wear.BambooHat), (HairStyle.Wild, Wear.None), (HairStyle.Shaven,
                Wear.None), (HairStyle.Ponytail, Wear.Ribbon), (HairStyle.Topknot, Wear.Crown), (HairStyle.HalfUp, Wear.Pin)];
        // Taken by the table's own length, so marks can be added freely; heads and beards are
        // taken with % 8 and must keep eight entries.
        Mark[] marks = woman ? [Mark.Petal, Mark.None, Mark.EyeScar, Mark.Mole] : [Mark.None, Mark.EyeScar, Mark.None, Mark.CheekScar, Mark.EyePatch];
        // Shares its index with the men's heads, so each head has a fixed beard: the bamboo hat
        // goes with stubble, the crowned topknot with the long beard.
        BeardStyle[] beards = [BeardStyle.Goatee, BeardStyle.Whiskers, BeardStyle.Stubble, BeardStyle.None, BeardStyle.Short, BeardStyle.None, BeardStyle.Long,
            BeardStyle.Moustache];
        // Read together with the trim below: even numbers get Night or Slate with a Cinnabar trim,
        // odd ones the two tinted cloths with a Night trim, so cloth and trim never match.
        SKColor[] cloth = [Night, new(0x6A, 0x36, 0x34), Slate, new(0x4E, 0x3E, 0x4A)];
        // The shift keeps villain n from having the face of ordinary person n.
        Person p = Ordinary(n + 31, woman);
        var (hair, wear) = heads[n % 8];
        // A with-expression copies and recomputes nothing: the new Age does not touch Receding,
        // which stays as Ordinary set it from the drawn age, and Grey has to be given here. Seed,
        // Build, Yaw, Lean and Mirror also carry over.
        return p with
        {
            Dark = true, Fringe = false, Hair = hair, Wear = wear, Accent = wear == Wear.Crown ? new SKColor(0x8E, 0x8A, 0x84) : Palette.Cinnabar,
                Cloth = cloth[n % 4], Trim = n % 2 == 0 ? Palette.Cinnabar : Night, Patterned = n % 2 == 1,
            Mood = n % 3 == 1 ? Mood.Sly : Mood.Fierce, Beard = woman ? BeardStyle.None : beards[n % 8], Nod = 0.11f, Grey = n % 8 is 3 or 7 ? 0.85f : 0,
                Wisps = hair != HairStyle.Shaven && wear != Wear.BambooHat, Cut = n % 4 == 1 ? RobeCut.Fur : RobeCut.Crossed,
            Face = p.Face with { Age = woman ? 0.2f : 0.3f + n % 4 * 0.1f, Tan = n % 2 * 0.35f, Mark = marks[n % marks.Length], BrowArch = p.Face.BrowArch + 1 },
        };
    }

    /// <summary>Four gangs of eight; each wears its colour on head or face.</summary>
    public static Person Bandit(int n)
    {
        // Two of each eight are women. They take hair and headwear from whether n is even, not
        // from the tables.
        bool woman = n % 8 is 3 or 6;
        // Numbers 0 to 7 share the first accent, 8 to 15 the second; from 32 on the colours come
        // round again.
        SKColor colour = Palette.Mix(Accents[n / 8 % 4], Palette.Ink, 0.2f);
        Wear[] wears = [Wear.Scarf, Wear.Band, Wear.BambooHat, Wear.Scarf, Wear.None, Wear.Wrap, Wear.Ribbon, Wear.Band];
        HairStyle[] hairs = [HairStyle.Topknot, HairStyle.Wild, HairStyle.Topknot, HairStyle.LowBun, HairStyle.Shaven, HairStyle.Topknot, HairStyle.Ponytail,
            HairStyle.Ponytail];
        // Eleven marks against gangs of eight: the second gang starts at the ninth mark, so gangs
        // don't repeat each other's faces.
        Mark[] marks = [Mark.CheekScar, Mark.Mask, Mark.None, Mark.None, Mark.EyeScar, Mark.EyePatch, Mark.Mask, Mark.None, Mark.None, Mark.Mole, Mark.Mask];
        BeardStyle[] beards = [BeardStyle.Stubble, BeardStyle.Whiskers, BeardStyle.Moustache, BeardStyle.Short, BeardStyle.Goatee];
        // Starts each gang three places further on, bandit 8 at place 3. Hair and headwear share
        // this index because they are pairs, such as the shaven head that wears nothing.
        int k = (n + n / 8 * 3) % 8;
        Person p = Ordinary(n + 53, woman);
        // Kept aside because it also decides the beard: bandit 1 is masked, so his whiskers are
        // left out.
        Mark mark = marks[n % marks.Length];
        SKColor[] cloth = [Hemp, Slate, Grey, Moss, Night];
        // The trim repeats the gang's colour, so that it shows on a bare head too. Fur is tested
        // before rags, so bandit 12, who fits both, wears fur.
        return p with
        {
            Hair = woman ? (n % 2 == 0 ? HairStyle.Ponytail : HairStyle.LowBun) : hairs[k], Wear = woman ? (n % 2 == 0 ? Wear.Band : Wear.Scarf) : wears[k],
                Accent = colour, Grey = 0, Wisps = woman, Fringe = false, Patterned = false,
            Mood = (n % 4) switch { 0 => Mood.Stern, 1 => Mood.Fierce, 2 => Mood.Sly, _ => Mood.Stern }, Beard = woman || mark == Mark.Mask ? BeardStyle.None : beards[n % 5],
            Cloth = cloth[n % 5], Trim = colour, Cut = n % 5 == 2 ? RobeCut.Fur : n % 3 == 0 ? RobeCut.Ragged : RobeCut.Crossed, Build = woman ? 0 : 0.04f + n % 3 * 0.03f,
            Face = p.Face with { Tan = woman ? 0.3f : 0.4f + n % 4 * 0.14f, Age = 0.2f + n % 5 * 0.07f, Mark = mark, Jaw = p.Face.Jaw + (woman ? 0 : 3) },
        };
    }

    /// <summary>
    /// Has to stay below the tables and colours that Ordinary reads, or they would still be unset
    /// while this is filled. Entries with a new Face drop the drawn one entirely, and what they
    /// don't name falls back to the defaults of Features. The last three keep the drawn face and
    /// hair: number 14 gives 14 % 12 = 2, a topknot with a scarf. A key written twice raises no
    /// error; the later entry wins.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Person> Speakers = new Dictionary<string, Person>
    {
        ["老人_01"] = Ordinary(3, false) with { Hair = HairStyle.HalfUp, Wear = Wear.Pin, Beard = BeardStyle.Long, Grey = 0.95f, Receding = 1, Cloth = Snow,
            Trim = Slate, Mood = Mood.Warm, Patterned = false, Mirror = false, Wisps = false, Seed = 101, Yaw = 0.34f, Nod = 0.07f,
            Face = new() { Age = 0.85f, Cheek = 2, Jaw = -1, Tan = 0.2f, BrowWidth = 1.5f, BrowArch = 6, BrowTilt = 0, EyeOpen = 0.9f, Long = 1.02f } },
        ["县令"] = Ordinary(4, false) with { Hair = HairStyle.Topknot, Wear = Wear.OfficialHat, Beard = BeardStyle.Goatee, Cut = RobeCut.Round, Cloth = Brick,
            Trim = Night, Mood = Mood.Stern, Mirror = false, Lean = 0, Seed = 103, Yaw = 0.28f, Build = 0.04f,
            Face = new() { Age = 0.5f, Cheek = 5, Jaw = 7, Chin = 4, Tan = 0.2f, BrowWidth = 1.2f } },
        ["衙役"] = Ordinary(5, false) with { Hair = HairStyle.Topknot, Wear = Wear.GuardHat, Beard = BeardStyle.Whiskers, Cut = RobeCut.Crossed, Cloth = Slate,
            Trim = Palette.Cinnabar, Mood = Mood.Stern, Mirror = true, Wisps = false, Patterned = false, Seed = 107, Build = 0.09f,
            Face = new() { Age = 0.35f, Cheek = 4, Jaw = 10, Chin = 5, Tan = 0.55f, BrowWidth = 1.6f, NoseWidth = 3 } },
        ["cha_名捕"] = Ordinary(6, false) with { Hair = HairStyle.Topknot, Wear = Wear.ConstableHat, Beard = BeardStyle.Moustache, Cut = RobeCut.Round,
            Cloth = Night, Trim = Palette.Cinnabar, Mood = Mood.Stern, Mirror = false, Wisps = false, Patterned = true, Seed = 105, Grey = 0,
            Face = new() { Age = 0.35f, Cheek = 0, Jaw = 0, Chin = 1, Tan = 0.3f, BrowWidth = 1.25f, BrowTilt = 6, EyeTilt = 5 } },
        ["cha_富商"] = Ordinary(7, false) with { Hair = HairStyle.Topknot, Wear = Wear.ScholarCap, Accent = Plum, Beard = BeardStyle.Moustache, Cut = RobeCut.Fur,
            Cloth = Straw, Trim = Plum, Patterned = true, Mood = Mood.Warm, Mirror = true, Wisps = false, Seed = 109, Build = 0.08f,
            Face = new() { Age = 0.45f, Cheek = 9, Jaw = 13, Chin = 8, Long = 0.95f, Tan = 0.15f, EyeSize = 0.9f, NoseWidth = 3, BrowTilt = 0, BrowArch = 6 } },
        ["民女"] = Ordinary(7, true) with { Fringe = false, Hair = HairStyle.HighBun, Wear = Wear.Comb, Accent = Palette.Cinnabar, Cloth = Jade, Trim = Brick,
            Patterned = true, Mood = Mood.Warm, Seed = 110, Grey = 0, Face = new() { Woman = true, Age = 0.42f, Cheek = 3, Jaw = 3, Chin = 1, Long = 0.93f,
            Tan = 0.08f, EyeSize = 1.06f, BrowDrop = -2 } },
        ["cha_乞丐"] = Ordinary(8, false) with { Hair = HairStyle.Wild, Wear = Wear.None, Beard = BeardStyle.Whiskers, Grey = 0.55f, Cut = RobeCut.Ragged,
            Cloth = Hemp, Trim = Moss, Mood = Mood.Sly, Wisps = true, Patterned = false, Seed = 111, Face = new() { Age = 0.7f, Cheek = 2, Jaw = -5, Tan = 0.8f,
            BrowWidth = 1.3f } },
        ["小贼"] = Ordinary(9, false) with { Hair = HairStyle.TwinBuns, Wear = Wear.None, Beard = BeardStyle.None, Grey = 0, Cut = RobeCut.Ragged,
            Cloth = Grey, Trim = Hemp, Mood = Mood.Sad, Wisps = false, Patterned = false, Seed = 115, Build = -0.14f, Face = new() { Age = 0, Cheek = 2, Jaw = -4,
            Chin = -3, Long = 0.86f, Tan = 0.6f, EyeSize = 1.18f, EyeOpen = 1.2f, BrowWidth = 0.8f, NoseLength = -5 } },
        ["cha_铁匠"] = Ordinary(10, false) with { Hair = HairStyle.Topknot, Wear = Wear.Band, Accent = Brick, Beard = BeardStyle.Short, Grey = 0, Cloth = Slate,
            Trim = Straw, Mood = Mood.Calm, Mirror = true, Wisps = false, Patterned = false, Seed = 117, Build = 0.14f, Face = new() { Age = 0.42f, Cheek = 5,
            Jaw = 11, Chin = 6, Tan = 0.85f, BrowWidth = 1.6f, NoseWidth = 4, MouthWidth = 2 } },
        ["cha_行商"] = Ordinary(11, false) with { Hair = HairStyle.Topknot, Wear = Wear.Wrap, Accent = Palette.Azurite, Beard = BeardStyle.Goatee, Grey = 0.1f,
            Cloth = Moss, Trim = Snow, Mood = Mood.Warm, Wisps = false, Patterned = false, Seed = 119, Build = 0.03f, Face = new() { Age = 0.5f, Cheek = 7, Jaw = 6,
            Chin = 2, Long = 0.97f, Tan = 0.3f, BrowTilt = -1, BrowArch = 7, NoseWidth = 2 } },
        ["狱卒"] = Ordinary(14, false) with { Cloth = Slate, Mood = Mood.Stern, Seed = 121 },
        ["cha_保镖"] = Ordinary(17, false) with { Cloth = Moss, Mood = Mood.Stern, Build = 0.1f, Seed = 123 },
        ["烬邪"] = Ordinary(19, false) with { Cloth = Grey, Seed = 125 },
    };
}

namespace Canglan.Game.Combat;

/// <summary>How the hair is done up. <see cref="Clothes.falls"/> tells whether some of it hangs down.</summary>
public enum Hairdo { Topknot, Tail, Loose, Shaven, Bun, Clouds, Loops, LowBun, Braid }

public enum FigureBeard { None, Stubble, Moustache, Goatee, Full, Long }

public enum Hat { None, Band, Scarf, Turban, Box, SoftCap, Straw, Fur, Felt, Hood }

/// <summary>What lies over the robe.</summary>
public enum Mantle { None, Fur, Cloak, Straw, Armour }

/// <summary>What can be seen on a portrait, in the file portraits/Clothes.json.</summary>
public sealed class Clothes
{
    public SKColor robe = Pigments.Azurite, trim = Pigments.Ink, sash = Pigments.Cinnabar, hair = Pigments.Ink,
        skin = Pigments.Skin;

    /// Of the hat, the mask and the ribbon.
    public SKColor cap = Pigments.Cinnabar;

    public Hairdo hairdo;
    public FigureBeard beard;
    public Hat hat;
    public Mantle mantle;
    public bool falls, isMasked, hasPatch;

    /// A jacket over trousers, as people wear who work.
    public bool isShort;

    /// 0 is neither slim nor stout.
    public float build;
}

/// <summary>What a fighter looks like: the same as on the portrait, so that one knows the person again.</summary>
public sealed record Look(bool Woman, Clothes Worn, SKColor Robe)
{
    /// Two colours that differ by less look alike across the ground.
    const int Alike = 70;

    public SKColor Trim => Worn.trim;
    public SKColor Sash => Worn.sash;
    public SKColor Hair => Worn.hair;
    public SKColor Skin => Worn.skin;

    public static Look Of(Character character)
    {
        var portrait = CharacterPortraitResolver.PictureOf(character);
        var clothes = Host.Current.The(() => new Wardrobe()).Portraits.GetValueOrDefault(portrait) ?? new();
        return new(!character.gender, clothes, clothes.robe);
    }

    /// <summary>The same person in a robe that nobody takes for the other one's.</summary>
    public Look Unlike(Look other)
    {
        if (Apart(Robe, other.Robe) >= Alike) return this;
        SKColor[] others = [Sash, Trim, Pigments.Mix(Robe, Pigments.Ink, 0.6f), Pigments.Mix(Robe, Pigments.Ochre, 0.7f)];
        return this with { Robe = others.MaxBy(color => Apart(color, other.Robe)) };
    }

    static int Apart(SKColor a, SKColor b) =>
        Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue);

    sealed class Wardrobe
    {
        public readonly Dictionary<string, Clothes> Portraits =
            Host.Current.Content.Read<Dictionary<string, Clothes>>("portraits/Clothes");
    }
}

namespace Canglan.Game.Combat;

/// <summary>The colours of the clothes on a portrait.</summary>
public sealed class Clothes
{
    public SKColor robe = Pigments.Azurite, trim = Pigments.Ink, sash = Pigments.Cinnabar, hair = Pigments.Ink;
}

/// <summary>What a fighter wears: the same as on the portrait, so that one knows the person again.</summary>
public sealed record Look(bool Woman, SKColor Robe, SKColor Trim, SKColor Sash, SKColor Hair)
{
    public static Look Of(string portrait, bool woman)
    {
        var clothes = Host.Current.The(() => new Wardrobe()).Portraits.GetValueOrDefault(portrait) ?? new();
        return new(woman, clothes.robe, clothes.trim, clothes.sash, clothes.hair);
    }

    sealed class Wardrobe
    {
        public readonly Dictionary<string, Clothes> Portraits =
            Host.Current.Content.Read<Dictionary<string, Clothes>>("portraits/Clothes");
    }
}

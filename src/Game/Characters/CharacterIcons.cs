namespace Canglan.Game.Characters;

/// <summary>Which portraits people get: ordinary ones, and dark ones for enemies. True is a man.</summary>
public sealed class CharacterIcons : MonoSingleton<CharacterIcons>
{
    const int MostTogether = 6;

    readonly Queue<string> latelyDark = [];
    readonly PortraitLists lists = Host.Current.Content.Read<PortraitLists>("CharacterIcons");

    /// <summary>The ordinary portraits, from which a player chooses theirs.</summary>
    public IReadOnlyList<string> Faces(bool gender) => gender ? lists.male : lists.female;

    public string GetSpriteId(bool gender) => Faces(gender).Random();

    /// <summary>Enemies who come together don't share a face.</summary>
    public string GetSpriteIdBlack(bool gender)
    {
        string[] fresh = [.. (gender ? lists.maleB : lists.femaleB).Except(latelyDark)];
        var face = fresh.Random();
        latelyDark.Enqueue(face);
        if (latelyDark.Count > MostTogether) latelyDark.Dequeue();
        return face;
    }
}

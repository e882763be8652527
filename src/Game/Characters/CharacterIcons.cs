namespace Canglan.Game.Characters;

/// <summary>Which portraits people get: ordinary ones, and dark ones for enemies. True is a man.</summary>
public sealed class CharacterIcons : MonoSingleton<CharacterIcons>
{
    readonly PortraitLists lists = Host.Current.Content.Read<PortraitLists>("CharacterIcons");

    /// <summary>The ordinary portraits, from which a player chooses theirs.</summary>
    public IReadOnlyList<string> Faces(bool gender) => gender ? lists.male : lists.female;

    public string GetSpriteId(bool gender) => Faces(gender).Random();
    public string GetSpriteIdBlack(bool gender) => (gender ? lists.maleB : lists.femaleB).Random();
}

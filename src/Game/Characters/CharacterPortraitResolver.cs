namespace Canglan.Game.Characters;

/// <summary>Finds the picture of whoever stands before the player.</summary>
public static class CharacterPortraitResolver
{
    public static Sprite? ResolvePortrait(Character? character) => SpriteMgr.GetSprite(PictureOf(character));

    /// <summary>The name of the picture: of the same person always the same.</summary>
    public static string PictureOf(Character? character) =>
        character == null ? "" : OneOf(character.iconID, character.characterId);

    /// <summary>
    /// People of one rank in a gang share an <see cref="Character.iconID"/>, such as BangPai_3_Member, but not a face: there are
    /// also BangPai_3_Member_2 and so on.
    /// </summary>
    /// <param name="id">Whoever has it keeps one face.</param>
    public static string OneOf(string icon, string id)
    {
        if (!icon.StartsWith("BangPai_")) return icon;
        var faces = 1;
        while (SpriteMgr.Has($"{icon}_{faces + 1}")) faces++;
        var number = Helper.HashKey(id) % faces;
        return number == 0 ? icon : $"{icon}_{number + 1}";
    }
}

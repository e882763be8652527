namespace Canglan.Game.Characters;

/// <summary>Finds the picture of whoever stands before the player.</summary>
public static class CharacterPortraitResolver
{
    public static Sprite? ResolvePortrait(Character? character) => SpriteMgr.GetSprite(character?.iconID);
}

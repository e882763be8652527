namespace Canglan.Game.Characters;

/// <summary>Whose things the player may look at: their own, and those of whoever stands beside them.</summary>
public static class CharacterBelongings
{
    public static bool CanViewInventory(Character character)
    {
        if (character.IsPlayer) return true;
        return CharacterMgr.Instance.GetCharacterById(character.characterId)?.currentPos == GameData.I.currentPos;
    }
}

namespace Canglan.Game.Characters;

/// <summary>How good the things are that people of a rank carry.</summary>
public static class NpcInventoryItemRarityRule
{
    public static int GetNpcItemRarity(int npcRarity) => throw new NotImplementedException();
}

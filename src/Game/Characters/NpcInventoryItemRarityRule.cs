namespace Canglan.Game.Characters;

/// <summary>How good the things are that people of a rank carry: mostly a little below it.</summary>
public static class NpcInventoryItemRarityRule
{
    public static int GetNpcItemRarity(int npcRarity) => Host.Current.Random.Next(100) switch
    {
        < 45 => Clamp(npcRarity - 1),
        < 94 => Host.Current.Random.Next(Clamp(npcRarity - 2) + 1),
        < 99 => Clamp(npcRarity),
        _ => Clamp(npcRarity + 1),
    };

    static int Clamp(int rarity) => Math.Clamp(rarity, 0, (int)Rarity.Yipin);
}

namespace Canglan.Game.Items;

/// <summary>How grades of rewards are drawn.</summary>
public static class RarityHelper
{
    public static int GetRarityAdd_1(int rarity) => throw new NotImplementedException();
    public static int GetRarityRandom_1_1(int rarity) => throw new NotImplementedException();
    public static int GetRarityRandom_0(int rarity) => throw new NotImplementedException();
    public static int GetRarityRandom_1(int rarity) => throw new NotImplementedException();

    /// <summary>A grade up to a maximum, mostly a low one.</summary>
    public static int GetTargetRarity(int maxRarity) => throw new NotImplementedException();
    public static int GetRarityByTitle(string title) => throw new NotImplementedException();
    public static int GetRarityByTitle_Low(string title) => throw new NotImplementedException();
    public static int GetRarityByTitle_High(string title) => throw new NotImplementedException();
}

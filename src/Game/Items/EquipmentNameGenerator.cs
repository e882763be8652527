namespace Canglan.Game.Items;

/// <summary>Names pieces of equipment, and remembers the last ones so that they seldom come again.</summary>
public static class EquipmentNameGenerator
{
    public static string BuildName(string subType, int rarity) => throw new NotImplementedException();
}

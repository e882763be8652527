namespace Canglan.Game.Factions;

partial class MartialFamilyData
{
    /// <summary>New families with names and keys; the keys that they take leave the list.</summary>
    public static List<MartialFamilyData> BuildForLegacySave(int count, List<string> freeKeys, string logPrefix, bool log) =>
        throw new NotImplementedException();

    /// <summary>Empty when no family has the name.</summary>
    public static string FindSurnameByFamilyName(string familyName) => throw new NotImplementedException();
}

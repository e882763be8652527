namespace Canglan.Game.Factions;

partial class MartialFamilyData
{
    /// <summary>Gives the family ancestors, a collection of manuals and its story.</summary>
    public void BuildFamilyLore(int ancestorCount, string logPrefix) => throw new NotImplementedException();

    public string GetOrCreateAncestorName() => throw new NotImplementedException();

    /// <summary>Names an art in the family's way, with a name that isn't among the used ones, and notes it there.</summary>
    public string BuildUniqueFamilyGongFaName(GongFaData gongFa, HashSet<string>? usedNames) =>
        throw new NotImplementedException();
}

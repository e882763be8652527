namespace Canglan.Game.Characters;

/// <summary>Names people. True is a man.</summary>
public sealed class NameMgr : MonoSingleton<NameMgr>
{
    /// In percent.
    public int singleNameChance = 35;

    readonly GivenNames men = new("武侠人名", "单字名"), women = new("武侠人名_女", "单字名_女");
    readonly List<string> lastNames = ReadList("姓氏"), familyLastNames = Host.Current.Content.Read<List<string>>("世家姓氏");
    readonly List<string> familyCompoundLastNames;

    public NameMgr() => familyCompoundLastNames = familyLastNames.FindAll(surname => surname.Length > 1);

    public string GetName(bool gender) => Complete(GetLastName(), gender);

    /// <summary>An empty surname means any.</summary>
    public string GetNameWithSurname(string surname, bool gender) =>
        string.IsNullOrWhiteSpace(surname) ? GetName(gender) : Complete(surname, gender);

    public string GetLastName() => lastNames.Random();

    /// <summary>A surname for a martial family, of two characters with that chance in percent.</summary>
    public string GetLastNamePreferCompound(int compoundChance) =>
        (Host.Current.Random.Next(100) < compoundChance ? familyCompoundLastNames : familyLastNames).Random();

    string Complete(string surname, bool gender)
    {
        const int MostTries = 6;
        var names = gender ? men : women;
        var name = names.Draw(singleNameChance);
        // 梅雪梅 would read like a slip of the brush.
        for (var tries = 0; tries < MostTries && name.Intersect(surname).Any(); tries++) name = names.Draw(singleNameChance);
        return surname + name;
    }

    static List<string> ReadList(string file) => [.. (Host.Current.Resources.Text(file) ?? "").Split(',')];

    /// <summary>Names of two characters and, now and then, of one.</summary>
    sealed class GivenNames
    {
        readonly List<string> full, single;

        public GivenNames(string fullNames, string singleNames)
        {
            full = ReadList(fullNames);
            single = Host.Current.Content.Rows<string>(singleNames);
            if (single.Count == 0) single = [.. full.SelectMany(FirstAndLast)];
        }

        public string Draw(int singleNameChance) =>
            (Host.Current.Random.Next(100) < singleNameChance ? single : full).Random();

        static string[] FirstAndLast(string name) => name.Length > 1 ? [name[..1], name[^1..]] : [name];
    }
}

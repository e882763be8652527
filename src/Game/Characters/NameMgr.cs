namespace Canglan.Game.Characters;

/// <summary>Names people. True is a man.</summary>
public sealed class NameMgr : MonoSingleton<NameMgr>
{
    /// In percent.
    public int singleNameChance = 35;

    public string GetName(bool gender) => throw new NotImplementedException();

    /// <summary>An empty surname means any.</summary>
    public string GetNameWithSurname(string surname, bool gender) => throw new NotImplementedException();
    public string GetLastName() => throw new NotImplementedException();

    /// <summary>A surname for a martial family, of two characters with that chance in percent.</summary>
    public string GetLastNamePreferCompound(int compoundChance) => throw new NotImplementedException();
}

namespace Canglan.Game.Factions;

partial class MartialFamilyData
{
    const int CompoundSurnameChance = 70;

    /// <summary>New families with names and keys, but without people; the keys that they take leave the list.</summary>
    public static List<MartialFamilyData> BuildForLegacySave(int count, List<string> freeKeys, string logPrefix)
    {
        List<MartialFamilyData> families = [];
        for (var i = 1; i <= count; i++)
        {
            var family = new MartialFamilyData { familyId = Helper.GetSNCCode(), surname = NewSurname(families) };
            family.familyName = family.surname + new[] { "家", "族" }.Random();
            family.namingKey = FamilyWords.NamingKey(family.surname, freeKeys);
            family.familySpecialTokenA = FamilyWords.I.Token(family.namingKey, []);
            family.familySpecialTokenB = FamilyWords.I.Token(family.namingKey, [family.familySpecialTokenA]);
            family.familyGongFaPrefix = family.familySpecialTokenA + family.familySpecialTokenB;
            (family.familyThemeName, family.rarityTokens) =
                FamilyWords.I.RarityTokens(family.namingKey, family.familySpecialTokenA);
            families.Add(family);
            Host.Current.Log.Message($"{logPrefix} 生成世家({i}/{count}) id={family.familyId} 姓氏={family.surname} "
                + $"字眼={family.namingKey} 名称={family.familyName}");
        }
        return families;
    }

    /// <summary>Mostly a compound one, and one that no other family has, as far as that can be helped.</summary>
    static string NewSurname(List<MartialFamilyData> others)
    {
        var surname = "";
        for (var tries = 0; tries < 20 && (surname == "" || others.Exists(other => other.surname == surname)); tries++)
            surname = NameMgr.Instance.GetLastNamePreferCompound(CompoundSurnameChance);
        return surname;
    }

    /// <summary>Empty when no family has the name.</summary>
    public static string FindSurnameByFamilyName(string familyName) =>
        GameData.World.martialFamilies.Find(family => family.familyName == familyName.Trim())?.surname ?? "";
}

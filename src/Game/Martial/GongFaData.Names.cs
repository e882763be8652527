/*
 * Settles an art's name and tells whose it is. GongFaGenerate makes new names and passes them to
 * RefreshNameByRule, which sets shown name and core together.
 */
namespace Canglan.Game.Martial;

/// What an art is called, and whose it is.
partial class GongFaData
{
    const string Nameless = "无名功", CopyMark = "此抄本由";
    static readonly string[] kinds = ["武功", LianTi, QingGong], sources = ["普通", "门派", "世家"];

    [IgnoreMember] public bool IsOfFamily => sourceType == GongFaSourceType.Family || familyName != "";
    [IgnoreMember] public bool IsOfSect => sourceType == GongFaSourceType.Sect || hasSect;

    /// <summary>Takes the name; without one, the art keeps its own.</summary>
    public void RefreshNameByRule(string? coreName) => dataName = baseName = ResolveBaseName(coreName);

    public string GetCoreName() => ResolveBaseName(null);

    /// <summary>
    /// A writer's text that is a copyist's note names no family, so it is passed over.
    /// </summary>
    public string GetFamilyDisplayName() =>
        familyName != "" ? familyName : writer == "" || writer.Contains(CopyMark) ? "无名世家" : writer;

    public string GetFamilyDes()
    {
        var author = writer == "" ? "佚名" : writer;
        // The prefix is left off where the text already names an author or a copyist.
        if (!author.Contains(CopyMark) && !author.Contains("作者")) author = "作者--" + author;
        return $"<color={TextColor.Blue}>{GetFamilyDisplayName()}</color>·世家传承\n{Markup.Plain(author)}";
    }

    string ResolveBaseName(string? coreName)
    {
        // In order of preference; the constant at the end ensures that First finds a name.
        string?[] names = [coreName, baseName, TryExtractBaseName(dataName), Nameless];
        return names.First(name => !string.IsNullOrWhiteSpace(name))!.Trim();
    }

    /// Names once told everything, as 三品·武功·剑法·门派·听潮剑 did.
    static string TryExtractBaseName(string name)
    {
        // Only five parts or more in the old pattern are cut, here to 听潮剑; 欧阳·… has two and stays
        // whole.
        var parts = name.Trim().Split('·');
        return parts.Length > 4 && parts[0] is [_, '品'] && kinds.Contains(parts[1]) && sources.Contains(parts[3])
            ? string.Join('·', parts[4..])
            : name.Trim();
    }
}

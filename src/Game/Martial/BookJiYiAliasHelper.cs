namespace Canglan.Game.Martial;

/// <summary>The literary names that seven craft skills bear as categories of classics.</summary>
public static class BookJiYiAliasHelper
{
    static readonly Dictionary<string, string> aliasByJiYi = new()
    {
        ["手艺"] = "巧工",
        ["口才"] = "辞锋",
        ["制作"] = "匠造",
        ["生存"] = "荒行",
        ["勘探"] = "堪舆",
        ["学识"] = "博闻",
        ["医术"] = "岐黄",
    };

    static readonly Dictionary<string, string> jiYiByAlias = aliasByJiYi.ToDictionary(pair => pair.Value, pair => pair.Key);

    public static bool HasBookJiYiAlias(string jiYi) => aliasByJiYi.ContainsKey(jiYi);

    /// <summary>The category by which books of this one, or of this skill, are kept.</summary>
    public static string NormalizeTargetSkill(string target, string jiYi) =>
        aliasByJiYi.GetValueOrDefault(jiYi) ?? aliasByJiYi.GetValueOrDefault(target, target);

    /// <summary>The skill that a category feeds; empty for one that feeds none.</summary>
    public static string ResolveJiYiId(string target) =>
        HasBookJiYiAlias(target) ? target : jiYiByAlias.GetValueOrDefault(target, "");
}

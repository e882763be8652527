namespace Canglan.Game.Factions;

/// <summary>
/// How the martial families call their people. Each family has a style, and a style has a title for each step of the ladder, none
/// of which is a title of the ladder itself.
/// </summary>
public sealed class FamilyTitles
{
    const string MissingTitleText = "缺少文本";
    const int LongestTitle = 4;

    static readonly string[] suffixes = ["位", "列", "阶", "席", "序"];

    readonly string[] ladder = [.. CharacterTypeMgr.Instance.allTitleAssets.Select(step => step.title)];
    readonly List<FamilyTitleStyleConfig> styles;
    readonly List<string> leaderTitles;

    FamilyTitles()
    {
        styles = Host.Current.Content.Read<FamilyTitleStyleConfigCollection>("世家资源/FamilyTitleStyles").styles;
        if (styles.Count == 0) styles.Add(new() { name = "世家系" });
        foreach (var style in styles) style.titles = NormalizeFamilyTitles(style.titles);

        leaderTitles = Host.Current.Content.Read<FamilyLeaderTitleWrapper>("世家资源/世家家主称号").titles;
        if (leaderTitles.Count == 0) leaderTitles.Add(MissingTitleText);
    }

    public static FamilyTitles I => Host.Current.The(() => new FamilyTitles());

    /// <summary>What a family calls its head.</summary>
    public string PickFamilyLeaderRoleTitle() => Shorten(leaderTitles.Random());

    /// <summary>The family's title for the person's step of the ladder; an unknown step counts as the lowest.</summary>
    public string GetFamilyTitleForCharacter(MartialFamilyData family, Character character)
    {
        AssignFamilyTitleStyle(family);
        var step = Array.IndexOf(ladder, CharacterTitleDisplayHelper.GetColorTitle(character));
        return styles[family.titleStyleId].titles[Math.Max(0, step)];
    }

    public void ApplyFamilyTitleStyle(Character character, MartialFamilyData family)
    {
        if (character.originTitle == "") character.originTitle = character.title;
        character.title = GetFamilyTitleForCharacter(family, character);
    }

    /// <summary>A family keeps its style for as long as there is one of that number.</summary>
    void AssignFamilyTitleStyle(MartialFamilyData family)
    {
        if (family.titleStyleId < 0 || family.titleStyleId >= styles.Count)
            family.titleStyleId = Host.Current.Random.Next(styles.Count);
        family.titleStyleName = styles[family.titleStyleId].name;
    }

    /// <summary>One short title for each step of the ladder, all of them different.</summary>
    List<string> NormalizeFamilyTitles(List<string> authored)
    {
        var taken = ladder.ToHashSet();
        List<string> titles = [];
        for (var i = 0; i < ladder.Length; i++)
        {
            var title = i < authored.Count ? Shorten(authored[i]) : "";
            if (title == "") title = MissingTitleText;
            else if (!taken.Add(title)) taken.Add(title = Differently(title));
            titles.Add(title);
        }
        return titles;

        string Differently(string title)
        {
            var root = title[..Math.Min(2, title.Length)];
            return root + suffixes.FirstOrDefault(suffix => !taken.Contains(root + suffix), suffixes[^1]);
        }
    }

    static string Shorten(string title) => title.Trim() is { Length: > LongestTitle } text ? text[..LongestTitle] : title.Trim();
}

/// <summary>The file FamilyTitleStyles.json.</summary>
public sealed class FamilyTitleStyleConfigCollection
{
    public List<FamilyTitleStyleConfig> styles = [];
}

public sealed class FamilyTitleStyleConfig
{
    public string name = "";

    /// Lowest first.
    public List<string> titles = [];

    /// Heads are called by the list that all families share; these wait for a use.
    public List<string> leaderTitles = [];
}

/// <summary>The file 世家家主称号.json.</summary>
public sealed class FamilyLeaderTitleWrapper
{
    public List<string> titles = [];
}

/*
 * Gives a martial family its ancestors, its collection of manuals and its coloured story.
 * BuildFamilyLore draws the ancestors first, because Adopt picks each manual's writer from them,
 * and writes the story last, because it quotes two manuals by name. Surname, family name, arts
 * prefix, theme name and rarityTokens must be set beforehand, since the ancestors and the story
 * are built from them. Adopt is also open to callers with arts and a set of used names of their
 * own.
 */
namespace Canglan.Game.Factions;

partial class MartialFamilyData
{
    const float StrongestArt = 0.3f;
    const int MostRenamings = 20;

    /// What the collection holds.
    static readonly (int Count, Rarity Rarity)[] collection = [(7, Rarity.SanPin), (5, Rarity.ErPin), (4, Rarity.Yipin)];

    /// <summary>Gives the family ancestors, a collection of manuals and its story. The last manual is above 一品.</summary>
    public void BuildFamilyLore(int ancestorCount, string logPrefix)
    {
        // Equal draws fall together, so the list can be shorter than ancestorCount.
        ancestorNames = [.. Enumerable.Range(0, ancestorCount).Select(_ => NewAncestor()).Distinct()];

        familyCollectionGongFaDatas.Clear();
        // One set serves all three grades, so a name taken by a lower manual is refused to a
        // higher one too.
        HashSet<string> usedNames = [];
        foreach (var (count, rarity) in collection)
        {
            for (var i = 0; i < count; i++) familyCollectionGongFaDatas.Add(NewArt((int)rarity, usedNames));
        }
        // The rows of the collection rise in grade and add up to 7 + 5 + 4 = 16, so the last
        // manual is a Yipin one. Reordering the rows would strengthen a lesser manual.
        var strongest = familyCollectionGongFaDatas[^1];
        GongFaEnhanceHelper.ApplyPercentEnhance(strongest, StrongestArt);
        strongest.isSuperYiPin = true;

        // Only an empty story is written: a second call replaces ancestors and manuals but keeps
        // the old text.
        if (familyDescription == "") familyDescription = BuildFamilyDescription();
        Host.Current.Log.Message($"{logPrefix} 世家祖名={ancestorNames.Count} 世家描述：{familyDescription}");
    }

    /// <summary>Makes an art one of the family's: an ancestor wrote it, and no used name is its own.</summary>
    public void Adopt(GongFaData art, HashSet<string> usedNames)
    {
        art.writer = ancestorNames.Random();
        art.familyName = familyName;
        art.sectAttributes = null;
        art.hasSect = false;
        art.ToFamily();
        // Add both tests and records a name, so the loop stops at the first new one. After 20
        // renamings it gives up and the last name stands, even if it is a duplicate.
        for (var i = 0; i < MostRenamings && !usedNames.Add(art.dataName); i++)
            GongFaGenerate.Instance.RefreshCoreNameBySource(art);
    }

    /// <summary>A combat art in any style, of sects too.</summary>
    public static WuGongData NewWuGong(int rarity, int level)
    {
        string[] styles = [.. GongFaGenerate.ALL_WUGONG, .. GongFaGenerate.ALL_MENPAI_WUGONG];
        return GongFaGenerate.Instance.GetWuGong(rarity, styles.Random(), level);
    }

    GongFaData NewArt(int rarity, HashSet<string> usedNames)
    {
        GongFaData art = Host.Current.Random.Next(3) switch
        {
            0 => NewWuGong(rarity, 0),
            1 => GongFaGenerate.Instance.GetLianTi(rarity, 0),
            _ => GongFaGenerate.Instance.GetQingGong(rarity, 0),
        };
        Adopt(art, usedNames);
        return art;
    }

    string NewAncestor() => NameMgr.Instance.GetNameWithSurname(surname, gender: Host.Current.Random.Next(2) == 0);

    /// <summary>Three sentences: an ancestor, the family's way, and its manuals.</summary>
    string BuildFamilyDescription()
    {
        // Duplicate names can survive Adopt, hence Distinct. Two different names must remain, or
        // manuals[1] below throws.
        var manuals = familyCollectionGongFaDatas.Select(art => art.dataName).Distinct().ToArray();
        (string Name, string Value)[] words =
        [
            ("familyName", familyName), ("ancestor", ancestorNames.Random()), ("place", FamilyWords.I.RandomPlace()),
            ("token", rarityTokens[(int)Rarity.WuPin]), ("theme", familyThemeName),
            ("gongfa1", familyGongFaPrefix + "诀"), ("gongfa2", familyGongFaPrefix + "录"),
            ("miJi1", manuals[0]), ("miJi2", manuals[1]),
        ];
        var templates = Host.Current.Content.Read<FamilyDescriptionTemplateSet>("Text/FamilyDescriptionTemplates");
        var text = $"{templates.ancestor.Random()} {templates.gongfa.Random()} {templates.miji.Random()}";
        // Doubled braces print one brace, so the word "place" looks for "{place}" in the text.
        // Words that the chosen sentences don't use change nothing.
        return words.Aggregate(text, (said, word) => said.Replace($"{{{word.Name}}}", $"<color={TextColor.Umber}>{word.Value}</color>"));
    }
}

/// <summary>The file FamilyDescriptionTemplates.json: sentences with words in braces to be filled in.</summary>
public sealed class FamilyDescriptionTemplateSet
{
    /// <summary>
    /// A word in braces must be one of those listed in BuildFamilyDescription; any other stays in
    /// the story as it is written.
    /// </summary>
    public List<string> ancestor =
    [
        "{ancestor}行走江湖时于{place}悟得{token}之理，归来立下{familyName}一脉。",
        "{ancestor}曾以{token}破关名动一方，自此{familyName}声名鹊起。",
    ];
    public List<string> gongfa =
    [
        "门中奉{theme}为纲，习得{gongfa1}与{gongfa2}。",
        "本家一脉以{theme}为骨，{gongfa1}最为人称道。",
    ];
    public List<string> miji =
    [
        "典藏秘卷有{miJi1}、{miJi2}，传承不轻示人。",
        "家藏秘本以{miJi1}为首，辅以{miJi2}。",
    ];
}

/*
 * Compares the content with the program's own words, in both directions: names that no table
 * refers to must be known to the code, and kinds, texts and tokens used in the content must be
 * ones the code handles. Ask keeps the names that CodeWords can't make and passes them to Lead,
 * which adds each to the shared list of faults with file and line. Values reads fields straight
 * from a file's text instead of from loaded records. Each test fails at its end if the list holds
 * anything.
 */
using System.Text.RegularExpressions;
using Canglan.Game.Combat;
using Canglan.Game.Exploration;
using Canglan.Game.Factions;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Interaction;
using Canglan.Game.Items;
using Canglan.Game.Law;
using Canglan.Game.Martial;
using Canglan.Game.Missions;
using Canglan.Game.Npc;
using Canglan.Game.Online;
using Canglan.Game.World;

namespace Canglan.Game.Tests;

/// What no table names, the code has to ask for.
partial class ContentLinks
{
    /// <summary>
    /// Tells which names the code contains or can put together; Ask and IsFilledIn rest on it.
    /// </summary>
    readonly CodeWords code = new();

    [Fact]
    public void NoNameIsUnknownToTheCode()
    {
        // The last argument completes the message "There is no ... 'name'", so it is worded as
        // what is missing, not as what the file holds.
        Ask("CombatAttribute", (CombatAttributeAsset deed) => deed.id, "deed");
        Ask("JiYI", (JiYiSO skill) => skill.jiyiID, "craft skill");
        Ask("SectPart", (SectCellData perk) => perk.group, "group");
        Ask("Achievements", (Achievements.Achievement achievement) => achievement.id, "achievement");
        Ask("Hints", (GuideHint hint) => hint.key, "hint");
        Ask("MainStory", (StoryStep step) => step.lesson, "lesson");
        // Taken from the text of the file, as the value written there is what has to appear in the
        // code.
        Ask("DianJiEffectSO", Values("DianJiEffectSO", "type"), "bonus");

        var content = Host.Content;
        Ask("AduioMgr", content.Read<AudioClips>("AduioMgr").moments.Keys, "moment");
        Ask("LocalServer/Settings", content.Read<Dictionary<string, string>>("LocalServer/Settings").Keys, "setting");
        Ask("交谈扩展", content.Rows<Sentence>("交谈扩展").Select(line => line.type), "occasion");
        var memories = content.Rows<CharacterExperienceTextConfig.Record>("CharacterXMl/角色经历文本");
        Ask("CharacterXMl/角色经历文本", memories.Select(memory => memory.key), "deed");
        var police = content.Read<MingBuTalkProvider>("MingBuTalkProvider");
        // The five sets of lines are each keyed by rank, and every key of each must be one the
        // code can ask for.
        foreach (var lines in new[] { police.preFight, police.inFight, police.playerWin, police.playerLose, police.prison })
            Ask("MingBuTalkProvider", lines.Keys, "rank");

        var steps = content.Assets<StoryStep>("MainStory");
        // Names of steps that another step leads to, empty ones included. They are collected
        // first, so that the next check is left with those nobody leads to.
        string?[] ways = [.. steps.SelectMany(Ways)];
        // A step that no other step names can start only if the code names it.
        Ask("MainStory", steps.Select(step => step.id).Where(id => !ways.Contains(id)), "way to the step");
        var told = steps.SelectMany(step => new[] { step.scene, step.after });
        // Scenes told by a step are already in use; the rest need an occasion in the code.
        Ask("JuQing", content.Assets<JuQingContent>("JuQing").Select(scene => scene.id).Except(told), "occasion for the scene");
        // Many pictures have names put together from parts, which the code doesn't contain as they
        // stand. PicturesOfThings builds those names, and they are taken out before asking.
        Ask("SpriteMgr", content.Read<SpriteTable>("SpriteMgr").sprites.Select(entry => entry.name).Except(PicturesOfThings()),
            "use for the picture");

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Fact]
    public void EveryThingIsOfAKnownKind()
    {
        // The arts a hero may start with: the general ones, those of sects, and the two kinds kept
        // as single names.
        string[] arts = [.. GongFaGenerate.ALL_WUGONG, .. GongFaGenerate.ALL_MENPAI_WUGONG, GongFaData.QingGong, GongFaData.LianTi];
        Lead("AttackSquence", Values("AttackSquence", "id"), "weapon", [.. EquipmentFactory.weaponType]);
        Lead("StartSetting", Values("StartSetting", "gongfaType"), "kind of art", arts);
        foreach (var file in new[] { "StartSetting", "MainStory" })
        {
            Lead(file, Values(file, "subType"), "kind of piece", [.. EquipmentFactory.allType]);
            Ask(file, Values(file, "effId|type|data"), "kind");
        }
        // A kind with a single item passes if the code can make its name. A kind with two or more
        // items isn't asked about here.
        var kinds = Values("ItemsJson/Items", "subType").CountBy(kind => kind);
        Ask("ItemsJson/Items", kinds.Where(kind => kind.Value == 1).Select(kind => kind.Key), "second item of the kind");

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Fact]
    public void EveryIdHasItsText()
    {
        // Entries are parted by ^ and the key stands before the first =, so "^city_1=Text" gives
        // the key city_1.
        string[] texts = [.. Host.Resources.Text("local_cn")!.Split('^').Select(entry => entry.Split('=')[0].Trim())];
        string[] places = [.. Host.Content.Read<WorldFile>("world").cities.Select(city => city.id)];
        string[] mazes = [.. Host.Content.Assets<DiscoverDataSO>("DiscoverData").Select(maze => maze.data.id)];
        Lead("world", places, "text", texts);
        Lead("DiscoverData", mazes, "text", texts);
        // Keys in plain ASCII are ids. Those of places and mazes are used by the tables, so the
        // code has to answer for the others.
        Ask("local_cn", texts.Where(key => key.All(char.IsAscii)).Except([.. places, .. mazes]), "use for the text");

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>
    /// A token is a brace with a word right after it. The braces of JSON itself are followed by a
    /// quote or a space and so aren't taken for tokens.
    /// </summary>
    [Fact]
    public void EveryTokenIsFilledIn()
    {
        var content = Host.Resources.Folder;
        foreach (var file in Directory.EnumerateFiles(content, "*", SearchOption.AllDirectories))
        {
            if (Path.GetExtension(file) is not (".json" or ".xml" or ".txt")) continue;
            // Index counts from zero, hence the 1 added for the message.
            foreach (var (line, text) in File.ReadLines(file).Index())
                foreach (Match token in Token().Matches(text))
                    if (!IsFilledIn(Path.GetFileNameWithoutExtension(file), token.Value))
                        faults.Add($"{Path.GetRelativePath(content, file)}({line + 1}): Nothing fills in {token}.");
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>
    /// Tables of activities take just their own few tokens, so one that is right for towns is a
    /// fault among sects. Two other files may have the token in the code with or without its
    /// braces, and the rest need it with them.
    /// </summary>
    bool IsFilledIn(string file, string token) => file switch
    {
        "城镇活动" or "村庄活动" => token is "{城镇}" or "{活动}",
        "门派活动" or "门派活动遭遇" => token is "{门派}" or "{地点}" or "{活动}",
        "交谈扩展" or "FamilyDescriptionTemplates" => code.Has(token) || code.Has(token.Trim('{', '}')),
        _ => code.Has(token),
    };

    /// One whose end is missing counts as well.
    [GeneratedRegex("""\{[^{}|"\s]+\}?""")]
    private static partial Regex Token();

    /// The names of these are put together from what other tables hold.
    IEnumerable<string> PicturesOfThings()
    {
        // Four of the names come from single characters: the string is walked one by one, so 战
        // gives adv_战. Equipment pictures are built for each type with each material, whether or
        // not such a piece is authored.
        var content = Host.Content;
        var materials = Enum.GetValues<EquipmentMaterial>();
        var mounts = content.Assets<EquipmentAssets>("SpeicalEquipment").Select(mount => mount.data);
        var classics = content.Assets<DianJiEffectSO>("DianJiEffectSO").Select(classic => classic.targetSkill);
        return
        [
            "男", "女", .. "战奇修识".Select(step => $"adv_{step}"), .. EquipmentFactory.allType,
            .. EquipmentFactory.allType.SelectMany(type => materials.Select(material => EquipmentFactory.PictureOf(type, material))),
            .. mounts.Select(mount => EquipmentFactory.PictureOf(mount.subType, mount.caizhi)),
            .. classics.SelectMany(classic => new[] { $"{classic}书籍", $"{classic}书籍未完成" }),
            .. content.Assets<DiscoverDataSO>("DiscoverData").SelectMany(ContentCheck.GroundOf),
        ];
    }

    /// <param name="fields">Their names, with bars between them.</param>
    IEnumerable<string> Values(string file, string fields) =>
        Regex.Matches(Host.Resources.Text(file)!, $"\"({fields})\": *\"([^\"]+)\"").Select(field => field.Groups[2].Value);

    /// <summary>
    /// Shorthand for files of data assets: loads them, picks the name from each and passes on to
    /// the other Ask.
    /// </summary>
    void Ask<T>(string file, Func<T, string> name, string kind) => Ask(file, Host.Content.Assets<T>(file).Select(name), kind);

    /// <summary>
    /// The names are already sorted out here, so the list of known ones is empty and Lead reports
    /// whatever is left.
    /// </summary>
    void Ask(string file, IEnumerable<string> names, string kind) =>
        Lead(file, names.Where(name => !code.CanMake(name)), kind, []);
}

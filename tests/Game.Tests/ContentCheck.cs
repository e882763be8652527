/*
 * Reads the authored content as the game would and gathers what is wrong in one list, so that a
 * single run shows the faults together. Assets, Rows and File read a file through Try, which turns
 * a ContentException into an entry in the list and lets the check go on. The first two hand their
 * rows to Table, which looks for repeated ids and for pictures or sounds without a file. A second
 * test compares the names of the files themselves.
 */
using Canglan.Game.Characters;
using Canglan.Game.Combat;
using Canglan.Game.Exploration;
using Canglan.Game.Factions;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Interaction;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.Missions;
using Canglan.Game.Npc;
using Canglan.Game.Online;
using Canglan.Game.World;
using Canglan.Stage.Sound;
using Canglan.Stage.Storage;

namespace Canglan.Game.Tests;

/// <summary>Loads everything authored and names each fault with file and line. Whoever reads a new file adds it here.</summary>
public class ContentCheck : GameTest
{
    /// <summary>
    /// xUnit makes a new instance for each test, so the list starts empty. Try and Table fill it,
    /// and the test fails at its end if anything is in it.
    /// </summary>
    readonly List<string> faults = [];

    [Fact]
    public void EveryTableIsSound()
    {
        // The result isn't used: being read without a fault is the whole check, as for the other
        // bare calls of File.
        File<ColorMgr>("ColorMgr");
        Table("SpriteMgr", File<SpriteTable>("SpriteMgr").sprites, entry => entry.name, entry => [entry.name]);

        Assets<CharacterTypeAsset>("CharacterType", step => step.title);
        Assets<ShangBingAssets>("ShangBing", injury => injury.part);
        Assets<ExperienceAsset>("JingLi", experience => experience.id);
        // A file with one record is passed as a list of one row, so that its pictures go through
        // the same check.
        Table("CharacterIcons", [File<PortraitLists>("CharacterIcons")], pictures: lists =>
            [.. lists.male, .. lists.female, .. lists.maleB, .. lists.femaleB]);
        // Where a row is plain text it serves as its own id, which makes a repeated surname a
        // fault.
        Table("世家姓氏", File<List<string>>("世家姓氏"), surname => surname);
        Rows<string>("单字名", name => name);
        Rows<string>("单字名_女", name => name);
        // No id is given, so rows of this table may repeat each other.
        Rows<Sentence>("交谈扩展");
        Rows<CharacterExperienceTextConfig.Record>("CharacterXMl/角色经历文本", record => record.text);

        var items = File<ItemJsonCollection>("ItemsJson/Items").items;
        Table("ItemsJson/Items", items, item => item.itemID, item => [item.spriteKey]);
        Assets<EquipEffect>("EquipmentEffect", effect => effect.effectName);
        // The game puts this picture's name together from material and subtype, so a piece can
        // lack a picture though no file names it.
        Assets<EquipmentAssets>("SpeicalEquipment", piece => piece.id, piece => [piece.data.caizhi + piece.data.subType]);

        Assets<JiYiSO>("JiYI", skill => skill.jiyiID, skill => [skill.sprite]);
        Assets<BookSO>("BookAssets", book => book.id, book => [book.targetSkill + "书籍"]);
        Assets<DianJiEffectSO>("DianJiEffectSO", effect => effect.targetSkill);
        Assets<WuXingEffectAsset>("WuXing", state => state.wuxingID);
        Rows<GongFaWord>("功法名词库", word => word.text);
        Rows<string>("功法名下段", word => word);

        Assets<AttackSquenceAsset>("AttackSquence", weapon => weapon.id);
        Assets<CombatAttributeAsset>("CombatAttribute", deed => deed.id);

        Assets<Adventure>("Adventure", adventure => adventure.advenTureID);
        Assets<DiscoverDataSO>("DiscoverData", maze => maze.data.id, GroundOf);
        Table("LevelByAdventure", File<AdventureLadder>("LevelByAdventure").allDatas, step => step.title);

        Assets<GuideHint>("Hints", hint => hint.key);
        Assets<JuQingContent>("JuQing", scene => scene.id, scene => scene.alldatas.Select(line => line.c_icon));
        Assets<StoryStep>("MainStory", step => step.id);

        Assets<SectCellData>("SectPart", perk => perk.id);
        Table("世家资源/FamilyTitleStyles", File<FamilyTitleStyleConfigCollection>("世家资源/FamilyTitleStyles").styles,
            style => style.name);
        File<FamilyLeaderTitleWrapper>("世家资源/世家家主称号");
        File<FamilyDescriptionTemplateSet>("Text/FamilyDescriptionTemplates");
        Rows<string>("世家功法词库", word => word);
        Rows<string>("虚拟地名词库", place => place);
        Rows<SectTitleMapper.Title>("门派称号映射", title => title.origin);
        Rows<SectTitleMapper.Title>("门派掌门称号", title => title.male);

        Rows<TownActivityTemplate>("城镇/城镇活动", fair => fair.name);
        Rows<TownActivityTemplate>("城镇/村庄活动", fair => fair.name);
        Rows<ActivityTemplate>("门派/门派活动", gathering => gathering.name);
        Rows<ActivityTemplate>("门派/门派活动遭遇", gathering => gathering.name);
        File<DaHuiLayout>("WuLinDaHuiWindow");

        // Reflection collects the public string array fields next to the moments, so a new field
        // of that type is checked without a change here. Fields of other types and null ones drop
        // out.
        Table("AduioMgr", [File<AudioClips>("AduioMgr")], sounds: clips =>
            [.. clips.moments.Values.Concat(typeof(AudioClips).GetFields().Select(field => field.GetValue(clips)).OfType<string[]>())
                .SelectMany(names => names)]);
        Assets<Achievements.Achievement>("Achievements", achievement => achievement.id);
        Assets<GiftCode>("GiftCodes", gift => gift.code);
        // A row here is a whole conversation, and a missing portrait is told with the line of that
        // conversation.
        Table("LocalServer/WorldChat", File<PassersBy.Talks>("LocalServer/WorldChat").talks, pictures: talk =>
            talk.Select(line => line.iconID));
        File<PlayerSetup>("PlayerManager");

        File<DiscoverMapAsset>("DiscoverMap");
        File<Dictionary<string, Clothes>>("portraits/Clothes");
        File<Dictionary<string, string>>("LocalServer/Settings");
        Try(() => Mixer.Load("Audio/MainMixer", Host)!);

        // These read their content when created or first used, so creating them is the check.
        Try(() => Cfg.Instance);
        Try(() => new StartMenu());     // texts of single windows are read by these
        Try(() => new GameScene());
        Try(() => StartSetting.Setting);
        Try(() => MapData.I);

        // Failing here rather than at the first fault lists them one per line.
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>
    /// Files count as the same when their paths agree without the top folder and the extension:
    /// a/b/c.json and d/b/c.txt are both b/c. Files lying directly in the root are left out.
    /// </summary>
    [Fact]
    public void NoTwoFilesHaveOneName()
    {
        var resources = Host.Resources;
        var files = Directory.EnumerateFiles(resources.Folder, "*", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(resources.Folder, file).Replace('\\', '/'))
            .Where(file => file.Contains('/'));

        Assert.Empty(Doubles(files.Select(file => Path.ChangeExtension(file[(file.IndexOf('/') + 1)..], null))));
        // Pictures are held to a stricter rule: the last part alone must be unique, whatever
        // folder they are in.
        Assert.Empty(Doubles(resources.Pictures().Select(picture => picture[(picture.LastIndexOf('/') + 1)..])));

        static IEnumerable<string> Doubles(IEnumerable<string> names) =>
            names.GroupBy(name => name).Where(same => same.Count() > 1).Select(same => same.Key);
    }

    /// <summary>The pictures that a maze is laid out with.</summary>
    public static IEnumerable<string> GroundOf(DiscoverDataSO maze) => [$"maze_{maze.data.id}", $"maze_{maze.data.id}_地"];

    /// <summary>A file of data assets.</summary>
    void Assets<T>(string name, Func<T, object>? id = null, Func<T, IEnumerable<string>>? pictures = null) =>
        Table(name, Try(() => Host.Content.Assets<T>(name)) ?? [], id, pictures);

    /// <summary>An XML file of rows.</summary>
    void Rows<T>(string name, Func<T, object>? id = null) => Table(name, Try(() => Host.Content.Rows<T>(name)) ?? [], id);

    /// <summary>A file that fills one record.</summary>
    T File<T>(string name) where T : class, new() => Try(() => Host.Content.Read<T>(name)) ?? new();

    /// <param name="id">What no two rows may have in common.</param>
    /// <param name="pictures">The pictures that a row shows, by the names that the game gives them.</param>
    /// <param name="sounds">The sounds that a row plays, such as "effects/gate".</param>
    void Table<T>(string name, IReadOnlyList<T> rows, Func<T, object>? id = null, Func<T, IEnumerable<string>>? pictures = null,
        Func<T, IEnumerable<string>>? sounds = null)
    {
        // Try needs a function with a result, hence the returned rows; the check itself speaks
        // through its exception.
        if (id != null) Try(() => { Host.Content.CheckIds(name, rows, id); return rows; });
        for (var i = 0; i < rows.Count; i++)
        {
            // A table without pictures gives an empty list here. An empty name means that the row
            // shows none and is no fault.
            foreach (var picture in pictures?.Invoke(rows[i]) ?? [])
                if (!picture.IsEmpty() && SpriteMgr.GetSprite(picture) == null) Missing(i, picture);
            foreach (var sound in sounds?.Invoke(rows[i]) ?? [])
                if (!Host.Resources.Has(sound)) Missing(i, sound);
        }

        // The line is looked up only for a row with a fault. Name and row index must therefore
        // belong to the same file, with rows in the order they were read.
        void Missing(int row, string what) =>
            faults.Add(Host.Content.Fault(name, Host.Content.LineOf(name, row), $"'{what}' has no file.").Message);
    }

    /// <summary>
    /// Catches nothing but ContentException; another exception ends the test at once. After a fault
    /// the callers replace null with an empty list or a new record, so later tables are still
    /// checked.
    /// </summary>
    T? Try<T>(Func<T> read) where T : class
    {
        try { return read(); }
        catch (ContentException fault)
        {
            faults.Add(fault.Message);
            return null;
        }
    }
}

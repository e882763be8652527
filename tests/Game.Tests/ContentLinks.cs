/*
 * Follows the names from one content table to another and reports those that the other table
 * doesn't hold. The test loads the tables, collects the ids of each as the known names, and calls
 * Lead with the names that refer to them. Lead skips empty names, finds the line through LineWith
 * and adds a message to the list of faults, which the test shows together at its end. The other
 * tests of the class report through the same list and the same Lead.
 */
using Canglan.Game.Characters;
using Canglan.Game.Combat;
using Canglan.Game.Exploration;
using Canglan.Game.Factions;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.Missions;
using Canglan.Game.Online;
using Canglan.Game.Tests.World;
using Canglan.Game.World;

namespace Canglan.Game.Tests;

/// <summary>What one table names, another one has to hold. Each name that leads nowhere is told with file and line.</summary>
public partial class ContentLinks : GameTest
{
    /// <summary>
    /// Each test gets its own list, since xUnit makes a new instance of the class for each.
    /// </summary>
    readonly List<string> faults = [];

    [Fact]
    public void NoNameLeadsNowhere()
    {
        var content = Host.Content;
        var goods = content.Read<ItemJsonCollection>("ItemsJson/Items").items;
        // Used for five tables below: items within items, the start, story gifts and gift codes
        // all refer to these ids.
        var items = goods.ConvertAll(item => item.itemID);
        var adventures = content.Assets<Adventure>("Adventure").ConvertAll(adventure => adventure.advenTureID);
        var titles = content.Assets<CharacterTypeAsset>("CharacterType").ConvertAll(step => step.title);

        // An item may hold others, so this table is checked against itself.
        Lead("ItemsJson/Items", goods.SelectMany(item => item.items).Select(held => held.id), "item", items);
        Lead("StartSetting", content.Read<StartSetting>("StartSetting").allItems.Select(held => held.id), "item", items);
        Lead("SpeicalEquipment", content.Assets<EquipmentAssets>("SpeicalEquipment").SelectMany(piece => piece.data.allEffect), "effect",
            content.Assets<EquipEffect>("EquipmentEffect").ConvertAll(effect => effect.effectName));

        var books = content.Assets<BookSO>("BookAssets");
        Lead("BookAssets", books.Select(book => book.jiYiID), "craft skill", content.Assets<JiYiSO>("JiYI").ConvertAll(skill => skill.jiyiID));
        Lead("BookAssets", books.Select(book => book.targetSkill), "bonus of classics",
            content.Assets<DianJiEffectSO>("DianJiEffectSO").ConvertAll(effect => effect.targetSkill));

        var ladder = content.Read<AdventureLadder>("LevelByAdventure").allDatas;
        Lead("LevelByAdventure", ladder.SelectMany(step => step.adventures), "adventure", adventures);
        Lead("LevelByAdventure", ladder.Select(step => step.title), "title", titles);

        var (steps, scenes) = (content.Assets<StoryStep>("MainStory"), content.Assets<JuQingContent>("JuQing"));
        // A step needn't have a scene before or after it; Lead passes over the empty names.
        Lead("MainStory", steps.SelectMany(step => new[] { step.scene, step.after }), "scene", scenes.ConvertAll(scene => scene.id));
        Lead("MainStory", steps.SelectMany(step => new[] { step.nextTitle, step.leastTitle }), "title", titles);
        // Steps refer to each other in three fields, which Ways collects, so each way must end at
        // a step that exists.
        Lead("MainStory", steps.SelectMany(Ways), "step", steps.ConvertAll(step => step.id));
        // For missions of another type the cast gives null, which Lead ignores.
        Lead("MainStory", steps.Select(step => (step.next as GuideAdventureMission)?.adventureID), "adventure", adventures);
        Lead("MainStory", steps.SelectMany(step => step.gifts?.items.Keys.ToArray() ?? []), "item", items);
        // Pictures have no list of ids to compare with. The names without a sprite are picked out
        // beforehand, and the empty list of known ones turns each into a fault.
        Lead("JuQing", scenes.SelectMany(scene => scene.alldatas).Select(line => line.c_icon).Where(icon => SpriteMgr.GetSprite(icon) == null), "picture", []);

        var gifts = content.Assets<GiftCode>("GiftCodes");
        Lead("GiftCodes", gifts.SelectMany(gift => gift.items), "item", items);
        Lead("GiftCodes", gifts.Select(gift => gift.equipment), "piece",
            content.Assets<EquipmentAssets>("SpeicalEquipment").ConvertAll(piece => piece.id));
        var talks = content.Read<PassersBy.Talks>("LocalServer/WorldChat").talks;
        Lead("LocalServer/WorldChat", talks.SelectMany(talk => talk).Select(line => line.title), "title", titles);
        Lead("门派称号映射", content.Rows<SectTitleMapper.Title>("门派称号映射").Select(title => title.origin), "title", titles);
        var dressed = content.Read<Dictionary<string, Clothes>>("portraits/Clothes").Keys;
        // The keys are portraits, sorted out beforehand like the icons above.
        Lead("portraits/Clothes", dressed.Where(face => SpriteMgr.GetSprite(face) == null), "portrait", []);

        var world = content.Read<WorldFile>("world");
        Lead("world", world.cities.Select(city => city.area), "area", world.areas.ConvertAll(area => area.name));
        // The lie of the land can't be checked by names; LandFaults brings messages of its own for
        // the same list.
        faults.AddRange(LandFaults.Of(world));
        Lead("lights", content.Read<MapLightData>("lights").lightObjects.Select(light => light.res_ID), "light", Ornaments.Lights);

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>
    /// The steps that may follow this one. A step without a next mission gives nulls for two of
    /// them, and callers must reckon with that.
    /// </summary>
    static string?[] Ways(StoryStep step) => [step.otherwise, step.next?.arrived_actionType, step.next?.actionType];

    /// <param name="names">Of the file; empty ones name nothing.</param>
    void Lead(string file, IEnumerable<string?> names, string kind, IReadOnlyCollection<string> known)
    {
        // A name used in several rows is told once. For "abc" as an unknown item the message is
        // "There is no item 'abc'."
        foreach (var name in names.Distinct().Where(name => !string.IsNullOrEmpty(name) && !known.Contains(name)))
            faults.Add(Host.Content.Fault(file, LineWith(file, name!), $"There is no {kind} '{name}'.").Message);
    }

    /// <summary>
    /// Looks first for the name in quotes, since a bare search for "sword" would also stop at
    /// "long_sword". Text outside quotes, as in XML, is found by the second search. Lines count
    /// from 1, so a find at index 11 gives 12, and 0 means that the name stands nowhere in the file
    /// as written.
    /// </summary>
    int LineWith(string file, string name)
    {
        var lines = Host.Resources.Text(file)!.Split('\n');
        var quoted = Array.FindIndex(lines, line => line.Contains($"\"{name}\"", StringComparison.Ordinal));
        return 1 + (quoted >= 0 ? quoted : Array.FindIndex(lines, line => line.Contains(name, StringComparison.Ordinal)));
    }
}

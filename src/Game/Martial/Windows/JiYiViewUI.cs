/*
 * Lists all craft skills of one person, 内修 first in a row of its own and the rest two to a line.
 * Opening the page shows the person currently on the character sheet. Show discards the old rows
 * and builds new ones, so it can be called again for a refresh.
 */
namespace Canglan.Game.Martial;

/// <summary>The craft skills of the person on the sheet.</summary>
public sealed class JiYiViewUI : SheetPage<JiYiViewUI>
{
    /// Each time the page shows the player, or anybody else.
    public readonly TriggerAction onOpenPlayerTrigger = new(), onOpenTrigger = new();

    readonly ScrollArea root = new() { Gap = 20, Padding = new(0, 16, 8, 8) };

    public JiYiViewUI()
    {
        root.Fill();
        Add(root);
    }

    /// <summary>
    /// The trigger fires before the old rows are cleared.
    /// </summary>
    public void Show(Character character)
    {
        (character.IsPlayer ? onOpenPlayerTrigger : onOpenTrigger).OnTrigger();
        root.Clear();
        var skills = JiyiAssetMgr.Instance.allJiYiDic;
        // The dictionary must hold 内修, because the indexer throws on a missing key.
        root.Add(new Row { Height = 112 }.With(Row(skills[JiYiData.NEIXIU], character)));
        // 内修 is left out here as it already has its row. With an odd number of others, the last
        // line holds a single skill.
        foreach (var pair in skills.Values.Where(skill => skill.jiyiID != JiYiData.NEIXIU).Chunk(2))
        {
            var line = new Row { Gap = 48, Across = Align.Start };
            foreach (var skill in pair) line.Add(Row(skill, character));
            root.Add(line);
        }
    }

    protected override void WindowOpen()
    {
        base.WindowOpen();
        Show(CharacterInfoViewUI.I.current!);
    }

    static JiyiUI Row(JiYiSO skill, Character character)
    {
        var row = new JiyiUI(isNeiXiu: skill.jiyiID == JiYiData.NEIXIU);
        row.Show(skill, character);
        return row;
    }
}

/*
 * Shows the name, effect and price of one secret on a sheet of its own, which Show fills before it
 * opens the window.
 */
namespace Canglan.Game.Factions;

/// <summary>What a secret does and costs, beside the list that it stands in. Founders have theirs for nothing.</summary>
public sealed class SectCellDetial : WindowInstance<SectCellDetial>
{
    readonly Text n = new("", TextStyle.Title), des = new("", TextStyle.Lead with { LineHeight = 1.7f });
    readonly Text cost = new("", TextStyle.Lead);
    readonly Rule line = new();

    public SectCellDetial()
    {
        exitButton = new CloseButton();
        Add(new Panel { Width = 1920, Height = 1080 }.With(
            new Sheet { Left = 1210, Top = 250, Width = 460 }.With(n, des, line, cost, exitButton)));
    }

    public void Show(SectCellData? perk)
    {
        // Without a secret the window stays as it is, neither filled nor opened.
        if (perk == null) return;
        (n.Content, n.Color) = (perk.nAme, ColorMgr.GetRarityColor(perk.rarity));
        (des.Content, cost.Content) = (perk.GetDes(), $"消耗{perk.GetPrice()}秘传点");
        // The price counts only once the player has a sect; until then it is hidden together with
        // the rule above it, so that no stray line remains.
        foreach (var part in new Node[] { line, cost }) part.SetActive(GameData.I.sect != null);
        Open();
    }
}

/*
 * Describes a land cell: its type, its remaining richness as a row of leaves, and a sample of each
 * kind it offers. Show sets the parts that depend on the type, while Update keeps reading the
 * richness, which a gathering can lower while the leaf is in view.
 */
namespace Canglan.Game.Items;

/// <summary>What kind of land it is, how rich it still is, and what can be found there.</summary>
sealed class LandLeaf : Sheet
{
    readonly Text cellType = new("", TextStyle.Title with { Size = 68 }), leftGatherTime = new("", TextStyle.Note);
    readonly Seal emptyPlace = new("薄", 40, Palette.Ochre) { TakesPointer = true, Tooltip = "空地出产最薄，十有六次空手。" };
    readonly Row leaves = new() { Gap = 6 };
    readonly Column materialRoots = new() { Gap = 16 };
    /// <summary>
    /// A blank cell, so that Update has an index to read before the first Show.
    /// </summary>
    CellData land = new();

    public LandLeaf()
    {
        (Left, Top, Width, Height, Gap) = (60, 90, 400, 560, 10);
        // Update reaches these by index and casts them, so the row must hold exactly Full pictures
        // and nothing else.
        for (var i = 0; i < Gathering.Full; i++)
            leaves.Add(new Picture("icons/ink-leaf") { Width = 34, Height = 34, Tint = Palette.Malachite });
        this.With(new Row { Gap = 18 }.With(cellType, emptyPlace), leaves, leftGatherTime, new Rule(), materialRoots);
    }

    public void Show(CellData cell)
    {
        land = cell;
        cellType.Content = Localization.GetStr(cell.type == "" ? "空地" : cell.type);
        emptyPlace.SetActive(cell.type == "");
        materialRoots.Clear();
        foreach (var kind in Gathering.Offers(cell.type))
        {
            // One item of the kind at grade Qipin lends its picture; if there is none, the slot
            // gets no sprite.
            var example = ItemAssetMgr.Instance.GetItemBySubTypeAndRarity(kind, Rarity.Qipin);
            materialRoots.Add(new Row { Gap = 20 }.With(
                new Slot(example?.GetSprite(), side: 72) { Name = "", IsGhost = true }, new Text(kind, TextStyle.Lead)));
        }
    }

    protected override void Update()
    {
        var left = Gathering.Left(land.index);
        leftGatherTime.Content = $"土地富有程度{left}/{Gathering.Full}";
        // With 3 left, leaves 0 to 2 are solid and the others fade to 0.2.
        for (var i = 0; i < Gathering.Full; i++) ((Picture)leaves.Children[i]).Opacity = i < left ? 1 : 0.2f;
    }
}

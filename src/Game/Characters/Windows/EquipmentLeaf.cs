/*
 * Fills a leaf with the kind, grade, material, quality and source of one piece. Show writes all of
 * these but leaves the description alone, which the caller sets through Description. Whether the
 * piece is worn only changes the scale by which its quality is coloured.
 */
namespace Canglan.Game.Characters;

/// <summary>One piece of equipment on its leaf.</summary>
public class EquipmentLeaf : ThingLeaf
{
    /// From which quality on which grade's colour serves.
    static readonly (int Quality, Rarity Colour)[]
        carried = [(80, Rarity.LiuPin), (60, Rarity.WuPin), (40, Rarity.SiPin), (20, Rarity.ErPin), (0, Rarity.Yipin)],
        worn = [(70, Rarity.WuPin), (30, Rarity.ErPin), (0, Rarity.Yipin)];

    readonly Text caizhi = new(), quality = new("", new(28, default, 1.1f) { IsBold = true })
    {
        TakesPointer = true, Tooltip = "品质：同一品里，越高越好",
    };
    readonly Text des = new("", TextStyle.Body with { Size = 22, LineHeight = 1.56f }), gainWay = new("", TextStyle.Note);

    public EquipmentLeaf(Control? close = null, float width = 648) : base(close, width)
    {
        KindLine.Add(caizhi);
        GradeLine.Add(quality);
        Body.With(des, gainWay);
    }

    public string Description
    {
        set => des.Content = value;
    }

    public void Show(EquiomentData e, bool isWorn)
    {
        Show(ThingFace.Of(e), Localization.GetStr(e.type),
            $"{Localization.GetStr($"{(Rarity)e.rarity}")}·{Localization.GetStr(e.subType)}");
        caizhi.Content = "材质·" + Localization.GetStr($"{e.caizhi}");
        quality.Content = $"品质 {e.quality}";
        // The first step that the quality reaches wins, so both tables must run from high to low.
        // A quality of 65 gives WuPin when carried (from 60) but ErPin when worn (from 30).
        quality.Color = ColorMgr.GetRarityColor(Array.Find(isWorn ? worn : carried, step => e.quality >= step.Quality).Colour);
        gainWay.Content = e.gainWay;
    }
}

/*
 * Fills the common leaf with what is particular to a martial art. The constructor adds its texts
 * and the element's picture to the lines and the body inherited from ThingLeaf, once. Show then
 * only replaces their contents, so one leaf can serve many arts in turn. Lines about the origin
 * are hidden when they have nothing to say.
 */
namespace Canglan.Game.Martial;

/// <summary>A martial art on its leaf: whose it is, what is told of it, and what it does.</summary>
public class GongFaLeaf : ThingLeaf
{
    const float ElementSide = 38;

    static readonly TextStyle number = TextStyle.Lead with { IsBold = true, LineHeight = 1.2f };

    readonly Picture wuXingImage = new((Sprite?)null) { Width = ElementSide, Height = ElementSide };
    readonly Text wuXingAmount = new("", number), wuXueText = new("", TextStyle.Body with { IsBold = true });
    readonly Text sectDes = new(), writer = new("", TextStyle.Note) { Markup = false };
    readonly Text subDes = new("", TextStyle.Lead with { Size = 23 });
    readonly Text itemDes = new("", TextStyle.Body with { LineHeight = 1.7f });
    readonly Rule underOrigin = new();

    public GongFaLeaf()
    {
        KindLine.Add(new Row { Name = "五行", Gap = 10, Height = ElementSide }.With(wuXingImage, wuXingAmount));
        GradeLine.Add(wuXueText);
        Body.With(sectDes, writer, underOrigin, subDes, itemDes);
    }

    public void Show(GongFaData art, ThingFace face, string gradeOfThing, string note = "")
    {
        Show(face, art.gongfaType, gradeOfThing);
        wuXingImage.Sprite = SpriteMgr.GetSprite($"{art.wuXing}");
        (wuXingAmount.Content, wuXueText.Content) = ($"{art.wuXingAmout}", $"<color={TextColor.Slate}>武学</color> {art.WuXue}");

        // Family comes before sect. A sect's bonus needs both IsOfSect and attributes whose type
        // isn't empty; all else leaves the line empty, which hides it below.
        sectDes.Content = art.sourceType == GongFaSourceType.Family ? art.GetFamilyDes()
            : art is { IsOfSect: true, sectAttributes: { type: not "" } bonus } ? bonus.Des()
            : "";
        writer.Content = art.writer;
        sectDes.SetActive(sectDes.Content != "");
        writer.SetActive(art.writer != "" && art.sourceType != GongFaSourceType.Family);   // a family's line names the writer
        // Must follow the two lines above, since it reads their state: the rule shows only if at
        // least one of them does.
        underOrigin.SetActive(sectDes.ActiveSelf || writer.ActiveSelf);

        (subDes.Content, itemDes.Content) = (art.GetFirstDes(), art.GetDes() + note);
    }
}

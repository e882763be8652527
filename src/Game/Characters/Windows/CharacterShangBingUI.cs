/*
 * Lists the injuries of the person on the character sheet, one Injury row for each part with a
 * rate above zero. Opening the page calls Refresh, which rebuilds the rows; a rate that changes
 * meanwhile shows only after another Refresh. The person comes from CharacterInfoViewUI, which
 * must hold one before this page opens.
 */
namespace Canglan.Game.Characters;

/// <summary>A person's injuries. A click on one tells what it does.</summary>
public sealed class CharacterShangBingUI : SheetPage<CharacterShangBingUI>
{
    /// Each time the player's own are opened.
    public readonly TriggerAction onOpenTrigger = new();

    readonly ScrollArea root = new();
    readonly Text noneMask = new("身上没有伤病", TextStyle.Lead.In(Palette.PaleInk)) { Top = 90 };

    public CharacterShangBingUI()
    {
        root.Fill();
        this.With(root, noneMask);
    }

    static Character Patient => CharacterInfoViewUI.I.current!;

    public void Refresh()
    {
        root.Clear();
        foreach (var (part, rate) in Patient.shangBingRate.Where(injury => injury.Value > 0)) root.Add(new Injury(part, rate));
        noneMask.SetActive(root.Children.Count == 0);
    }

    protected override void WindowOpen()
    {
        base.WindowOpen();
        if (Patient.IsPlayer) onOpenTrigger.OnTrigger();
        Refresh();
    }

    sealed class Injury : ListRow
    {
        static readonly TextStyle words = TextStyle.Lead with { IsBold = true };

        readonly BodyPart part;

        public Injury(BodyPart part, float rate) : base(() => ShangBingDetial.I.Show(part))
        {
            this.part = part;
            (Height, Gap, Padding, HasLine) = (112, 24, (12, 0), part != Patient.shangBingRate.Keys.First());
            // The bar is capped at full but the figure is not: a rate of 1.2 fills the bar, while
            // the text still gets 1.2.
            this.With(
                new Picture(SpriteMgr.GetSprite($"{part}")) { Width = 84, Height = 84 },
                new Text(Localization.GetStr($"{part}"), words) { Width = 80 },
                new Bar(Palette.Cinnabar, Math.Min(1, rate)) { Grow = 1, Height = 20 },
                new Text($"{rate.ToPercent()}%", words) { Width = 80, Along = Align.End });
        }

        /// <summary>
        /// Asked anew at each update, so closing the detail window or moving it to another part
        /// unmarks this row without any call from there.
        /// </summary>
        protected override void Update() => IsChosen = ShangBingDetial.I.OpenSelf && ShangBingDetial.I.current == part;
    }
}

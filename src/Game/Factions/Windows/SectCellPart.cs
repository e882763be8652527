namespace Canglan.Game.Factions;

/// <summary>A secret on its card, in the colour of its grade: one small button explains it, the other takes or removes it.</summary>
public sealed class SectCellPart : Column
{
    const float Broad = 250;

    readonly SKColor rarity;

    /// <param name="id">A secret that no longer exists is still shown, so that it can be removed.</param>
    public SectCellPart(string id, string sign, Action? action)
    {
        var perk = SectCellDataMgr.Instance.GetDataByID(id);
        var name = perk?.nAme ?? id;
        rarity = ColorMgr.GetRarityColor(perk?.rarity ?? Rarity.Qipin);
        (Across, Along, Padding) = (Align.Centre, Align.Stretch, new(0, 18, 0, 12));
        this.With(
            new Text(name, TextStyle.Heading) { Color = rarity, MaxLines = 1 },
            new Row { Gap = 28 }.With(
                new SmallSeal("详", $"{name}详情", () => SectCellDetial.I.Show(perk)) { Enabled = perk != null },
                new SmallSeal(sign, $"{name}{sign}", action)));
    }

    protected override void Draw(Painter painter)
    {
        Patch.Block.DrawFramed(painter, SKRect.Create(Size), Tones.Slip, 30, 12, 0.9f);
        var wash = Size.Width > Broad ? Patch.BroadWash : Patch.Wash;
        wash.Draw(painter, new(10, 0, Size.Width - 10, Size.Height - 40), rarity, 0.34f);
        Patch.Frame.DrawFramed(painter, SKRect.Create(Size), rarity, 48, 16, 0.8f);
    }

    sealed class SmallSeal : Clickable
    {
        readonly Text sign;

        public SmallSeal(string sign, string label, Action? action) : base(action)
        {
            (Width, Height, Along, Label) = (46, 42, Align.Centre, label);
            Add(this.sign = new(sign, TextStyle.Button));
        }

        public override string Label { get; }

        protected override void Draw(Painter painter)
        {
            sign.Color = IsLit ? Tones.OnInk : Palette.BurntInk;
            Patch.Seal.Draw(painter, SKRect.Create(Size), IsLit ? Palette.ThickInk : Palette.OldPaper, IsEnabled ? 0.85f : 0.4f);
        }
    }
}

/// <summary>Where a secret could be.</summary>
sealed class EmptyPlace : Control
{
    protected override void Draw(Painter painter) =>
        Patch.Frame.DrawFramed(painter, SKRect.Create(Size), Palette.PaleInk, 48, 16, 0.42f);
}

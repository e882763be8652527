/*
 * Shows a character's five element amounts on a wheel, together with the one effect that currently
 * applies to them. All data enters through Show(Character), which refreshes the wheel, looks the
 * effect up by the character's currentEffectID and derives seal, title and description from it.
 * WindowOpen calls it with the character held by the info view, so that view's current has to be
 * set before this window opens. The nested Wheel lays out its pictures and labels once and
 * afterwards changes only the numbers.
 */
namespace Canglan.Game.Characters;

/// <summary>
/// The five elements of whoever the sheet shows. Each generates the next one on the ring and restrains the next one on the star.
/// </summary>
public sealed class WuXingWindow : WindowInstance<WuXingWindow>
{
    /// Each time the player's own are shown.
    public readonly TriggerAction onOpen = new();

    readonly Wheel wheel = new() { Left = 90, Top = 80 };
    readonly Seal subDes = new("平稳", 110) { Left = 325, Top = 315 };
    readonly Text currentEffect = new("", TextStyle.Title with { Size = 52 })
    {
        Left = 40, Right = 40, Top = 712, Along = Align.Centre,
    };
    readonly Text des = new("", TextStyle.Button) { Left = 60, Right = 60, Top = 786, Along = Align.Centre };

    public WuXingWindow()
    {
        exitButton = new CloseButton();
        Add(new LeafPlace(900)
        {
            new Sheet { Width = 760, Height = 900, Padding = 0 }.With(new Panel { Grow = 1 }.With(
                new Text("五行", TextStyle.Title) { Left = 40, Top = 34 }, wheel, subDes, currentEffect, des), exitButton),
        });
    }

    public void Show(Character character)
    {
        if (character.IsPlayer) onOpen.OnTrigger();
        wheel.Show(character.Combat);
        var effect = WuXingMgr.Instance.GetAsset(character.currentEffectID);
        // The arms are tried in order, so a HunDun effect reads 混沌 even if isGoodEffect is set,
        // and whatever is left over counts as 相克.
        var (kind, grade) = effect switch
        {
            null => ("平稳", Rarity.Qipin),
            { xiangXing: WuXingXiangXing.HunDun } => ("混沌", Rarity.WuPin),
            { isGoodEffect: true } => ("相生", Rarity.LiuPin),
            _ => ("相克", Rarity.Yipin),
        };
        (subDes.Text, subDes.Color) = (kind, ColorMgr.GetRarityColor(grade));
        currentEffect.Content = effect?.wuxingName ?? "稳固运功";
        currentEffect.Color = effect == null ? Palette.BurntInk : ColorMgr.GetRarityColor(grade);
        des.Content = effect?.des ?? "五行平稳流动，并无大风大浪";
    }

    protected override void WindowOpen()
    {
        base.WindowOpen();
        Show(CharacterInfoViewUI.I.current!);
    }

    /// <summary>Five elements on a brushed ring, clockwise as they generate each other, and the star between them.</summary>
    sealed class Wheel : Panel
    {
        const float Radius = 208, Side = 108;

        static readonly WuXingXiangXing[] ring =
            [WuXingXiangXing.Mu, WuXingXiangXing.Huo, WuXingXiangXing.Tu, WuXingXiangXing.Jin, WuXingXiangXing.Shui];

        static readonly TextStyle number = new(28, Palette.BurntInk, 1.3f) { IsBold = true, HasHalo = true };

        readonly Text[] amounts = [.. ring.Select(_ => new Text("", number) { Width = Side, Along = Align.Centre })];

        public Wheel()
        {
            Width = Height = 580;
            for (var i = 0; i < ring.Length; i++)
            {
                // Place gives a centre, so half a side comes off to get the top left corner. The
                // first element has its centre at (290, 82) and its corner at (236, 28); its
                // number starts right below the picture, at 136.
                var corner = Place(i) - new SKPoint(Side / 2, Side / 2);
                var sign = SpriteMgr.GetSprite($"{ring[i]}");
                Add(new Picture(sign) { Left = corner.X, Top = corner.Y, Width = Side, Height = Side });
                (amounts[i].Left, amounts[i].Top) = (corner.X, corner.Y + Side);
                Add(amounts[i]);
            }
        }

        public void Show(CharacterCombat combat)
        {
            for (var i = 0; i < ring.Length; i++) amounts[i].Content = $"{combat.GetWuXing(ring[i])}";
        }

        protected override void Draw(Painter painter)
        {
            // Radius * 1.16 is about 241, so edge is about 48.7: the gap between the side of the
            // 580 wide panel and a circle of that radius around its centre.
            var edge = 290 - Radius * 1.16f;
            Patch.Ring.Draw(painter, Around(-edge, -edge), Palette.PaleInk, 0.45f);
            painter.Kept(typeof(Wheel), SKRect.Create(Size), (canvas, _) =>
            {
                canvas.Scale(painter.Scale);
                using var pen = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 3, Color = Palette.ClearInk };
                // Joining each point to the next but one gives the star. Indices 5 and 6 need no
                // wrapping, as Place then only goes a full turn further and lands on points 0 and
                // 1.
                for (var i = 0; i < ring.Length; i++) canvas.DrawLine(Place(i), Place(i + 2), pen);
            });
        }

        static SKPoint Place(int index)
        {
            // Taking off a quarter turn puts index 0 at the top. As y grows downwards, rising
            // indices go clockwise: index 1 lies at -18 degrees, about (488, 226).
            var angle = (index / 5f - 0.25f) * MathF.Tau;
            return new(290 + Radius * MathF.Cos(angle), 290 + Radius * MathF.Sin(angle));
        }
    }
}

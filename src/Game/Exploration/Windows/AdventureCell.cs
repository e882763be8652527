/*
 * Draws its kind when it is built, unless it is forced to be a fight, and sets off what belongs to
 * that kind when clicked. Its column opens it through OnTarget and closes it through OnPass, and
 * both leave it to Look to set whether it can be clicked and how it appears. A click goes to
 * AdventureWindow: a fight through EnterAdventure, the other kinds through Pass and OnPass, before
 * the gift or lesson is given.
 */
namespace Canglan.Game.Exploration;

/// <summary>One place on the way through an adventure: a fight, a gift, or something to learn. It can be chosen once it is next.</summary>
public sealed partial class AdventureCell : Clickable
{
    public const float Side = 176;

    const string Fight = "战", Luck = "奇", Training = "修", Insight = "识";
    const float Breath = 2.4f;

    readonly Picture signIcon = new() { Width = 92, Height = 92, Top = 32 };
    readonly Seal content = new("", 50) { Bottom = -14 };
    readonly Picture finishGo = new("icons/hud-confirm") { Width = 84, Height = 84, Top = 42 };
    readonly int index;
    readonly string cellType;
    bool isOpen;

    /// <param name="isForced">It can only be a fight.</param>
    public AdventureCell(bool isForced, int index)
    {
        (this.index, cellType) = (index, isForced ? Fight : DrawType());
        (Width, Height) = (Side, Side);
        Add(new Panel { Width = Side, Height = Side }.With(signIcon, content, finishGo));
        (content.Text, signIcon.Sprite) = (cellType, SpriteMgr.GetSprite("adv_" + cellType));
        Tooltip = cellType switch
        {
            Fight => "打过去",
            Luck => "看看有什么可拿的",
            Training => "或许能长些历练",
            _ => "或许能悟出一门技艺",
        };
        Look(isOpen: false, isPassed: false);
    }

    public override string Label => cellType;

    public override string State => finishGo.ActiveSelf ? "已过" : "";

    public void OnTarget() => Look(isOpen: true, isPassed: false);

    /// <summary>
    /// The whole column passes together, so this also reaches cells that weren't chosen; only
    /// finishGo, set in OnClick, tells the chosen one apart.
    /// </summary>
    public void OnPass()
    {
        Tooltip = null;
        Look(isOpen: false, isPassed: true);
    }

    protected override void Draw(Painter painter)
    {
        var reach = isOpen ? IsLit ? 12 : 6 : -8;
        painter.Kept(typeof(AdventureCell), Around(reach + 6, reach + 6), PaintMist);
        if (isOpen)
        {
            var breath = MathF.Sin((float)Host.Current.Clock.Time * Breath);
            Patch.Wash.Draw(painter, Around(-14, -14), Palette.Cinnabar, 0.16f + 0.07f * breath);
        }
        Patch.Ring.Draw(painter, Around(reach, reach), isOpen ? Palette.Cinnabar : Palette.ThickInk);
    }

    /// A breath of paper in the ring, whatever land lies behind it.
    static void PaintMist(SKCanvas canvas, SKSizeI size)
    {
        var (middle, paper) = (size.Width / 2f, Palette.Paper);
        using var fading = SKShader.CreateRadialGradient(new(middle, middle), middle, [paper, paper, paper.Thin(0)], [0, 0.76f, 1],
            SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = fading };
        canvas.DrawPaint(paint);
    }

    /// <summary>
    /// Of the 101 equally likely numbers from 0 to 100, Luck takes 10, Insight 8, Training 17 and
    /// Fight the other 66. The arms are tried from the top, so each begins where the one before
    /// ends.
    /// </summary>
    static string DrawType() => Host.Current.Random.Next(101) switch
    {
        <= 9 => Luck,
        <= 17 => Insight,
        <= 34 => Training,
        _ => Fight,
    };

    /// The next column is open before anything comes of a find.
    protected override void OnClick()
    {
        var window = AdventureWindow.I;
        if (cellType == Fight)
        {
            window.EnterAdventure(index);
            // Look keeps isOpen up to date, so the mark shows here only if the cell has been
            // closed during the call above.
            finishGo.SetActive(!isOpen);
            return;
        }
        window.Pass(index);
        // Look hides the mark whenever it runs, so this has to come after Pass, or closing the
        // column would wipe it.
        finishGo.SetActive(true);
        window.OnPass();
        switch (cellType)
        {
            case Luck: window.Gift(); break;
            case Training: OnJingLI(); break;
            case Insight: OnExp(); break;
        }
    }

    void Look(bool isOpen, bool isPassed)
    {
        Enabled = this.isOpen = isOpen;
        finishGo.SetActive(false);
        signIcon.Opacity = isPassed ? 0.35f : 1;
        (content.Color, content.Opacity) = (isOpen ? Palette.Cinnabar : Palette.ThickInk, isPassed ? 0.5f : 1);
    }
}

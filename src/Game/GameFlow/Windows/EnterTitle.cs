/*
 * Watches the area of the player's current cell and, when it differs from the last one announced,
 * writes its name on a brush stroke that fades again. Update detects the change, Show sets the
 * text and starts ComeAndGo, and that drives the nested Stroke through its Written share. OnStart
 * empties the remembered area, so a start announces its region even when the name is the same as
 * before.
 */
namespace Canglan.Game.GameFlow;

/// <summary>The name of a region on one stroke of ink, for a moment, when the player comes into it.</summary>
public sealed class EnterTitle : MonoSingleton<EnterTitle>
{
    const double Writing = 0.4, Reading = 2, Fading = 0.6;

    readonly Text currnetArea = new("", new TextStyle(96, Tones.OnInk, 1.2f) { IsBrushed = true });
    readonly Stroke title = new() { Top = 36 };
    string area = "";

    public EnterTitle()
    {
        IsGhost = true;
        title.SetActive(false);
        Add(title.With(currnetArea));
    }

    public void Show(string name)
    {
        currnetArea.Content = name;
        title.SetActive(true);
        title.Start(ComeAndGo);
    }

    protected override void Awake()
    {
        base.Awake();
        PlayerManager.Instance.OnStart += () => area = "";
    }

    protected override void Update()
    {
        // Returning before the area is stored keeps the change pending, so it is announced once
        // the map is in view again.
        if (GameData.I is not { roundCount: > 0 } || WindowUI.IsMapCovered || LoadingWindow.IsCovering) return;
        var here = PlayerManager.Instance.currentCell.areaName;
        if (here == area) return;
        area = here;
        Show(Localization.GetStr(area));
    }

    async Task ComeAndGo()
    {
        title.Opacity = 1;
        await title.Animate(Writing, share => title.Written = share);
        await Wait.Seconds(Reading);
        await title.FadeTo(0, Fading);
        title.SetActive(false);
    }

    sealed class Stroke : Row
    {
        public Stroke() => Padding = new(90, 6, 90, 16);

        /// <summary>How far the brush has come, from left to right.</summary>
        public float Written { get; set; } = 1;

        protected override void Draw(Painter painter)
        {
            painter.Canvas.Save();
            // With a width of 400 and half written, the clip runs from -20 to 200. It holds until
            // DrawOver restores the canvas, so what is painted in between is cut too.
            painter.Clip(SKRect.Create(-20, -20, (Size.Width + 40) * Written, Size.Height + 40));
            Patch.StrongStroke.Draw(painter, Around(0, 4), Palette.BurntInk, 0.9f);
        }

        protected override void DrawOver(Painter painter) => painter.Canvas.Restore();
    }
}

/*
 * Arranges the base class's parts in a taller row for a prisoner and draws a framed ground of its
 * own. The months left are written when the row is built, and Update doesn't renew them. A click
 * opens the prison visit instead of the usual talk.
 */
namespace Canglan.Game.Interaction;

/// <summary>Somebody in prison, and for how long still. They can be visited.</summary>
public sealed class CharacterUI_Prison : CharacterUIBase
{
    public CharacterUI_Prison(CharacterBehavior person) : base(person, height: 172, faceSide: 124)
    {
        Padding = (18, 14);
        this.With(
            icon.With(trackSign, missionSign),
            new Column { Grow = 1, Gap = 2 }.With(
                new Row { Gap = 14 }.With(new Row { Grow = 1 }.With(cName), relation, renqing),
                new Row { Gap = 10 }.With(title, menPaiSign, shiJiaSign),
                new Text($"剩余<b>{person.GetPrisonMonths()}</b>个月", TextStyle.Button)));
        // Both marks are children of the face but take no room in its layout: they are pinned to
        // its left edge, the mission at the top and the tracking at the bottom, so they can show
        // together.
        foreach (var sign in new[] { trackSign, missionSign }) (sign.IgnoresLayout, sign.Left) = (true, 0);
        (trackSign.Bottom, missionSign.Top) = (0, 0);
    }

    protected override void OnClick() => ConverstionWindow.I.ShowPrisonVisit(currentBH);

    protected override void Draw(Painter painter)
    {
        Patch.Block.DrawFramed(painter, SKRect.Create(Size), Tones.Slip, corner: 40, border: 22, opacity: 0.75f);
        var (ink, opacity) = IsLit ? (Palette.BurntInk, 1) : (Palette.PaleInk, 0.6f);
        Patch.Frame.DrawFramed(painter, SKRect.Create(Size), ink, corner: 48, border: 18, opacity);
    }
}

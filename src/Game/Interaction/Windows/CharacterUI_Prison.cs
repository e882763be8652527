namespace Canglan.Game.Interaction;

/// <summary>Somebody in prison, and for how long still.</summary>
public sealed class CharacterUI_Prison : Row
{
    public CharacterUI_Prison(CharacterBehavior person)
    {
        var character = person.character;
        (Width, Height, Gap, Padding) = (424, 172, 18, (18, 14));
        this.With(
            new FaceRing(124, CharacterPortraitResolver.ResolvePortrait(character)),
            new Column { Grow = 1, Gap = 2 }.With(
                new Text(character.cNamhe, TextStyle.Lead with { IsBold = true }) { Markup = false, MaxLines = 1 },
                new Text(CharacterTitleDisplayHelper.GetCombinedTitle(character))
                {
                    Color = CharacterTypeMgr.Instance.GetColor(CharacterTitleDisplayHelper.GetColorTitle(character)),
                    MaxLines = 1,
                },
                new Text($"剩余<b>{person.GetPrisonMonths()}</b>个月", TextStyle.Button)));
    }

    protected override void Draw(Painter painter)
    {
        Patch.Block.DrawFramed(painter, SKRect.Create(Size), Tones.Slip, corner: 40, border: 22, opacity: 0.75f);
        Patch.Frame.DrawFramed(painter, SKRect.Create(Size), Palette.PaleInk, corner: 48, border: 18, opacity: 0.6f);
    }
}

namespace Canglan.Game.Interaction;

/// <summary>One speech bubble: the speaker's face and name, and what he says.</summary>
public sealed class CombatContent : Panel
{
    const float FaceSide = 244, FaceAbove = 58, TextSide = 276;

    readonly FaceRing icon;
    readonly Text nAme = new("", TextStyle.Heading) { Markup = false };
    readonly Text content = new("", TextStyle.Lead);
    readonly GoOnMark mark = new() { Right = 40, Bottom = 26 };

    public CombatContent(bool isLeft)
    {
        (Width, Bottom) = (900, 40);
        if (isLeft) Left = 60;
        else Right = 60;
        var words = new Column { nAme, content };
        (words.Gap, words.Top, words.Bottom) = (6, FaceAbove + 26, 20);
        (words.Left, words.Right) = isLeft ? (TextSide, 68f) : (56f, TextSide + 12);
        icon = new(FaceSide) { Top = 0 };
        if (isLeft) icon.Left = 16;
        else icon.Right = 16;
        this.With(new Sheet { Left = 0, Right = 0, Bottom = 0, Height = 212 }, words, icon, mark);
    }

    public void Show(Sprite? portrait, string name, string text, bool waits)
    {
        (icon.Face, nAme.Content, content.Content) = (portrait, name, text);
        mark.SetActive(waits);
        IsGhost = waits;    // a click anywhere answers it, and none goes through one that leaves by itself
        this.Enter();
    }
}

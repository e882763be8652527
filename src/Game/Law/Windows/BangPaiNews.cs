/*
 * Shows a member's name and the end of their log, or turns transparent when there is nobody to
 * tell of.
 */
namespace Canglan.Game.Law;

/// <summary>The last that was heard of a member of a gang.</summary>
public sealed class BangPaiNews : Sheet
{
    const int Newest = 3;

    readonly Text name = new("", TextStyle.Button with { IsBold = true }) { Markup = false };
    readonly Text activityLogText = new("", TextStyle.Body) { Markup = false };

    public BangPaiNews()
    {
        (Width, Height, Padding, Gap) = (860, 172, new(44, 16, 44, 16), 2);
        this.With(name, activityLogText);
    }

    public void Show(BangPaiMember? member)
    {
        Opacity = member == null ? 0 : 1;
        if (member == null) return;
        name.Content = member.memberName;
        // Keeps the log's own order: of five entries the third to the fifth are shown, of two
        // both.
        activityLogText.Content = string.Join('\n', member.activityLogs.TakeLast(Newest));
    }
}

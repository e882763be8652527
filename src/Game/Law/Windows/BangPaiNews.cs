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

    /// <summary>Nobody speaks of those whom the player doesn't know.</summary>
    public void Show(BangPaiMember? member)
    {
        var lines = member is { hasFound: true } ? member.activityLogs.TakeLast(Newest).ToArray() : [];
        Opacity = lines.Length > 0 ? 1 : 0;
        name.Content = member?.memberName ?? "";
        activityLogText.Content = string.Join('\n', lines);
    }
}

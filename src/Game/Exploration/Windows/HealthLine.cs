/*
 * Shows the player's health as a label, a bar and figures; it does not follow changes by itself,
 * so Refresh must be called for new values to appear.
 */
namespace Canglan.Game.Exploration;

/// <summary>How well the player still is, for whoever decides whether to go on.</summary>
public sealed class HealthLine : Row
{
    readonly Bar progress = new(Palette.Cinnabar) { Width = 260, Height = 22 };
    readonly Text numbers = new("", TextStyle.Body with { IsBold = true, HasHalo = true });

    public HealthLine()
    {
        Gap = 16;
        this.With(new Text("气血", TextStyle.Body with { HasHalo = true }), progress, numbers);
    }

    public void Refresh()
    {
        var statu = GameData.Player.Statu;
        // A rate equal to the bar's value starts no new change.
        if (progress.Value != statu.currrentHpRate) progress.ChangeTo(statu.currrentHpRate);
        numbers.Content = $"{statu.currentHp}/{statu.hpLimit}";
    }
}

/*
 * Presents a single manual over a veil: Show copies its icon, name and colour into controls that
 * the constructor built once, then opens the window, whose one button is also its exit button.
 */
namespace Canglan.Game.Factions;

/// <summary>The manual that much thought has brought forth.</summary>
public sealed class JingYanResult : WindowInstance<JingYanResult>
{
    readonly Picture icon = new() { Width = 250, Height = 250 };
    readonly Text nAme = new("", TextStyle.Title with { Size = 66 });

    public JingYanResult()
    {
        exitButton = new PushButton("收下") { IsMain = true, Shortcut = Key.Space, Width = 220 };
        this.With(new Veil(), new Sheet { Width = 560, Height = 620, Across = Align.Centre, Along = Align.Centre }.With(
            icon, nAme, exitButton));
    }

    public void Show(MiJiItem manual)
    {
        (icon.Sprite, nAme.Content, nAme.Color) = (ThingFace.Of(manual.gongFaData).Icon, manual.itemName, manual.Color);
        Open();
    }
}

/*
 * Drives the settings panel by clicks and checks that each change reaches the preferences, the
 * sound or the current life straight away.
 */
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Stage.Controls;

namespace Canglan.Game.Tests.GameFlow;

public class SettingTests : HudScene
{
    [Fact]
    public void TheSaveIntervalStepsFromHalfAYearToThreeYears()
    {
        Player.Click("设置");
        var shown = new List<string>();
        for (var presses = 0; presses < 4; presses++)
        {
            // Read before each press, so the list holds the states after 0, 1, 2 and 3 presses;
            // the fourth press gives the 36 months checked below.
            shown.Add(Interval());
            Player.Click("+");
        }
        Assert.Equal(["6个月", "6个月", "12个月", "24个月"], shown);     // the first press only notes what holds anyway
        Assert.Equal("36个月", Interval());
        Assert.Equal(4, Host.Preferences.GetInt("saveMode"));
        Picture("SettingPanel");

        // Takes what stands between the first 【 on the screen and the next 】.
        string Interval() => Player.Look().Split('【')[1].Split('】')[0];
    }

    [Fact]
    public void SoundAndTheFreeEdgesChangeAtOnce()
    {
        Player.Click("设置");
        // The toggles are told apart only by their order among the active ones.
        var (effects, sound) = (Toggles()[0], Toggles()[1]);
        sound.Click();
        Assert.True(AduioMgr.Instance.IsMute);
        effects.Click();
        Assert.Equal(effects.IsOn, PlayerManager.EffectiveMode);

        var edge = Host.Root.Subtree().OfType<Slider>().Last(slider => slider.IsActive).ScreenBounds();
        Player.ClickAt(new(edge.MidX, edge.MidY));
        Assert.Equal(0.05f, Life.screenRightPercent, 0.002f);

        Toggle[] Toggles() => [.. Host.Root.Subtree().OfType<Toggle>().Where(toggle => toggle.IsActive)];
    }
}

/*
 * Lets the player change settings that take effect as soon as a control moves, without a confirm
 * step. The constructor ties each control to its handler, and Show opens the window and fills the
 * controls from the current state. The save interval runs through the SaveMode property, which
 * stores the choice and then has RefreshSaveMode pass it on and redraw. The two edge sliders share
 * KeepEdgesFree.
 */
namespace Canglan.Game.GameFlow;

/// <summary>Effects, sound, how often the game saves itself, and the screen's free edges. All of it counts at once.</summary>
public sealed class SettingPanel : WindowInstance<SettingPanel>
{
    /// <summary>
    /// Scales between slider and stored share: a slider value of 0.5 is applied as 0.05, and Show
    /// divides 0.05 by this to get 0.5 back.
    /// </summary>
    const float ScreenSafeAreaMaxPercent = 0.1f;

    readonly Toggle openBtn = new(), openBtn_mute = new();
    readonly RoundButton minus_saveMode = new("−"), plus_saveMode = new("+");
    readonly Text currentMode = new();
    readonly Slider screenLeft = new() { Width = 330 }, screenRight = new() { Width = 330 };

    public SettingPanel()
    {
        exitButton = new CloseButton();
        this.With(new Veil(), new Sheet("设置") { Width = 700, Padding = new(48, 40, 48, 48), Gap = 16 }.With(new Column().With(
            new Setting("高效果", openBtn),
            new Setting("声音", openBtn_mute),
            new Setting("自动存档", new Row { Gap = 16 }.With(minus_saveMode, currentMode, plus_saveMode)),
            new Setting("左侧留边", screenLeft),
            new Setting("右侧留边", screenRight)), exitButton));
        openBtn.Changed += isOn => PlayerManager.EffectiveMode = isOn;
        // The switch means that sound is on, the reverse of IsMute, so it is negated here and
        // again in Show.
        openBtn_mute.Changed += isOn => AduioMgr.Instance.IsMute = !isOn;
        minus_saveMode.Clicked += () => SaveMode--;
        plus_saveMode.Clicked += () => SaveMode++;
        screenLeft.Changed += _ => KeepEdgesFree();
        screenRight.Changed += _ => KeepEdgesFree();
    }

    /// <summary>1 to 4; 0 as long as nothing has been chosen.</summary>
    public int SaveMode
    {
        // A stored number out of range is pulled in: 7 reads as 4, and -2 as 0.
        get => Math.Clamp(Host.Current.Preferences.GetInt(PlayerManager.SaveModeKey), 0, 4);
        set
        {
            // Values outside 1 to 4 are not stored, so 0 cannot be chosen again. From 4, one step
            // up would be 5: the preference stays at 4 and only the display is refreshed.
            if (value is >= 1 and <= 4) Host.Current.Preferences.Set(PlayerManager.SaveModeKey, value);
            RefreshSaveMode();
        }
    }

    public void Show()
    {
        Open();
        RefreshSaveMode();
        (openBtn.IsOn, openBtn_mute.IsOn) = (PlayerManager.EffectiveMode, !AduioMgr.Instance.IsMute);
        screenLeft.Value = GameData.I.screenLeftPercent / ScreenSafeAreaMaxPercent;
        screenRight.Value = GameData.I.screenRightPercent / ScreenSafeAreaMaxPercent;
    }

    /// <summary>
    /// PlayerManager has to take the mode first, because the label then reads the interval from it.
    /// At 0 or 1 the minus button is off, at 4 the plus button; from 0, plus leads to 1.
    /// </summary>
    void RefreshSaveMode()
    {
        PlayerManager.Instance.RefreshSaveMode(SaveMode);
        currentMode.Content = $"当前保存间隔【{PlayerManager.Instance.saveDuraing}个月】";
        (minus_saveMode.Enabled, plus_saveMode.Enabled) = (SaveMode > 1, SaveMode < 4);
    }

    /// <summary>
    /// Both edges are sent together whichever slider has moved, so the other one keeps its value.
    /// </summary>
    void KeepEdgesFree() => DataManager.I.ApplyMainInfoSafeArea(
        screenLeft.Value * ScreenSafeAreaMaxPercent, screenRight.Value * ScreenSafeAreaMaxPercent, isCustom: true);

    /// <summary>What can be set, and how.</summary>
    sealed class Setting : Row
    {
        public Setting(string name, Control control)
        {
            (Height, Along) = (82, Align.Stretch);
            this.With(new Text(name, TextStyle.Lead), control);
        }

        protected override void Draw(Painter painter) => DrawHairline(painter, 0);
    }
}

/*
 * Offers saving, saving with a return to the title, and the account page on one sheet. Both saving
 * buttons go through Save, which lays a mask over the choices, writes, and reports success by its
 * result. Only a true result lets SaveAndLeave go on to the title.
 */
using Canglan.Game.Online;

namespace Canglan.Game.GameFlow;

/// <summary>Saves the game, and leads back to the title. Nothing can be pressed while the file is being written.</summary>
public sealed class MenuWindow : WindowInstance<MenuWindow>
{
    const float ButtonWidth = 300, ButtonHeight = 64;

    /// So long one sees that something has been saved, however quick it was.
    const double ReadingTime = 0.5;

    readonly PushButton saveBtn, toMainmenuAndSave;
    readonly Column choices = new() { Gap = 42, Across = Align.Centre };
    readonly Panel saveMask = new() { TakesPointer = true, IgnoresLayout = true };

    public MenuWindow()
    {
        NoticesFrom = 24;       // above the sheet
        exitButton = new CloseButton();
        saveBtn = new("存档", Save, TextStyle.Lead) { Width = ButtonWidth, Height = ButtonHeight };
        toMainmenuAndSave = new("存档并返回标题", SaveAndLeave, TextStyle.Lead) { Width = ButtonWidth, Height = ButtonHeight };
        var accountMenu = new PushButton("账号与礼包", NetWorkPlyaerMgr.I.OpenUserInfo, TextStyle.Lead)
        {
            Width = ButtonWidth, Height = ButtonHeight,
        };
        saveMask.Fill();
        saveMask.SetActive(false);
        saveMask.Add(new Column { Across = Align.Centre, Gap = 12 }.With(
            new Picture("icons/hud-save") { Width = 130, Height = 130 },
            new Text("存档中", TextStyle.Heading),
            new Text("稍候片刻，勿要关闭", TextStyle.Body.In(Palette.HeavyInk))));
        this.With(new Veil(), new Sheet { Width = 430, Padding = new(40, 36, 40, 56) }.With(
            choices.With(
                new Column { Gap = 14, Width = 350, Across = Align.Centre }.With(new Text("菜单", TextStyle.Title), new Rule()),
                saveBtn,
                toMainmenuAndSave,
                accountMenu),
            exitButton,
            saveMask));
    }

    /// <summary>A month's end, or what is being told, comes first.</summary>
    protected override void Update() => saveBtn.Enabled = toMainmenuAndSave.Enabled = !PlayerManager.Instance.IsBusy;

    async Task<bool> Save()
    {
        ShowMask(true);
        try
        {
            // Started but not yet awaited, so saving and reading time overlap: a save of 0.2
            // seconds shows the mask for about 0.5, one of 2 seconds for about 2.
            var isSaved = GameData.I.SaveAll();
            await Wait.Seconds(ReadingTime);
            if (await isSaved) MessageUI.I.Show("存好了");
            return await isSaved;
        }
        finally
        {
            // Runs after a failed or throwing save too; without it the mask would stay and the
            // exit button would remain disabled.
            ShowMask(false);
        }
    }

    void ShowMask(bool isSaving)
    {
        saveMask.SetActive(isSaving);
        // The choices only turn invisible and stay active, so it is the mask, which takes the
        // pointer, that keeps clicks from them.
        choices.Opacity = isSaving ? 0 : 1;
        exitButton!.Enabled = !isSaving;
    }

    async Task SaveAndLeave()
    {
        // After a failed save the player stays in the menu, with the game still running.
        if (!await Save()) return;
        // The cover goes up first, so that the change to the title happens behind it.
        LoadingWindow.I.OnLoad();
        DataManager.I.BackToMenu();
    }
}

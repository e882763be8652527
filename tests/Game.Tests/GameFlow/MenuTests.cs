using Canglan.Game.Characters;
using Canglan.Game.GameFlow;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.GameFlow;

public class MenuTests : WindowTest
{
    [Fact]
    public void NothingCanBePressedUntilTheFileIsThere()
    {
        var folder = GoOn();
        Player.Press(Key.Escape);
        Picture("MenuWindow");

        Press("存档");
        Assert.True(GameData.I.isSaving);
        Assert.Contains("稍候片刻", Player.Look());
        Host.Input.PressKey(new(Key.Escape));
        Assert.True(MenuWindow.I.IsActive);
        Picture("MenuWindow-saving");
        Player.Wait(0.6);
        Assert.Equal(2, SaveSlots.Saves(folder).Count);
        Assert.DoesNotContain("稍候片刻", Player.Look());

        Press("存档并返回标题");
        Player.Wait(1);
        Assert.Equal(Game.GameFlow.Game.Title, Host.Scenes.Active);
        Assert.Equal(3, SaveSlots.Saves(folder).Count);
    }

    [Fact]
    public void WhoCantBeSavedStaysInTheWorld()
    {
        var folder = GoOn();
        Directory.Delete(folder, recursive: true);
        File.WriteAllText(folder, "Now there can be no folder.");
        Player.Press(Key.Escape);
        Press("存档并返回标题");
        Player.Wait(1);
        Assert.Contains("保存失败,请重试", Player.Look());

        Player.Press(Key.Enter);
        Player.Press(Key.Escape);
        Player.Wait(0.2);
        Player.Press(Key.H);
        Assert.Contains("江湖史册", Player.Look());
    }

    /// <summary>Clicks without waiting for what follows.</summary>
    static void Press(string button) =>
        MenuWindow.I.Subtree().OfType<Stage.Controls.PushButton>().Single(other => other.Label == button).Click();

    /// <summary>Goes on with a small life. Its folder holds one save.</summary>
    string GoOn()
    {
        GameData.I = new()
        {
            playerCharacter = { characterId = Character.CHRARCTER_ID, cNamhe = "林远", title = "习武布衣", iconID = "男_01" },
            folderName = "林远", currentPos = new(5, 6), roundCount = 28, currentRoundLeft = 12.5f,
            bigUpData = true, characterUpDate = true,
        };
        GameData.I.Init();
        GameData.I.Save();
        Player.Wait(0.1);
        var folder = Path.Combine(DataManager.path, "林远");
        DataManager.LoadGameFile(SaveSlots.Newest(folder)!);
        Host.Scenes.Load(Game.GameFlow.Game.Play);
        Player.Wait(0.1);
        Player.Wait(2);
        return folder;
    }
}

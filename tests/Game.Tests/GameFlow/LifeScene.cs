using Canglan.Game.Characters;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;

namespace Canglan.Game.Tests.GameFlow;

/// <summary>A small life, in a world without people, that can be saved and gone on with.</summary>
public abstract class LifeScene(bool workshop = false) : WindowTest(workshop)
{
    protected static string Folder => Path.Combine(DataManager.path, "林远");

    protected static GameData BeginLife()
    {
        GameData.I = new()
        {
            playerCharacter = { characterId = Character.CHRARCTER_ID, cNamhe = "林远", title = "习武布衣", iconID = "男_01" },
            folderName = "林远", currentPos = new(5, 6), roundCount = 28, currentRoundLeft = 12.5f,
            bigUpData = true, characterUpDate = true, deviceID = DeviceInfo.Id,
            lastMainMission = "到达山中小村",
        };
        GameData.I.Init();
        GameData.I.InitLoad();
        return GameData.I;
    }

    /// <summary>Saves, and gives the file once it is there.</summary>
    protected string Save()
    {
        GameData.I.Save();
        Player.Wait(0.1);
        Assert.Equal((false, GameData.Saved), (GameData.I.isSaving, GameData.I.saveResult));
        return SaveSlots.Saves(Folder)[0];
    }

    protected void GoOn(string file)
    {
        DataManager.LoadGameFile(file);
        Host.Scenes.Load(Game.GameFlow.Game.Play);
        Player.Wait(0.1);   // reads the file
        Player.Wait(1);
    }
}

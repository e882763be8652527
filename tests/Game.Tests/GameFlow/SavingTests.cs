/*
 * Plays a life through a real save file: NewLife builds it, Save writes it and finds the newest
 * file, and GoOn loads that file and enters the play scene. The old and the new GameData.I are
 * then compared field by field, after the values that belong to today or to this machine have been
 * levelled.
 */
using Canglan.Game.Characters;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Stage;

namespace Canglan.Game.Tests.GameFlow;

/// <summary>A life between the disk and the stage, with real files.</summary>
public class SavingTests : WindowTest
{
    static string Folder => Path.Combine(DataManager.path, "林远");

    [Fact]
    public void ALifeGoesOnExactlyWhereItWasLeft()
    {
        var left = NewLife();
        GoOn(Save());
        Picture("load-done");

        var now = GameData.I;
        // Without a new instance the comparison below would hold a life against itself and pass.
        Assert.NotSame(left, now);
        (left.dailyData, left.deviceID) = (now.dailyData, now.deviceID);   // today's, and this machine's
        (left.screenLeftPercent, left.screenRightPercent) = (now.screenLeftPercent, now.screenRightPercent);
        Assert.Equal([], Sample.Differences(left, now));
    }

    static GameData NewLife()
    {
        GameData.I = new()
        {
            playerCharacter = { characterId = Character.CHRARCTER_ID, cNamhe = "林远", title = "习武布衣", iconID = "男_01" },
            folderName = "林远", currentPos = new(5, 6), roundCount = 28, currentRoundLeft = 12.5f, bigUpData = true, characterUpDate = true,
        };
        GameData.I.Init();
        NewWorld.Fill();
        return GameData.I;
    }

    /// <summary>The newest file, once it is there.</summary>
    string Save()
    {
        GameData.I.Save();
        Player.Wait(0.1);
        // The save has to be finished before the folder is searched for its newest file.
        Assert.Equal((false, "done"), (GameData.I.isSaving, GameData.I.saveResult));
        return SaveSlots.Newest(Folder)!;
    }

    void GoOn(string file)
    {
        DataManager.LoadGameFile(file);
        Host.Scenes.Load(Game.GameFlow.Game.Play);
        Player.Wait(0.1);   // reads the file
        Player.Wait(1);
    }
}

using System.Diagnostics;
using Canglan.Game.Online;

namespace Canglan.Game.GameFlow;

/// How a playthrough gets onto the disk.
partial class GameData
{
    public const string Saved = "done", SaveFailed = "error";

    int saves;

    /// <summary>A save is on its way to the disk.</summary>
    [IgnoreMember] public bool isSaving => saves > 0;

    /// <summary>
    /// Writes this moment into a new file of the playthrough's folder. The game may go on at once; <see cref="isSaving"/> says
    /// when the file is safe, and <see cref="saveResult"/> whether it is.
    /// </summary>
    public void Save()
    {
        saves++;
        _ = Session.I.Flows.Start(Write);
    }

    /// <summary>Saves the life and what is kept beside it, and answers whether the life is safe.</summary>
    public async Task<bool> SaveAll()
    {
        AchivementData.Save();
        Save();
        await Wait.Until(() => !isSaving);
        return saveResult == Saved;
    }

    async Task Write()
    {
        var begun = Stopwatch.GetTimestamp();
        saveResult = Saved;
        try
        {
            var (name, month) = (playerCharacter.cNamhe, roundCount);
            var file = await SaveSlots.Write(this);
            NetWorkPlyaerMgr.I.UpLoadSave(file, new(0, name, $"{name}_{TimeText(month)}", DateTime.Now, month));
            Host.Current.Log.Message($"存档总耗时:{Stopwatch.GetElapsedTime(begun).TotalMilliseconds:0}ms");
            Host.Current.Log.Message($"存档文件大小:{Helper.FormatByte(new FileInfo(file).Length)}");
        }
        catch (Exception fault)
        {
            saveResult = SaveFailed;
            Host.Current.Log.Warning($"{fault.GetType().Name}: {fault.Message}");
            TellFailure(fault);
        }
        finally { saves--; }
    }

    void TellFailure(Exception fault)
    {
        const string Failed = "保存失败,请重试!!!!";

        var about = $"{Failed}\r\n{FaultWords.ForWriting(SaveSlots.FolderOf(this), fault)}\r\n从前的存档都完好无损。";
        if (WarningWindow.IsReady) WarningWindow.I.Show("警告", about);
        else MessageUI.Tell(Failed);
    }
}

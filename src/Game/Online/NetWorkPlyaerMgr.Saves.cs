using System.Globalization;
using System.Net;
using Canglan.Wire;

namespace Canglan.Game.Online;

/// Copies of saves: one an hour leaves by itself, and the title brings them all back.
partial class NetWorkPlyaerMgr
{
    const string Mark = "[云端]", LastUpload = "upload";
    const int SavesBeforeFirst = 3, KeptOfEach = 3, MostKept = 10, MostHeroes = 40;

    static readonly TimeSpan betweenUploads = TimeSpan.FromHours(1);

    int savetime;
    bool isUploadingSaves;

    /// <summary>Where the copies are; nothing while nobody is logged in, or for who plays alone.</summary>
    public ICloudSaves? Cloud { get; private set; }

    /// <summary>From now on the copies are there.</summary>
    public void OpenCloud(ICloudSaves? cloud)
    {
        (Cloud as IDisposable)?.Dispose();
        Cloud = cloud;
    }

    /// <summary>A life has just been saved there.</summary>
    /// <param name="save">The life as it was then; it may have ended since.</param>
    public void UpLoadSave(string file, CloudSave save)
    {
        if (++savetime <= SavesBeforeFirst || Cloud is not { } cloud) return;
        _ = DateTime.TryParse(Host.Current.Preferences.GetString(LastUpload), CultureInfo.InvariantCulture, out var last);
        if (Helper.IsRecent(last, betweenUploads)) return;
        if (isUploadingSaves)
        {
            Host.Current.Log.Message("正在上传中");
            return;
        }
        Start(() => Upload(cloud, file, save));
    }

    /// <summary>However the game is left, a copy that is on its way gets some time to arrive.</summary>
    public async Task FinishUpload()
    {
        if (!isUploadingSaves) return;
        var farewell = new Farewell();
        Host.Current.Root.Add(farewell);
        await Wait.Until(() => !isUploadingSaves || farewell.IsOver);
    }

    /// <summary>Brings every copy to this machine, beside the lives that are there.</summary>
    public async Task GetCloudSaves()
    {
        if (Cloud is not { } cloud) return;
        waitingMask.Show("读取云端存档中");
        try
        {
            var (saves, missing) = (await cloud.List(), 0);
            foreach (var save in Wanted(saves))
                if (!await Download(cloud, save)) missing++;
            ShowWarning(saves.Count == 0 ? "无云端存档" : missing == 0 ? "读取云端存档完毕" : $"读取云端存档完毕，有{missing}份没能取到");
        }
        catch (Exception fault) when (fault is HttpRequestException or TimeoutException)
        {
            Host.Current.Log.Warning($"[cloud] {fault.Message}");
            ShowWarning(NoAnswer);
        }
        finally { waitingMask.SetActive(false); }
    }

    /// <summary>More of one hero than he can have would push out what has been saved in his folder since.</summary>
    static IEnumerable<CloudSave> Wanted(IReadOnlyList<CloudSave> saves) =>
        saves.GroupBy(FolderOf).TakeLast(MostHeroes).SelectMany(copies => copies.TakeLast(KeptOfEach + 1));

    /// <summary>Deletes every copy.</summary>
    public Task DeleteAll() => DeleteOldest(keep: 0, "删除成功");

    /// <summary>Only the ten newest copies stay, whoever they are of.</summary>
    public Task RefreshCloudSave() => DeleteOldest(MostKept, "清理完毕");

    async Task DeleteOldest(int keep, string done)
    {
        var log = Host.Current.Log;
        if (Cloud is not { } cloud)
        {
            log.Message("无云端存档");
            return;
        }
        try
        {
            foreach (var old in (await cloud.List()).SkipLast(keep)) await cloud.Delete(old);
            log.Message(done);
        }
        catch (Exception fault) when (fault is HttpRequestException or TimeoutException) { log.Warning($"[cloud] {fault.Message}"); }
    }

    /// <summary>
    /// The new copy, and the three before it, are all that stays of one hero. An upload that fails counts for the hour, but not one
    /// that the end of the game cuts off.
    /// </summary>
    async Task Upload(ICloudSaves cloud, string file, CloudSave save)
    {
        isUploadingSaves = true;
        var begun = DateTime.Now;
        var copy = Path.Combine(Host.Current.Options.DataFolder, "cf", "temp1.sav");
        try
        {
            var older = (await cloud.List()).Where(other => other.Name == save.Name).ToArray();
            await Host.Current.Workers.Run("cloud copy", () =>
            {
                Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
                File.Copy(file, copy, overwrite: true);
            });
            await cloud.Save(save, copy);
            foreach (var old in older.SkipLast(KeptOfEach)) await cloud.Delete(old);
            Host.Current.Log.Message("云端上传成功");
        }
        catch (Exception fault) when (fault is HttpRequestException or TimeoutException || Files.IsRefusal(fault))
        {
            Host.Current.Log.Warning($"[cloud] {fault.Message}");
            if (fault is HttpRequestException { StatusCode: HttpStatusCode.InsufficientStorage })
                ShowMessage("服务器存不下更多行迹了，这次只存在这台机器上");
        }
        finally { isUploadingSaves = false; }
        Host.Current.Preferences.Set(LastUpload, begun.ToString("s", CultureInfo.InvariantCulture));
    }

    static string FolderOf(CloudSave save) => Path.Combine(DataManager.path, Mark + Files.SafeName(save.Name));

    /// <summary>One that doesn't come leaves the others intact.</summary>
    static async Task<bool> Download(ICloudSaves cloud, CloudSave save)
    {
        try
        {
            var bytes = await cloud.Download(save);
            var folder = FolderOf(save);
            await Host.Current.Workers.Run("cloud save", () =>
            {
                Directory.CreateDirectory(folder);
                Files.Write(Path.Combine(folder, Mark + Files.SafeName(save.Summary) + SaveSlots.Ending), file => file.Write(bytes));
            });
            return true;
        }
        catch (Exception fault) when (fault is HttpRequestException || Files.IsRefusal(fault))
        {
            Host.Current.Log.Warning($"[cloud] {fault.Message}");
            return false;
        }
    }
}

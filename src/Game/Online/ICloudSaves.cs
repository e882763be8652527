using Canglan.Wire;

namespace Canglan.Game.Online;

/// <summary>
/// Where copies of saves are kept for the player. All of it fails with an <see cref="HttpRequestException"/>, or with a
/// <see cref="TimeoutException"/> when no answer comes.
/// </summary>
public interface ICloudSaves
{
    /// <summary>The oldest first.</summary>
    Task<IReadOnlyList<CloudSave>> List();

    Task Save(CloudSave save, string file);

    Task Delete(CloudSave save);

    Task<byte[]> Download(CloudSave save);
}

using SkiaSharp;

namespace Canglan.Game.Online;

/// <summary>Who is logged in at the platform in this run of the program.</summary>
public sealed class GolboData
{
    public TdsUser? TdsUser { get; set; }

    public TapProfileData? profile { get; set; }

    public SKImage? m_sprite { get; set; }
}

/// <summary>What the platform tells of its user.</summary>
[MessagePackObject(true)]
public sealed class TapProfileData
{
    const string Key = "profile";

    public string name = "";

    /// The address of his picture.
    public string avatar = "";

    public string openid = "", unionid = "", email = "";
    public bool emailVerified;

    static string File => Path.Combine(Host.Current.Options.DataFolder, "other", "setting.set");

    /// <summary>As it was kept at his last login; nothing when that can't be read.</summary>
    public static TapProfileData? Load()
    {
        var kept = Host.Current.Records.LoadOrBegin<TapProfileData>(File, Key, () => { });
        return kept.openid == "" ? null : kept;
    }

    public Task Keep() => Host.Current.Records.Save(File, Key, this);
}

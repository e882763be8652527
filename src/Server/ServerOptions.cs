namespace Canglan.Server;

/// <param name="DataFolder">Where the accounts and the certificate are kept.</param>
/// <param name="IsOpen">Whether other machines may join.</param>
/// <param name="Places">How many can play at once.</param>
public sealed record ServerOptions(string DataFolder, int Port = ServerOptions.UsualPort, bool IsOpen = true, int Places = ServerOptions.UsualPlaces)
{
    public const int UsualPort = 9543, UsualPlaces = 200;

    /// <summary>"--data DIR", "--port NUMBER", "--places NUMBER" and "--alone true", which lets in only this machine.</summary>
    public static ServerOptions Read(string[] args)
    {
        var settings = new ConfigurationBuilder().AddCommandLine(args).Build();
        var home = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create);
        return new(
            settings["data"] ?? Path.Combine(home, "canglan-server"),
            settings.GetValue("port", UsualPort),
            !settings.GetValue<bool>("alone"),
            settings.GetValue("places", UsualPlaces));
    }
}

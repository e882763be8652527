using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;

namespace Canglan.Server;

/// <param name="DataFolder">Where the accounts and the certificate are kept.</param>
public sealed record ServerOptions(string DataFolder, int Port = ServerOptions.UsualPort)
{
    const int UsualPort = 9543, Megabyte = 1 << 20;

    /// <summary>Addresses of this machine under which others may join, encrypted.</summary>
    public IReadOnlyList<IPAddress> OpenTo { get; init; } = [];

    /// <summary>How many can play at once.</summary>
    public int Places { get; init; } = 200;

    /// <summary>So many bytes all copies of saves may take.</summary>
    public long Space { get; init; } = 4096L * Megabyte;

    public TimeProvider Time { get; init; } = TimeProvider.System;

    /// <summary>
    /// "--data DIR", "--port NUMBER", "--places NUMBER", "--space MEGABYTES", and "--alone true", which lets in only this machine.
    /// </summary>
    public static ServerOptions Read(string[] args)
    {
        var settings = new ConfigurationBuilder().AddCommandLine(args).Build();
        var home = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create);
        var usual = new ServerOptions(settings["data"] ?? Path.Combine(home, "canglan-server"), settings.GetValue("port", UsualPort));
        return usual with
        {
            OpenTo = settings.GetValue<bool>("alone") ? [] : [.. OwnAddresses()],
            Places = settings.GetValue("places", usual.Places),
            Space = settings.GetValue("space", usual.Space / Megabyte) * Megabyte,
        };
    }

    static IEnumerable<IPAddress> OwnAddresses() => NetworkInterface.GetAllNetworkInterfaces()
        .Where(network => network.OperationalStatus == OperationalStatus.Up)
        .SelectMany(network => network.GetIPProperties().UnicastAddresses)
        .Select(address => address.Address)
        .Where(address => address.AddressFamily == AddressFamily.InterNetwork && !IPAddress.IsLoopback(address));
}

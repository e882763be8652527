using System.Net;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Canglan.Game.Online;

/// <summary>Where a server is: "HOST:PORT#FINGERPRINT". Only on this machine itself does it need no fingerprint.</summary>
/// <param name="Fingerprint">Of the one certificate that the game accepts there; empty for a plain connection.</param>
public sealed record ServerAddress(string Host, int Port, string Fingerprint)
{
    /// <summary>The preference that keeps it. Empty means playing alone.</summary>
    public const string Key = "server";

    const int UsualPort = 9543, FingerprintLength = 64;

    /// <summary>Whether it is the one certificate that belongs to this address.</summary>
    public bool Accepts(X509Certificate? certificate) =>
        certificate?.GetCertHashString(HashAlgorithmName.SHA256).Equals(Fingerprint, StringComparison.OrdinalIgnoreCase) == true;

    /// <exception cref="FormatException">It is no such address.</exception>
    public static ServerAddress Read(string text)
    {
        var (place, fingerprint) = text.Split('#') is [var before, var after] ? (before, after) : (text, "");
        var (host, port) = place.Split(':') is [var name, var number] && int.TryParse(number, out var given) ? (name, given) : (place, UsualPort);
        var isSafe = fingerprint == ""
            ? host == "localhost" || IPAddress.TryParse(host, out var address) && IPAddress.IsLoopback(address)
            : fingerprint.Length == FingerprintLength && fingerprint.All(char.IsAsciiHexDigit);
        if (host == "" || host.Contains('#') || port is < 1 or > IPEndPoint.MaxPort || !isSafe)
            throw new FormatException($"{text} isn't an address such as a server prints at its start.");
        return new(host, port, fingerprint);
    }
}

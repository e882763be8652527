/*
 * Keeps one login between runs: Write turns an Entry into JSON, passes it through Close and stores
 * it in the data folder, and Read goes the same way back through Open. Expected failures end as a
 * logged warning, so a caller gets null or an unsaved entry.
 */
using System.Security.Cryptography;
using System.Text.Json;
using Canglan.Wire;

namespace Canglan.Game.Online;

/// <summary>The account that logs in by itself, in a file that only its owner can read.</summary>
public sealed class RememberedAccount
{
    const string Name = "account.key";

    static string File => Path.Combine(Host.Current.Options.DataFolder, Name);

    public Entry? Read()
    {
        // A missing file gives null without a warning. One that another Windows user has encrypted
        // fails in Open, and gives null with one.
        try { return System.IO.File.Exists(File) ? JsonSerializer.Deserialize<Entry>(Open(System.IO.File.ReadAllBytes(File))) : null; }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or JsonException or CryptographicException)
        {
            Host.Current.Log.Warning($"[account] {fault.GetType().Name}");
            return null;
        }
    }

    public void Write(Entry account)
    {
        try { PrivateFile.Write(File, Close(JsonSerializer.SerializeToUtf8Bytes(account))); }
        catch (Exception fault) when (Files.IsRefusal(fault)) { Host.Current.Log.Warning($"[account] {fault.GetType().Name}"); }
    }

    /// <summary>
    /// Only Windows encrypts here; elsewhere the bytes pass unchanged. Open must make the same
    /// choice, or nothing written can be read back.
    /// </summary>
    static byte[] Close(byte[] open) =>
        OperatingSystem.IsWindows() ? ProtectedData.Protect(open, null, DataProtectionScope.CurrentUser) : open;

    static byte[] Open(byte[] closed) =>
        OperatingSystem.IsWindows() ? ProtectedData.Unprotect(closed, null, DataProtectionScope.CurrentUser) : closed;

    /// <param name="Server">An account of one server is none of another's business.</param>
    public sealed record Entry(string Server, string Id, string Password);
}

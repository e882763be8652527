using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using Canglan.Wire;

namespace Canglan.Server;

/// <summary>The server's own certificate, made at its first start. Players know it by its fingerprint.</summary>
static class Certificate
{
    const int Years = 20;

    /// <exception cref="InvalidDataException">It is spoilt. Another one is another address for all friends, so its owner decides.</exception>
    public static X509Certificate2 LoadOrMake(string file)
    {
        if (!File.Exists(file)) PrivateFile.Write(file, Make());
        try { return X509CertificateLoader.LoadPkcs12FromFile(file, password: null); }
        catch (CryptographicException)
        {
            throw new InvalidDataException(
                $"{file} can't be read: delete it, and the next start makes a new certificate; friends then need the new address.");
        }
    }

    public static string Fingerprint(X509Certificate2 certificate) => certificate.GetCertHashString(HashAlgorithmName.SHA256);

    static byte[] Make()
    {
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var request = new CertificateRequest("CN=canglan", key, HashAlgorithmName.SHA256);
        using var made = request.CreateSelfSigned(DateTimeOffset.UtcNow.AddDays(-1), DateTimeOffset.UtcNow.AddYears(Years));
        return made.Export(X509ContentType.Pfx);
    }
}

using System.Net.Sockets;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Text;
using Velmora.Engine;
using Velmora.WSS;

namespace Velmora.Commands;

/// <summary>What a server proves itself with to players on other machines.</summary>
internal static class ServerCertificate
{
    private const int Years = 20;

    /// <summary>
    /// Where there is none yet, one is made: it needs no name and no authority, for the address carries its print. Players find
    /// their cities by that print, so the world keeps a copy: the file may get lost, or the server start in another folder.
    /// </summary>
    public static X509Certificate2 Take(string file, string dataFolder)
    {
        Directory.CreateDirectory(dataFolder);
        var copy = CopyIn(dataFolder);
        if (!File.Exists(file) && !(File.Exists(copy) && SafeFile.Write(file, File.ReadAllBytes(copy), isSecret: true)))
        {
            Make(file);
        }

        var certificate = Read(file);
        if (IsOwn(certificate))
        {
            SafeFile.Write(copy, File.ReadAllBytes(file), isSecret: true);
        }

        return certificate;
    }

    /// <summary>By which games know the server that runs on this data; null if it never let others in.</summary>
    public static string? PrintIn(string dataFolder)
    {
        if (!File.Exists(CopyIn(dataFolder)))
        {
            return null;
        }

        using var certificate = Read(CopyIn(dataFolder));
        return ServerAddress.PrintOf(certificate);
    }

    /// <summary>The address that players on other machines have to give.</summary>
    public static string AddressFor(X509Certificate2 certificate, int port) => IsOwn(certificate)
        ? $"{AddressOfThisMachine()}:{port}#{ServerAddress.PrintOf(certificate)}"
        : $"{certificate.GetNameInfo(X509NameType.DnsName, forIssuer: false)}:{port}";

    private static string CopyIn(string dataFolder) => Path.Combine(dataFolder, "certificate.pem");

    private static bool IsOwn(X509Certificate2 certificate) => certificate.Subject == certificate.Issuer;

    private static X509Certificate2 Read(string file)
    {
        try
        {
            // Windows can't serve with a key that was read from text, so it makes a detour.
            using var read = X509Certificate2.CreateFromPemFile(file);
            return X509CertificateLoader.LoadPkcs12(read.Export(X509ContentType.Pkcs12), password: null);
        }
        catch (CryptographicException)
        {
            throw new WrongWords($"{file} must contain a certificate and its key, both in PEM format.");
        }
    }

    private static void Make(string file)
    {
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var request = new CertificateRequest("CN=Velmora", key, HashAlgorithmName.SHA256);
        var now = TimeProvider.System.GetUtcNow();
        using var certificate = request.CreateSelfSigned(now.AddDays(-1), now.AddYears(Years));
        var text = $"{certificate.ExportCertificatePem()}\n{key.ExportPkcs8PrivateKeyPem()}\n";
        if (!SafeFile.Write(file, Encoding.ASCII.GetBytes(text), isSecret: true))
        {
            throw new IOException($"Can't write {file}.");
        }
    }

    private static string AddressOfThisMachine()
    {
        try
        {
            // Nothing is sent: the system only says which way it would go.
            using var way = new UdpClient("192.0.2.1", port: 9);
            return $"{way.Client.LocalEndPoint}".Split(':')[0];
        }
        catch (SocketException)
        {
            return Environment.MachineName;
        }
    }
}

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
    /// Where there is none yet, one is made: it needs no name and no authority, for the address carries its print. Games find
    /// their players' keys by that print, so the world keeps a copy: the file may get lost, or the server start in another folder.
    /// </summary>
    public static X509Certificate2 Take(string file, string dataFolder)
    {
        var kept = Path.Combine(dataFolder, "certificate.pem");
        var source = File.Exists(file) ? file : kept;
        if (!File.Exists(source))
        {
            Write(kept, Make());
        }

        var certificate = Read(source) ?? throw new WrongWords($"{source} must contain a certificate and its key, both in PEM format.");
        if (source == kept)
        {
            Write(file, File.ReadAllBytes(kept));
        }
        else
        {
            RefuseAnother(file, certificate, kept);
            if (IsOwn(certificate))
            {
                Write(kept, File.ReadAllBytes(file));
            }
        }

        return certificate;
    }

    /// <summary>The address that players on other machines have to give.</summary>
    public static string AddressFor(X509Certificate2 certificate, int port) => IsOwn(certificate)
        ? $"{AddressOfThisMachine()}:{port}#{ServerAddress.PrintOf(certificate)}"
        : $"{certificate.GetNameInfo(X509NameType.DnsName, forIssuer: false)}:{port}";

    private static bool IsOwn(X509Certificate2 certificate) => certificate.Subject == certificate.Issuer;

    /// <summary>Nothing if that isn't what the file contains.</summary>
    private static X509Certificate2? Read(string file)
    {
        try
        {
            // Windows can't serve with a key that was read from text, so it makes a detour.
            using var read = X509Certificate2.CreateFromPemFile(file);
            return X509CertificateLoader.LoadPkcs12(read.Export(X509ContentType.Pkcs12), password: null);
        }
        catch (CryptographicException)
        {
            return null;
        }
    }

    private static void RefuseAnother(string file, X509Certificate2 certificate, string kept)
    {
        using var known = File.Exists(kept) ? Read(kept) : null;
        if (known is not null && known.Thumbprint != certificate.Thumbprint)
        {
            throw new WrongWords($"With {file} your friends wouldn't find their cities. Name {kept}, or move that away.");
        }
    }

    private static byte[] Make()
    {
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var request = new CertificateRequest("CN=Velmora", key, HashAlgorithmName.SHA256);
        var now = TimeProvider.System.GetUtcNow();
        using var certificate = request.CreateSelfSigned(now.AddDays(-1), now.AddYears(Years));
        return Encoding.ASCII.GetBytes($"{certificate.ExportCertificatePem()}\n{key.ExportPkcs8PrivateKeyPem()}\n");
    }

    private static void Write(string file, byte[] content)
    {
        if (!SafeFile.Write(file, content, isSecret: true))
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

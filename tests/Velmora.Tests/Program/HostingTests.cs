using Velmora.Commands;
using Velmora.Engine;

namespace Velmora.Tests;

/// <summary>Whoever opens his world to others, and whoever comes, finds his city there again.</summary>
public sealed class HostingTests
{
    private readonly string _data = TemporaryFolder.Create();
    private readonly string _file = Path.Combine(TemporaryFolder.Create(), "friends.pem");

    private string Kept => Path.Combine(_data, "certificate.pem");

    [Fact]
    public void FriendsKnowTheServerAlsoWhenItsCertificateIsLostOrAnotherOneIsNamed()
    {
        var first = Take(_file);
        File.Delete(_file);
        Assert.Equal(first, Take(_file));
        Assert.Equal(first, Take(Path.Combine(TemporaryFolder.Create(), "friends.pem")));

        File.WriteAllText(Kept, "damaged");
        Assert.Equal(first, Take(_file));

        var stranger = Path.Combine(TemporaryFolder.Create(), "friends.pem");
        using var _ = ServerCertificate.Take(stranger, TemporaryFolder.Create());
        Assert.Contains(Kept, Assert.Throws<WrongWords>(() => Take(stranger)).Message);
        Assert.Equal(first, Take(Kept));
        if (!OperatingSystem.IsWindows())
        {
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(_file) | File.GetUnixFileMode(Kept));
        }
    }

    /// <param name="served">What the server has noted in this folder.</param>
    /// <param name="isOpen">Whether his server runs now.</param>
    /// <param name="isServers">Whether the key lies with those to other servers.</param>
    [Theory]
    [InlineData("192.168.1.5:8443#AB12", "192.168.1.9:8443#ab12", false, false)]
    [InlineData("example.org:8443", "Example.org", true, false)]
    [InlineData("localhost:8443\n127.0.0.1:8443", "127.0.0.1", true, false)]
    [InlineData("localhost:8443\n127.0.0.1:8443", "127.0.0.1", false, true)]
    [InlineData("192.168.1.5:8443#AB12", "192.168.1.5:8443#CD34", true, true)]
    [InlineData("192.168.1.5:8443#AB12", "192.168.1.5:8443", true, true)]
    [InlineData("", "example.org", true, true)]
    public void OnlyWhoOpensHisOwnWorldGoesOnInHisCityThere(string served, string address, bool isOpen, bool isServers)
    {
        Play(_data);
        ServerFolder.NoteOwn(_data, served);
        using var server = isOpen ? OpenWorld() : null;
        var folder = Assert.Single(ServerFolder.For(PlayCommand.ReadAddress(address), _data));
        Assert.Equal(isServers, folder.StartsWith(Path.Combine(_data, "servers")));
    }

    [Fact]
    public void WhoHasTwoCitiesInHisWorldMayChoose()
    {
        var address = PlayCommand.ReadAddress("example.org");
        var newer = Assert.Single(ServerFolder.For(address, _data));
        ServerFolder.NoteOwn(_data, "example.org:8443");
        using var server = OpenWorld();
        Assert.Equal([_data], ServerFolder.For(address, _data));
        Play(newer);
        Assert.Equal([newer], ServerFolder.For(address, _data));
        Play(_data);
        Assert.Equal([_data, newer], ServerFolder.For(address, _data));
    }

    private FileStream OpenWorld() => new(Path.Combine(_data, "world.db-lock"), FileMode.Create, FileAccess.Write, FileShare.None);

    private static void Play(string folder) => new Device(folder).Credentials.Save();

    private string Take(string file)
    {
        using var certificate = ServerCertificate.Take(file, _data);
        return certificate.Thumbprint;
    }
}

using System.Runtime.InteropServices;
using System.Text;

namespace Velmora.Engine;

/// <summary>
/// The machine that the game runs on. A window gives the real one; without a window each part can be replaced, so that
/// the whole game runs in its own time and gives the same result twice.
/// </summary>
public class Device(string dataFolder)
{
    private const string CredentialsFile = "credentials.json";

    /// <summary>Everything that the game keeps lies in this folder.</summary>
    public string DataFolder { get; } = Directory.CreateDirectory(dataFolder).FullName;

    public TimeProvider Clock { get; init; } = TimeProvider.System;

    public Random Chance { get; init; } = new();

    /// <summary>The player's language as two letters, such as "en".</summary>
    public string Language { get; init; } = "en";

    public SoundOutput Sound { get; init; } = new();

    public KeptValues Preferences { get; } = new(Path.Combine(dataFolder, "preferences.json"));

    /// <summary>What proves who the player is. Nobody else on this machine can read it.</summary>
    public KeptValues Credentials { get; } = new(Path.Combine(dataFolder, CredentialsFile), isSecret: true);

    public string AppVersion { get; } = typeof(Device).Assembly.GetName().Version!.ToString(fieldCount: 3);

    public string OperatingSystem { get; } = RuntimeInformation.OSDescription;

    /// <summary>The same at every start, and different on every machine.</summary>
    public string Id => field ??= KeptId();

    public virtual string Clipboard { get; set; } = "";

    /// <summary>Whether somebody has played with this data folder.</summary>
    public static bool HasKeyIn(string dataFolder) => File.Exists(Path.Combine(dataFolder, CredentialsFile));

    /// <summary>Hands something to other programs: on a desktop through the clipboard.</summary>
    public void Share(string text) => Clipboard = text;

    /// <summary>Whether the system shows what a program tells its user who looks elsewhere.</summary>
    public virtual bool CanNotify => true;

    /// <summary>Tells the player something later, unless it is forgotten by then.</summary>
    public virtual void NotifyLater(TimeSpan wait, string text) =>
        Log.Info($"[Device] Would tell in {wait.TotalSeconds} seconds: {text}");

    public virtual void ForgetNotifications() { }

    /// <summary>Shows a page in the player's browser. Anything but a page is refused.</summary>
    public void Open(Uri address)
    {
        if (!address.IsAbsoluteUri || (address.Scheme != Uri.UriSchemeHttp && address.Scheme != Uri.UriSchemeHttps))
        {
            Log.Warning($"[Device] {address} is not a web page, so it wasn't opened.");
            return;
        }

        Browse(address);
    }

    internal void Save()
    {
        Preferences.Save();
        Credentials.Save();
    }

    protected virtual void Browse(Uri address) => Log.Info($"[Device] Would open {address}");

    private string KeptId()
    {
        // It outlives the preferences, which the player can reset.
        var file = Path.Combine(DataFolder, "device-id");
        if (SafeFile.Read(file) is { Length: > 0 } known)
        {
            return known;
        }

        var bytes = new byte[16];
        Chance.NextBytes(bytes);
        var id = Convert.ToHexStringLower(bytes);
        SafeFile.Write(file, Encoding.ASCII.GetBytes(id));
        return id;
    }
}

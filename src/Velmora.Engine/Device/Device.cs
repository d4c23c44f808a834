namespace Velmora.Engine;

/// <summary>
/// The machine that the game runs on. A window gives the real one; without a window each part can be replaced, so that
/// the whole game runs in its own time and gives the same result twice.
/// </summary>
public class Device(string dataFolder)
{
    /// <summary>Everything that the game keeps lies in this folder.</summary>
    public string DataFolder { get; } = Directory.CreateDirectory(dataFolder).FullName;

    public TimeProvider Clock { get; init; } = TimeProvider.System;

    public Random Chance { get; init; } = new();

    /// <summary>The player's language as two letters, such as "en".</summary>
    public string Language { get; init; } = "en";

    public SoundOutput Sound { get; init; } = new();

    public Preferences Preferences => field ??= new Preferences(Path.Combine(DataFolder, "preferences.json"));

    public virtual string Clipboard { get; set; } = "";

    /// <summary>Shows a page in the player's browser.</summary>
    public virtual void Open(Uri address) => Log.Info($"[Device] Would open {address}");
}

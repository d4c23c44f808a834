using System.Text.Json;

namespace Velmora;

/// <summary>The small file of settings that outlives a deletion of all preferences.</summary>
public static partial class SharedData
{
    private const string STATE = "logs_record_state";
    private const string ID = "logs_record_id";

    /// <summary>Whether the session's log is recorded.</summary>
    public static bool logsRecordState;

    /// <summary>The number of the present log file. It goes up after each upload.</summary>
    public static int logsRecordId;

    private static string ConfigsPath => Path.Combine(Game.Device.DataFolder, "VelmoraConfigs.json");

    public static void LoadPersistentConfigs()
    {
        var configs = ReadConfigs();
        (logsRecordState, logsRecordId) = (configs[STATE], configs[ID]);
        if (!File.Exists(ConfigsPath))
        {
            SavePersistentConfigs();
        }
    }

    public static void SavePersistentConfigs() => SafeFile.Write(
        ConfigsPath,
        JsonSerializer.SerializeToUtf8Bytes(new Dictionary<string, object> { [STATE] = logsRecordState, [ID] = logsRecordId }));

    /// <summary>A missing or damaged file reads as the defaults.</summary>
    private static JSONNode ReadConfigs()
    {
        try
        {
            return SafeFile.Read(ConfigsPath) is { } configs ? JSONNode.Parse(configs) : default;
        }
        catch (JsonException)
        {
            Log.Warning("[SharedData] VelmoraConfigs.json is damaged, so the defaults are used.");
            return default;
        }
    }
}

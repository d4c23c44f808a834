using System.Text.Json;

namespace Velmora;

/// <summary>The small file of settings that outlives a deletion of all preferences.</summary>
public static partial class SharedData
{
    private const string STATE = "logs_record_state";
    private const string ID = "logs_record_id";
    private const string LOGS_ADDRESS = "logs_address";
    private const string SUPPORT_ADDRESS = "support_address";
    private const string REVIEW_ADDRESS = "review_address";
    private const string SOCIAL_ADDRESS = "social_address";

    /// <summary>Whether the session's log is recorded.</summary>
    public static bool logsRecordState;

    /// <summary>The number of the present log file. It goes up after each upload.</summary>
    public static int logsRecordId;

    // Web addresses that whoever hands out the game can fill in. Empty ones lead nowhere.
    public static string logsAddress = "";
    public static string supportAddress = "";
    public static string reviewAddress = "";
    public static string socialAddress = "";

    private static string ConfigsPath => Path.Combine(Game.Device.DataFolder, "VelmoraConfigs.json");

    public static void LoadPersistentConfigs()
    {
        var configs = ReadConfigs();
        (logsRecordState, logsRecordId) = (configs[STATE], configs[ID]);
        (logsAddress, supportAddress, reviewAddress, socialAddress) =
            (configs[LOGS_ADDRESS], configs[SUPPORT_ADDRESS], configs[REVIEW_ADDRESS], configs[SOCIAL_ADDRESS]);
        if (!File.Exists(ConfigsPath))
        {
            SavePersistentConfigs();
        }
    }

    public static void SavePersistentConfigs() => SafeFile.Write(
        ConfigsPath,
        JsonSerializer.SerializeToUtf8Bytes(new Dictionary<string, object>
        {
            [STATE] = logsRecordState,
            [ID] = logsRecordId,
            [LOGS_ADDRESS] = logsAddress,
            [SUPPORT_ADDRESS] = supportAddress,
            [REVIEW_ADDRESS] = reviewAddress,
            [SOCIAL_ADDRESS] = socialAddress,
        }));

    /// <summary>In the player's browser, if there is one.</summary>
    public static void OpenAddress(string p_address)
    {
        if (Uri.TryCreate(p_address, UriKind.Absolute, out var address))
        {
            Game.Device.Open(address);
        }
    }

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

using System.Globalization;
using System.Text;

namespace Velmora.Utility;

/// <summary>
/// Copies the log into a file of its own, for those who help the player. It is off until a hidden switch in the settings
/// turns it on; then the button for help sends the file, encrypted, to the address that VelmoraConfigs.json names.
/// </summary>
public sealed class LogsRecorder : Node
{
    private const string FILE_NAME = "vlmLogs.txt";
    private const string BANNER = "<<<<<     VELMORA - Session Logs     >>>>>\n\n";

    private readonly Lock writing = new();

    public static LogsRecorder Instance { get; private set; } = null!;

    private static string LogFile => Path.Combine(Game.Device.DataFolder, $"{SharedData.logsRecordId}_{FILE_NAME}");

    public void StartRecorder()
    {
        if (SharedData.logsRecordState)
        {
            Log.Written += LogMessageHandle;
        }
    }

    /// <summary>The next lines go into a new file once this one has arrived.</summary>
    public void SendSessionLogs()
    {
        if (!File.Exists(LogFile))
        {
            Tell("There is not logs file to send.");
        }
        else if (SharedData.logsAddress.Length == 0)
        {
            Tell($"{FILE_NAME}: {LocalizationManager.GetKeyValue("logs_without_address")}");
        }
        else
        {
            Run(C_Send());
        }
    }

    protected override void OnCreated() => Instance = this;

    protected override void OnDestroyed() => Log.Written -= LogMessageHandle;

    private static void Tell(string p_text) => MasterCanvasManager.Instance.floatingTextTwo.ShowFloatingText(p_text);

    private static async Routine C_Send()
    {
        Tell("-----     LOGS SENDING     -----");
        var name = $"{SharedData.userId}_{SharedData.username}_{SharedData.logsRecordId}_{FILE_NAME}";
        var sending = RestClient.Upload($"{SharedData.logsAddress.TrimEnd('/')}/{Uri.EscapeDataString(name)}", LogFile);
        await Wait.Until(() => sending.IsCompleted);
        if (sending.Result is { } problem)
        {
            Tell(problem);
            return;
        }

        SharedData.logsRecordId++;
        SharedData.SavePersistentConfigs();
        Tell("-----     LOGS UPLOADED     -----");
    }

    /// <summary>Lines come from any thread.</summary>
    private void LogMessageHandle(LogLevel p_level, string p_message)
    {
        var time = Game.Device.Clock.GetUtcNow().UtcDateTime.ToString(CultureInfo.InvariantCulture);
        var trace = p_level is LogLevel.Info ? "" : $"STACK TRACE:\n{Environment.StackTrace}\n";
        lock (writing)
        {
            try
            {
                var file = LogFile;
                File.AppendAllText(file, $"{(File.Exists(file) ? "" : BANNER)}{time} | {p_message}\n{trace}", Encoding.UTF8);
            }
            catch (IOException)
            {
                // A full disk is no reason to stop the game, and there is nowhere to write that.
            }
        }
    }
}

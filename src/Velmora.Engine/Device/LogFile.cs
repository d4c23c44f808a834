using System.Text;

namespace Velmora.Engine;

/// <summary>Keeps the log of this start and of the one before, and shows on the console what matters.</summary>
public sealed class LogFile : IDisposable
{
    private readonly Lock _lock = new();
    private readonly FileStream _file;
    private readonly LogLevel _shown;

    /// <param name="folder">Where the file lies.</param>
    /// <param name="name">Of the file.</param>
    /// <param name="shown">From which level on the console shows lines, too.</param>
    public LogFile(string folder, string name, LogLevel shown)
    {
        _shown = shown;
        SafeFile.CreateFolder(folder);
        var place = Path.Combine(folder, $"{name}.log");
        KeepOld(place, Path.Combine(folder, $"{name}.before.log"));

        // Another game that starts by mistake may move it away.
        var shared = FileShare.ReadWrite | FileShare.Delete;
        _file = new FileStream(place, FileMode.Create, FileAccess.Write, shared, bufferSize: 0);
        Log.Written += Write;
        AppDomain.CurrentDomain.UnhandledException += WriteEnd;
    }

    public void Dispose()
    {
        Log.Written -= Write;
        AppDomain.CurrentDomain.UnhandledException -= WriteEnd;
        _file.Dispose();
    }

    private static void KeepOld(string place, string old)
    {
        try
        {
            File.Move(place, old, overwrite: true);
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            // There is none, or another game still writes it: that is no reason not to start.
        }
    }

    private void WriteEnd(object sender, UnhandledExceptionEventArgs end) =>
        Keep($"The game has ended: {end.ExceptionObject}");

    private void Write(LogLevel level, string line)
    {
        lock (_lock)
        {
            var dated = $"{TimeProvider.System.GetLocalNow():yyyy-MM-dd HH:mm:ss.fff} {level,-7} {line}";
            Keep(dated);
            if (level >= _shown)
            {
                Console.Error.WriteLine(dated);
            }
        }
    }

    private void Keep(string line)
    {
        try
        {
            _file.Write(Encoding.UTF8.GetBytes(line + Environment.NewLine));
        }
        catch (IOException)
        {
            // A full disk is no reason to stop, and there is nowhere to write that.
        }
    }
}

namespace Velmora.Engine;

/// <summary>Keeps the log of this start and of the one before, and shows on the console what went wrong.</summary>
public sealed class LogFile : IDisposable
{
    private readonly Lock _lock = new();
    private readonly StreamWriter _file;
    private readonly LogLevel _shown;

    /// <param name="folder">Where the file lies.</param>
    /// <param name="isVerbose">Whether the console shows every line.</param>
    public LogFile(string folder, bool isVerbose)
    {
        _shown = isVerbose ? LogLevel.Info : LogLevel.Error;
        Place = Path.Combine(Directory.CreateDirectory(folder).FullName, "velmora.log");
        if (File.Exists(Place))
        {
            File.Move(Place, Path.Combine(folder, "velmora.before.log"), overwrite: true);
        }

        _file = new StreamWriter(Place) { AutoFlush = true };
        Log.Written += Write;
    }

    public string Place { get; }

    public void Dispose()
    {
        Log.Written -= Write;
        _file.Dispose();
    }

    private void Write(LogLevel level, string line)
    {
        lock (_lock)
        {
            _file.WriteLine($"{TimeProvider.System.GetLocalNow():yyyy-MM-dd HH:mm:ss.fff} {level,-7} {line}");
            if (level >= _shown)
            {
                Console.Error.WriteLine(line);
            }
        }
    }
}

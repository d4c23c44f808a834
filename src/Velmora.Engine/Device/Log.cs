namespace Velmora.Engine;

public enum LogLevel
{
    Info,
    Warning,
    Error,
}

/// <summary>What the game tells those who look after it. Lines begin with who speaks: "[Preferences] ...".</summary>
public static class Log
{
    /// <summary>Whoever keeps or shows the lines.</summary>
    public static event Action<LogLevel, string>? Written;

    public static void Info(string line) => Written?.Invoke(LogLevel.Info, line);

    public static void Warning(string line) => Written?.Invoke(LogLevel.Warning, line);

    public static void Error(string line) => Written?.Invoke(LogLevel.Error, line);
}

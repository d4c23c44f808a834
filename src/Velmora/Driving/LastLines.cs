using Velmora.Engine;

namespace Velmora.Driving;

/// <summary>What game and server have logged last. Often it says why a step failed.</summary>
internal sealed class LastLines : IDisposable
{
    private const int Most = 10;

    /// <summary>Of a message one needs the beginning. Of a fault one needs everything.</summary>
    private const int LengthOfInfo = 160;

    private readonly Queue<string> _lines = [];

    public LastLines() => Log.Written += Keep;

    public void Dispose() => Log.Written -= Keep;

    public override string ToString()
    {
        lock (_lines)
        {
            return string.Join('\n', _lines.Prepend("The last lines of the log:"));
        }
    }

    private void Keep(LogLevel level, string line)
    {
        lock (_lines)
        {
            _lines.Enqueue(level == LogLevel.Info && line.Length > LengthOfInfo ? $"{line[..LengthOfInfo]}..." : line);
            if (_lines.Count > Most)
            {
                _lines.Dequeue();
            }
        }
    }
}

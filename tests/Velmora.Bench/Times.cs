using System.Diagnostics;

namespace Velmora.Bench;

/// <summary>How long something takes that is done again and again, and how much memory it asks for.</summary>
internal sealed class Times
{
    private readonly List<double> _times = new(capacity: 100_000);
    private long _bytes;

    /// <summary>In milliseconds.</summary>
    public double Median => _times.Order().ElementAt(_times.Count / 2);

    /// <summary>Allocated each time by this thread.</summary>
    public double Bytes => (double)_bytes / _times.Count;

    public void Add(bool counts, Action action)
    {
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        var start = Stopwatch.GetTimestamp();
        action();
        if (counts)
        {
            _times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            _bytes += GC.GetAllocatedBytesForCurrentThread() - bytes;
        }
    }
}

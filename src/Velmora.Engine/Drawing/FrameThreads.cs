using System.Runtime.ExceptionServices;

namespace Velmora.Engine;

/// <summary>
/// Threads that only help to paint frames. Those of the thread pool wake each other one by one, and may be busy: half a frame
/// would be over.
/// </summary>
internal static class FrameThreads
{
    private static readonly SemaphoreSlim Calls = new(0);
    private static volatile Work? _latest;

    public static int Count { get; } = Math.Clamp(Environment.ProcessorCount, 1, 8);

    static FrameThreads()
    {
        for (var i = 1; i < Count; i++)
        {
            new Thread(Help) { Name = "Frame", IsBackground = true }.Start();
        }
    }

    /// <summary>Does all pieces, on this thread and the others. Ends when the last one is done.</summary>
    public static void Do(int pieces, Action<int> doPiece)
    {
        var work = _latest = new Work(pieces, doPiece);
        for (var i = 1; i < Math.Min(pieces, Count); i++)
        {
            Calls.Release();
        }

        work.Join();
        work.Finish();
    }

    private static void Help()
    {
        while (true)
        {
            Calls.Wait();
            _latest!.Join();
        }
    }

    private sealed class Work(int pieces, Action<int> doPiece)
    {
        private readonly ManualResetEventSlim _isDone = new();
        private int _begun;
        private int _done;
        private ExceptionDispatchInfo? _fault;

        /// <summary>Whoever comes late finds nothing left.</summary>
        public void Join()
        {
            while (Interlocked.Increment(ref _begun) is var piece && piece <= pieces)
            {
                try
                {
                    doPiece(piece - 1);
                }
                catch (Exception fault)
                {
                    _fault = ExceptionDispatchInfo.Capture(fault);
                }

                if (Interlocked.Increment(ref _done) == pieces)
                {
                    _isDone.Set();
                }
            }
        }

        public void Finish()
        {
            _isDone.Wait();
            _fault?.Throw();
        }
    }
}

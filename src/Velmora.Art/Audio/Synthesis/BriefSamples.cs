using System.Runtime.InteropServices;

namespace Velmora.Art.Audio.Synthesis;

/// <summary>
/// Samples that are needed only while a sound is made, silent at first. A song takes up to 100 MB of them, which the garbage
/// collector would keep for many minutes: so they lie outside of what it sees.
/// </summary>
internal sealed unsafe class BriefSamples(int length) : IDisposable
{
    private float* _first = (float*)NativeMemory.AllocZeroed((nuint)length, sizeof(float));

    public Span<float> All => new(_first, _first is null ? 0 : length);

    public void Dispose()
    {
        NativeMemory.Free(_first);
        _first = null;
    }
}

namespace Velmora.Engine;

/// <summary>A finished sound: 16 bit stereo at 44.1 kHz, left and right in turn.</summary>
public sealed record Sound(string Name, short[] Samples)
{
    public const int Channels = 2;
    public const int SamplesPerSecond = 44_100;

    public double Seconds => (double)Samples.Length / Channels / SamplesPerSecond;
}

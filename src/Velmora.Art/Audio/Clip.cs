using Velmora.Art.Audio.Synthesis;

namespace Velmora.Art.Audio;

/// <summary>A finished sound: 16 bit stereo at 44.1 kHz, left and right in turn.</summary>
public sealed record Clip(short[] Pcm, bool Loop)
{
    private const int Rate = Voice.Rate;

    public double Seconds => Pcm.Length / 2.0 / Rate;

    public static Clip From(Mix mix, double loudness)
    {
        var pcm = new short[Master.Finish(mix, loudness) * 2];
        Span<float> left = mix.Left, right = mix.Right;
        for (int i = 0; i < pcm.Length; i += 2)
        {
            pcm[i] = ToShort(left[i / 2]);
            pcm[i + 1] = ToShort(right[i / 2]);
        }

        return new Clip(pcm, mix.Loop);
    }

    /// <summary>Added to 1.5 * 2^23, a number leaves its nearest whole in the low bits.</summary>
    private static short ToShort(float sample) => (short)BitConverter.SingleToInt32Bits(sample * 32767 + 12582912f);
}

using System.Runtime.InteropServices;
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
        for (int i = 0; i < pcm.Length; i += 2)
        {
            pcm[i] = Whole(mix.L[i / 2]);
            pcm[i + 1] = Whole(mix.R[i / 2]);
        }

        return new Clip(pcm, mix.Loop);
    }

    /// <summary>The same as a .wav file.</summary>
    public byte[] Wav()
    {
        var file = new MemoryStream(44 + Pcm.Length * 2);
        var w = new BinaryWriter(file);
        w.Write("RIFF"u8);
        w.Write(36 + Pcm.Length * 2);
        w.Write("WAVEfmt "u8);
        w.Write(16);
        w.Write((short)1);
        w.Write((short)2);
        w.Write(Rate);
        w.Write(Rate * 4);
        w.Write((short)4);
        w.Write((short)16);
        w.Write("data"u8);
        w.Write(Pcm.Length * 2);
        w.Write(MemoryMarshal.AsBytes<short>(Pcm));
        return file.ToArray();
    }

    /// <summary>Added to 1.5 * 2^23, a number leaves its nearest whole in the low bits.</summary>
    private static short Whole(float sample) => (short)BitConverter.SingleToInt32Bits(sample * 32767 + 12582912f);
}

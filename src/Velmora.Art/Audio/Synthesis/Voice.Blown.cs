using System.Numerics;
using System.Runtime.CompilerServices;

namespace Velmora.Art.Audio.Synthesis;

/// <summary>Wind and strings. One turn of the wave is worked out, then read as often as the pitch says.</summary>
public sealed partial class Voice
{
    private const int TurnBits = 10;
    private const int TurnLength = 1 << TurnBits;

    /// <summary>
    /// Anything blown or bowed, from its overtones: colour says how strong each region in Hz is, bright (0 to 1) how
    /// many overtones join in, players how many play it, each a little out of tune with the others.
    /// </summary>
    [MethodImpl(Hot)]
    public static Voice Blown(double seconds, Curve hz, Curve bright, Func<double, double> colour, int players = 1)
    {
        const int Run = 32;
        var voice = new Voice(seconds);
        var wave = OneTurn(hz.To, colour);
        for (int player = 0; player < players; player++)
        {
            if (player == 1)
            {
                // The others stand further back, or they would cancel out.
                foreach (ref var place in wave.AsSpan())
                {
                    place *= 0.55f;
                }
            }

            Walker pitch = hz.Start(Run), brightness = bright.Start(Run);
            double tuned = Turn * (1 + (player + 1) / 2 * (player % 2 == 0 ? 0.0021 : -0.0026));
            uint phase = (uint)player * 1300000000;
            float next = (float)brightness.Next();
            for (int i = 0; i < voice._length; i += Run)
            {
                float now = next;
                next = (float)brightness.Next();
                var run = voice.Samples[i..Math.Min(voice._length, i + Run)];
                Read(wave, run, ref phase, (uint)(pitch.Next() * tuned), now, (next - now) / Run);
            }
        }

        return voice;
    }

    /// <summary>X is the soft sound, Y the full one. The first sample stands at the end again.</summary>
    private static Vector2[] OneTurn(double hz, Func<double, double> colour)
    {
        const double Forever = 1e6;
        const double Lowest = (double)Rate / TurnLength;
        Voice soft = new((double)TurnLength / Rate), full = new((double)TurnLength / Rate);
        for (int n = 1; n < 40 && n * hz < 12000; n++)
        {
            double strength = colour(n * hz);
            if (n < 9)
            {
                soft.AddMode(Lowest * n, strength / (n * n * n), Forever);
            }

            full.AddMode(Lowest * n, strength / n, Forever);
        }

        var wave = new Vector2[TurnLength + 1];
        for (int i = 0; i < wave.Length; i++)
        {
            wave[i] = new(soft._memory[i % TurnLength], full._memory[i % TurnLength]);
        }

        soft.Free();
        full.Free();
        return wave;
    }

    [MethodImpl(Hot)]
    private static void Read(Vector2[] wave, Span<float> samples, ref uint phase, uint step, float bright, float brighter)
    {
        const int Rest = 32 - TurnBits;
        uint now = phase;
        for (int i = 0; i < samples.Length; i++, now += step, bright += brighter)
        {
            // The first bits say where in the wave, the others how far on the way to the next place.
            var place = wave[now >> Rest];
            place += (wave[(now >> Rest) + 1] - place) * ((int)(now & ((1 << Rest) - 1)) * (1f / (1 << Rest)));
            samples[i] += place.X + (place.Y - place.X) * bright;
        }

        phase = now;
    }
}

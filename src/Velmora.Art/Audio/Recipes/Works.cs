using Velmora.Art.Audio.Music;
using Velmora.Art.Audio.Synthesis;
using static Velmora.Art.Audio.Synthesis.Curve;
using static Velmora.Art.Audio.Synthesis.Voice;

namespace Velmora.Art.Audio.Recipes;

/// <summary>Building, making and training: tools first, then a note or two by the band.</summary>
internal static class Works
{
    /// <summary>A plan unrolled, a pencil behind the ear, two knocks on a plank.</summary>
    public static Mix UpgradeStart(Rng r) => new Mix(1.3)
        .Add(Noise(0.24, r).BandPass(Sweep(2100, 4600, 0.22), 1.4).Swell(0.05, 0.12), 0.4, pan: -0.3)
        .Add(Ring(0.12, 420, Timbre.Wood), 0.9, at: 0.28, send: 0.2)
        .Add(Sine(0.1, Glide(190, 110, 0.03)).Pluck(), 0.7, at: 0.28)
        .Add(Ring(0.14, 520, Timbre.Wood), 1, at: 0.42, pan: 0.2, send: 0.2)
        .Add(Sine(0.1, Glide(210, 120, 0.03)).Pluck(), 0.8, at: 0.42)
        .Notes(r, Band.Keys, "D4+A4:3", 0.1, 0.45, at: 0.44, send: 0.2)
        .Room(0.5);

    /// <summary>A fence falls, a gate swings, and the new quarter lights up.</summary>
    public static Mix ExpandEmpire(Rng r) => new Mix(3.2)
        .Scatter(r, 9, 0, 0.3, () => Ring(0.14, r.Between(260, 640), Timbre.Wood), 0.7, 0.2)
        .Add(Noise(0.5, r).LowPass(Glide(1400, 260, 0.3)).Pluck(), 0.7)
        .Add(Saw(0.55, Sweep(300, 520, 0.5)).BandPass(1500, 3).Swell(0.2, 0.2), 0.14, at: 0.25, pan: 0.4, send: 0.3)
        .Notes(r, Band.Pad, "D3+A3+F4+C5:8", 0.12, 0.4, at: 0.45, send: 0.3)
        .Notes(r, Band.Vibes, "A4 D5 F5 A5 D6:6", 0.12, 0.45, at: 0.62, pan: 0.2, send: 0.4)
        .Add(Sine(0.7, Glide(110, 55, 0.1)).Pluck(), 0.8, at: 0.6)
        .Room(1.5);

    /// <summary>A switch, and a machine that finds its pace.</summary>
    public static Mix StartProduce(Rng r)
    {
        var m = new Mix(0.95)
            .Add(Ring(0.06, 1320, Timbre.Steel), 0.6, pan: -0.3)
            .Add(Sine(0.07, Glide(260, 150, 0.02)).Pluck(), 0.8)
            .Add(Saw(0.75, Sweep(62, 148, 0.55)).LowPass(Sweep(500, 1900, 0.55), 1.4).Swell(0.12, 0.3), 0.55, at: 0.08);
        for (int i = 0; i < 6; i++)
        {
            m.Add(
                Ring(0.07, r.Near(700), Timbre.Steel),
                0.2 + i * 0.05,
                at: 0.2 + Math.Sqrt(i) * 0.24,
                pan: 0.3,
                send: 0.2);
        }

        return m.Room(0.4);
    }

    /// <summary>The bell of the ring, and the first two blows on the bag.</summary>
    public static Mix StartTraining(Rng r) => new Mix(1.5)
        .Add(Ring(1.2, 880, Timbre.Bell), 0.7, pan: -0.2, send: 0.3)
        .Add(Ring(1.1, 880, Timbre.Bell), 0.6, at: 0.17, pan: -0.2, send: 0.3)
        .Add(Punch(r), 0.9, at: 0.52, pan: 0.2, send: 0.15)
        .Add(Punch(r), 1, at: 0.74, pan: 0.35, send: 0.15)
        .Room(0.7);

    /// <summary>A stamp comes down on hot metal.</summary>
    public static Mix UpgradeHit(Rng r) => new Mix(0.8)
        .Add(Sine(0.3, Glide(170, 52, 0.06)).Drive(2).Pluck(), 0.75)
        .Add(Ring(0.5, 392, Timbre.Steel), 1, send: 0.2)
        .Add(Noise(0.35, r).HighPass(3000).Swell(0.02, 0.3), 0.22, at: 0.05, pan: 0.3, send: 0.2)
        .Room(0.5);

    /// <summary>Stronger than before, and everybody may hear it.</summary>
    public static Mix UpgradeJingle(Rng r) => new Mix(1.9)
        .Notes(r, Band.Vibes, "A4:.5 C5:.5 F5 D5:.5 A5:6", 0.15, 0.6, pan: 0.15, send: 0.3)
        .Notes(r, Band.Trumpet, "-:2.5 F5:4", 0.15, 0.4, pan: -0.2, send: 0.3)
        .Notes(r, Band.Bass, "F2 -:1.5 D2:5", 0.15, 0.7)
        .Add(Band.Ride(0, 0, 1, r), 0.2, at: 0.375, pan: 0.3)
        .Room(1);

    private static Voice Punch(Rng r) => Noise(0.12, r)
        .LowPass(Glide(1900, 300, 0.05))
        .Pluck()
        .Plus(Sine(0.16, Glide(r.Near(175), 78, 0.04)).Pluck(), 1.2);
}

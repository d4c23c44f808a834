namespace Velmora.Engine;

/// <summary>A finished sound: 16 bit stereo at 44.1 kHz, left and right in turn.</summary>
public sealed record Sound(string Name, short[] Samples);

/// <summary>Where sounds are heard. This one is silent.</summary>
public class SoundOutput
{
    /// <summary>From 0 to 1, for everything.</summary>
    public virtual double MasterVolume { get; set; } = 1;

    public virtual PlayingSound Play(Sound sound, double volume = 1, bool isLoop = false) =>
        new(sound, isLoop) { Volume = volume };
}

/// <summary>A sound while it is heard.</summary>
public class PlayingSound(Sound sound, bool isLoop)
{
    public Sound Sound { get; } = sound;

    public bool IsLoop { get; } = isLoop;

    public virtual double Volume { get; set; }

    public virtual bool HasEnded { get; protected set; }

    public virtual void Stop() => HasEnded = true;
}

namespace Velmora.Engine;

/// <summary>A finished sound: 16 bit stereo at 44.1 kHz, left and right in turn.</summary>
public sealed record Sound(string Name, short[] Samples)
{
    public const int Channels = 2;
    public const int SamplesPerSecond = 44_100;

    public double Seconds => (double)Samples.Length / Channels / SamplesPerSecond;
}

/// <summary>Where sounds are heard. This one is silent, but its sounds take their time.</summary>
public class SoundOutput
{
    private readonly List<PlayingSound> _playing = [];

    /// <summary>From 0 to 1, for everything.</summary>
    public virtual double MasterVolume { get; set; } = 1;

    public PlayingSound Play(Sound sound, double volume = 1, bool isLoop = false)
    {
        var playing = Create(sound, isLoop);
        playing.Volume = volume;
        _playing.Add(playing);
        return playing;
    }

    public void StopAll()
    {
        _playing.ForEach(sound => sound.Stop());
        _playing.Clear();
    }

    /// <summary>While the game is paused nothing is heard.</summary>
    protected internal virtual void Pause(bool isPaused) { }

    protected virtual PlayingSound Create(Sound sound, bool isLoop) => new(sound, isLoop);

    internal void Step(double seconds)
    {
        _playing.RemoveAll(sound => sound.HasEnded);
        _playing.ForEach(sound => sound.Step(seconds));
    }
}

/// <summary>A sound while it is heard.</summary>
public class PlayingSound(Sound sound, bool isLoop)
{
    private double _rest = sound.Seconds;

    public Sound Sound { get; } = sound;

    public bool IsLoop { get; } = isLoop;

    public virtual double Volume { get; set; }

    public bool HasEnded { get; private set; }

    public virtual void Stop() => HasEnded = true;

    protected internal virtual void Step(double seconds)
    {
        _rest -= seconds;
        if (_rest <= 0 && !IsLoop)
        {
            Stop();
        }
    }
}

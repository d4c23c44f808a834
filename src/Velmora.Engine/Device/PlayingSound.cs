namespace Velmora.Engine;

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

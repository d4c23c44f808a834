namespace Velmora.Engine;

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

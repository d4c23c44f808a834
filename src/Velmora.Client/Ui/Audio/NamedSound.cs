using Velmora.Art.Audio;

namespace Velmora;

/// <summary>
/// One sound of the game, which plays once at a time. The art library makes it when it is first wanted, in the
/// background, so that first time it may begin a moment late.
/// </summary>
internal sealed class NamedSound : Node
{
    private readonly RoutineHandle playHandle = new();

    private PlayingSound? source;
    private Motion? fade;
    private bool isEnding;

    public NamedSound(string p_clipName) => Name = p_clipName;

    public bool IsPlaying => playHandle.IsRunning || source is { HasEnded: false };

    /// <summary>Of its own loudness.</summary>
    public double Volume
    {
        get;
        set
        {
            field = value;
            source?.Volume = value * Distance;
        }
    }

    /// <summary>1 is near, 0 is out of hearing. It holds for whatever volume comes.</summary>
    public double Distance
    {
        get;
        set
        {
            field = value;
            Volume = Volume;
        }
    } = 1;

    public void Play(double p_volume)
    {
        Stop();
        Volume = p_volume;
        Run(C_Play(), playHandle, IfRunning.Replace);
    }

    public void Stop()
    {
        fade?.Stop();
        playHandle.Stop();
        source?.Stop();
        source = null;
        isEnding = false;
    }

    public void FadeIn(double p_seconds)
    {
        Play(p_volume: 0);
        fade = Animate(0, 1, p_seconds, volume => Volume = volume, Ease.Linear);
    }

    public void FadeOut(double p_seconds)
    {
        fade?.Stop();
        fade = Animate(Volume, 0, p_seconds, volume => Volume = volume, Ease.Linear).Then(Stop);
        isEnding = true;
    }

    /// <summary>Fades it in or out, unless it plays or is silent already.</summary>
    public void Keep(bool p_isPlaying, double p_fadeSeconds)
    {
        if (p_isPlaying && (!IsPlaying || isEnding))
        {
            FadeIn(p_fadeSeconds);
        }
        else if (!p_isPlaying && IsPlaying && !isEnding)
        {
            FadeOut(p_fadeSeconds);
        }
    }

    protected override void OnDestroyed() => source?.Stop();

    private async Routine C_Play()
    {
        var clip = Sounds.IsMade(Name) ? Sounds.Get(Name) : await Task.Run(() => Sounds.Get(Name));
        source = Stage.Device.Sound.Play(new Sound(Name, clip.Pcm), Volume * Distance, clip.Loop);
    }
}

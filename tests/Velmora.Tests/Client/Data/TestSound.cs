namespace Velmora.Tests;

/// <summary>Remembers what was played.</summary>
public sealed class TestSound : SoundOutput
{
    public List<PlayingSound> Played { get; } = [];

    /// <summary>What is heard now, and how loud.</summary>
    public string Audible => string.Join(
        ", ",
        Played.Where(sound => !sound.HasEnded).Select(sound => $"{sound.Sound.Name} {sound.Volume:0.0}").Order());

    protected override PlayingSound Create(Sound sound, bool isLoop)
    {
        Played.Add(base.Create(sound, isLoop));
        return Played[^1];
    }
}

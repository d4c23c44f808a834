namespace Utility;

/// <summary>Plays a prepared motion from its start, after a random number of whole seconds.</summary>
public sealed class RandomTimeAnimationPlay(Motion p_animationTween) : Node
{
    public required int minTime { get; init; }

    /// <summary>It always plays earlier than this.</summary>
    public required int maxTime { get; init; }

    public void PlayAnimationAtRandomTime() => After(Stage.Device.Chance.Next(minTime, maxTime), p_animationTween.Restart);
}

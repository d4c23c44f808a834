namespace Velmora.Utility;

/// <summary>Something that happens when the finger rests on it.</summary>
public sealed class LongTapTrigger : Node
{
    private readonly RoutineHandle timerHandle = new();

    public LongTapTrigger() => StopsTouches = true;

    public required Action onLongTap { get; init; }

    public double longTapSeconds { get; init; } = 1;

    protected override void OnPointerDown(Touch p_touch) => Run(C_Wait(), timerHandle, IfRunning.Replace);

    protected override void OnPointerUp(Touch p_touch) => timerHandle.Stop();

    private async Routine C_Wait()
    {
        await Wait.Seconds(longTapSeconds);
        onLongTap();
    }
}

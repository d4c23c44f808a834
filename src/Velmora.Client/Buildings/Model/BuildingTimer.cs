namespace Velmora.Data;

/// <summary>Seconds until something about a building is ready: -1 nothing goes on, 0 it is ready.</summary>
public sealed class BuildingTimer
{
    private readonly DateTimeTimer timer = new();

    public int TimeLeft
    {
        get => timer.timerValue;
        set => timer.SetTimerValue = value;
    }

    public bool IsRunning => TimeLeft > 0;

    public bool IsOver => TimeLeft == 0;

    /// <summary>Once a second. Tells whether it has just ended.</summary>
    public bool Tick() => IsRunning && timer.AccurateTimeLeft == 0;
}

namespace Velmora;

/// <summary>A countdown that stays right while the game sleeps: it remembers when it ends.</summary>
public sealed class DateTimeTimer
{
    /// <summary>The seconds left when last set, read or counted down by its owner; -1 as long as nothing was set.</summary>
    public int timerValue = -1;

    private DateTimeOffset timerFinishDateTime;

    public int SetTimerValue
    {
        set
        {
            timerValue = value;
            timerFinishDateTime = Game.Device.Clock.GetUtcNow().AddSeconds(value);
        }
    }

    public int AccurateTimeLeft => timerValue = Math.Max(0, SecondsLeft);

    /// <summary>Below 0 it tells for how long the time has been up.</summary>
    public int AccurateTimeLeftNotClamped => timerValue = SecondsLeft;

    private int SecondsLeft =>
        (int)Math.Clamp(
            Math.Round((timerFinishDateTime - Game.Device.Clock.GetUtcNow()).TotalSeconds), int.MinValue, int.MaxValue);
}

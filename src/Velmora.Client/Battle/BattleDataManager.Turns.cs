namespace Velmora.Managers;

/// <summary>Attacks on others take a turn each. A new one comes every hour.</summary>
public sealed partial class BattleDataManager
{
    public const int MAX_TURNS_AVAILABLE = 3;

    private const int UNKNOWN = -300;
    private const int TURN_SECONDS = 3600;

    /// <summary>A turn has come.</summary>
    public static readonly Signal onEnergyReachedZero = new();

    public readonly DateTimeTimer nextTurnTimer = new();

    public int pvpTurns = UNKNOWN;

    /// <param name="p_nextTurn">In seconds.</param>
    public void SetTurns(int p_pvpTurns, int p_nextTurn) => (pvpTurns, nextTurnTimer.SetTimerValue) = (p_pvpTurns, p_nextTurn);

    internal void CheckEnergyTimerPerSecond()
    {
        if (pvpTurns is UNKNOWN or >= MAX_TURNS_AVAILABLE || nextTurnTimer.AccurateTimeLeft > 0)
        {
            return;
        }

        pvpTurns++;
        nextTurnTimer.SetTimerValue = pvpTurns == MAX_TURNS_AVAILABLE ? 0 : TURN_SECONDS;
        if (pvpTurns is 1 or MAX_TURNS_AVAILABLE)
        {
            NotificationManager.EnableExclamationMark(nameof(E_NotificationZoneType.pvp_turns), "");
        }

        onEnergyReachedZero.Raise();
    }
}

namespace Velmora.Managers;

/// <summary>Attacks on others take a turn each. A new one comes every hour.</summary>
public sealed partial class BattleDataManager
{
    public const int MAX_TURNS_AVAILABLE = 3;

    private const string KNOWN_TURNS = "known_pvp_turns";
    private const int UNKNOWN = -300;
    private const int TURN_SECONDS = 3600;

    /// <summary>A turn has come.</summary>
    public static readonly Signal onEnergyReachedZero = new();

    public readonly DateTimeTimer nextTurnTimer = new();

    public int pvpTurns = UNKNOWN;

    /// <summary>The first turn after none and the last of all are worth a badge, also if they came while the player was away.</summary>
    /// <param name="p_pvpTurns">How many there are.</param>
    /// <param name="p_nextTurn">In seconds.</param>
    public void SetTurns(int p_pvpTurns, int p_nextTurn)
    {
        (pvpTurns, nextTurnTimer.SetTimerValue) = (p_pvpTurns, p_nextTurn);
        var known = Game.Device.Preferences.Get(KNOWN_TURNS, p_pvpTurns);
        Game.Device.Preferences.Set(KNOWN_TURNS, p_pvpTurns);
        if (p_pvpTurns > known && (known == 0 || p_pvpTurns == MAX_TURNS_AVAILABLE))
        {
            NotificationManager.EnableExclamationMark(nameof(E_NotificationZoneType.pvp_turns), "");
        }
    }

    internal void CheckEnergyTimerPerSecond()
    {
        if (pvpTurns is UNKNOWN or >= MAX_TURNS_AVAILABLE || nextTurnTimer.AccurateTimeLeft > 0)
        {
            return;
        }

        SetTurns(pvpTurns + 1, pvpTurns + 1 == MAX_TURNS_AVAILABLE ? 0 : TURN_SECONDS);
        onEnergyReachedZero.Raise();
    }
}

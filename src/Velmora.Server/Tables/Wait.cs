namespace Velmora.Server.Tables;

/// <summary>What simply takes its time, by its name in the table.</summary>
public enum Wait
{
    FlightPerCell, DepotAppears, JobBox, BoxSkip, GoldenMachine, FreeWheel, BonusWheel, FreeHigherLower, FreeChips, CasinoStock,
    ShieldPause, ClanAnswers, ClanElder, ClanCoLeader, ClanLeaderSleeps,
}

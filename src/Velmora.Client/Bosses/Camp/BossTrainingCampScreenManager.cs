namespace Velmora.Managers;

/// <summary>Where bosses are trained.</summary>
public sealed class BossTrainingCampScreenManager() : BenchScreenManager(() => SharedData.bossTrainingCamp, new BossCoinsCounter());

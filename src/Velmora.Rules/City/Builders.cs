namespace Velmora;

/// <summary>
/// Who builds: one builder always, one more from a VIP level on, and one while a contract runs. He takes a job that he can
/// finish in time.
/// </summary>
public static class Builders
{
    /// <summary>How many there are without a contract.</summary>
    public static int Permanent(int p_vipLevel) => E_BenefitType.unlocks_second_builder.IsFor(p_vipLevel) ? 2 : 1;

    /// <summary>Whether each job has a builder. The contract's has one of those that end before it, whichever it is.</summary>
    /// <param name="p_vipLevel">The player's.</param>
    /// <param name="p_contractLeft">In seconds; 0 or less without a contract.</param>
    /// <param name="p_jobs">The seconds that each job still takes.</param>
    public static bool AreEnough(int p_vipLevel, double p_contractLeft, IReadOnlyCollection<double> p_jobs) =>
        p_jobs.Count <= Permanent(p_vipLevel) + (p_contractLeft > 0 && p_jobs.Any(left => left <= p_contractLeft) ? 1 : 0);
}

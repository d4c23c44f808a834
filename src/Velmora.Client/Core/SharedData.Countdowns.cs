namespace Velmora;

/// <summary>What runs out: the gold sale, the shield, the waits for free things.</summary>
public static partial class SharedData
{
    public static DateTimeTimer goldMachineCountdownTimer => session.goldMachineCountdownTimer;

    public static DateTimeTimer saleStartTimeSeconds => session.saleStartTimeSeconds;

    public static DateTimeTimer saleEndTimeSeconds => session.saleEndTimeSeconds;

    public static DateTimeTimer nextBossRecruitTimer => session.nextBossRecruitTimer;

    /// <summary>Only now and then a resting chest can be had at once, wherever it stands.</summary>
    public static DateTimeTimer boxSkipTimer => session.boxSkipTimer;

    /// <summary>Until the helicopter is there, as known at the log-in. The crimes' map knows better, once it was open.</summary>
    public static DateTimeTimer helicopterTimer => session.helicopterTimer;

    /// <summary>The key of the sale's title.</summary>
    public static ref string saleLocalizationKey => ref session.saleLocalizationKey;

    /// <summary>How much more gold the sale gives, in percent.</summary>
    public static ref int saleRatePercentage => ref session.saleRatePercentage;

    public static ref int shieldTimeBuyed => ref session.shieldTimeBuyed;

    public static ref int shieldCooldownValue => ref session.shieldCooldownValue;

    public static bool IsGoldMachineBlocked => goldMachineCountdownTimer.AccurateTimeLeft > 0;

    public static bool IsSaleUpcoming => saleStartTimeSeconds.AccurateTimeLeft > 0;

    public static bool IsSaleActive => !IsSaleUpcoming && saleEndTimeSeconds.AccurateTimeLeft > 0;

    /// <summary>By what gold amounts are multiplied during the sale.</summary>
    public static double saleRateModifier => IsSaleActive ? 1 + saleRatePercentage / 100.0 : 1;

    /// <summary>Nobody can attack the player for so many seconds.</summary>
    public static int ShieldTimeLeft
    {
        get => session.shieldTimer.AccurateTimeLeft;
        set => session.shieldTimer.SetTimerValue = value;
    }
}

namespace Velmora;

/// <summary>What runs out: the gold sale, the shield, the waits for free things.</summary>
public static partial class SharedData
{
    public static readonly DateTimeTimer goldMachineCountdownTimer = new();
    public static readonly DateTimeTimer saleStartTimeSeconds = new();
    public static readonly DateTimeTimer saleEndTimeSeconds = new();
    public static readonly DateTimeTimer nextBossRecruitTimer = new();

    /// <summary>The key of the sale's title.</summary>
    public static string saleLocalizationKey = "";

    /// <summary>How much more gold the sale gives, in percent.</summary>
    public static int saleRatePercentage;

    public static int shieldTimeBuyed;
    public static int shieldCooldownValue;

    public static bool IsGoldMachineBlocked => goldMachineCountdownTimer.AccurateTimeLeft > 0;

    public static bool IsSaleUpcoming => saleStartTimeSeconds.AccurateTimeLeft > 0;

    public static bool IsSaleActive => !IsSaleUpcoming && saleEndTimeSeconds.AccurateTimeLeft > 0;

    /// <summary>By what gold amounts are multiplied during the sale.</summary>
    public static double saleRateModifier => IsSaleActive ? 1 + saleRatePercentage / 100.0 : 1;

    /// <summary>Nobody can attack the player for so many seconds. It counts itself down.</summary>
    public static int ShieldTimeLeft { get; set; }

    internal static void CountShieldDown() => ShieldTimeLeft = Math.Max(0, ShieldTimeLeft - 1);
}

using System.Globalization;

namespace Utility;

/// <summary>From which value on a number is cut to thousands, as in 1.9K. From a million on it is 1.2M in any case.</summary>
public enum E_ValueTrimType { None, Over1k, Over10k, Over100k, Over1M }

/// <summary>How numbers and times are written everywhere.</summary>
public static class Notation
{
    private const int MINUTE = 60;
    private const int HOUR = 60 * MINUTE;
    private const int DAY = 24 * HOUR;

    private static readonly NumberFormatInfo spaces = new() { NumberGroupSeparator = " " };

    public static string SpacedNumber(long p_value) => p_value.ToString("#,0", spaces);

    public static string TrimNumber(int p_value, E_ValueTrimType p_trimType)
    {
        var trimmedFrom = p_trimType switch
        {
            E_ValueTrimType.Over1k => 1_000,
            E_ValueTrimType.Over10k => 10_000,
            E_ValueTrimType.Over100k => 100_000,
            E_ValueTrimType.Over1M => 1_000_000,
            _ => int.MaxValue,
        };
        return p_value < trimmedFrom
            ? SpacedNumber(p_value)
            : p_value >= 1_000_000 ? Cut(p_value, 1_000_000) + "M" : Cut(p_value, 1_000) + "K";
    }

    /// <summary>One unit: 2d, 5h, 12m or 30s.</summary>
    public static string SingleShortDate(int p_seconds) => p_seconds switch
    {
        >= DAY => $"{p_seconds / DAY}{Text("d")}",
        >= HOUR => $"{Math.Round(p_seconds / (double)HOUR)}{Text("h")}",
        >= MINUTE => $"{p_seconds / MINUTE}{Text("m")}",
        _ => $"{p_seconds}{Text("s")}",
    };

    /// <summary>One unit in words: 2 days, 1 hour, 30 seconds.</summary>
    public static string SingleLongDate(int p_seconds) => p_seconds switch
    {
        >= DAY => Days(p_seconds / DAY),
        >= HOUR => Hours(p_seconds / HOUR),
        >= MINUTE => Minutes(p_seconds / MINUTE),
        _ => LocalizationManager.Count(p_seconds, "second", "seconds"),
    };

    /// <summary>Two units: 2d 5h, 5h 12m, 12m 30s or 30s. Nothing left shows as nothing.</summary>
    public static string ShortDate(int p_seconds) => p_seconds switch
    {
        > DAY => $"{p_seconds / DAY}{Text("d")} {p_seconds % DAY / HOUR}{Text("h")}",
        > HOUR => $"{p_seconds / HOUR}{Text("h")} {p_seconds % HOUR / MINUTE}{Text("m")}",
        > MINUTE => $"{p_seconds / MINUTE}{Text("m")} {p_seconds % MINUTE}{Text("s")}",
        > 0 => $"{p_seconds}{Text("s")}",
        _ => " ",
    };

    /// <summary>How long something takes, in up to two units: 2d, 1h 30m, 45s.</summary>
    public static string Duration(int p_seconds)
    {
        var (unit, part) = p_seconds switch
        {
            >= DAY => (DAY, HOUR),
            >= HOUR => (HOUR, MINUTE),
            _ => (MINUTE, 1),
        };
        var rest = p_seconds % unit;
        return string.Join(' ', new[] { p_seconds - rest, rest - rest % part }.Where(seconds => seconds > 0).Select(SingleShortDate));
    }

    public static string MinutesLongDate(int p_minutes) => p_minutes switch
    {
        >= DAY / MINUTE => Days(p_minutes * MINUTE / DAY),
        >= HOUR / MINUTE => Hours(p_minutes * MINUTE / HOUR),
        _ => Minutes(p_minutes),
    };

    public static string HoursShortDate(int p_hours) =>
        p_hours < 24 ? $"{p_hours}{Text("h")}" : $"{p_hours / 24}{Text("d")}";

    public static string HoursLongDate(int p_hours) => p_hours < 24 ? Hours(p_hours) : Days(p_hours / 24);

    /// <summary>What an upgrade makes of a value: the increase in white or, where it doesn't grow, the new value.</summary>
    public static string UpgradeInfoValue(int p_currentLevelValue, int p_nextLevelValue) =>
        SpacedNumber(p_currentLevelValue) + (p_currentLevelValue < p_nextLevelValue
            ? $" <color=white>+ {SpacedNumber(p_nextLevelValue - p_currentLevelValue)}"
            : $" <sprite=0><color=white> {SpacedNumber(p_nextLevelValue)}");

    /// <summary>One decimal, cut and not rounded, so that nobody seems to have more than there is.</summary>
    private static string Cut(int p_value, int p_unit)
    {
        var tenth = p_value % p_unit / (p_unit / 10);
        return tenth == 0 ? $"{p_value / p_unit}" : $"{p_value / p_unit}.{tenth}";
    }

    private static string Days(int p_days) => LocalizationManager.Count(p_days, "day", "days");

    private static string Hours(int p_hours) => LocalizationManager.Count(p_hours, "hour", "hours");

    private static string Minutes(int p_minutes) => LocalizationManager.Count(p_minutes, "minute", "minutes");

    private static string Text(string p_unit) => LocalizationManager.GetKeyValue(p_unit);
}

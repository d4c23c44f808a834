using Utility;
using Utility.Localization;

namespace Velmora.Tests;

/// <summary>How numbers and times read.</summary>
public sealed class Numbers : GameState
{
    [Theory]
    [InlineData(0, "0")]
    [InlineData(999, "999")]
    [InlineData(1_000, "1 000")]
    [InlineData(1_234_567, "1 234 567")]
    [InlineData(-1_000, "-1 000")]
    public void Groups(int value, string text) => Assert.Equal(text, Notation.SpacedNumber(value));

    [Theory]
    [InlineData(1_050, E_ValueTrimType.Over1k, "1K")]
    [InlineData(1_999, E_ValueTrimType.Over1k, "1.9K")]
    [InlineData(9_999, E_ValueTrimType.Over10k, "9 999")]
    [InlineData(10_000, E_ValueTrimType.Over10k, "10K")]
    [InlineData(999_999, E_ValueTrimType.Over100k, "999.9K")]
    [InlineData(150_000, E_ValueTrimType.Over1M, "150 000")]
    [InlineData(16_999_999, E_ValueTrimType.Over1k, "16.9M")]
    [InlineData(16_999_999, E_ValueTrimType.None, "16 999 999")]
    [InlineData(-5_000, E_ValueTrimType.Over1k, "-5 000")]
    public void Trims(int value, E_ValueTrimType type, string text) => Assert.Equal(text, Notation.TrimNumber(value, type));

    [Theory]
    [InlineData(0, " ", "0s", "0 seconds")]
    [InlineData(1, "1s", "1s", "1 second")]
    [InlineData(60, "60s", "1m", "1 minute")]
    [InlineData(61, "1m 1s", "1m", "1 minute")]
    [InlineData(3_600, "60m 0s", "1h", "1 hour")]
    [InlineData(5_400, "1h 30m", "2h", "1 hour")]
    [InlineData(9_000, "2h 30m", "2h", "2 hours")]
    [InlineData(86_400, "24h 0m", "1d", "1 day")]
    [InlineData(86_401, "1d 0h", "1d", "1 day")]
    [InlineData(190_000, "2d 4h", "2d", "2 days")]
    public void Counts(int seconds, string two, string one, string words) => Assert.Equal(
        (two, one, words),
        (Notation.ShortDate(seconds), Notation.SingleShortDate(seconds), Notation.SingleLongDate(seconds)));

    [Theory]
    [InlineData(45, "45s")]
    [InlineData(3_600, "1h")]
    [InlineData(5_400, "1h 30m")]
    [InlineData(5_430, "1h 30m")]
    [InlineData(90_000, "1d 1h")]
    public void TellsHowLongSomethingTakes(int seconds, string text) => Assert.Equal(text, Notation.Duration(seconds));

    [Theory]
    [InlineData(1, "1 minute")]
    [InlineData(61, "1 hour")]
    [InlineData(120, "2 hours")]
    [InlineData(1_440, "1 day")]
    public void TellsMinutes(int minutes, string words) => Assert.Equal(words, Notation.MinutesLongDate(minutes));

    [Theory]
    [InlineData(1, "1h", "1 hour")]
    [InlineData(25, "1d", "1 day")]
    [InlineData(72, "3d", "3 days")]
    public void TellsHours(int hours, string one, string words) =>
        Assert.Equal((one, words), (Notation.HoursShortDate(hours), Notation.HoursLongDate(hours)));

    [Theory]
    [InlineData(1, "1 zi")]
    [InlineData(19, "19 zile")]
    [InlineData(20, "20 de zile")]
    [InlineData(100, "100 de zile")]
    [InlineData(101, "101 zile")]
    public void RomanianLinksLargeNumbersToWhatTheyCount(int days, string words)
    {
        LocalizationManager.SetPlayerLanguageByISOCode("ro");
        LocalizationManager.CurrentLanguageData = new Dictionary<string, string> { ["day"] = "zi", ["days"] = "zile" };
        Assert.Equal(words, Notation.HoursLongDate(24 * days));
    }

    [Theory]
    [InlineData(1_000, 1_250, "1 000 <color=white>+ 250")]
    [InlineData(100, 100, "100 <sprite=0><color=white> 100")]
    public void ComparesLevels(int now, int next, string text) =>
        Assert.Equal(text, Notation.UpgradeInfoValue(now, next));
}

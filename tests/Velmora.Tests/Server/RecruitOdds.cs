using System.Text;
using Velmora.Data;
using Velmora.Server.Bosses;
using Velmora.Server.Tables;
using Velmora.Server.Wire;

namespace Velmora.Tests;

/// <summary>Who comes how often, with the game's own tables.</summary>
public sealed class RecruitOdds : IDisposable
{
    private const int Recruits = 100_000;
    private const int Month = 5;

    private static readonly BossTables Tables = new Economy(Path.Combine(AppContext.BaseDirectory, "assets", "economy")).Bosses;

    private readonly OfflineGame _game = new();

    /// <summary>What players read on the screen of the chances is what they get, kind by kind.</summary>
    [Theory]
    [InlineData(E_BossRecruitType.general)]
    [InlineData(E_BossRecruitType.daily)]
    [InlineData(E_BossRecruitType.legendary)]
    [InlineData(E_BossRecruitType.world_recruit)]
    public void TheChancesShownAreTheChancesDrawn(E_BossRecruitType pool)
    {
        var chance = new Random(1);
        var drawn = Enumerable.Range(0, Recruits)
            .SelectMany(_ => Tables.Recruiting.Draw(pool, Month, chance))
            .CountBy(boss => KeyOf(Tables.Bosses[boss])).ToDictionary();
        var shown = ChancesShown(pool);
        Assert.Equal(shown.Select(one => one.Key).Order(), drawn.Keys.Order());
        Assert.All(shown, one => Assert.InRange(drawn[one.Key] * 100.0 / Recruits, one.Chance - 0.6, one.Chance + 0.6));
    }

    public void Dispose() => _game.Dispose();

    /// <summary>As the client reads them from the server's answer.</summary>
    private static IReadOnlyList<(string Key, double Chance)> ChancesShown(E_BossRecruitType pool)
    {
        var answer = new Json { ["chances"] = new Json { [$"{pool}"] = Tables.Recruiting.DescribeChances(pool) } };
        var center = new BossCenterDatabase();
        center.UpdateBossInfoDataList(JSONNode.Parse(Encoding.UTF8.GetString(answer.ToBytes(DateTime.UnixEpoch))));
        return center.ChancesOf(pool);
    }

    private static string KeyOf(FighterKind<E_BossType> boss) => boss.Found switch
    {
        BossOrigin.month => boss.Type == Tables.Recruiting.Guests[Month].Boss ? "boss_tag_month" : "boss_tag_former",
        BossOrigin.las_vegas => $"boss_campaign_{boss.Rarity}",
        _ => $"{boss.Rarity}",
    };
}

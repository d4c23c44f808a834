using Velmora.Data;

namespace Velmora.Server.Campaign;

/// <summary>What the tables say about the campaign.</summary>
public sealed class CampaignTables
{
    private readonly IReadOnlyDictionary<int, TankSize> _tanks;
    private readonly IReadOnlyDictionary<E_ItemType, int> _boosters;
    private readonly ILookup<int, FirstRival> _firstFights;

    internal CampaignTables(TableFolder tables)
    {
        Stages = [.. tables.Read("campaign_stages", Stage.Read, stage => (stage.Area, stage.Number)).Values];
        _tanks = tables.ReadSteps("campaign_boss", TankSize.Read, size => size.Area);
        _boosters = tables.ReadNumbers<E_ItemType>("campaign_boosters", "booster", "from_area", prefix: "item_");
        _firstFights = tables.ReadList("first_fights", FirstRival.Read).ToLookup(rival => rival.Fight);
    }

    /// <summary>One after the other.</summary>
    public IReadOnlyList<Stage> Stages { get; }

    /// <summary>What the computer may throw in an area.</summary>
    public IEnumerable<E_ItemType> BoostersIn(int area) => _boosters.Where(one => one.Value <= area).Select(one => one.Key);

    /// <summary>Against whom newcomers fight for the first stages while they are shown around; nobody later on.</summary>
    public BossWeaponPairData[] FirstOpponentsOf(Stage stage) => [.. _firstFights[stage.Place + 1].Select(rival => rival.Unit)];

    public BossWeaponPairData[] OpponentsOf(Stage stage, BossTables bosses, Opponents opponents)
    {
        if (!stage.HasTank)
        {
            return [.. stage.Bosses.Zip(stage.Weapons, (boss, weapon) => opponents.Unit(boss, weapon, stage.Strength))];
        }

        var size = _tanks[stage.Area];
        var (boss, weapon) = (bosses.Bosses[stage.Bosses[0]], bosses.Weapons[stage.Weapons[0]]);
        return [opponents.Unit(boss, weapon, stage.Strength * size.Attack / 100.0, stage.Strength * size.Defence / 100.0)];
    }
}

/// <summary>A boss in a tank compared to an opponent of the same strength, in per cent.</summary>
internal sealed record TankSize(int Area, int Attack, int Defence)
{
    public static TankSize Read(Row row) =>
        new(row.Number("area"), row.Number("attack", least: 1), row.Number("defence", least: 1));
}

namespace Velmora.Server.Bosses;

/// <summary>Which bosses turn up.</summary>
public sealed class Recruiting
{
    private static readonly E_RarityType[] Rarities = [.. Enum.GetValues<E_RarityType>().Skip(1)];

    private readonly IReadOnlyDictionary<E_BossRecruitType, BossPool> _pools;
    private readonly ILookup<(BossOrigin, E_RarityType), FighterKind<E_BossType>> _bosses;

    internal Recruiting(TableFolder tables, IEnumerable<FighterKind<E_BossType>> bosses)
    {
        _bosses = bosses.ToLookup(boss => (boss.Found, boss.Rarity));
        _pools = tables.Read("recruit_chances", BossPool.Read, pool => pool.Type);
        Prices = tables.Read("recruit_prices", RecruitPrices.Read, price => price.Pool);
        Guests = tables.ReadSteps("bosses_of_the_month", MonthsGuest.Read, guest => guest.Month);
    }

    public IReadOnlyDictionary<E_BossRecruitType, RecruitPrices> Prices { get; }

    /// <summary>By month.</summary>
    public IReadOnlyDictionary<int, MonthsGuest> Guests { get; }

    /// <summary>One boss; now and then the guest of the month comes along, and in no other way.</summary>
    public IEnumerable<E_BossType> Draw(E_BossRecruitType pool, int month, Random chance)
    {
        var (origin, rarity) = chance.Draw(_pools[pool].Chances, one => one.Value).Key;
        yield return chance.Draw([.. _bosses[(origin, rarity)].Where(boss => boss.Type != Guests[month].Boss)]).Type;
        if (chance.Hits(_pools[pool].Guest))
        {
            yield return Guests[month].Boss;
        }
    }

    /// <summary>Who can turn up there.</summary>
    public IEnumerable<FighterKind<E_BossType>> BossesOf(E_BossRecruitType pool, int month) => _pools[pool].Chances
        .Where(one => one.Value > 0).SelectMany(one => _bosses[one.Key])
        .Where(boss => _pools[pool].Guest == 0 || boss.Type != Guests[month].Boss)
        .Concat(_pools[pool].Guest == 0 ? [] : _bosses.SelectMany(bosses => bosses).Where(boss => boss.Type == Guests[month].Boss));

    /// <summary>In per cent, in the form that clients read.</summary>
    internal Value DescribeChances(E_BossRecruitType type)
    {
        var pool = _pools[type];
        Value usual = [.. Rarities.Select(rarity => (Value)pool.Chances[(BossOrigin.anywhere, rarity)])];
        return type switch
        {
            E_BossRecruitType.legendary => [.. Rarities.Select(rarity => (Value)pool.Chances[(BossOrigin.anywhere, rarity)]), pool.Guest],
            E_BossRecruitType.world_recruit => new Json
            {
                ["default"] = usual,
                ["campaign"] = [.. Rarities.Skip(2).Select(rarity => (Value)pool.Chances[(BossOrigin.las_vegas, rarity)])],
                ["old_botm"] = [pool.Chances[(BossOrigin.month, E_RarityType.rarity_legendary)]],
                ["bonus_botm"] = pool.Guest,
            },
            _ => usual,
        };
    }

    /// <summary>The training camp brings nobody who has to be won elsewhere.</summary>
    public E_BossType Draw(Training training, Random chance)
    {
        var rarity = chance.Draw(Rarities, one => training.Chances[(int)one]);
        var bosses = _bosses[(BossOrigin.anywhere, rarity)].Where(boss => training.Color is null || boss.Color == training.Color);
        return chance.Draw([.. bosses]).Type;
    }
}

/// <param name="Chances">In per cent, by where the boss comes from and how rare he is.</param>
/// <param name="Guest">How often the guest of the month comes along, in per cent.</param>
internal sealed record BossPool(
    E_BossRecruitType Type,
    IReadOnlyDictionary<(BossOrigin, E_RarityType), int> Chances,
    int Guest)
{
    public static BossPool Read(Row row)
    {
        var chances = new Dictionary<(BossOrigin, E_RarityType), int>
        {
            [(BossOrigin.month, E_RarityType.rarity_legendary)] = row.Number("former_month"),
        };
        foreach (var rarity in Enum.GetValues<E_RarityType>().Skip(1))
        {
            var name = $"{rarity}"["rarity_".Length..];
            chances[(BossOrigin.anywhere, rarity)] = row.Number(name);
            chances[(BossOrigin.las_vegas, rarity)] = rarity < E_RarityType.rarity_rare ? 0 : row.Number($"campaign_{name}");
        }

        TableProblem.If(chances.Values.Sum() != 100, "the chances don't add up to 100");
        return new BossPool(row.One<E_BossRecruitType>("pool"), chances, row.Number("month"));
    }
}

/// <summary>In gold, for so many at once; 0 where that isn't offered.</summary>
public sealed record RecruitPrices(E_BossRecruitType Pool, int One, int Ten, int Thirty)
{
    /// <summary>What is offered.</summary>
    internal (int Amount, int Gold)[] All => Array.FindAll<(int Amount, int Gold)>([(1, One), (10, Ten), (30, Thirty)], price => price.Gold > 0);

    internal static RecruitPrices Read(Row row) => new(
        row.One<E_BossRecruitType>("pool"), row.Number("one", least: 1), row.Number("ten", least: 1), row.Number("thirty"));
}

public sealed record MonthsGuest(int Month, E_BossType Boss)
{
    internal static MonthsGuest Read(Row row) => new(row.Number("month"), row.One<E_BossType>("boss", prefix: "boss_"));
}

namespace Velmora.Data;

/// <summary>Who can be recruited, where, for how much and how likely.</summary>
public sealed class BossCenterDatabase
{
    public const int TOKENS_FOR_ONE = 100;

    private readonly Dictionary<E_BossRecruitType, IReadOnlyList<BossData>> pools = [];
    private readonly Dictionary<(E_BossRecruitType Pool, int Amount), int> bossRecruitGoldCosts = [];
    private readonly Dictionary<E_BossRecruitType, IReadOnlyList<(string Key, double Chance)>> chances = [];

    public bool bossCenterDataLoaded => pools.Count > 0;

    /// <summary>Nobody, if no pool has him.</summary>
    public BossData? BossOfTheMonth { get; private set; }

    public DateTimeTimer BossOfTheMonthTimer { get; } = new();

    public DateTimeTimer WorldEventTimer { get; } = new();

    public bool IsWorldRecruitEventActive => WorldEventTimer.AccurateTimeLeft > 0;

    /// <summary>Whether somebody would come for less than gold.</summary>
    public bool IsAnybodyWaiting => Enum.GetValues<E_BossRecruitType>().Skip(1).Any(IsAnybodyWaitingIn);

    /// <summary>Free of charge once a day.</summary>
    public static bool IsFreeRecruitReady => SharedData.nextBossRecruitTimer.AccurateTimeLeft < 1;

    /// <summary>Whoever is still shown around gets a whole team to begin with.</summary>
    public static bool IsFirstTeamWaitingIn(E_BossRecruitType p_pool) => p_pool is E_BossRecruitType.general
        && !TutorialManager.isMainTutorialCompleted
        && BuilderSystem.Instance.GetBuilding(E_EmpireBuildingType.boss_mansion) is not { collectedValue: > 0 };

    public IReadOnlyList<BossData> BossesOf(E_BossRecruitType p_pool) => pools.GetValueOrDefault(p_pool, []);

    /// <summary>Nothing, if he is in no pool.</summary>
    public BossData? GetBossDataInfo(E_BossType p_boss) => pools.Values.SelectMany(pool => pool).FirstOrDefault(boss => boss.bossType == p_boss);

    /// <summary>In gold; nothing if it isn't offered.</summary>
    public int? GetRecruitCost(E_BossRecruitType p_pool, int p_amount) =>
        bossRecruitGoldCosts.TryGetValue((p_pool, p_amount), out var cost) ? cost : null;

    /// <summary>The chances that there are, in per cent, by the key of what they are for.</summary>
    public IReadOnlyList<(string Key, double Chance)> ChancesOf(E_BossRecruitType p_pool) => chances.GetValueOrDefault(p_pool, []);

    public static E_ItemType TicketOf(E_BossRecruitType p_pool) => p_pool switch
    {
        E_BossRecruitType.legendary => E_ItemType.item_recruit_ticket_legendary,
        E_BossRecruitType.daily => E_ItemType.item_recruit_ticket_daily,
        E_BossRecruitType.general => E_ItemType.item_recruit_ticket_general,
        _ => E_ItemType.item_world_recruit_token,
    };

    /// <summary>How many bosses the player's tickets are good for there.</summary>
    public static int TicketsFor(E_BossRecruitType p_pool) =>
        SharedData.resourcesData.GetItemAmount(TicketOf(p_pool)) / (p_pool is E_BossRecruitType.world_recruit ? TOKENS_FOR_ONE : 1);

    public bool IsAnybodyWaitingIn(E_BossRecruitType p_pool) => p_pool switch
    {
        E_BossRecruitType.daily when IsFreeRecruitReady => true,
        E_BossRecruitType.world_recruit when !IsWorldRecruitEventActive => false,
        _ => TicketsFor(p_pool) > 0,
    };

    public void UpdateBossInfoDataList(JSONNode p_reply)
    {
        bossRecruitGoldCosts.Clear();
        foreach (var pool in Enum.GetValues<E_BossRecruitType>().Skip(1))
        {
            pools[pool] = [.. p_reply[$"{pool}"].Select(BossData.Read)];
            chances[pool] = [.. ReadChances(p_reply["chances"][$"{pool}"]).Where(one => one.Chance > 0)];
            foreach (var (amount, cost) in p_reply["gold_cost"][$"{pool}"].Members)
            {
                if (int.TryParse(amount, out var number))
                {
                    bossRecruitGoldCosts[(pool, number)] = cost;
                }
            }
        }

        BossOfTheMonth = pools.Values.SelectMany(pool => pool).FirstOrDefault(boss => boss.IsBossOfTheMonth);
        BossOfTheMonthTimer.SetTimerValue = p_reply["botm"]["expires"];
        WorldEventTimer.SetTimerValue = p_reply["world_recruit_expires"];
    }

    private static IEnumerable<(string Key, double Chance)> ReadChances(JSONNode p_chances)
    {
        // The event has more of them, by name.
        var usual = p_chances["default"].Exists ? p_chances["default"] : p_chances;
        foreach (var (i, chance) in usual.Index())
        {
            yield return (i < 5 ? $"{(E_RarityType)(i + 1)}" : BossData.MONTH_TAG, chance);
        }

        foreach (var (i, chance) in p_chances["campaign"].Index())
        {
            yield return ($"boss_campaign_{(E_RarityType)(i + 3)}", chance);
        }

        yield return ("boss_tag_former", p_chances["old_botm"][0]);
        yield return (BossData.MONTH_TAG, p_chances["bonus_botm"]);
    }
}

using Velmora.API.PVP;
using Velmora.Data;
using Velmora.Server.Battles;
using Velmora.Server.Bosses;
using Velmora.Server.Buildings;
using Velmora.Server.Guidance;
using Velmora.Server.Inventory;
using Velmora.Server.Pvp;
using Velmora.Server.Repair;
using Velmora.Server.Turns;
using static Velmora.E_ItemType;

namespace Velmora.Balancing.Parts;

/// <summary>Recruits, merges, heals, and fights other players and through the campaign in turn.</summary>
internal sealed partial class Fights : Part
{
    /// <summary>Screens, countdown and result around a fight.</summary>
    private const double AroundFight = 22;

    /// <summary>Of a visit, for fights.</summary>
    private const double ShareOfTime = 0.75;

    /// <summary>Of the cash that came in, for merging.</summary>
    private const double ShareForMerging = 0.15;

    private readonly Dictionary<string, double> _reached = [];
    private Opponents? _opponents;
    private DateTime _last;
    private int _earned, _forMerging, _gold;
    private bool _wasPvp;

    public Fights(Life life)
        : base(life)
    {
    }

    /// <summary>On which day a league or an area was reached.</summary>
    public IReadOnlyDictionary<string, double> Reached => _reached;

    public int Won { get; private set; }
    public int Fought { get; private set; }

    /// <summary>Of the best team, boss and weapon together.</summary>
    public static double StrengthOf(Turn turn, IReadOnlyList<Pair> team) => team.Select(turn.Unit)
        .Select(unit => unit.CorvanePower / 2.0)
        .DefaultIfEmpty()
        .Average();

    public override void Play(Turn turn)
    {
        if (Life.Left < Life.Habits.Length)
        {
            return;
        }

        _opponents ??= new Opponents(turn.Economy.Bosses);
        PassTime(turn);
        RecruitAll(turn);
        Merge(turn);
        for (var left = Life.Habits.Length.TotalSeconds * ShareOfTime; left > 0;)
        {
            var team = turn.BestTeam(turn.Economy.Pvp.Rules[BattleRule.Fit]);
            _wasPvp = _turns >= 1 && (!_wasPvp || !CanCampaign(turn));
            var seconds = team.Count == 0 ? 0 : _wasPvp ? Duel(turn, team) : CanCampaign(turn) ? Campaign(turn, team) : 0;
            if (seconds == 0)
            {
                break;
            }

            left -= seconds + AroundFight;
        }

        SendToBed(turn, RepairFeature.Hospital);
        SendToBed(turn, RepairFeature.RepairShop);
    }

    public override void EndDay(Turn turn)
    {
        SufferAttacks(turn);
        if ((int)Life.Days % 7 == 6)
        {
            EndWeek(turn);
        }

        var earned = turn.Player.Deeds["collect_cash"];
        (_forMerging, _earned) = (_forMerging + (int)((earned - _earned) * ShareForMerging), earned);
        _gold += Math.Min(turn.Player.CountOf(item_gold) / 2, Life.Habits.GoldForBosses);
    }

    /// <summary>Another boss has come.</summary>
    public void Welcome(Turn turn, E_BossType boss)
    {
        turn.Player.Gang.Add(boss);
        turn.Happened(Deed.boss_recruit, $"{(int)BossRank.Of(boss).Rarity}");
    }

    private void RecruitAll(Turn turn)
    {
        var tickets = new[]
        {
            (item_recruit_ticket_general, E_BossRecruitType.general),
            (item_recruit_ticket_daily, E_BossRecruitType.daily),
            (item_recruit_ticket_legendary, E_BossRecruitType.legendary),
        };
        foreach (var (ticket, pool) in tickets)
        {
            while (turn.Player.CountOf(ticket) > 0)
            {
                turn.Player.Pay(ticket, 1);
                Recruit(turn, pool);
            }
        }

        if (turn.Now.Hour == Life.Habits.Hours[0])
        {
            Recruit(turn, E_BossRecruitType.daily);
        }

        const int TokensForOne = 100;
        for (; turn.Player.CountOf(item_world_recruit_token) >= TokensForOne; turn.Player.Pay(item_world_recruit_token, TokensForOne))
        {
            Recruit(turn, E_BossRecruitType.world_recruit);
        }

        var price = turn.Economy.Bosses.Recruiting.Prices[E_BossRecruitType.legendary].One;
        for (; _gold >= price && turn.Player.CountOf(item_gold) >= price; _gold -= price)
        {
            turn.Player.Pay(item_gold, price);
            Recruit(turn, E_BossRecruitType.legendary);
        }
    }

    private void Recruit(Turn turn, E_BossRecruitType pool)
    {
        foreach (var boss in turn.Economy.Bosses.Recruiting.Draw(pool, turn.Today.Month, turn.Chance))
        {
            Welcome(turn, boss);
        }
    }

    /// <summary>Duplicates go into those of the best five who learn cheapest, the simplest first, as long as the money lasts.</summary>
    private void Merge(Turn turn)
    {
        var (gang, tables) = (turn.Player.Gang, turn.Economy.Bosses);
        Merge(turn, gang.Bosses, tables.Bosses, Deed.boss_up);
        Merge(turn, gang.Weapons, tables.Weapons, Deed.weapon_up);
    }

    private void Merge<T>(
        Turn turn, Dictionary<T, Fighter> owned, IReadOnlyDictionary<T, FighterKind<T>> kinds, Deed deed)
        where T : struct, Enum
    {
        var growth = turn.Economy.Bosses.Growth;
        var levels = owned.Values.Sum(one => one.Level);
        var best = owned.OrderByDescending(one => growth.PowerOf(kinds[one.Key], one.Value.Level)).Take(5).ToList();
        foreach (var (type, duplicates) in owned.Where(one => one.Value.Duplicates > 0).OrderBy(one => kinds[one.Key].Rarity).ToList())
        {
            while (duplicates.Duplicates > 0)
            {
                var into = best.Where(one => one.Value.Level < growth.LastLevel).Select(one => (
                    Kind: kinds[one.Key],
                    Price: growth.PriceOf(kinds[type], one.Value.Level),
                    Experience: growth.ExperienceFrom(kinds[type], kinds[one.Key])))
                    .OrderBy(one => (double)one.Price / one.Experience).FirstOrDefault();
                if (into.Kind is null || into.Price > Math.Min(_forMerging, turn.Player.CountOf(item_cash)))
                {
                    turn.Happened(deed, times: owned.Values.Sum(one => one.Level) - levels);
                    return;
                }

                _forMerging -= into.Price;
                turn.Player.Pay(item_cash, into.Price);
                growth.Merge(owned, kinds[type], into.Kind);
            }
        }

        turn.Happened(deed, times: owned.Values.Sum(one => one.Level) - levels);
    }

    private void PassTime(Turn turn)
    {
        var time = _last == default ? TimeSpan.Zero : turn.Now - _last;
        _last = turn.Now;
        _turns = Math.Min(MostTurns, _turns + time / TurnReturns);
    }

    /// <summary>The strongest come first, as long as there is room.</summary>
    private static void SendToBed<T>(Turn turn, RepairPlace<T> place)
        where T : struct, Enum
    {
        var level = turn.Economy.Buildings[place.Building].At(turn.Player.City.HighestLevel(place.Building));
        var (gang, kinds) = (turn.Player.Gang, place.Kinds(turn.Economy.Bosses));
        var (owned, slots) = (place.OwnedBy(gang), place.QueueOf(gang).Slots);
        var strongest = owned.OrderByDescending(one => turn.Economy.Bosses.Growth.PowerOf(kinds[one.Key], one.Value.Level));
        foreach (var (type, _) in strongest.Where(one => one.Value.Wound > 0 && !slots.Contains(one.Key))
            .Take((level?[Yield.recovery_slots] ?? 0) - slots.Count))
        {
            turn.Ask(turn.Player, $"{place.Name}_recover", ("name", kinds[type].Name));
        }
    }

    /// <returns>How long it took, in seconds.</returns>
    private double Fight(Turn turn, IReadOnlyList<Pair> team, BattleSide opponent, Func<Battle, Action> mind, out Battle battle)
    {
        var units = team.Select(turn.Unit).ToArray();
        var pockets = Pockets(turn);
        var duration = turn.Economy.Pvp.Rules[BattleRule.BattleDuration];
        battle = new Battle(BattleSide.Fresh([.. units], pockets), opponent, duration, turn.Chance);
        var seconds = Run(battle, new Hand(battle, Life.Habits.Thinks, turn.Chance).Step, mind(battle));
        foreach (var booster in pockets.Where(booster => booster.usedAmount > 0))
        {
            turn.Player.Pay(booster.Item, booster.usedAmount);
            turn.Happened(Deed.pvp_use_booster, times: booster.usedAmount);
        }

        foreach (var (pair, unit) in team.Zip(units))
        {
            turn.Wound(pair, unit.defence_percentage);
        }

        Fought++;
        Won += battle.Result is E_BattleResult.win ? 1 : 0;
        return seconds;
    }

    private static double Run(Battle battle, Action own, Action theirs)
    {
        var steps = 0;
        for (; !battle.IsOver; steps++)
        {
            own();
            theirs();
            battle.Step();
        }

        return steps * Battle.STEP;
    }

    /// <summary>The best there is, in as many pockets as research allows.</summary>
    private static TeamOverviewBooster[] Pockets(Turn turn)
    {
        var knowledge = turn.Player.Knowledge;
        return
        [
            .. turn.Economy.ShopBoosters.Values.OrderByDescending(booster => booster.Gold)
                .Where(booster => turn.Player.CountOf(booster.Item) > 0)
                .Take(turn.BoosterSlots)
                .Select(booster => Booster(booster.Item, knowledge.ExtraFor(booster.Item))),
        ];
    }

    private static TeamOverviewBooster Booster(E_ItemType item, int extra = 0, int amount = 1) =>
        new(item, ResearchEffect.Boosters[item].BaseValue + extra, amount);

    private void Reach(string what) => _reached.TryAdd(what, Life.Days);
}

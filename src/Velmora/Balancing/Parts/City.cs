using Velmora.Server.Buildings;
using Velmora.Server.Empire;
using Velmora.Server.Inventory;
using Velmora.Server.Players;
using Velmora.Server.Shop;
using Velmora.Server.Turns;
using static Velmora.E_EmpireBuildingType;
using static Velmora.Server.Players.Total;

namespace Velmora.Balancing.Parts;

/// <summary>Collects, sells the weed, builds, buys land: all by the game's own requests.</summary>
internal sealed class City(Life life) : Part(life)
{
    /// <summary>Small things may cost this share of what the headquarters need next.</summary>
    private const double ShareForSmallThings = 0.12;

    /// <summary>And urgent ones this share of the cash.</summary>
    private const double ShareForUrgentThings = 0.5;

    private const double ShareForLand = 0.3;

    private static readonly TimeSpan Minute = TimeSpan.FromMinutes(1), Quick = TimeSpan.FromMinutes(3);

    private static readonly E_ItemType[] Contracts =
        [E_ItemType.item_builder_contract_12h, E_ItemType.item_builder_contract_2d, E_ItemType.item_builder_contract_7d];

    /// <summary>What kept the player from raising the headquarters when a visit ended.</summary>
    public List<string> Waits { get; } = [];

    public void Collect(Turn turn)
    {
        turn.Ask(turn.Player, "city_block_sell");
        foreach (var building in turn.Player.City.Buildings.Where(building => IsReady(turn, building)))
        {
            var request = building.Upgrade.IsOver(turn.Now) ? "building_upgrade_confirm" : "building_produce_collect";
            turn.Ask(turn.Player, request, ("building_id", building.Id));
        }
    }

    public override void Play(Turn turn)
    {
        PutToWork(turn);
        SignContract(turn);
        BuyLand(turn);
        if (IsLastMinute)
        {
            Waits.Add(WhyNotHigher(turn));
        }
    }

    /// <summary>Gives a builder something to do.</summary>
    /// <returns>The request; nothing if all have work, or there is nothing for them.</returns>
    public string? Build(Turn turn)
    {
        var jobs = turn.Player.City.Buildings.Where(building => building.Upgrade.IsRunning(turn.Now))
            .Select(building => (double)building.Upgrade.SecondsLeft(turn.Now))
            .ToList();
        var choice = IsEnough(turn, [.. jobs, 0]) ? NextChoice(turn, jobs) : null;
        if (choice is not null)
        {
            turn.Ask(turn.Player, choice.Request, choice.Members);
        }

        return choice?.Request;
    }

    /// <summary>For somebody who does one thing at a time.</summary>
    /// <returns>The request; nothing if there is nothing to do.</returns>
    public string? DoNext(Turn turn)
    {
        var player = turn.Player;
        var building = player.City.Buildings.Find(building => IsReady(turn, building) && building.Type is not city_block);
        if (building is not null)
        {
            var request = building.Upgrade.IsOver(turn.Now) ? "building_upgrade_confirm" : "building_produce_collect";
            turn.Ask(player, request, ("building_id", building.Id));
            return request;
        }

        if (player.City.Buildings.Exists(building => building is { Type: city_block, Stock: > 0 }))
        {
            Collect(turn);
            return "building_produce_collect";
        }

        if (PutToWork(turn, most: 1))
        {
            return "building_produce";
        }

        turn.Ask(player, "city_block_sell");
        return Build(turn);
    }

    private static bool IsReady(Turn turn, Building building) =>
        building.Upgrade.IsOver(turn.Now) || (building.Level > 0 && (building.Production.IsOver(turn.Now) || building.Type is city_block));

    /// <summary>Whether there are builders for these jobs, by the seconds that each takes.</summary>
    private static bool IsEnough(Turn turn, IReadOnlyCollection<double> jobs) => Builders.AreEnough(
        turn.Player.Account.VipLevel, turn.Player.City.BuilderContract.SecondsLeft(turn.Now), jobs);

    private static bool CanPay(Purse purse, Choice choice) =>
        purse[Cash] >= choice.Price.Cash && purse[Concrete] >= choice.Price.Concrete && purse[Steel] >= choice.Price.Steel
        && purse[Gold] >= choice.Gold;

    /// <summary>On what brings most until the player can collect it.</summary>
    private bool PutToWork(Turn turn, int most = int.MaxValue)
    {
        var idle = turn.Player.City.Buildings
            .Where(building => building.Level > 0 && !building.Production.IsSet && !building.Upgrade.IsRunning(turn.Now)
                && ProduceTiers.Of(building.Type).Count > 0)
            .Take(most)
            .ToList();
        foreach (var building in idle)
        {
            var level = turn.LevelOf(building);
            var best = ProduceTiers.Of(building.Type)
                .MaxBy(minutes => level[YieldList.Produce(minutes)] / UntilCollected(turn, minutes).TotalMinutes);
            turn.Ask(turn.Player, "building_produce", ("building_id", building.Id), ("produce", best));
        }

        return idle.Count > 0;
    }

    private TimeSpan UntilCollected(Turn turn, int minutes)
    {
        var time = TimeSpan.FromMinutes(minutes);
        var untilNextVisit = Life.NextVisit - turn.Now;
        return time < Life.Left || untilNextVisit < time ? time : untilNextVisit;
    }

    /// <summary>
    /// The building that the main quest asks for, then the headquarters or what they wait for; until there is money for that,
    /// small things. Short work is done first, and what takes longest is left to the builder when the player goes.
    /// </summary>
    private Choice? NextChoice(Turn turn, List<double> jobs)
    {
        var (purse, goal) = (turn.Player.Purse, Goal(turn));
        var choices = Upgrades(turn).Concat(Purchases(turn))
            .Where(choice => CanPay(purse, choice))
            .Where(choice => IsEnough(turn, [.. jobs, choice.Time.TotalSeconds]))
            .ToList();
        var small = choices
            .Where(choice => goal is null || choice.Worth <= (IsUrgent(turn, choice)
                ? ShareForUrgentThings * purse[Cash]
                : ShareForSmallThings * goal.Worth))
            .ToList();
        var asked = Quests.Asked(turn);
        return choices.Find(choice => choice.Building is null && choice.Type == asked)
            ?? small.Where(choice => choice.Time <= Quick && choice.Time <= Life.Left - Minute).MinBy(choice => choice.Worth)
            ?? choices.Find(choice => choice.Building is not null && choice.Building == goal?.Building)
            ?? (IsLastMinute ? LongestFitting(turn, small) : null);
    }

    /// <summary>But first what opens something new, such as the first building of its kind.</summary>
    private Choice? LongestFitting(Turn turn, IEnumerable<Choice> choices) => choices
        .OrderByDescending(choice => choice.Building is null
            ? !choice.Type.IsDecoration && turn.Player.City.Buildings.TrueForAll(building => building.Type != choice.Type)
            : IsUrgent(turn, choice))
        .ThenByDescending(choice => choice.Time <= Life.NextVisit - turn.Now)
        .ThenByDescending(choice => choice.Time)
        .FirstOrDefault();

    /// <summary>New buildings open new things to do, and so does the laboratory; a full camp loses coins.</summary>
    private bool IsUrgent(Turn turn, Choice choice) => choice.Building is null
        || (choice.Type is research_lab && Life.Studies.WaitsForLaboratory)
        || (choice.Type is boss_training_camp && turn.RoomFor(BossCoins) < turn.Player.Purse[BossCoins] / 4);

    /// <summary>The headquarters, or the building that they require.</summary>
    private static Choice? Goal(Turn turn)
    {
        var buildings = turn.Player.City.Buildings;
        if (buildings.Find(building => building.Type is headquarter) is not { } heart || Upgrade(turn, heart) is not { } next)
        {
            return null;
        }

        var missing = turn.KindOf(heart).After(heart.Level)!.Requirements.FirstOrDefault(
            requirement => !turn.Meets(new Dictionary<string, int> { [requirement.Key] = requirement.Value }));
        return missing.Key is null
            ? next
            : buildings.Where(building => $"{building.Type}" == missing.Key).OrderByDescending(building => building.Level)
                .Select(building => Upgrade(turn, building)).FirstOrDefault();
    }

    private static IEnumerable<Choice> Upgrades(Turn turn) =>
        from building in turn.Player.City.Buildings
        where building.Level > 0 && turn.KindOf(building).After(building.Level) is { } next && turn.Meets(next.Requirements)
        let choice = Upgrade(turn, building)
        where choice is not null
        select choice;

    private static Choice? Upgrade(Turn turn, Building building) =>
        building.Upgrade.IsSet || turn.KindOf(building).After(building.Level) is not { } next
            ? null
            : new Choice(building.Type, building, next.Price, Gold: 0, next.Time, "building_upgrade", ("building_id", building.Id));

    private IEnumerable<Choice> Purchases(Turn turn)
    {
        var ground = new Ground(turn.Player.City);
        var owned = turn.Player.City.Buildings.CountBy(building => building.Type).ToDictionary();
        foreach (var kind in turn.Economy.Buildings.Values.Where(kind => kind.Price > 0))
        {
            if (owned.GetValueOrDefault(kind.Type) < BuildingShop.MostOf(turn, kind) && turn.Player.Knowledge.Has(kind.Research)
                && turn.Meets(kind.Levels[1].Requirements) && IsWanted(kind, ground) && ground.Find(kind.Type) is { } corner)
            {
                var (price, gold) = kind.Currency is Cash ? (new Price(kind.Price, 0, 0), 0) : (default, kind.Price);
                yield return new Choice(
                    kind.Type, null, price, gold, kind.Levels[1].Time,
                    "shop_buy_building", ("item", kind.Type), ("x", corner.X), ("y", corner.Y));
            }
        }
    }

    /// <summary>Ornaments are bought for the respect that research asks for, if they bring enough of it on the land that is left.</summary>
    private bool IsWanted(BuildingKind kind, Ground ground)
    {
        var (respect, missing) = (kind.Levels[1][Yield.respect], Life.Studies.MissingRespect);
        return respect == 0 || (missing > 0 && kind.Currency is Cash
            && respect / Math.Pow(Footprints.SizeOf(kind.Type), 2) >= (double)missing / Math.Max(1, ground.Free));
    }

    /// <summary>When all builders have work.</summary>
    private static void SignContract(Turn turn)
    {
        var player = turn.Player;
        var jobs = player.City.Buildings.Count(building => building.Upgrade.IsRunning(turn.Now));
        if (!player.City.BuilderContract.IsRunning(turn.Now) && jobs >= Builders.Permanent(player.Account.VipLevel)
            && Array.Find(Contracts, contract => player.CountOf(contract) > 0) is var owned and not E_ItemType.item_unknown)
        {
            turn.Ask(player, "builder_contract_use", ("item", $"{owned}"["item_".Length..]));
        }
    }

    private static void BuyLand(Turn turn)
    {
        var (lots, price) = (turn.Player.City.Lots, Land.NextPrice(turn));
        if (lots.Count - CityPlan.START_LOTS < Land.MostToBuy(turn) && price.Cash < ShareForLand * turn.Player.Purse[Cash]
            && price.Permits <= turn.Player.CountOf(E_ItemType.item_building_permit)
            && CityPlan.Lots.FirstOrDefault(lot => !lots.Contains(lot.id) && Land.IsForSale(turn, lot)) is { } next)
        {
            turn.Ask(turn.Player, "area_buy", ("area", next.id));
        }
    }

    private static string WhyNotHigher(Turn turn)
    {
        if (turn.Player.City.Buildings.Exists(building => building.Type is headquarter && building.Upgrade.IsSet))
        {
            return "-";
        }

        var purse = turn.Player.Purse;
        return Goal(turn) is not { } goal ? "builder"
            : purse[Cash] < goal.Price.Cash ? "cash"
            : purse[Concrete] < goal.Price.Concrete ? "concrete"
            : purse[Steel] < goal.Price.Steel ? "steel"
            : "builder";
    }

    /// <summary>Something to build, or to build higher.</summary>
    private sealed record Choice(
        E_EmpireBuildingType Type,
        Building? Building,
        Price Price,
        int Gold,
        TimeSpan Time,
        string Request,
        params (string Name, object Value)[] Members)
    {
        /// <summary>In cash, about.</summary>
        public double Worth => Price.Cash + 2.0 * Price.Concrete + 4.0 * Price.Steel + 500.0 * Gold;
    }
}

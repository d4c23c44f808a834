namespace Velmora.Server.Bosses;

/// <summary>Where bosses are recruited, for gold, with tickets, or one a day for nothing.</summary>
internal static class BossCenter
{
    private const int TokensForOne = 100;
    private const int MostAtOnce = 30;

    private static readonly TimeSpan Day = TimeSpan.FromDays(1);

    extension(Turn turn)
    {
        /// <summary>The day on which people came from everywhere the last time. They do so every few weeks.</summary>
        public DateTime WorldEventBegan => turn.Get<Town>(0).LastDay(turn, turn.Economy.Pvp.Rules[BattleRule.WorldEventEvery]);
    }

    public static Json Greet(Turn turn) => new()
    {
        ["next_boss_recruit"] = Math.Max(0, turn.Get<Gang>(turn.Player.Id).FreeRecruit.SecondsLeft(turn.Now)),
        ["world_recruit_expires"] = EventLeft(turn),
    };

    public static Json Show(Turn turn)
    {
        var (recruiting, month) = (turn.Economy.Bosses.Recruiting, turn.Today.Month);
        var (prices, chances) = (new Json(), new Json());
        var answer = new Json();
        foreach (var pool in Enum.GetValues<E_BossRecruitType>().Skip(1))
        {
            answer[$"{pool}"] = [.. recruiting.BossesOf(pool, month).Select(boss => Describe(turn, boss))];
            prices[$"{pool}"] = Json.Of(recruiting.Prices[pool].All.Select(one => KeyValuePair.Create($"{one.Amount}", one.Gold)));
            chances[$"{pool}"] = recruiting.DescribeChances(pool);
        }

        answer["chances"] = chances;
        answer["gold_cost"] = prices;
        answer["botm"] = new Json
        {
            ["name"] = turn.Economy.Bosses.Bosses[recruiting.Guests[month].Boss].Name,
            ["month"] = month,
            ["expires"] = turn.MomentOf(turn.Today.AddDays(1 - turn.Today.Day).AddMonths(1)) - turn.Now,
        };
        answer["world_recruit_expires"] = EventLeft(turn);
        return answer;
    }

    public static Json Recruit(Turn turn)
    {
        var (pool, amount) = (turn.One<E_BossRecruitType>("type"), turn.Number("amount", least: 1, most: MostAtOnce));
        Refuse.If(pool is E_BossRecruitType.none, "bad_type");
        Refuse.If(pool is E_BossRecruitType.world_recruit && EventLeft(turn) <= TimeSpan.Zero, "event_is_over");
        turn.CheckRoomForBosses(amount);
        var (tables, currency, month) = (turn.Economy.Bosses, turn.One<E_CurrencyType>("currency"), turn.Today.Month);
        var isFirstTeam = (pool, currency) is (E_BossRecruitType.general, E_CurrencyType.free)
            && amount == tables.FirstBosses.Count && turn.Player.Gang.Bosses.Count == 0;
        if (!isFirstTeam)
        {
            Pay(turn, pool, amount, currency);
        }

        var drawn = isFirstTeam
            ? tables.FirstBosses
            : [.. Enumerable.Range(0, amount).SelectMany(_ => tables.Recruiting.Draw(pool, month, turn.Chance))];
        foreach (var boss in drawn)
        {
            turn.Happened(Deed.boss_recruit, $"{(int)turn.Economy.Bosses.Bosses[boss].Rarity}");
        }

        return new Json { ["bosses"] = [.. drawn.Select(turn.Give)] }.Add(turn.DescribeMansion());
    }

    private static void Pay(Turn turn, E_BossRecruitType pool, int amount, E_CurrencyType currency)
    {
        var (player, gang) = (turn.Player, turn.Player.Gang);
        switch (currency)
        {
            case E_CurrencyType.free:
                Refuse.Unless(pool is E_BossRecruitType.daily && amount == 1, "not_for_free");
                Refuse.If(gang.FreeRecruit.IsRunning(turn.Now), "not_yet");
                gang.FreeRecruit = turn.In(Day);
                break;
            case E_CurrencyType.gold:
                var price = turn.Economy.Bosses.Recruiting.Prices[pool].All.FirstOrDefault(one => one.Amount == amount);
                Refuse.If(price == default, "bad_amount");
                player.Purse.Pay(Gold, price.Gold);
                break;
            case E_CurrencyType.ticket:
                Refuse.Unless(Enum.TryParse<E_ItemType>($"item_recruit_ticket_{pool}", out var ticket), "bad_currency");
                player.Bag.Use(ticket, amount);
                break;
            case E_CurrencyType.world_recruit_token when pool is E_BossRecruitType.world_recruit:
                player.Bag.Use(E_ItemType.item_world_recruit_token, TokensForOne * amount);
                break;
            default:
                throw new Refusal("bad_currency");
        }
    }

    private static Json Describe(Turn turn, FighterKind<E_BossType> boss) => new()
    {
        ["name"] = boss.Name,
        ["rarity"] = (int)boss.Rarity,
        ["color"] = boss.Color,
        ["max_attack"] = boss.MaxAttack,
        ["max_defence"] = boss.MaxDefence,
        ["botm"] = boss.Found is not BossOrigin.month ? ""
            : turn.Economy.Bosses.Recruiting.Guests[turn.Today.Month].Boss == boss.Type ? "current"
            : "previous",
        ["campaign"] = boss.Found is BossOrigin.las_vegas ? boss.Found : "",
    };

    /// <summary>They stay for some days.</summary>
    private static TimeSpan EventLeft(Turn turn)
    {
        var left = turn.MomentOf(turn.WorldEventBegan.AddDays(turn.Economy.Pvp.Rules[BattleRule.WorldEventDays])) - turn.Now;
        return left > TimeSpan.Zero ? left : TimeSpan.Zero;
    }
}

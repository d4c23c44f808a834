namespace Velmora.Server.Shop;

/// <summary>
/// The VIP programme: points for coming every day, for gold and as a prize, and a chest a day. A client learns the player's level only
/// by a message, so each log-in sends it.
/// </summary>
internal static class Vip
{
    public static Json CollectPoints(Turn turn)
    {
        var customer = CountVisit(turn);
        Refuse.If(turn.IsToday(customer.PointsDay), "collected_already");
        customer.PointsDay = turn.Now;
        var points = VipPoints.OfDay(customer.Streak);
        turn.EarnVipPoints(points);
        turn.Happened(Deed.vip_points_collect);
        return new Json { ["points"] = points, ["time_left"] = NextDay(turn) };
    }

    public static Json BuyPoints(Turn turn)
    {
        var (points, gold) = VipPoints.Packs.FirstOrDefault(pack => pack.Points == turn.Number("amount"));
        Refuse.If(points == 0, "not_for_sale");
        Refuse.Unless(turn.Economy.VipLevels.ContainsKey(turn.Player.Account.VipLevel + 1), "last_level");
        turn.Player.Purse.Pay(Gold, gold);
        turn.EarnVipPoints(points);
        return new Json();
    }

    public static Json CollectChest(Turn turn)
    {
        var customer = CountVisit(turn);
        Refuse.If(turn.IsToday(customer.ChestDay), "collected_already");
        customer.ChestDay = turn.Now;
        var content = turn.Give(turn.Economy.VipChests[turn.Player.Account.VipLevel].Free);
        Tell(turn);
        return new Json { ["content"] = content };
    }

    /// <summary>Each level has one, for once.</summary>
    public static Json BuyGoldenChest(Turn turn, int level)
    {
        Refuse.If(turn.Player.Account.VipLevel < level, "requirements_not_met");
        Refuse.Unless(turn.Player.Customer.GoldenChests.Add(level), "already_yours");
        turn.Tell(turn.Player, E_InboxMessageType.successful_order_pack, new Notice { Words = { ["pack"] = "vip_golden_chest" } });
        var content = turn.Give(turn.Economy.VipChests[level].Golden);
        Tell(turn);
        return new Json { ["content"] = content };
    }

    /// <summary>All levels, for whoever wants to know what is worth the trouble.</summary>
    public static Value Describe(Turn turn) => [.. turn.Economy.VipLevels.Values.Select(level =>
    {
        var chests = turn.Economy.VipChests[level.Number];
        return new Json
        {
            ["level"] = level.Number,
            ["storehouses_can_be_upgraded"] = HighestStorehouse(turn.Economy, level.Number),
            ["free_chest"] = Describe(turn, chests.Free),
            ["golden_chest"] = Describe(turn, chests.Golden),
        }.Add(Json.Of(level.Benefits));
    })];

    public static void Tell(Turn turn)
    {
        var (customer, own) = (CountVisit(turn), turn.Economy.VipLevels[turn.Player.Account.VipLevel]);
        turn.Push([turn.Player.Id], "vip_info", new Json
        {
            ["points"] = Math.Max(turn.Player.Account.VipPoints, own.Points),
            ["points_target"] = turn.Economy.VipLevels.GetValueOrDefault(own.Number + 1)?.Points ?? 0,
            ["level"] = own.Number,
            ["streak"] = customer.Streak,
            ["bonus"] = Value.Boolean(!turn.IsToday(customer.PointsDay)),
            ["chest"] = Value.Boolean(!turn.IsToday(customer.ChestDay)),
            ["golden_chest"] = [.. turn.Economy.VipChests.Keys.Except(customer.GoldenChests).Select(level => (Value)level)],
            ["time_left"] = NextDay(turn),
        }.Add(Json.Of(own.Benefits)));
    }

    extension(Turn turn)
    {
        public void EarnVipPoints(int points)
        {
            var account = turn.Player.Account;
            account.VipPoints = Math.Max(account.VipPoints, turn.Economy.VipLevels[account.VipLevel].Points) + points;
            while (turn.Economy.VipLevels.GetValueOrDefault(account.VipLevel + 1)?.Points <= account.VipPoints)
            {
                account.VipLevel++;
                turn.Tell(turn.Player, E_InboxMessageType.vip_unlocked_avatar, new Notice { Numbers = { ["level"] = account.VipLevel } });
            }

            Tell(turn);
        }
    }

    private static int HighestStorehouse(Economy economy, int vipLevel) =>
        economy.Buildings.GetValueOrDefault(E_EmpireBuildingType.storehouse_cash)?.Levels.Values
            .TakeWhile(level => level.Requirements.GetValueOrDefault("vip") <= vipLevel).Count() ?? 0;

    private static Json Describe(Turn turn, IEnumerable<Portion> chest) =>
        Json.Of(chest.Select(portion => KeyValuePair.Create(WireWords.NameOf(portion.Item), turn.Worth(portion.Amount))));

    private static Countdown NextDay(Turn turn) => new(turn.Tomorrow);

    /// <summary>Counts the days in a row on which the player was here.</summary>
    public static Customer CountVisit(Turn turn)
    {
        var customer = turn.Player.Customer;
        customer.Streak = (turn.Today - turn.DayOf(customer.LastVisit)).Days switch
        {
            <= 0 => customer.Streak,
            1 => customer.Streak + 1,
            _ => 0,
        };
        customer.LastVisit = turn.Now;
        return customer;
    }
}

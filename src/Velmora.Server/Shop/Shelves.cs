namespace Velmora.Server.Shop;

/// <summary>What is always in the shop: buildings, cash, boosters, shields, small things, and the portrait of the day.</summary>
internal static class Shelves
{
    private static readonly E_ProfileAvatar[] Portraits =
        [.. Enum.GetValues<E_ProfileAvatar>().Where(avatar => $"{avatar}".StartsWith("Premium"))];

    private static readonly E_ProfileBackground[] Backgrounds =
        [.. Enum.GetValues<E_ProfileBackground>().Where(background => $"{background}".StartsWith("Premium"))];

    public static Json List(Turn turn) => new()
    {
        ["packs"] = ShopPacks.List(turn),
        ["avatars"] = [.. AvatarsOfTheDay(turn)],
        ["news_in"] = ShopPacks.NextNews(turn),
        ["buildings"] = [.. turn.Economy.Buildings.Values.Where(kind => kind.Price > 0).Select(kind => Describe(turn, kind))],
        ["cash"] =
        [
            .. turn.Economy.CashPacks.Values.Select(pack =>
                new Json { ["cash"] = turn.Worth(pack.Cash), ["gold"] = pack.Gold }),
        ],
        ["boosters"] = [.. turn.Economy.ShopBoosters.Values.Where(booster => IsKnown(turn, booster.Item)).Select(Describe)],
        ["shields"] =
        [
            .. turn.Economy.ShopShields.Values.Select(shield =>
                new Json { ["item"] = NameOf(shield.Item), ["hours"] = shield.Hours, ["gold"] = shield.Gold }),
        ],
        ["misc"] = [.. turn.Economy.ShopThings.Values.Select(Describe)],
    };

    public static Json BuyCash(Turn turn)
    {
        var pack = turn.Economy.CashPacks[turn.One<E_CashPack>("item")];
        turn.Player.Purse.Pay(Gold, pack.Gold);
        turn.Player.Purse.Earn(Cash, turn.Worth(pack.Cash));
        return new Json();
    }

    public static Json BuyBooster(Turn turn)
    {
        var booster = Find(turn, turn.Economy.ShopBoosters);
        Refuse.Unless(IsKnown(turn, booster.Item), "requirements_not_met");
        return BuyThing(turn, booster);
    }

    public static Json BuyThing(Turn turn) => BuyThing(turn, Find(turn, turn.Economy.ShopThings));

    /// <summary>After a shield has ended there is none for a while, so that everybody can be found now and then.</summary>
    public static Json BuyShield(Turn turn)
    {
        var shield = turn.Economy.ShopShields.GetValueOrDefault(turn.One<E_ItemType>("item", prefix: "item_"));
        Refuse.If(shield is null, "not_for_sale");
        var customer = turn.Player.Customer;
        if (customer.Shield.Ends + turn.Economy.Waits[Wait.ShieldPause] is var pause && pause > turn.Now)
        {
            return new Json { ["cooldown_left"] = new Countdown(pause) };
        }

        turn.Player.Purse.Pay(Gold, shield.Gold);
        customer.Shield = turn.In(TimeSpan.FromHours(shield.Hours));
        return new Json { ["shield_left"] = customer.Shield };
    }

    public static Json BuyAvatar(Turn turn)
    {
        var type = turn.One<E_AvatarType>("item");
        turn.Player.Purse.Pay(Gold, turn.Economy.AvatarPrices.GetValueOrDefault(type));
        var isNew = type is E_AvatarType.avatar
            ? turn.Player.Customer.Avatars.Add(OfTheDay(turn, Portraits))
            : turn.Player.Customer.Backgrounds.Add(OfTheDay(turn, Backgrounds));
        Refuse.Unless(isNew, "already_yours");
        return new Json();
    }

    private static Json BuyThing(Turn turn, ShopThing thing)
    {
        turn.Player.Purse.Pay(Gold, thing.Gold);
        turn.Player.Bag.Add(thing.Item, 1);
        return new Json();
    }

    private static ShopThing Find(Turn turn, IReadOnlyDictionary<E_ItemType, ShopThing> shelf)
    {
        var thing = shelf.GetValueOrDefault(turn.One<E_ItemType>("item", prefix: "item_"));
        Refuse.If(thing is null, "not_for_sale");
        return thing;
    }

    private static IEnumerable<Json> AvatarsOfTheDay(Turn turn)
    {
        var (portrait, background) = (OfTheDay(turn, Portraits), OfTheDay(turn, Backgrounds));
        if (!turn.Player.Customer.Avatars.Contains(portrait))
        {
            yield return Avatar(turn, E_AvatarType.avatar, (int)portrait);
        }

        if (!turn.Player.Customer.Backgrounds.Contains(background))
        {
            yield return Avatar(turn, E_AvatarType.background, (int)background);
        }
    }

    private static Json Avatar(Turn turn, E_AvatarType type, int id) => new()
    {
        ["item"] = type,
        ["id"] = id,
        ["gold"] = turn.Economy.AvatarPrices[type],
        ["time_left"] = new Countdown(turn.Tomorrow),
    };

    private static T OfTheDay<T>(Turn turn, T[] all) => all[(turn.Today - DateTime.UnixEpoch).Days % all.Length];

    private static Json Describe(ShopThing thing) => new() { ["item"] = NameOf(thing.Item), ["gold"] = thing.Gold };

    private static string NameOf(E_ItemType item) => $"{item}"["item_".Length..];

    /// <summary>Somebody has to have invented it. Bandages are older than the city.</summary>
    private static bool IsKnown(Turn turn, E_ItemType booster) => turn.Player.Knowledge.Has(booster.Research);

    private static Json Describe(Turn turn, BuildingKind kind)
    {
        var (first, cells) = (kind.Levels[1], Footprints.SizeOf(kind.Type));
        var requirements = Json.Of(first.Requirements);
        if (kind.Research is not E_ResearchType.unknown)
        {
            requirements["researches"] = new Json
            {
                [$"{kind.Research}"] = turn.Player.Knowledge.Has(kind.Research) ? "completed" : "available",
            };
        }

        return new Json
        {
            ["building"] = kind.Type,
            ["width"] = cells,
            ["height"] = cells,
            ["cash"] = kind.Currency is Cash ? kind.Price : 0,
            ["gold"] = kind.Currency is Gold ? kind.Price : 0,
            ["current"] = turn.Player.City.Buildings.Count(building => building.Type == kind.Type),
            ["maximum"] = BuildingShop.MostOf(turn, kind),
            ["level_1"] = new Json { ["corvane_power"] = first.Power, ["upgrade_time"] = (int)first.Time.TotalSeconds },
            ["unlock_requirements"] = requirements,
        };
    }
}

public sealed record CashPack(E_CashPack Pack, Amount Cash, int Gold)
{
    internal static CashPack Read(Row row) => new(row.One<E_CashPack>("pack"), row.Amount("cash", Total.Cash), row.Number("gold", least: 1));
}

public sealed record ShopThing(E_ItemType Item, int Gold)
{
    internal static ShopThing Read(Row row) => new(row.One<E_ItemType>("item", prefix: "item_"), row.Number("gold", least: 1));
}

public sealed record ShopShield(E_ItemType Item, int Hours, int Gold)
{
    internal static ShopShield Read(Row row) =>
        new(row.One<E_ItemType>("item", prefix: "item_"), row.Number("hours", least: 1), row.Number("gold", least: 1));
}

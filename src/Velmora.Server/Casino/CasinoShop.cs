namespace Velmora.Server.Casino;

/// <summary>What chips buy. The shelves are filled for everybody at the same moment, and each player finds them full then.</summary>
internal static class CasinoShop
{
    private const int VipLevelForGold = 10;

    public static Json List(Turn turn)
    {
        turn.RefuseWithoutCasino();
        FillShelves(turn);
        var offers = turn.Economy.Casino.Shop.Where(offer => offer.Content is not null).ToLookup(offer => offer.Content!.Value.Item.Total);
        var (offer, weapon) = WeaponOfTheDay(turn);
        return new Json
        {
            ["weapon"] = new Json
            {
                ["name"] = weapon.Name,
                ["color"] = weapon.Color,
                ["rarity"] = (int)weapon.Rarity,
                ["stock"] = StockOf(turn, offer),
                ["casino_chips"] = offer.Chips,
            },
            ["items"] =
            [
                .. offers[null].Select(one => new Json
                {
                    ["name"] = NameOf(turn, one), ["stock"] = StockOf(turn, one), ["casino_chips"] = one.Chips,
                }),
            ],
            ["gold"] = Bundles(turn, offers[Gold]),
            ["cash"] = Bundles(turn, offers[Cash]),
            ["shop_refresh_in"] = NextStock(turn),
        };
    }

    public static Json Buy(Turn turn)
    {
        turn.RefuseWithoutCasino();
        FillShelves(turn);
        var name = turn.Text("item");
        var (ofTheDay, weapon) = WeaponOfTheDay(turn);
        var offer = name == weapon.Name ? ofTheDay : turn.Economy.Casino.Shop.FirstOrDefault(one => NameOf(turn, one) == name);
        Refuse.If(offer is null, "not_for_sale");
        Refuse.If(offer.Stock > 0 && StockOf(turn, offer) == 0, "out_of_stock");
        Refuse.If(offer.Content?.Item.Total is Gold && turn.Player.Account.VipLevel < VipLevelForGold, "requirements_not_met");

        turn.Player.Purse.Pay(CasinoChips, offer.Chips);
        var bought = turn.Player.Gambler.Bought;
        bought[name] = bought.GetValueOrDefault(name) + 1;
        turn.Happened(Deed.casino_shop_buy);
        return new Json
        {
            ["content"] = offer.Content is { } content ? turn.Give([content]) : [GiveWeapon(turn, weapon)],
        }.Add(turn.DescribeArmoury());
    }

    public static Countdown NextStock(Turn turn) => new(LastStock(turn) + turn.Economy.Waits[Wait.CasinoStock]);

    private static DateTime LastStock(Turn turn) =>
        new(turn.Now.Ticks - (turn.Now.Ticks % turn.Economy.Waits[Wait.CasinoStock].Ticks), DateTimeKind.Utc);

    private static void FillShelves(Turn turn)
    {
        var gambler = turn.Player.Gambler;
        if (gambler.Filled < LastStock(turn))
        {
            gambler.Filled = LastStock(turn);
            gambler.Bought.Clear();
        }
    }

    private static int StockOf(Turn turn, CasinoOffer offer) =>
        Math.Max(0, offer.Stock - turn.Player.Gambler.Bought.GetValueOrDefault(NameOf(turn, offer)));

    /// <summary>What the client asks for. Gold and cash are called by their amount, too.</summary>
    private static string NameOf(Turn turn, CasinoOffer offer)
    {
        if (offer.Content is not { } content)
        {
            return WeaponOfTheDay(turn).Weapon.Name;
        }

        var name = $"{content.Item}"["item_".Length..];
        return content.Item.Total is null ? name : $"{name}_{turn.Worth(content.Amount)}";
    }

    private static Value Bundles(Turn turn, IEnumerable<CasinoOffer> offers) =>
    [
        .. offers.Select(offer => new Json
        {
            [offer.Content!.Value.Item.Total!.Value.WireName] = turn.Worth(offer.Content.Value.Amount), ["casino_chips"] = offer.Chips,
        }),
    ];

    /// <summary>Each day another one, with other stars.</summary>
    private static (CasinoOffer Offer, FighterKind<E_WeaponType> Weapon) WeaponOfTheDay(Turn turn)
    {
        var offers = turn.Economy.Casino.Shop.Where(offer => offer.Content is null).ToList();
        var day = (int)(turn.Now.Ticks / turn.Economy.Waits[Wait.CasinoStock].Ticks);
        var offer = offers[day % offers.Count];
        var weapons = turn.Economy.Bosses.Weapons.Values.Where(weapon => (int)weapon.Rarity == offer.WeaponStars).ToList();
        return (offer, weapons[day / offers.Count % weapons.Count]);
    }

    private static Json GiveWeapon(Turn turn, FighterKind<E_WeaponType> weapon)
    {
        Refuse.Unless(turn.Player.City.Buildings.Exists(one => one.Type is E_EmpireBuildingType.weapon_storage), "no_weapon_storage");
        return new Json
        {
            ["type"] = "weapon",
            ["name"] = weapon.Name,
            ["color"] = weapon.Color,
            ["rarity"] = (int)weapon.Rarity,
            ["amount"] = 1,
            ["max_attack"] = weapon.MaxAttack,
            ["max_defence"] = weapon.MaxDefence,
            ["new_weapon"] = turn.Player.Gang.Add(weapon.Type) ? 1 : 0,
        };
    }
}

namespace Velmora.Art.Buildings;

/// <summary>Everything that stands on the map: its name, its size in cells, its recipe.</summary>
internal static class BuildingList
{
    public static readonly Building[] All =
    [
        .. Grown("headquarter", cells: 4, Headquarter.Build, [1, 5, 12, 20]),

        // works
        .. Grown("weed_farm", cells: 3, WeedFarm.Build, [1, 5, 15]),
        .. Grown("weed_farm_sown", cells: 3, WeedFarm.BuildSown, [1, 5, 15]),
        .. Grown("concrete_factory", cells: 3, ConcreteFactory.Build, [1, 5, 15]),
        .. Grown("steel_factory", cells: 3, SteelFactory.Build, [1, 5, 15]),
        .. Grown("research_lab", cells: 3, Laboratory.Build, [1, 5, 11]),
        new("warehouse", cells: 3, Warehouse.Build),
        .. Grown("workshop", cells: 2, Garage.Build, [1, 5, 10]),
        new("builders_hut", cells: 2, BuildersHut.Build),
        .. Enumerable.Range(1, 4).Select(ConstructionSiteOf),

        // the crew's
        .. Grown("weapon_storage", cells: 2, Armoury.Storage, [1, 6, 13]),
        .. Grown("weapon_repair_shop", cells: 2, Armoury.RepairShop, [1, 6, 13]),
        .. Grown("boss_training_camp", cells: 3, Training.Camp, [1, 5, 11]),
        .. Grown("assembly_point", cells: 2, Training.AssemblyPoint, [1, 4, 8]),
        .. Grown("storehouse_cash", cells: 2, Storehouses.Cash, [1, 5, 10]),
        .. Grown("storehouse_weed", cells: 2, Storehouses.Weed, [1, 5, 10]),
        .. Grown("storehouse_concrete", cells: 2, Storehouses.Concrete, [1, 5, 10]),
        .. Grown("storehouse_steel", cells: 2, Storehouses.Steel, [1, 5, 10]),

        // money and pleasure
        .. Grown("casino", cells: 3, Casino.Build, [1, 6, 13]),
        new("bank", cells: 3, Bank.Build),
        new("nightclub", cells: 2, Nightclub.Build),
        new("hotel", cells: 2, Hotel.Build),
        new("diner", cells: 2, Diner.Build),

        // homes and public places
        .. Grown("city_block", cells: 3, Flats.Build, [1, 5, 12, 20]),
        .. Villa.Colours.SelectMany((colours, i) =>
            Grown("simple_villa", cells: 3, (site, rank) => Villa.Build(site, colours, rank), [1, 8, 15], colour: i)),
        .. Grown("boss_mansion", cells: 3, Mansion.Build, [1, 6, 13]),
        .. House.Colours.SelectMany((colours, i) =>
            Grown("simple_house", cells: 2, (site, rank) => House.Build(site, colours, rank), [1, 6, 11], colour: i)),
        .. Grown("hospital", cells: 3, Hospital.Build, [1, 6, 13]),
        new("fountain", cells: 2, Squares.Fountain),
        new("helipad", cells: 2, Squares.Helipad),

        // learning and praying
        new("library", cells: 2, Library.Build),
        new("private_lyceum", cells: 2, Schools.Lyceum),
        new("academy", cells: 3, Schools.Academy),
        new("university", cells: 3, Schools.University),
        new("church", cells: 2, Shrines.Church),
        new("temple", cells: 3, Shrines.Temple),

        // sights
        new("monument", cells: 2, Sights.Monument),
        new("garden_house", cells: 2, Sights.GardenHouse),
        new("city_pool", cells: 2, Sights.Pool),
        new("golden_goat_statue", cells: 2, Sights.GoldenGoat),
        new("golden_fountain", cells: 2, Sights.GoldenFountain),

        // plants
        new("flowerbed", cells: 1, Greenery.Flowerbed),
        new("bushes", cells: 1, Greenery.Bushes),
        new("pine_tree", cells: 1, Greenery.PineTree),
        new("palm_tree", cells: 1, Greenery.PalmTree),
        new("red_maple_tree", cells: 1, Greenery.RedMapleTree),

        // places of crime
        new("liquor_shop", cells: 3, Shops.Liquor),
        new("jewelry", cells: 3, Shops.Jewelry),
        new("pawn_shop", cells: 3, Shops.Pawn),
        new("car_dealer", cells: 3, Shops.CarDealer),
        new("electronic_shop", cells: 3, Shops.Electronics),
        new("jail", cells: 4, Jail.Build),
        new("depot_cash", cells: 2, Depots.Cash),
        new("depot_gold", cells: 2, Depots.Gold),
        new("depot_military", cells: 2, Depots.Military),
        new("depot_boss", cells: 2, Depots.Boss),
        new("depot_item", cells: 2, Depots.Items),

        // building land
        new("lot_free", cells: 3, site => Lots.Free(site, cells: 3)),
        new("lot_locked", cells: 3, site => Lots.Locked(site, cells: 3, "LEVEL 30")),
    ];

    /// <summary>
    /// A building that looks richer from each of these levels on; the recipe gets their number, from 0.
    /// </summary>
    private static IEnumerable<Building> Grown(
        string kind, int cells, Action<Site, int> recipe, int[] levels, int colour = 0) =>
        levels.Select((level, rank) =>
            new Building(NameOf(kind, level, colour), cells, site => recipe(site, rank))
            {
                Kind = kind,
                FromLevel = level,
            });

    /// <summary>"weed_farm", "weed_farm_5" from level 5 on, "simple_house_6_b" in its second colour.</summary>
    private static string NameOf(string kind, int level, int colour) =>
        kind + (level > 1 ? $"_{level}" : "") + (colour > 0 ? $"_{(char)('a' + colour)}" : "");

    private static Building ConstructionSiteOf(int cells) =>
        new($"construction_site_{cells}", cells, site => ConstructionSite.Build(site, cells));
}

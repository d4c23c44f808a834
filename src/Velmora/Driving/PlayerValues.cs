using System.Globalization;
using Velmora.Server.Bosses;
using Velmora.Server.Campaign;
using Velmora.Server.Casino;
using Velmora.Server.Empire;
using Velmora.Server.Guidance;
using Velmora.Server.Players;
using Velmora.Server.Shop;

namespace Velmora.Driving;

/// <summary>What a script can say of a player, such as cash=350.</summary>
internal static class PlayerValues
{
    private const string More = "more_";

    private static readonly Dictionary<string, Action<Player, int>> Values = new()
    {
        ["areas"] = (player, areas) => player.Journey.StagesWon = areas * Stage.InArea,
        ["attacks"] = (player, duels) => player.Duels.Attacks = duels,
        ["box"] = (player, jobs) => player.Orders.InBox = jobs,
        ["away"] = (player, hours) => player.Account.LastSeen = player.Account.LastSeen.AddHours(-hours),
        ["chest_points"] = (player, spins) => player.Gambler.ChestPoints = spins,
        ["days"] = (player, days) => player.Account.Arrived = player.Account.LastSeen.AddDays(-days),
        ["guesses"] = (player, right) => player.Gambler.Game = new HigherLowerGame(right, Number: 1),
        ["jail"] = (player, seconds) => player.Arrest(TimeSpan.FromSeconds(seconds)),
        ["jobs"] = (player, jobs) => player.Deeds.Times[$"{Deed.job_complete}"] = jobs,
        ["lots"] = (player, lots) => player.City.Lots = [.. CityPlan.Lots.Take(CityPlan.START_LOTS + lots).Select(lot => lot.id)],
        ["stages"] = (player, stages) => player.Journey.StagesWon = stages,
        ["tired"] = (player, energy) => player.Tire(energy),
        ["played"] = (player, seconds) => player.Presence.Played = TimeSpan.FromSeconds(seconds),
        ["quests"] = (player, done) => player.Quests.MainDone = done,
        ["money"] = (player, cents) => player.Customer.Money = cents,
        ["trophies"] = (player, trophies) => player.Account.Trophies = trophies,
        ["tutorial"] = (player, step) => player.Lessons.Begin(step),
        ["vip"] = (player, level) => player.Account.VipLevel = level,
        ["vip_points"] = (player, points) => player.Account.VipPoints = points,
        ["wins"] = (player, wins) => player.Duels.InChest = wins,
        ["wounds"] = (player, percent) => Wound(player.Gang, percent / 100.0),
    };

    private static readonly Dictionary<string, Action<Player, string>> Words = new()
    {
        ["code"] = (player, code) => player.Circle.Name = code,
        ["language"] = (player, language) => player.Account.Language = language,
        ["name"] = (player, name) => player.Account.Name = name,
        ["pack"] = (player, pack) => ShowPack(player, Enum.Parse<E_ShopPackType>(pack)),
    };

    public static void Set(Player player, string value)
    {
        var (name, text) = value.Split('=') is [var before, var after] ? (before, after) : ("", "");
        if (Words.TryGetValue(name, out var write))
        {
            write(player, text);
        }
        else if (name == "research" && Enum.TryParse<E_ResearchType>(text, out var research))
        {
            player.Knowledge.Done.Add(research);
        }
        else if (!int.TryParse(text, CultureInfo.InvariantCulture, out var amount) || !TrySet(player, name, amount))
        {
            throw new StepFailed(
                $"'{value}' sets nothing. Write cash=350, with one of {string.Join(", ", Enum.GetNames<Total>().Concat(Values.Keys))}; "
                + "item_golden_watch=3 for a thing, headquarter=5 for a building of that level, boss_enzo=3 or "
                + "weapon_bat=1 for the level of a fighter, more_boss_enzo=3 for its duplicates, research=fountain for what the player knows, "
                + $"or a word for {string.Join(", ", Words.Keys)}.");
        }
    }

    private static bool TrySet(Player player, string name, int amount)
    {
        if (Values.TryGetValue(name, out var set))
        {
            set(player, amount);
        }
        else if (Enum.TryParse<Total>(name.Replace("_", ""), ignoreCase: true, out var total))
        {
            player.Purse[total] = amount;
        }
        else if (Enum.TryParse<E_ItemType>(name, out var item))
        {
            player.Bag.Items[item] = amount;
        }
        else if (Enum.TryParse<E_EmpireBuildingType>(name, out var type))
        {
            Build(player.City, type);
            player.City.Buildings.FindAll(building => building.Type == type).ForEach(building => building.Level = amount);
        }
        else if (name.StartsWith(More) && Enum.TryParse<E_BossType>(name[More.Length..], out var moreBosses))
        {
            player.Gang.Bosses[moreBosses].Duplicates = amount;
        }
        else if (name.StartsWith(More) && Enum.TryParse<E_WeaponType>(name[More.Length..], out var moreWeapons))
        {
            player.Gang.Weapons[moreWeapons].Duplicates = amount;
        }
        else if (Enum.TryParse<E_BossType>(name, out var boss))
        {
            player.Gang.Bosses[boss] = new Fighter { Level = amount };
        }
        else if (Enum.TryParse<E_WeaponType>(name, out var weapon))
        {
            player.Gang.Weapons[weapon] = new Fighter { Level = amount };
        }
        else
        {
            return false;
        }

        return true;
    }

    /// <summary>First in the shop's window.</summary>
    private static void ShowPack(Player player, E_ShopPackType pack)
    {
        player.Customer.Packs.RemoveAll(shown => shown.Pack == pack);
        player.Customer.Packs.Insert(0, new ShownPack { Pack = pack, Ends = player.Customer.LastVisit.AddDays(2) });
    }

    private static void Wound(Gang gang, double wound)
    {
        foreach (var fighter in gang.Bosses.Values.Concat(gang.Weapons.Values))
        {
            fighter.Wound = wound;
        }
    }

    /// <summary>If there is none yet, it comes where there is room for it.</summary>
    private static void Build(City city, E_EmpireBuildingType type)
    {
        var land = CityPlan.Lots.Where(lot => city.Lots.Contains(lot.id));
        var free = land.SelectMany(lot => Enumerable.Range(lot.x, lot.width)
            .SelectMany(x => Enumerable.Range(lot.y, lot.height).Select(y => (x, y)))).ToHashSet();
        free.ExceptWith(city.Buildings.SelectMany(building => Footprints.CellsOf(building.Type, (building.X, building.Y))));
        if (!city.Buildings.Exists(building => building.Type == type))
        {
            var corner = free.First(corner => free.IsSupersetOf(Footprints.CellsOf(type, corner)));
            city.Add(type, level: 1, corner.x, corner.y);
        }
    }
}

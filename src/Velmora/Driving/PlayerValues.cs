using System.Globalization;
using Velmora.Server.Bosses;
using Velmora.Server.Campaign;
using Velmora.Server.Empire;
using Velmora.Server.Guidance;
using Velmora.Server.Players;

namespace Velmora.Driving;

/// <summary>What a script can say of a player, such as cash=350.</summary>
internal static class PlayerValues
{
    public static void Set(Player player, string value)
    {
        var (name, text) = value.Split('=') is [var before, var after] ? (before, after) : ("", "");
        if (name == "name")
        {
            player.Account.Name = text;
        }
        else if (name == "research" && Enum.TryParse<E_ResearchType>(text, out var research))
        {
            player.Knowledge.Done.Add(research);
        }
        else if (!int.TryParse(text, CultureInfo.InvariantCulture, out var amount) || !TrySet(player, name, amount))
        {
            throw new StepFailed(
                $"'{value}' sets nothing. Write cash=350, with one of {string.Join(", ", Enum.GetNames<Total>())}, "
                + "areas=1 for the campaign's, chest_points=9 for spins of the golden machine, "
                + "item_golden_watch=3 for a thing, headquarter=5 for a building of that level, boss_enzo=3 or "
                + "weapon_bat=1 for the level of a fighter, wounds=50 for what all of them have lost in per cent, vip=7, trophies=100, "
                + "jail=60 for seconds in it, jobs=10 for those done, box=5 for those in their chest, attacks=10 for duels fought, wins=25 for those in the chest, lots=3 for "
                + "land bought, research=fountain for what the player knows, or name=Ann.");
        }
    }

    private static bool TrySet(Player player, string name, int amount)
    {
        if (name == "areas")
        {
            player.Journey.StagesWon = amount * Stage.InArea;
        }
        else if (name == "chest_points")
        {
            player.Gambler.ChestPoints = amount;
        }
        else if (name == "vip")
        {
            player.Account.VipLevel = amount;
        }
        else if (name == "trophies")
        {
            player.Account.Trophies = amount;
        }
        else if (name == "wounds")
        {
            Fighter[] fighters = [.. player.Gang.Bosses.Values, .. player.Gang.Weapons.Values];
            Array.ForEach(fighters, fighter => fighter.Wound = amount / 100.0);
        }
        else if (name == "wins")
        {
            player.Duels.InChest = amount;
        }
        else if (name == "attacks")
        {
            player.Duels.Attacks = amount;
        }
        else if (name == "jail")
        {
            player.Arrest(TimeSpan.FromSeconds(amount));
        }
        else if (name == "jobs")
        {
            player.Deeds.Times[$"{Deed.job_complete}"] = amount;
        }
        else if (name == "box")
        {
            player.Orders.InBox = amount;
        }
        else if (name == "lots")
        {
            player.City.Lots = [.. CityPlan.Lots.Take(CityPlan.START_LOTS + amount).Select(lot => lot.id)];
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

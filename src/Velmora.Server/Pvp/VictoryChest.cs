namespace Velmora.Server.Pvp;

/// <summary>Full after 25 victories. Opened, it rests before victories count again.</summary>
internal static class VictoryChest
{
    extension(Turn turn)
    {
        /// <summary>A victory.</summary>
        public void FillChest()
        {
            var duels = turn.Player.Duels;
            if (!duels.ChestRests.IsRunning(turn.Now))
            {
                (duels.ChestRests, duels.InChest) = (Countdown.None, Math.Min(Duels.WinsForChest, duels.InChest + 1));
            }
        }

        public Json DescribeChest() => new()
        {
            ["pvp_chest_counter"] = turn.Player.Duels.InChest,
            ["pvp_chest_next"] = Math.Max(0, turn.Player.Duels.ChestRests.SecondsLeft(turn.Now)),
        };
    }

    public static Json Open(Turn turn)
    {
        var (duels, pvp) = (turn.Player.Duels, turn.Economy.Pvp);
        Refuse.If(duels.InChest < Duels.WinsForChest, "not_full");
        var chest = pvp.Chests[$"{pvp.LeagueAt(turn.Player.Account.Trophies).Type}"];
        CheckRoom(turn, chest.Weapons);
        (duels.InChest, duels.ChestRests) = (0, turn.In(TimeSpan.FromHours(pvp.Rules[BattleRule.ChestRestHours])));
        turn.Happened(Deed.pvp_chest);
        return turn.DescribeChest().Add(new Json { ["content"] = turn.Open(chest) });
    }

    public static Json WakeUp(Turn turn)
    {
        var answer = turn.PayForRest(turn.Player.Duels.ChestRests);
        turn.Player.Duels.ChestRests = Countdown.None;
        return answer.Add(turn.DescribeChest());
    }

    /// <summary>Duplicates are kept in the armoury.</summary>
    private static void CheckRoom(Turn turn, int weapons)
    {
        var armoury = turn.Player.City.Buildings.Find(building => building is { Type: E_EmpireBuildingType.weapon_storage, Level: > 0 });
        Refuse.If(armoury is null, "no_weapon_storage");
        var room = turn.LevelOf(armoury)[Yield.duplicate_weapon_capacity] - turn.Player.Gang.Weapons.Values.Sum(one => one.Duplicates);
        Refuse.If(room < weapons, "weapon_storage_full");
    }
}

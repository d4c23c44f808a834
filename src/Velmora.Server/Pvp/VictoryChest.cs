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
        turn.CheckRoomForWeapons(chest.Weapons);
        (duels.InChest, duels.ChestRests) = (0, turn.In(TimeSpan.FromHours(pvp.Rules[BattleRule.ChestRestHours])));
        turn.Happened(Deed.pvp_chest);
        var content = OpenFor(turn, chest);
        return turn.DescribeChest().Add(turn.DescribeArmoury()).Add(new Json { ["content"] = content });
    }

    /// <summary>Whoever has no weapon yet finds what it takes to fight.</summary>
    private static Value OpenFor(Turn turn, WeaponChest chest) => turn.Player.Gang.Weapons.Count == 0
        ? [.. turn.Economy.Bosses.FirstWeapons.Select(turn.Give)]
        : turn.Open(chest);

    public static Json WakeUp(Turn turn)
    {
        var answer = turn.PayForRest(turn.Player.Duels.ChestRests);
        turn.Player.Duels.ChestRests = Countdown.None;
        return answer.Add(turn.DescribeChest());
    }
}

namespace Velmora.Server.Power;

/// <summary>A player's strength and respect. Nobody owns them: they follow from what the player has built.</summary>
internal static class PowerFeature
{
    public static readonly Feature Feature = new() { Requests = [new("corvane_power", Explain, CorvanePower)] };

    extension(Turn turn)
    {
        public int PowerOf(Player player) => turn.Look<Account>(player.Id).Home is null
            ? turn.PowerOfBosses(player) + turn.PowerOfWeapons(player) + turn.SumOfLevels(player, level => level.Power)
            : turn.Look<Account>(player.Id).Power;

        public int RespectFor(Player player) => turn.SumOfLevels(player, level => level[Yield.respect]);

        // Wounds take no power, and sums are also told when a turn is over: nothing may heal then.
        public int PowerOfBosses(Player player) => turn.SumOf(turn.Look<Gang>(player.Id).Bosses, turn.Economy.Bosses.Bosses);

        public int PowerOfWeapons(Player player) => turn.SumOf(turn.Look<Gang>(player.Id).Weapons, turn.Economy.Bosses.Weapons);

        private int SumOf<T>(Dictionary<T, Fighter> owned, IReadOnlyDictionary<T, FighterKind<T>> kinds)
            where T : struct, Enum =>
            owned.Sum(fighter => turn.Economy.Bosses.Growth.PowerOf(kinds[fighter.Key], fighter.Value.Level));

        private int SumOfLevels(Player player, Func<Level, int> what) => player.SeenCity.Buildings
            .Select(building => turn.KindOf(building).At(building.Level))
            .Sum(level => level is null ? 0 : what(level));
    }

    private static Json Explain(Turn turn) => new()
    {
        ["bosses"] = turn.PowerOfBosses(turn.Player),
        ["weapons"] = turn.PowerOfWeapons(turn.Player),
        ["buildings"] = turn.SumOfLevels(turn.Player, level => level.Power),
    };
}

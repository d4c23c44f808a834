namespace Velmora.Server.Power;

/// <summary>A player's strength and respect. Nobody owns them: they follow from what the player has built.</summary>
internal static class PowerFeature
{
    public static readonly Feature Feature = new() { Requests = [new("corvane_power", Explain, CorvanePower)] };

    extension(Turn turn)
    {
        /// <summary>Bosses and weapons will add theirs.</summary>
        public int PowerOf(Player player) =>
            player.Account.Home is null ? turn.SumOfLevels(player, level => level.Power) : player.Account.Power;

        public int RespectFor(Player player) => turn.SumOfLevels(player, level => level[Yield.respect]);

        private int SumOfLevels(Player player, Func<Level, int> what) => player.City.Buildings
            .Select(building => turn.KindOf(building).At(building.Level))
            .Sum(level => level is null ? 0 : what(level));
    }

    private static Json Explain(Turn turn) => new()
    {
        ["bosses"] = 0,
        ["weapons"] = 0,
        ["buildings"] = turn.PowerOf(turn.Player),
    };
}

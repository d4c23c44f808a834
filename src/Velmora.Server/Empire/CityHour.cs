namespace Velmora.Server.Empire;

/// <summary>What a city earns in an hour, by the level of its headquarter. Prices and rewards are measured by it.</summary>
public sealed record CityHour(int Headquarter, IReadOnlyDictionary<Total, int> Earned)
{
    public static readonly Total[] Products = [Cash, Concrete, Steel, Weed];

    internal static CityHour Read(Row row) => new(
        row.Number("headquarter", least: 1),
        Products.ToDictionary(what => what, what => row.Number(what.WireName, least: 1)));
}

internal static class CityHourTurn
{
    extension(Turn turn)
    {
        /// <summary>How much this is for the player.</summary>
        public int Worth(Amount amount)
        {
            if (amount.Time == default)
            {
                return amount.Pieces;
            }

            var level = turn.Player.SeenCity.HighestLevel(E_EmpireBuildingType.headquarter);
            var hour = turn.Economy.Hours[Math.Min(level, turn.Economy.Hours.Count)];
            return (int)Math.Max(1, Math.Round(hour.Earned[amount.Of] * amount.Time.TotalHours));
        }
    }
}

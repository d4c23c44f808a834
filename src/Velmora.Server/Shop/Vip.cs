namespace Velmora.Server.Shop;

/// <summary>The VIP programme. A client learns the player's level only by this message, so each log-in sends it.</summary>
internal static class Vip
{
    private const int PointsOfFirstDay = 20, PointsMoreEachDay = 20, MostPointsOfADay = 200;

    /// <summary>What somebody gets who has come every day so far.</summary>
    /// <param name="streak">The days before today.</param>
    public static int PointsOfDay(int streak) => Math.Min(MostPointsOfADay, PointsOfFirstDay + PointsMoreEachDay * streak);

    extension(Turn turn)
    {
        public void EarnVipPoints(int points)
        {
            var account = turn.Player.Account;
            account.VipPoints = Math.Max(account.VipPoints, turn.Economy.VipLevels[account.VipLevel].Points) + points;
            while (turn.Economy.VipLevels.GetValueOrDefault(account.VipLevel + 1)?.Points <= account.VipPoints)
            {
                account.VipLevel++;
                turn.Tell(turn.Player, E_InboxMessageType.vip_unlocked_avatar, new Notice { Numbers = { ["level"] = account.VipLevel } });
            }

            Tell(turn);
        }
    }

    public static void Tell(Turn turn)
    {
        var own = turn.Economy.VipLevels[turn.Player.Account.VipLevel];
        var next = turn.Economy.VipLevels.GetValueOrDefault(own.Number + 1, own);
        turn.Push([turn.Player.Id], "vip_info", new Json
        {
            ["points"] = Math.Max(turn.Player.Account.VipPoints, own.Points),
            ["points_target"] = next.Points,
            ["level"] = own.Number,
            ["streak"] = 0,
            ["bonus"] = Value.Boolean(false),
            ["chest"] = Value.Boolean(false),
            ["golden_chest"] = [],
            ["time_left"] = new Countdown(turn.Now.Date.AddDays(1)),
        }.Add(Json.Of(own.Benefits)));
    }
}

/// <param name="Free">For everybody of that level, every day.</param>
/// <param name="Golden">For money.</param>
public sealed record VipChests(int Level, IReadOnlyList<Portion> Free, IReadOnlyList<Portion> Golden)
{
    internal static VipChests Read(Row row) => new(row.Number("level"), row.Portions("free"), row.Portions("golden"));
}

/// <param name="Points">From how many on the level holds.</param>
public sealed record VipLevel(int Number, int Points, IReadOnlyDictionary<string, int> Benefits)
{
    private static readonly string[] BenefitNames =
    [
        "helicopter_speed", "campaign_energy", "building_recovery_speed", "headquarter_cash", "simple_house_cash",
        "simple_villa_cash",
    ];

    internal static VipLevel Read(Row row) => new(
        row.Number("level"),
        row.Number("points"),
        BenefitNames.ToDictionary(name => name, name => row.Number(name)));
}

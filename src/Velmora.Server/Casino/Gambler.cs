namespace Velmora.Server.Casino;

/// <summary>What the casino knows of a player.</summary>
public sealed class Gambler : IDocument<Gambler>
{
    public static DocumentKind<Gambler> Kind { get; } = new("gambler", StoredForms.Default.Gambler);

    /// <summary>From when on something is free again.</summary>
    public Dictionary<Wait, DateTime> Free { get; set; } = [];

    /// <summary>What the player sees on the wheel of fortune.</summary>
    public List<WheelSegment> Wheel { get; set; } = [];

    /// <summary>The game of higher or lower that is going on.</summary>
    public HigherLowerGame? Game { get; set; }

    /// <summary>What was bought in the casino's shop since its shelves were filled last.</summary>
    public Dictionary<string, int> Bought { get; set; } = [];
    public DateTime Filled { get; set; }

    /// <summary>Spins of the golden machine since its last chest.</summary>
    public int ChestPoints { get; set; }
}

internal static class GamblerTurn
{
    extension(Turn turn)
    {
        /// <summary>0 when it is free now.</summary>
        public int SecondsUntilFree(Wait what) => turn.Player.Gambler.Free.TryGetValue(what, out var next)
            ? new Countdown(next).SecondsLeft(turn.Now)
            : 0;

        /// <summary>Refuses as long as it isn't free. Then it isn't for a while.</summary>
        public void TakeFree(Wait what)
        {
            var free = turn.Player.Gambler.Free;
            Refuse.Unless(!free.TryGetValue(what, out var next) || new Countdown(next).IsOver(turn.Now), "not_free_yet");
            free[what] = turn.Now + turn.Economy.Waits[what];
        }

        /// <summary>The golden machine stands in the street; everything else needs a casino.</summary>
        public void RefuseWithoutCasino() =>
            Refuse.If(turn.Player.City.HighestLevel(E_EmpireBuildingType.casino) == 0, "no_casino");
    }
}

namespace Velmora.Server.Campaign;

/// <summary>How far a player has come in the campaign.</summary>
public sealed class Journey : IDocument<Journey>
{
    private static readonly TimeSpan EnergyReturns = TimeSpan.FromSeconds(CampaignPrices.SECONDS_PER_ENERGY);

    public static DocumentKind<Journey> Kind { get; } = new("journey", StoredForms.Default.Journey);

    /// <summary>One after the other.</summary>
    public int StagesWon { get; set; }

    /// <summary>When all energy is back.</summary>
    public DateTime Rested { get; set; }

    public bool HasFought { get; set; }

    /// <summary>The stage of the last fight, from 0 on.</summary>
    public int Attacked { get; set; }

    /// <summary>The last fight, if the player can go back into it for gold.</summary>
    public Fight? Lost { get; set; }

    /// <summary>Newcomers are shown a victory first, as often as it takes, and then a defeat.</summary>
    public bool HasLostLesson { get; set; }

    /// <summary>Bosses who haven't got over a fight yet, by their area.</summary>
    public Dictionary<int, Tank> Tanks { get; set; } = [];

    /// <summary>Whose boss was beaten.</summary>
    public int Areas => StagesWon / Stage.InArea;

    private Recovery Energy => new(Rested, EnergyReturns);

    /// <param name="most">What there can be.</param>
    public int EnergyLeft(int most, DateTime now) => Math.Max(0, most - Energy.Missing(now));

    /// <summary>When there is more.</summary>
    public Countdown NextEnergy(DateTime now) => Energy.Next(now);

    /// <summary>Refuses if there isn't enough.</summary>
    public void TakeEnergy(int amount, int most, DateTime now)
    {
        Refuse.If(EnergyLeft(most, now) < amount, "no_energy");
        Rested = Energy.Spend(amount, now);
    }

    /// <param name="missing">Of what there can be.</param>
    public void SetEnergy(int missing, DateTime now) => Rested = now + missing * EnergyReturns;

    /// <summary>The boss of an area, as long as he can be fought for nothing.</summary>
    public Tank? TankIn(int area, DateTime now) =>
        Tanks.GetValueOrDefault(area) is { } tank && tank.Escapes.IsRunning(now) ? tank : null;
}

/// <summary>A boss who was fought and is still there.</summary>
/// <param name="Left">Of his defence, from 0 to 1.</param>
/// <param name="Boosters">How many he may still throw.</param>
/// <param name="Escapes">Then he is whole again.</param>
public sealed record Tank(float Left, int Boosters, Countdown Escapes);

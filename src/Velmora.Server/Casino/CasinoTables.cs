namespace Velmora.Server.Casino;

/// <summary>What the tables say about the casino and the golden machine.</summary>
public sealed class CasinoTables
{
    private const int SlotSpins = 100_000;

    private readonly IReadOnlyList<GoldPrize> _machine;

    /// <summary>Of so many spins, by how many times the bet is paid.</summary>
    private readonly IReadOnlyDictionary<int, int> _slots;

    internal CasinoTables(TableFolder tables)
    {
        Wheel = tables.ReadList("wheel_of_fortune", WheelPrize.Read);
        Shop = tables.ReadList("casino_shop", CasinoOffer.Read);
        ChipPacks = tables.ReadSteps("casino_chip_packs", ChipPack.Read, pack => pack.Number);
        HigherLower = tables.ReadSteps(
            "higher_lower", row => (Round: row.Number("round"), Chips: row.Number("casino_chips")), round => round.Round)
            .ToDictionary(round => round.Key, round => round.Value.Chips);
        _slots = tables.Read("slot_machine", ReadSlotPay, pay => pay.Times).ToDictionary(pay => pay.Key, pay => pay.Value.Chance);
        _machine = tables.ReadList("golden_machine", GoldPrize.Read);
    }

    /// <summary>What can stand on a wheel.</summary>
    public IReadOnlyList<WheelPrize> Wheel { get; }
    public IReadOnlyList<CasinoOffer> Shop { get; }

    public IReadOnlyDictionary<int, ChipPack> ChipPacks { get; }

    /// <summary>What somebody takes home after so many right guesses.</summary>
    public IReadOnlyDictionary<int, int> HigherLower { get; }

    /// <summary>How many times the slot machine pays the bet, which is mostly 0.</summary>
    public int DrawSlotPay(Random chance) =>
        chance.Next(SlotSpins) < _slots.Values.Sum() ? DrawSlotWin(chance) : 0;

    public int DrawSlotWin(Random chance) => chance.Draw(_slots, pay => pay.Value).Key;

    /// <summary>What the golden machine pays out.</summary>
    public int DrawGold(Knowledge knowledge, Random chance)
    {
        var isBoosted = knowledge.Has(E_ResearchType.gold_machine_boost);
        return chance.Draw(_machine, prize => isBoosted ? prize.Boosted : prize.Chance).Gold;
    }

    private static (int Times, int Chance) ReadSlotPay(Row row)
    {
        var times = row.Number("times");
        TableProblem.If(!Array.Exists(SlotPay.All, pay => pay.Times == times), $"nothing on the pay table is paid {times} times");
        return (times, row.Number("chance"));
    }
}

/// <param name="Weight">How often it stands on the wheel, and how often it wins there, compared to the others.</param>
/// <param name="Category">How good the wheel makes it look.</param>
public sealed record WheelPrize(Portion Content, int Weight, int Category)
{
    internal static WheelPrize Read(Row row) => new(
        row.Portion("item", "amount"), row.Number("weight", least: 1), row.Number("category", least: 1));
}

/// <summary>Something for chips.</summary>
/// <param name="Content">Null for the weapon of the day.</param>
/// <param name="WeaponStars">Its stars; 0 for all else.</param>
/// <param name="Stock">For a day; 0 for as much as somebody wants.</param>
public sealed record CasinoOffer(Portion? Content, int WeaponStars, int Stock, int Chips)
{
    private const string Weapon = "weapon_";

    internal static CasinoOffer Read(Row row)
    {
        var isWeapon = row.Text("item").StartsWith(Weapon) && int.TryParse(row.Text("item")[Weapon.Length..], out _);
        return new(
            isWeapon ? null : row.Portion("item", "amount"),
            isWeapon ? row.Number("amount") * int.Parse(row.Text("item")[Weapon.Length..]) : 0,
            row.Number("stock"),
            row.Number("casino_chips", least: 1));
    }
}

/// <param name="Chance">Of all spins together; boosted once that is researched.</param>
internal sealed record GoldPrize(int Gold, int Chance, int Boosted)
{
    public static GoldPrize Read(Row row) => new(row.Number("gold", least: 1), row.Number("chance"), row.Number("boosted"));
}

/// <summary>Chips for gold.</summary>
public sealed record ChipPack(int Number, int Chips, int Gold)
{
    internal static ChipPack Read(Row row) =>
        new(row.Number("pack"), row.Number("casino_chips", least: 1), row.Number("gold", least: 1));
}

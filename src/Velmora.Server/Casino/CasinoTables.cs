namespace Velmora.Server.Casino;

/// <summary>What the tables say about the casino and the golden machine.</summary>
public sealed class CasinoTables
{
    private readonly IReadOnlyList<GoldPrize> _machine;

    internal CasinoTables(TableFolder tables)
    {
        Wheel = tables.ReadList("wheel_of_fortune", WheelPrize.Read);
        Shop = tables.ReadList("casino_shop", CasinoOffer.Read);
        _machine = tables.ReadList("golden_machine", GoldPrize.Read);
    }

    /// <summary>What can stand on a wheel.</summary>
    public IReadOnlyList<WheelPrize> Wheel { get; }
    public IReadOnlyList<CasinoOffer> Shop { get; }

    /// <summary>What the golden machine pays out.</summary>
    public int DrawGold(Knowledge knowledge, Random chance)
    {
        var isBoosted = knowledge.Has(E_ResearchType.gold_machine_boost);
        return chance.Draw(_machine, prize => isBoosted ? prize.Boosted : prize.Chance).Gold;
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

namespace Velmora.Server.Campaign;

/// <summary>A fight on the way through the city. The tenth of each area is a boss in a tank.</summary>
/// <param name="Power">What the player has to have.</param>
/// <param name="Strength">Of an opponent with his weapon.</param>
/// <param name="Mind">How well the opponents play, from 0 to 4.</param>
/// <param name="Boosters">How many they may throw.</param>
/// <param name="EscapesIn">How long a tank stays damaged.</param>
/// <param name="Loot">Each time.</param>
/// <param name="Tokens">Only the first time, like the boss himself.</param>
public sealed record Stage(
    int Area,
    int Number,
    int Energy,
    int Power,
    int Strength,
    int Mind,
    int Boosters,
    TimeSpan EscapesIn,
    IReadOnlyList<Portion> Loot,
    int Tokens,
    IReadOnlyList<E_BossType> Bosses,
    IReadOnlyList<E_WeaponType> Weapons)
{
    public const int InArea = 10;
    public const int InAll = 100;

    public bool HasTank => Number == InArea;

    /// <summary>Its place among all, from 0 on.</summary>
    public int Place => (Area - 1) * InArea + Number - 1;

    internal static Stage Read(Row row)
    {
        var stage = new Stage(
            row.Number("area", least: 1),
            row.Number("stage", least: 1),
            row.Number("energy", least: 1),
            row.Number("power"),
            row.Number("strength", least: 1),
            row.Number("mind"),
            row.Number("boosters"),
            row.Time("escapes_in"),
            [
                new(E_ItemType.item_cash, row.Amount("cash", Cash)),
                new(E_ItemType.item_boss_coins, row.Amount("boss_coins", BossCoins)),
                .. row.Portions("loot"),
            ],
            row.Number("tokens"),
            row.Many<E_BossType>("bosses", prefix: "boss_"),
            row.Many<E_WeaponType>("weapons", prefix: "weapon_"));
        var people = stage.HasTank ? 1 : 5;
        TableProblem.If(stage.Bosses.Count != people || stage.Weapons.Count != people, $"it takes {people} with a weapon each");
        return stage;
    }
}

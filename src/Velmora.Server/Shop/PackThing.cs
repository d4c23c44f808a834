using System.Text.RegularExpressions;

namespace Velmora.Server.Shop;

/// <summary>Something that is in a pack.</summary>
internal abstract record PackThing
{
    /// <summary>What the player can read on the pack.</summary>
    public abstract Json Describe(Turn turn);

    public abstract IEnumerable<Json> Give(Turn turn, int times);

    /// <summary>Whether it is something that one usually steals.</summary>
    public virtual bool IsLoot(Economy economy) => false;
}

internal sealed record PackedItem(Portion Portion) : PackThing
{
    public override Json Describe(Turn turn) => turn.Describe(Portion.Item, turn.Worth(Portion.Amount));

    public override IEnumerable<Json> Give(Turn turn, int times) => [turn.Give(Portion.Item, turn.Worth(Portion.Amount) * times)];

    public override bool IsLoot(Economy economy) => economy.Items.GetValueOrDefault(Portion.Item)?.List is PackLine.Loot;
}

internal sealed record PackedBoss(E_BossType Boss) : PackThing
{
    public override Json Describe(Turn turn) => GangTurn.Describe(turn.Economy.Bosses.Bosses[Boss], "boss", isNew: false);

    public override IEnumerable<Json> Give(Turn turn, int times)
    {
        turn.CheckRoomForBosses(times);
        return [.. Enumerable.Range(0, times).Select(_ => turn.Give(Boss))];
    }
}

internal sealed record PackedWeapon(E_WeaponType Weapon) : PackThing
{
    public override Json Describe(Turn turn) => GangTurn.Describe(turn.Economy.Bosses.Weapons[Weapon], "weapon", isNew: false);

    public override IEnumerable<Json> Give(Turn turn, int times)
    {
        turn.CheckRoomForWeapons(times);
        return [.. Enumerable.Range(0, times).Select(_ => turn.Give(Weapon))];
    }
}

/// <summary>What a table says of it: a thing, or any of a kind with so many stars, such as red_boss_3 or material_2:5.</summary>
internal sealed partial record PackLine(string Kind, int Stars, Portion Portion)
{
    public const string Loot = "crime_loot";

    public static PackLine Read(string text) => AnyOfAKind().Match(text) is { Success: true } any
        ? new PackLine(any.Groups["kind"].Value, int.Parse(any.Groups["stars"].Value), Row.PortionIn($"unknown{any.Groups["amount"].Value}"))
        : new PackLine("", 0, Row.PortionIn(text));

    public PackThing Pick(Economy economy, Random chance) => Kind.Split('_') switch
    {
        [""] => new PackedItem(Portion),
        [var colour, "boss"] => new PackedBoss(chance.Draw(Fighters(economy.Bosses.Bosses.Values, colour))),
        [var colour, "weapon"] => new PackedWeapon(chance.Draw(Fighters(economy.Bosses.Weapons.Values, colour))),
        _ => new PackedItem(Portion with { Item = chance.Draw(Items(economy)) }),
    };

    [GeneratedRegex("^(?<kind>(?:red|blue|green)_(?:boss|weapon)|crime_loot|material)_(?<stars>[1-5])(?<amount>:[0-9]+)?$")]
    private static partial Regex AnyOfAKind();

    private List<T> Fighters<T>(IEnumerable<FighterKind<T>> all, string colour)
        where T : struct, Enum =>
    [
        .. all.Where(one => (int)one.Rarity == Stars && $"{one.Color}" == colour && one.Found is BossOrigin.anywhere).Select(one => one.Type),
    ];

    private List<E_ItemType> Items(Economy economy)
    {
        var list = Kind == "material" ? "production_materials" : Kind;
        return [.. economy.Items.Values.Where(item => item.List == list && item.Rarity == Stars).Select(item => item.Type)];
    }
}

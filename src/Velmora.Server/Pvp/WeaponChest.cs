namespace Velmora.Server.Pvp;

/// <summary>What 25 victories or a good place in the week are worth: weapons and a few things.</summary>
/// <param name="Name">A league's, or that of a weekly chest.</param>
/// <param name="Chances">In per cent.</param>
public sealed record WeaponChest(
    string Name,
    int Weapons,
    IReadOnlyDictionary<E_RarityType, int> Chances,
    IReadOnlyList<Portion> Items)
{
    /// <summary>Each can hold the same weapon twice.</summary>
    public IEnumerable<E_WeaponType> Draw(BossTables tables, Random chance)
    {
        for (var i = 0; i < Weapons; i++)
        {
            var rarity = chance.Draw(Chances, one => one.Value).Key;
            yield return chance.Draw([.. tables.Weapons.Values.Where(weapon => weapon.Rarity == rarity)]).Type;
        }
    }

    internal static WeaponChest Read(Row row)
    {
        var chances = Enum.GetValues<E_RarityType>().Skip(1)
            .ToDictionary(rarity => rarity, rarity => row.Number($"{rarity}"["rarity_".Length..]));
        TableProblem.If(chances.Values.Sum() != 100, "the chances don't add up to 100");
        return new WeaponChest(row.Text("league"), row.Number("weapons", least: 1), chances, row.Portions("items"));
    }

    /// <summary>The weapons are those of a league's chest.</summary>
    internal static WeaponChest ReadWeekly(Row row, IReadOnlyDictionary<string, WeaponChest> ofLeagues)
    {
        var like = row.Text("like");
        TableProblem.If(!ofLeagues.ContainsKey(like), $"{like} isn't in league_chests.txt");
        return new WeaponChest(row.Text("chest"), row.Number("weapons", least: 1), ofLeagues[like].Chances, row.Portions("items"));
    }
}

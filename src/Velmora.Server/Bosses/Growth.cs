namespace Velmora.Server.Bosses;

/// <summary>How bosses and weapons get stronger: by what is merged into them.</summary>
public sealed class Growth
{
    private readonly IReadOnlyDictionary<int, FighterLevel> _levels;
    private readonly IReadOnlyDictionary<E_RarityType, FighterRarity> _rarities;
    private readonly IReadOnlyDictionary<Likeness, int> _bonuses;

    internal Growth(TableFolder tables)
    {
        _levels = tables.ReadSteps("fighter_levels", FighterLevel.Read, level => level.Number);
        _rarities = tables.Read("fighter_rarities", FighterRarity.Read, rarity => rarity.Rarity);
        _bonuses = tables.ReadNumbers<Likeness>("merging", "likeness", "bonus");
    }

    private enum Likeness { SameOne, SameColor }

    public int LastLevel => _levels.Count;

    public int AttackOf<T>(FighterKind<T> kind, int level)
        where T : struct, Enum => kind.MaxAttack * _levels[level].Strength / 100;

    public int DefenceOf<T>(FighterKind<T> kind, int level)
        where T : struct, Enum => kind.MaxDefence * _levels[level].Strength / 100;

    public int PowerOf<T>(FighterKind<T> kind, int level)
        where T : struct, Enum => AttackOf(kind, level) + DefenceOf(kind, level);

    /// <summary>The experience that leads to the next level; 0 at the last one.</summary>
    public int NeededBy<T>(FighterKind<T> kind, int level)
        where T : struct, Enum => _levels[level].Experience * _rarities[kind.Rarity].Needs / 100;

    /// <summary>The experience that a duplicate brings, without any bonus.</summary>
    public int WorthOf(E_RarityType rarity) => _rarities[rarity].Worth;

    /// <summary>What a duplicate is worth to whom it is merged into.</summary>
    public int ExperienceFrom<T>(FighterKind<T> duplicate, FighterKind<T> into)
        where T : struct, Enum
    {
        var bonus = duplicate == into ? _bonuses[Likeness.SameOne]
            : duplicate.Color == into.Color ? _bonuses[Likeness.SameColor]
            : 0;
        return _rarities[duplicate.Rarity].Worth * (100 + bonus) / 100;
    }

    /// <summary>In cash. The price knows no bonus: who merges what belongs together gets more for it.</summary>
    public int PriceOf<T>(FighterKind<T> duplicate, int levelOfOther)
        where T : struct, Enum => _rarities[duplicate.Rarity].Worth * _levels[levelOfOther].Cash;

    /// <summary>Takes a duplicate and makes another one, or the same, stronger by it.</summary>
    public void Merge<T>(
        IReadOnlyDictionary<T, Fighter> owned, FighterKind<T> duplicate, FighterKind<T> into)
        where T : struct, Enum
    {
        Refuse.If(owned[duplicate.Type].Duplicates == 0, "no_duplicate");
        owned[duplicate.Type].Duplicates--;
        Learn(owned[into.Type], into, ExperienceFrom(duplicate, into));
    }

    private void Learn<T>(Fighter fighter, FighterKind<T> kind, int experience)
        where T : struct, Enum
    {
        fighter.Experience += experience;
        while (fighter.Level < LastLevel && fighter.Experience >= NeededBy(kind, fighter.Level))
        {
            fighter.Experience -= NeededBy(kind, fighter.Level);
            fighter.Level++;
        }
    }
}

/// <param name="Strength">The share of the highest attack and defence, in per cent.</param>
/// <param name="Experience">Leads a common one to the next level.</param>
/// <param name="Cash">The price of one point of it.</param>
internal sealed record FighterLevel(int Number, int Strength, int Experience, int Cash)
{
    public static FighterLevel Read(Row row) =>
        new(row.Number("level"), row.Number("strength", least: 1), row.Number("experience"), row.Number("cash"));
}

/// <param name="Worth">The experience that a duplicate brings.</param>
/// <param name="Needs">How much more a level takes than for a common one, in per cent.</param>
internal sealed record FighterRarity(E_RarityType Rarity, int Worth, int Needs)
{
    public static FighterRarity Read(Row row) =>
        new((E_RarityType)row.Number("rarity", least: 1), row.Number("worth", least: 1), row.Number("needs", least: 100));
}

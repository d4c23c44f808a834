namespace Velmora;

/// <summary>Bosses or weapons that are equally rare and fight for the same colour.</summary>
public sealed record Rank<T>(E_RarityType Rarity, E_AttributeColor Color, params T[] Members)
    where T : struct, Enum
{
    internal static Dictionary<T, Rank<T>> ByMember(params Rank<T>[] p_ranks) =>
        p_ranks.SelectMany(rank => rank.Members.Select(member => (member, rank))).ToDictionary();
}

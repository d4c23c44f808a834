using Velmora.API.PVP;

namespace Velmora.Server.Battles;

/// <summary>What players take into a fight.</summary>
internal static class Boosters
{
    private static readonly E_ResearchType[] MorePockets =
        [E_ResearchType.second_booster, E_ResearchType.third_booster, E_ResearchType.fourth_booster];

    extension(Turn turn)
    {
        /// <summary>How many kinds can be taken along.</summary>
        public int BoosterSlots => 1 + MorePockets.Count(turn.Player.Knowledge.Has);

        public float EffectOf(E_ItemType booster) =>
            ResearchEffect.Boosters[booster].BaseValue + turn.Player.Knowledge.ExtraFor(booster);

        /// <summary>How many of each the player may throw. Refuses what isn't there, or doesn't fit into the pockets.</summary>
        public Dictionary<E_ItemType, int> ChosenBoosters(E_BattleType type)
        {
            var chosen = turn.Many<E_ItemType>("boosters", prefix: "item_");
            Refuse.If(chosen.Count > turn.BoosterSlots, "too_many_boosters");
            return chosen.Distinct().ToDictionary(booster => booster, booster =>
            {
                var owned = turn.Player.CountOf(booster);
                Refuse.If(owned == 0 || !ResearchEffect.Boosters.ContainsKey(booster), "no_such_booster");
                return new TeamOverviewBooster(booster, p_effect: 0, owned).GetSelectedAmount(type);
            });
        }

        public IEnumerable<E_ItemType> OwnedBoosters() =>
            ResearchEffect.Boosters.Keys.Where(booster => turn.Player.CountOf(booster) > 0);

        public Json DescribeBooster(E_ItemType booster) => new()
        {
            ["name"] = WireWords.NameOf(booster),
            ["rarity"] = turn.Economy.Items[booster].Rarity,
            ["amount"] = turn.Player.CountOf(booster),
            ["research_extra"] = turn.Player.Knowledge.ExtraFor(booster),
        };
    }
}

namespace Velmora.Server.Research;

/// <summary>The research tree and what the player makes of it.</summary>
internal static class Laboratory
{
    /// <summary>How a research stands, by its name on the wire.</summary>
    private enum State
    {
        /// <summary>The laboratory is too small, or something else comes first.</summary>
        locked,

        /// <summary>It is open, but the player can't pay for it yet.</summary>
        unlocked,
        available,
        completed,
    }

    public static Json List(Turn turn)
    {
        var states = StatesFor(turn);
        return new Json
        {
            ["pricepoints"] = PointsShop.List(turn),
            ["researches"] = [.. turn.Economy.Research.Tree.Values.Select(research => new Json
            {
                ["research"] = research.Type,
                ["state"] = states[research.Type],
                ["requirements"] = new Json { ["respect"] = research.Respect }.Add(
                    Json.Of(research.Price.ToDictionary(part => WireWords.NameOf(part.Item), part => turn.Worth(part.Amount)))),
                ["unlock_requirements"] = new Json
                {
                    ["researches"] = research.Needs is E_ResearchType.unknown
                        ? new Json()
                        : new Json { [$"{research.Needs}"] = states[research.Needs] },
                },
            })],
        };
    }

    /// <summary>Tells what has become better, and how many books are left.</summary>
    public static Json Perform(Turn turn)
    {
        var research = turn.Economy.Research.Tree.GetValueOrDefault(turn.One<E_ResearchType>("research"));
        Refuse.If(research is null, "unknown_research");
        turn.Research(research);

        var books = research.Price.Where(part => part.Item.Total is null);
        return Json.Of(books.ToDictionary(part => WireWords.NameOf(part.Item), part => turn.Player.CountOf(part.Item)))
            .Add(turn.Player.Knowledge.BuildingExtras())
            .Add(turn.Player.Knowledge.BoosterExtras());
    }

    extension(Turn turn)
    {
        /// <summary>What the laboratory and earlier researches have opened. Respect and the price may still be missing.</summary>
        public IEnumerable<ResearchKind> OpenResearches()
        {
            var level = turn.Player.City.HighestLevel(E_EmpireBuildingType.research_lab);
            var knowledge = turn.Player.Knowledge;
            return turn.Economy.Research.Tree.Values.Where(
                research => research.Laboratory <= level && !knowledge.Has(research.Type) && knowledge.Has(research.Needs));
        }

        /// <summary>Refuses what isn't open, and whoever lacks respect or the price.</summary>
        public void Research(ResearchKind research)
        {
            Refuse.Unless(turn.OpenResearches().Contains(research), "not_available");
            Refuse.If(turn.RespectFor(turn.Player) < research.Respect, "not_enough_respect");
            turn.Pay(research.Price);
            turn.Player.Knowledge.Done.Add(research.Type);
            turn.Happened(Deed.research_complete);
        }
    }

    private static Dictionary<E_ResearchType, State> StatesFor(Turn turn)
    {
        var (knowledge, respect) = (turn.Player.Knowledge, turn.RespectFor(turn.Player));
        var open = turn.OpenResearches().ToHashSet();
        return turn.Economy.Research.Tree.Values.ToDictionary(
            research => research.Type,
            research => knowledge.Has(research.Type) ? State.completed
                : !open.Contains(research) ? State.locked
                : research.Respect <= respect && turn.CanPay(research.Price) ? State.available
                : State.unlocked);
    }
}

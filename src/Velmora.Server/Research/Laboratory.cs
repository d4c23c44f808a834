namespace Velmora.Server.Research;

internal static class Laboratory
{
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
            foreach (var part in research.Price)
            {
                turn.Player.Pay(part.Item, turn.Worth(part.Amount));
            }

            turn.Player.Knowledge.Done.Add(research.Type);
            turn.Happened(Deed.research_complete);
        }
    }
}

using Velmora.Server.Empire;
using Velmora.Server.Inventory;
using Velmora.Server.Power;
using Velmora.Server.Research;
using Velmora.Server.Turns;
using static Velmora.E_ItemType;

namespace Velmora.Balancing.Parts;

/// <summary>Researches whatever is cheapest, land first when the city is full.</summary>
internal sealed class Studies(Life life) : Part(life)
{
    private const double ShareOfCash = 0.5;
    private const double ShareOfCashForPoints = 0.1;

    /// <summary>How much more respect the next researches ask for.</summary>
    public int MissingRespect { get; private set; }

    /// <summary>What kept the player from researching when a visit ended.</summary>
    public List<string> Waits { get; } = [];

    public bool WaitsForLaboratory => Waits is [.., "laboratory"];

    public override void Play(Turn turn)
    {
        if (turn.Player.City.HighestLevel(E_EmpireBuildingType.research_lab) == 0)
        {
            return;
        }

        var respect = turn.RespectFor(turn.Player);
        var isFull = turn.Player.City.Lots.Count - CityPlan.START_LOTS >= Land.MostToBuy(turn);
        var open = turn.OpenResearches()
            .OrderByDescending(research => isFull && $"{research.Type}".StartsWith("land"))
            .ThenBy(research => PriceIn(research, item_research_points))
            .ToList();
        MissingRespect = Math.Max(0, open.Select(research => research.Respect - respect).DefaultIfEmpty().Max());
        var possible = open.Find(research => research.Respect <= respect && MissingFor(turn, research) is null
            && PriceIn(research, item_cash) < ShareOfCash * turn.Player.CountOf(item_cash));
        if (possible is not null)
        {
            turn.Ask(turn.Player, "research_perform", ("research", possible.Type));
        }
        else if (open.Exists(research => PriceIn(research, item_research_points) > turn.Player.CountOf(item_research_points)))
        {
            BuyPoints(turn);
        }

        if (IsLastMinute)
        {
            Waits.Add(WhyNot(turn, open.FirstOrDefault(), respect));
        }
    }

    private static int PriceIn(ResearchKind research, E_ItemType item) =>
        research.Price.Where(part => part.Item == item).Sum(part => part.Amount.Pieces);

    private static E_ItemType? MissingFor(Turn turn, ResearchKind research) => research.Price
        .Where(part => turn.Player.CountOf(part.Item) < part.Amount.Pieces)
        .Select(part => (E_ItemType?)part.Item)
        .FirstOrDefault();

    private static string WhyNot(Turn turn, ResearchKind? next, int respect) =>
        next is null ? turn.Player.Knowledge.Done.Count == turn.Economy.Research.Tree.Count ? "all done" : "laboratory"
        : next.Respect > respect ? "respect"
        : MissingFor(turn, next) switch
        {
            null => "-",
            item_research_points => "points",
            item_cash => "cash",
            _ => "books",
        };

    /// <summary>Packs for cash, while money lies about.</summary>
    private static void BuyPoints(Turn turn)
    {
        var pack = turn.Economy.Research.Packs["pack1"];
        if (turn.PriceOf(pack) < ShareOfCashForPoints * turn.Player.CountOf(item_cash))
        {
            turn.Ask(turn.Player, "research_buy_points", ("item", pack.Name));
        }
    }
}

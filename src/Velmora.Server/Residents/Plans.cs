namespace Velmora.Server.Residents;

/// <summary>What residents are going to do. For all of them one alarm rings.</summary>
public sealed class Plans : IDocument<Plans>
{
    public const string Act = "residents_act";

    /// <summary>Who was held up for longer than this, because the game was closed, lets it be.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(1);

    public static DocumentKind<Plans> Kind { get; } = new("plans", StoredForms.Default.Plans);

    public List<Plan> All { get; set; } = [];

    public static Json Carry(Turn turn)
    {
        var plans = turn.Get<Plans>(0);
        foreach (var plan in plans.All.Where(plan => plan.Due <= turn.Now && plan.Due > turn.Now - Patience))
        {
            turn.Ask(turn.PlayerWith(plan.Who), plan.Request, [.. plan.Members.Select(one => (one.Key, (object)one.Value))]);
        }

        plans.All.RemoveAll(plan => plan.Due <= turn.Now);
        plans.WakeUp(turn);
        return new Json();
    }

    internal void WakeUp(Turn turn)
    {
        if (All.Count > 0)
        {
            turn.Wake(Act, All.Min(plan => plan.Due) - turn.Now);
        }
    }
}

public sealed record Plan(DateTime Due, long Who, string Request, Dictionary<string, string> Members);

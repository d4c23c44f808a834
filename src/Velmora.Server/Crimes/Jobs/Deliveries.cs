namespace Velmora.Server.Crimes.Jobs;

/// <summary>People order what lies in other people's shops.</summary>
internal static class Deliveries
{
    extension(Turn turn)
    {
        /// <summary>Also those that are still to come.</summary>
        public IReadOnlyList<Job> Jobs()
        {
            var (jobs, done) = (turn.Player.Orders.Jobs, JobsDone(turn));
            foreach (var slot in turn.Economy.Crimes.JobSlots.Values.Where(slot => slot.After <= done && !jobs.Exists(job => job.Slot == slot.Number)))
            {
                Order(turn, slot.Number, done, turn.Now);
            }

            return jobs;
        }

        /// <summary>Those that can be delivered at once.</summary>
        public int FinishedJobs() => turn.Jobs().Count(job => job.Since <= turn.Now
            && job.Items.All(item => turn.Player.CountOf(item.Key) >= item.Value));
    }

    public static Json Describe(Turn turn)
    {
        var answer = new Json { ["jobs"] = [.. turn.Jobs().Select(job => Describe(turn, job))] };
        var done = JobsDone(turn);
        if (turn.Economy.Crimes.JobSlots.Values.FirstOrDefault(slot => slot.After > done) is { } next)
        {
            answer["next_slot"] = next.After - done;
        }

        return answer;
    }

    public static Json Deliver(Turn turn)
    {
        var job = JobOf(turn);
        Refuse.If(job.Since > turn.Now, "no_such_job");
        var pay = turn.Economy.Crimes.PayFor(turn, job);
        foreach (var (item, pieces) in job.Items)
        {
            turn.Player.Pay(item, pieces);
        }

        turn.Player.Purse.Earn(Cash, pay);
        var gift = turn.Economy.Chests.DrawOne(Chests.JobGift, turn.Chance);
        var gifts = turn.Worth(gift.Amount);
        turn.Give(gift.Item, gifts);
        turn.FillJobBox();
        End(turn, job, JobsDone(turn) + 1);
        turn.Happened(Deed.job_complete);
        turn.Happened(Deed.job_earn_cash, times: pay);
        return turn.DescribeJobBox().Add(new Json
        {
            ["job_id"] = job.Id, ["reward"] = pay, ["reward_item"] = WireWords.NameOf(gift.Item), ["reward_item_amount"] = gifts,
        });
    }

    public static Json Reject(Turn turn)
    {
        var job = JobOf(turn);
        Refuse.If(job.Since > turn.Now, "no_such_job");
        Refuse.If(turn.Player.Lessons.HasGuide, "nobody_rejects_the_first");
        End(turn, job, JobsDone(turn));
        return new Json();
    }

    /// <summary>Gold brings the next one at once.</summary>
    public static Json BuyOff(Turn turn)
    {
        var job = JobOf(turn);
        Refuse.Unless(job.Since > turn.Now, "there_already");
        turn.PayToFinish(new(job.Since));
        job.Since = turn.Now;
        return new Json();
    }

    private static int JobsDone(Turn turn) => turn.Player.Deeds[$"{Deed.job_complete}"];

    private static Job JobOf(Turn turn)
    {
        var id = turn.Number("job_id");
        return turn.Player.Orders.Jobs.Find(job => job.Id == id) ?? throw new Refusal("no_such_job");
    }

    private static void End(Turn turn, Job job, int done)
    {
        Order(turn, job.Slot, done, turn.Now + turn.Economy.Crimes.JobSlots[job.Slot].Wait);
        turn.Player.Orders.Jobs.Remove(job);
    }

    private static void Order(Turn turn, int slot, int done, DateTime since)
    {
        var (orders, levels) = (turn.Player.Orders, turn.Player.Record.Places.ToDictionary(place => place.Key, place => place.Value.Level));
        var job = turn.Economy.Crimes.Order(done, orders.Jobs, levels, since, turn.Chance);
        (job.Id, job.Slot) = (++orders.LastId, slot);
        orders.Jobs.Add(job);
    }

    private static Json Describe(Turn turn, Job job) => job.Since > turn.Now
        ? new Json { ["job_id"] = job.Id, ["available_in"] = new Countdown(job.Since) }
        : new Json
        {
            ["job_id"] = job.Id,
            ["available_since"] = turn.Now - job.Since,
            ["name"] = job.Name,
            ["line"] = turn.Economy.Crimes.Jobs[job.Name].Line,
            ["items"] =
            [
                .. job.Items.Select(item => new Json
                {
                    ["item"] = WireWords.NameOf(item.Key),
                    ["rarity"] = turn.Economy.Items[item.Key].Rarity,
                    ["required"] = item.Value,
                    ["available"] = turn.Player.CountOf(item.Key),
                }),
            ],
            ["reward"] = turn.Economy.Crimes.PayFor(turn, job),
        };
}

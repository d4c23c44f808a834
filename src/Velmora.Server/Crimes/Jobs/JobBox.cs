namespace Velmora.Server.Crimes.Jobs;

/// <summary>Full after five delivered jobs. Opened, it rests before jobs count again.</summary>
internal static class JobBox
{
    public const int JobsForBox = 5;

    extension(Turn turn)
    {
        public void FillJobBox()
        {
            var orders = turn.Player.Orders;
            if (!orders.BoxRests.IsRunning(turn.Now))
            {
                (orders.BoxRests, orders.InBox) = (Countdown.None, Math.Min(JobsForBox, orders.InBox + 1));
            }
        }

        public Json DescribeJobBox() => new()
        {
            ["job_box_counter"] = turn.Player.Orders.InBox,
            ["job_box_timer"] = Math.Max(0, turn.Player.Orders.BoxRests.SecondsLeft(turn.Now)),
        };
    }

    public static Json Open(Turn turn)
    {
        var orders = turn.Player.Orders;
        Refuse.If(orders.InBox < JobsForBox, "not_full");
        (orders.InBox, orders.BoxRests) = (0, turn.In(turn.Economy.Waits[Wait.JobBox]));
        turn.Happened(Deed.job_box);
        return turn.DescribeJobBox().Add(new Json { ["content"] = turn.Give(turn.Economy.Chests.Open(Chests.JobBox, turn.Chance)) });
    }

    public static Json WakeUp(Turn turn)
    {
        var answer = turn.PayForRest(turn.Player.Orders.BoxRests);
        turn.Player.Orders.BoxRests = Countdown.None;
        return answer;
    }
}

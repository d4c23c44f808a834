namespace Velmora.Server.Inventory;

/// <summary>Chests that fill with what players do rest once they are emptied.</summary>
internal static class ChestRest
{
    /// <summary>Time costs a fifth of what it usually does.</summary>
    private const int Discount = 5;

    extension(Turn turn)
    {
        /// <summary>Once a day one of them can be had at once, whichever it is.</summary>
        public Json PayForRest(Countdown rest)
        {
            var customer = turn.Player.Customer;
            Refuse.Unless(rest.IsRunning(turn.Now), "awake_already");
            Refuse.If(customer.ChestSkip.IsRunning(turn.Now), "too_soon");
            turn.PayToFinish(rest, Discount);
            customer.ChestSkip = turn.In(turn.Economy.Waits[Wait.BoxSkip]);
            return new Json { ["box_skip_timer"] = customer.ChestSkip };
        }
    }
}

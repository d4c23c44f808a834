namespace Velmora.Server.Shop;

internal static class FinishNow
{
    extension(Turn turn)
    {
        /// <summary>
        /// Takes the gold for the time that is left, and never more than the player saw: whoever taps twice would
        /// otherwise pay for something else with the second tap.
        /// </summary>
        /// <param name="countdown">What is waited for.</param>
        /// <param name="discount">What the usual price is divided by.</param>
        public void PayToFinish(Countdown countdown, int discount = 1)
        {
            var (left, shown) = (countdown.SecondsLeft(turn.Now), turn.Number("time_left"));
            Refuse.If(left - shown > Countdown.Slack.TotalSeconds, "takes_longer");
            turn.Player.Purse.Pay(Gold, (TimeSkip.GoldCost(Math.Min(left, shown)) + discount - 1) / discount);
        }
    }
}

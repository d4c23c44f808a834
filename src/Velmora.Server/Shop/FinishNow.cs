namespace Velmora.Server.Shop;

internal static class FinishNow
{
    extension(Turn turn)
    {
        /// <summary>
        /// Takes the gold for the time that is left, and never more than the player saw: whoever taps twice would
        /// otherwise pay for something else with the second tap.
        /// </summary>
        public void PayToFinish(Countdown countdown)
        {
            var (left, shown) = (countdown.SecondsLeft(turn.Now), turn.Number("time_left"));
            Refuse.If(left - shown > Countdown.Slack.TotalSeconds, "takes_longer");
            turn.Player.Purse.Pay(Gold, TimeSkip.GoldCost(Math.Min(left, shown)));
        }
    }
}

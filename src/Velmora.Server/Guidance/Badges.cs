namespace Velmora.Server.Guidance;

/// <summary>Tells players that something new waits for them.</summary>
internal static class Badges
{
    /// <summary>The alarm at which the missed badges have certainly arrived, if the player is still there.</summary>
    public const string Settle = "badges_settled";

    public static Json Forget(Turn turn)
    {
        if (turn.IsOnline(turn.Player))
        {
            turn.Player.Presence.Missed.Clear();
        }

        return new Json();
    }

    extension(Turn turn)
    {
        /// <param name="about">What, if there are several such things.</param>
        /// <param name="who">If it isn't the one who asks.</param>
        /// <param name="news">What else his game should know at once.</param>
        /// <param name="changed">What it has cost or brought somebody who hasn't asked for it.</param>
        public void ShowBadge(
            E_NotificationZoneType zone, string about = "", Player? who = null, Json? news = null, params IEnumerable<Total> changed)
        {
            var player = who ?? turn.Player;
            if (!turn.IsOnline(player) && turn.ResidentOf(player) is null)
            {
                player.Presence.Missed[zone] = about;
            }

            var totals = Json.Of(changed.Select(total => KeyValuePair.Create(total.WireName, player.Purse[total])));
            turn.Push([player.Id], "exclamation_mark", new Json { ["type"] = zone, ["location"] = about }.Add(totals).Add(news ?? new Json()));
        }

        /// <summary>At the log-in: what has come while the player was away. If the line is cut just then, it comes once more.</summary>
        public void ShowMissedBadges()
        {
            var missed = turn.Player.Presence.Missed;
            foreach (var (zone, about) in missed)
            {
                turn.ShowBadge(zone, about);
            }

            if (missed.Count > 0)
            {
                turn.Wake(turn.Player, Settle, LostReplies.PingsProve);
            }
        }
    }
}

namespace Velmora.Server.Guidance;

/// <summary>Tells players that something new waits for them.</summary>
internal static class Badges
{
    extension(Turn turn)
    {
        /// <param name="about">What, if there are several such things.</param>
        /// <param name="who">If it isn't the one who asks.</param>
        public void ShowBadge(E_NotificationZoneType zone, string about = "", Player? who = null) =>
            turn.Push([(who ?? turn.Player).Id], "exclamation_mark", new Json { ["type"] = zone, ["location"] = about });
    }
}

namespace Velmora.Server.Social;

/// <summary>What players can do about others in the chat.</summary>
internal static class Moderation
{
    private const int ReportsThatSilence = 3;
    private const int MostBlocked = 200;

    /// <summary>Accounts that are only made to silence somebody would have to wait so long.</summary>
    private static readonly TimeSpan TimeToSettle = TimeSpan.FromDays(1);

    /// <summary>The first time, the second, and from then on.</summary>
    private static readonly TimeSpan[] Silences = [TimeSpan.FromHours(1), TimeSpan.FromDays(1), TimeSpan.FromDays(7)];

    public static Json Block(Turn turn)
    {
        var (player, other) = (turn.Player, turn.PlayerNamed(turn.Text("username")));
        var blocked = turn.Get<Manners>(player.Id).Blocked;
        Refuse.If(other.Id == player.Id, "not_yourself");
        Refuse.If(blocked.Count >= MostBlocked, "too_many");
        if (turn.Get<Manners>(other.Id).BlockedBy.Add(player.Id))
        {
            blocked.Add(other.Id);
        }

        return new Json { ["status"] = "added" };
    }

    public static Json Unblock(Turn turn)
    {
        var (player, other) = (turn.Player, turn.PlayerNamed(turn.Text("username")));
        turn.Get<Manners>(player.Id).Blocked.Remove(other.Id);
        turn.Get<Manners>(other.Id).BlockedBy.Remove(player.Id);
        return new Json { ["status"] = "removed" };
    }

    public static Json List(Turn turn) => new()
    {
        ["blocked"] = [.. turn.Get<Manners>(turn.Player.Id).Blocked.Select(turn.PlayerWith).Select(one => turn.Introduce(one))],
    };

    /// <summary>Who reports a line never sees it again. If several do, nobody does, and its author has time to think.</summary>
    public static Json Report(Turn turn)
    {
        var player = turn.Player;
        var room = turn.Get<ChatRoom>(ChatRoom.Everybody);
        var line = room.Lines.Find(one => Chat.IdOf(ChatRoom.Everybody, one) == turn.Text("id"));

        // Where it has gone meanwhile, the reporter has what he wanted.
        if (line is { Type: "regular" } && line.Author != player.Id && line.Reporters.Add(player.Id))
        {
            var manners = turn.Get<Manners>(line.Author);
            var judges = line.Reporters.Except(manners.SilencedBy).Where(reporter => HasASay(turn, turn.PlayerWith(reporter))).ToList();
            if (judges.Count >= ReportsThatSilence)
            {
                room.Lines.Remove(line);
                manners.SilencedBy.UnionWith(judges);
                Silence(turn, manners);
            }
        }

        return new Json { ["status"] = "reported" };
    }

    private static bool HasASay(Turn turn, Player reporter) =>
        turn.LetsTalk(reporter) && reporter.Account.Arrived <= turn.Now - TimeToSettle;

    private static void Silence(Turn turn, Manners manners)
    {
        var end = turn.Now + Silences[Math.Min(manners.Offences, Silences.Length - 1)];
        manners.SilentUntil = manners.SilentUntil > end ? manners.SilentUntil : end;
        manners.Offences++;
    }
}

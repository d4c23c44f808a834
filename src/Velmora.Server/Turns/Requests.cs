using System.Diagnostics;
using Microsoft.Data.Sqlite;

namespace Velmora.Server.Turns;

/// <summary>All that can be asked for, and how it is carried out.</summary>
internal sealed class Requests(
    IReadOnlyList<Feature> features,
    Documents documents,
    Alarms alarms,
    LostReplies lostReplies,
    Action<string> log)
{
    private static readonly TimeSpan LongTurn = TimeSpan.FromMilliseconds(50);

    private readonly Dictionary<string, Request> _all =
        features.SelectMany(feature => feature.Requests).ToDictionary(request => request.Name);

    /// <summary>Null if there is no such request, or not for whoever asks.</summary>
    public byte[]? CarryOut(Turn turn, LostReplies.Memory? memory, bool isClient)
    {
        var request = _all.GetValueOrDefault(turn.Message.Name);
        return request?.IsFor(turn.HasPlayer, isClient) is true ? CarryOut(turn, request, memory) : null;
    }

    /// <summary>Keeps all that a turn does, or nothing.</summary>
    public (T Result, bool HasChanged) Play<T>(Turn turn, Func<Turn, T> act)
    {
        var started = Stopwatch.GetTimestamp();
        documents.LetGo();
        try
        {
            var result = act(turn);
            TellWatchers(turn);
            var hasChanged = documents.Save();
            turn.Alarms.ForEach(alarms.Set);
            return (result, hasChanged);
        }
        catch
        {
            documents.Undo();
            turn.Forget();
            throw;
        }
        finally
        {
            if (Stopwatch.GetElapsedTime(started) is var time && time > LongTurn && turn.Message.Name.Length > 0)
            {
                log($"{turn.Message.Name} held everybody up for {time.TotalMilliseconds:f0} ms.");
            }
        }
    }

    /// <summary>What they do about it may be worth watching, too.</summary>
    private void TellWatchers(Turn turn)
    {
        for (var i = 0; i < turn.Happenings.Count; i++)
        {
            foreach (var feature in features)
            {
                feature.Watch(turn, turn.Happenings[i]);
            }
        }
    }

    private byte[] CarryOut(Turn turn, Request request, LostReplies.Memory? memory)
    {
        try
        {
            return Reply(turn, request, memory);
        }
        catch (Exception problem) when (problem is not SqliteException)
        {
            log($"{request.Name} failed: {problem}");
            var name = request.IsVital ? "error" : request.Name;
            return new Json { ["response"] = name, ["error"] = "server_fault" }.ToBytes(turn.Now);
        }
    }

    private byte[] Reply(Turn turn, Request request, LostReplies.Memory? memory)
    {
        var before = turn.CopySums();
        var (answer, hasChanged) = AnswerOrRefuse(turn, request);
        var reply = answer.Has("response") ? answer : new Json { ["response"] = request.Name }.Add(answer);
        var totals = request.Totals.Union(turn.CopySums().Except(before).Select(sum => sum.Key)).ToList();
        totals.FindAll(total => !answer.Has(total.WireName)).ForEach(total => reply[total.WireName] = turn.Sum(total));
        var bytes = reply.ToBytes(turn.Now);

        // What anybody may ask for holds access tokens, which are never stored as they are. How things are can be asked anew.
        if (hasChanged && request is { By: Asker.Player, IsVital: false, CanBeAskedAgain: false })
        {
            lostReplies.Keep(memory, turn, bytes, string.Join(' ', totals));
        }

        return bytes;
    }

    private (Json Answer, bool HasChanged) AnswerOrRefuse(Turn turn, Request request)
    {
        try
        {
            return Play(turn, Act);
        }
        catch (Refusal refusal)
        {
            return (turn.Truth.Add(refusal.Answer), false);
        }

        Json Act(Turn turn)
        {
            var answer = request.Answer(turn);
            if (turn.HasPlayer && request.Totals.Contains(CorvanePower))
            {
                // It follows from what the player has built, but only what is stored can be ranked.
                turn.Player.Account.Power = turn.PowerOf(turn.Player);
            }

            return answer;
        }
    }
}

using System.Net.WebSockets;
using System.Text.Json.Nodes;

namespace Velmora.Tests;

/// <summary>Breaks where a test wants it to: to the message, and so at the same place in every run.</summary>
internal sealed class BreakingLine(Uri server) : Relay(server)
{
    private volatile Break? _next;

    /// <summary>Says where the next connection breaks. Null holds.</summary>
    public Func<Break?> Plan { get; set; } = () => null;

    protected override bool IsBroken => _next is { IsReached: true };

    /// <summary>Breaks the present connection while it carries what is asked from now on.</summary>
    public void BreakAt(Break place) => _next = place;

    protected override Task Talk(WebSocket game, string query)
    {
        _next = Plan();
        return base.Talk(game, query);
    }

    protected override IEnumerable<string> ToServer(string request) => _next?.Lets(request) is false ? [] : [request];

    protected override IEnumerable<string> ToGame(string message) => _next?.Brings(message) is false ? [] : [message];

    /// <summary>It is reached when the server has answered all that gets through, and something can't any more.</summary>
    /// <param name="requests">How many get through.</param>
    /// <param name="replies">How many of the replies to these come back.</param>
    public sealed class Break(int requests, int replies)
    {
        private readonly Lock _lock = new();
        private readonly Queue<string> _asked = new();

        private int _requests = requests;
        private int _replies = replies;

        public bool IsReached { get; private set; }

        public bool Lets(string request)
        {
            lock (_lock)
            {
                if (_requests == 0)
                {
                    IsReached = _asked.Count == 0;
                    return false;
                }

                _requests--;
                _asked.Enqueue((string)JsonNode.Parse(request)!["request"]!);
                return true;
            }
        }

        /// <summary>Nothing comes through behind what was lost.</summary>
        public bool Brings(string message)
        {
            lock (_lock)
            {
                var comesBack = _replies > 0;
                if (_asked.TryPeek(out var name) && name == (string)JsonNode.Parse(message)!["response"]!)
                {
                    _asked.Dequeue();
                    _replies -= comesBack ? 1 : 0;
                    IsReached = _requests == 0 && _asked.Count == 0;
                }

                return comesBack;
            }
        }
    }
}

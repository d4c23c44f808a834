using System.Text.Json.Nodes;

namespace Velmora.Tests;

/// <summary>Once it is hostile, it spoils what the server says.</summary>
internal sealed class Spoiler(Uri server) : Relay(server)
{
    private static readonly string[] Values =
    [
        "-1", "0", "2147483647", "-2147483648", "1e999", "0.5", "null", "true", "\"\"", "\"-1\"", "\"<b>{cash}\"", "[]", "{}",
        "[[1]]", "[{}]", "{\"a\":1}", "\"\\u0000\"", "\"\\ud800\"", $"\"{new string('W', 3000)}\"",
    ];

    private static readonly string[] Messages =
    [
        "", "{", "[]", "7", "\"user_data\"", "{}", """{"response":null}""", """{"response":{}}""", """{"response":"nobody"}""",
        """{"response":"error"}""", """{"response":"error","error":""}""", """{"response":"\ud800"}""",
        """{"response":"user_data"}""", """{"response":"user_auth"}""", """{"response":"vip_info"}""",
        """{"response":"user_buildings","buildings":[{}]}""", """{"response":"building_icon","type":"None"}""",
        new string('[', 10_000), new string('x', 1_000_000),
    ];

    private readonly Random _chance = new(1);

    private volatile bool _isHostile;

    public bool IsHostile
    {
        set => _isHostile = value;
    }

    protected override Task<byte[]> Page(string path) => _isHostile ? Task.FromResult("{}"u8.ToArray()) : base.Page(path);

    protected override IEnumerable<string> ToGame(string message)
    {
        if (!_isHostile)
        {
            return [message];
        }

        var other = Messages[_chance.Next(Messages.Length)];
        return _chance.Next(10) switch
        {
            0 => [other, message],
            1 => [message[..(message.Length / 2)], message],
            2 => [message, message],
            _ => [SpoilValues(message)],
        };
    }

    /// <summary>All but the name can be anything.</summary>
    private string SpoilValues(string message)
    {
        const string Mark = "\"spoiled\"";
        var root = JsonNode.Parse(message)!;
        for (var i = _chance.Next(4); i >= 0; i--)
        {
            Replace(root, "spoiled");
        }

        var parts = root.ToJsonString().Split(Mark);
        return parts.Aggregate((all, next) => all + Values[_chance.Next(Values.Length)] + next);
    }

    private void Replace(JsonNode node, string value)
    {
        if (node is JsonObject record && record.Count(member => member.Key != "response") is > 0 and var members)
        {
            var (name, inner) = record.Where(member => member.Key != "response").ElementAt(_chance.Next(members));
            ReplaceIn(inner, () => record[name] = value, value);
        }
        else if (node is JsonArray { Count: > 0 } list)
        {
            var place = _chance.Next(list.Count);
            ReplaceIn(list[place], () => list[place] = value, value);
        }
    }

    private void ReplaceIn(JsonNode? inner, Action replace, string value)
    {
        if (inner is JsonObject or JsonArray && _chance.Next(5) > 0)
        {
            Replace(inner, value);
        }
        else
        {
            replace();
        }
    }
}

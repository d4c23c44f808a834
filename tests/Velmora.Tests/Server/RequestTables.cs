using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Velmora.Driving;
using Velmora.Server.Players;

namespace Velmora.Tests;

/// <summary>
/// Plays the files under requests, a step a line, each in a world of its own. A step can begin with a player's name:
/// <code>
/// player cash=500 vip=7                   sets what the player owns and is
/// > building_upgrade building_id=2        asks
/// &lt; cash=40 current_level.power=24 -gold  checks the reply: some members, and that one isn't there
/// ! chat_receive chat.message="hi all"    waits for a push
/// lost currency_exchange cash=100 gold=1  asks, and the connection breaks before the reply arrives
/// wait 90s        away 90s                lets time pass, with or without the player
/// cut                                     breaks the connection
/// </code>
/// </summary>
public sealed partial class RequestTables
{
    private readonly Dictionary<string, Client> _clients = [];
    private readonly Dictionary<string, JsonObject> _replies = [];

    public static TheoryData<string> Files =>
        [.. new DirectoryInfo(Path.Combine(AppContext.BaseDirectory, "requests")).GetFiles().Select(file => file.Name)];

    [Theory]
    [MemberData(nameof(Files))]
    public async Task Holds(string file)
    {
        await using var world = await TestWorld.Open(change: settings => settings with { HasTutorial = file is "newcomer.txt" });
        var lines = await File.ReadAllLinesAsync(Path.Combine(AppContext.BaseDirectory, "requests", file));
        foreach (var (number, line) in lines.Index().Where(line => Step().IsMatch(line.Item)))
        {
            var step = Step().Match(line);
            var name = step.Groups["name"].Success ? step.Groups["name"].Value : "Anna";
            try
            {
                await Play(world, name, step.Groups["verb"].Value, step.Groups["rest"].Value);
            }
            catch (Exception problem)
            {
                var reply = _replies.GetValueOrDefault(name);
                Assert.Fail($"{file}({number + 1}): {line}\n{problem.Message}\nLast reply: {reply}");
            }
        }

        foreach (var client in _clients.Values)
        {
            await client.DisposeAsync();
        }
    }

    [GeneratedRegex("""^((?<name>[A-Z]\w*) )?(?<verb>[a-z<>!]+)( (?<rest>.*))?$""")]
    private static partial Regex Step();

    [GeneratedRegex("""(?<name>[\w.-]+)(=("(?<value>[^"]*)"|(?<value>\S*)))?""")]
    private static partial Regex Member();

    private static string? Find(JsonNode reply, string name) => name.TrimStart('-').Split('.').Aggregate(
        (JsonNode?)reply,
        (node, part) => node is JsonArray list ? list.ElementAtOrDefault(int.Parse(part)) : node?[part])?.ToString();

    private static bool Fits(JsonNode reply, (string Name, object Value) member) =>
        member.Name[0] is '-' ? Find(reply, member.Name) is null : Find(reply, member.Name) == (string)member.Value;

    private static (string Name, object Value)[] MembersOf(string text)
    {
        var nonsense = Member().Replace(text, "").Trim();
        Assert.True(nonsense.Length == 0, $"It goes cash=5 or buildings.0.level=2, so what is {nonsense}?");
        return [.. Member().Matches(text).Select(member => (member.Groups["name"].Value, (object)member.Groups["value"].Value))];
    }

    private async Task Play(TestWorld world, string name, string verb, string rest)
    {
        var members = MembersOf(rest);
        var client = await ClientOf(world, name);
        switch (verb)
        {
            case "wait":
                await world.Pass(TimeSpan.FromSeconds(int.Parse(rest.TrimEnd('s'))));
                break;
            case "away":
                await client.Leave(world);
                await world.Pass(TimeSpan.FromSeconds(int.Parse(rest.TrimEnd('s'))));
                _clients[name] = await Client.Join(world.Server.Address, client.Id, client.Token);
                break;
            case "player":
                await world.Server.Do(turn => Set(turn.PlayerNamed(name), rest));
                break;
            case ">":
                _replies[name] = await client.Ask(members[0].Name, members[1..]);
                break;
            case "lost":
                _replies[name] = await client.AskAndLoseReply(members[0].Name, members[1..]);
                break;
            case "<":
                var wrong = members.Where(member => !Fits(_replies[name], member))
                    .Select(member => $"{member.Name.TrimStart('-')} is {Find(_replies[name], member.Name) ?? "missing"}");
                Assert.True(!wrong.Any(), string.Join(", ", wrong));
                break;
            case "!":
                await client.Push(members[0].Name, push => members[1..].All(member => Fits(push, member)));
                break;
            case "cut":
                client.Cut();
                break;
            default:
                throw new InvalidOperationException($"What is '{verb}'?");
        }
    }

    private static bool Set(Player player, string values)
    {
        Array.ForEach(values.Split(' '), value => PlayerValues.Set(player, value));
        return true;
    }

    private async Task<Client> ClientOf(TestWorld world, string name)
    {
        if (!_clients.TryGetValue(name, out var client))
        {
            _clients[name] = client = await Client.Join(world.Server.Address);
            await world.Server.Do(turn => turn.PlayerWith(long.Parse(client.Id!)).Account.Name = name);
        }

        return client;
    }
}

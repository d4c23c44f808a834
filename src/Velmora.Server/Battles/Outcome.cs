using System.Text.Json;
using System.Text.Json.Serialization;
using Velmora.API.PVP;
using Velmora.Data;

namespace Velmora.Server.Battles;

/// <summary>How a fight has ended, as far as the server believes it.</summary>
/// <param name="Beaten">The rivals who are dead.</param>
public sealed record Outcome(Fight Fight, bool HasWon, IReadOnlyList<E_BossType> Beaten);

/// <summary>What a player's game says about the end of a fight.</summary>
internal sealed class Report
{
    private readonly Turn _turn;
    private readonly Fight _fight;
    private readonly Dictionary<string, float> _left;

    public Report(Turn turn, Fight fight)
    {
        (_turn, _fight) = (turn, fight);
        Result = turn.One<E_BattleResult>("result");
        Beaten = [.. Read<string>("defeated_bosses").Select(name => WireWords.Read<E_BossType>($"boss_{name}"))];
        _left = Read<Unit>("bosses").DistinctBy(unit => unit.Name).ToDictionary(unit => unit.Name ?? "", unit => unit.Left);
    }

    public E_BattleResult Result { get; }
    public IReadOnlyList<E_BossType> Beaten { get; }

    /// <summary>What is wrong with it; null if nothing is.</summary>
    public string? Doubt =>
        _turn.Message["verify"] != ResultDigest.Of($"{_fight.Id}", Result) ? "wasn't reported by the game"
        : Beaten.Except(_fight.Rivals.Select(rival => rival.Boss)).Any() || !_fight.Team.All(pair => _left.ContainsKey(NameOf(pair)))
            ? "names others than those who fought"
        : Result is E_BattleResult.win && !CanBeWon() ? "can't have been won"
        : null;

    /// <summary>The share of the defence that somebody has left.</summary>
    public double LeftOf(Pair pair) => Math.Clamp(_left[NameOf(pair)], 0, 1);

    private static string NameOf(Pair pair) => $"{pair.Boss}"["boss_".Length..];

    private bool CanBeWon()
    {
        var boosters = _fight.Thrown.Select(one =>
            new TeamOverviewBooster(one.Key, _turn.EffectOf(one.Key), one.Value));
        var player = BattleSide.Fresh([.. _fight.Team.Select(_turn.Unit)], boosters);
        var rivals = BattleSide.Fresh(
            [
                .. _fight.Rivals.Select(rival => new BossWeaponPairData(
                    new TeamOverviewItem { attack = rival.Attack, defence = rival.Defence }, p_weapon: null)),
            ],
            []);
        var duration = _turn.Economy.Pvp.Rules[BattleRule.BattleDuration];
        return BattleResultCheck.CanBeWon(player, rivals, duration, (_turn.Now - _fight.Began + Countdown.Slack).TotalSeconds);
    }

    private T[] Read<T>(string member)
        where T : class
    {
        try
        {
            return [.. JsonSerializer.Deserialize<T?[]>(_turn.Text(member, longest: 2_000), JsonSerializerOptions.Web)?.OfType<T>() ?? []];
        }
        catch (JsonException)
        {
            throw new Refusal("bad_" + member);
        }
    }

    private sealed record Unit(string? Name, [property: JsonPropertyName("defence_percentage")] float Left);
}

using System.Text.Json.Serialization;
using Velmora.API.PVP;
using Velmora.Data;

namespace Velmora.Server.Battles;

/// <summary>How a fight has ended, as far as the server believes it.</summary>
/// <param name="Beaten">The rivals who are dead.</param>
/// <param name="TankLeft">What a boss in a tank has left of his defence, from 0 to 1.</param>
public sealed record Outcome(Fight Fight, bool HasWon, IReadOnlyList<E_BossType> Beaten, float TankLeft);

/// <summary>What a player's game says about the end of a fight.</summary>
internal sealed class Report
{
    /// <summary>Whoever has survived has something left.</summary>
    private const float Scratch = 0.01f;

    private readonly Turn _turn;
    private readonly Fight _fight;
    private readonly ILookup<string?, double> _left;

    public Report(Turn turn, Fight fight)
    {
        (_turn, _fight) = (turn, fight);
        Result = turn.One<E_BattleResult>("result");
        Beaten = [.. turn.List<string>("defeated_bosses").Select(name => WireWords.Read<E_BossType>($"boss_{name}"))];
        _left = turn.List<Unit>("bosses").ToLookup(unit => unit.Name, unit => unit.Left);
    }

    public E_BattleResult Result { get; }
    public IReadOnlyList<E_BossType> Beaten { get; }

    /// <summary>What is wrong with it; null if nothing is.</summary>
    public string? Doubt =>
        _turn.Message["verify"] != ResultDigest.Of($"{_fight.Id}", Result) ? "wasn't reported by the game"
        : Beaten.Except(_fight.Rivals.Select(rival => rival.Boss)).Any() || !_fight.Team.All(pair => _left.Contains(NameOf(pair)))
            ? "names others than those who fought"
        : Result is E_BattleResult.win && !CanBeat(_fight.Rivals) ? "can't have been won"
        : null;

    /// <summary>More harm than can be true hasn't been done.</summary>
    public float TankLeft
    {
        get
        {
            var left = _turn.Has("boss_defence") ? (float)Math.Clamp(_turn.Fraction("boss_defence"), Scratch, 1) : 1;
            if (left >= _fight.TankLeft)
            {
                return _fight.TankLeft;
            }

            var harm = 1 - left / _fight.TankLeft;
            return CanBeat(_fight.Rivals.Select(boss => boss with { Defence = boss.Defence * harm })) ? left : _fight.TankLeft;
        }
    }

    /// <summary>The share of the defence that somebody has left.</summary>
    public double LeftOf(Pair pair) => Math.Clamp(_left[NameOf(pair)].First(), 0, 1);

    private static string NameOf(Pair pair) => $"{pair.Boss}"["boss_".Length..];

    private bool CanBeat(IEnumerable<Rival> rivals)
    {
        var thrown = _fight.Rounds.Select(round => round.Thrown).Append(_fight.Thrown).SelectMany(all => all);
        var opponents = rivals.Select(rival =>
            new BossWeaponPairData(new TeamOverviewItem { attack = rival.Attack, defence = rival.Defence }, p_weapon: null));
        var seconds = (_turn.Now - _fight.Began + Countdown.Slack).TotalSeconds + _fight.Rounds.Sum(round => round.Time.TotalSeconds);
        var boosters = thrown.Select(one => new TeamOverviewBooster(one.Key, _turn.EffectOf(one.Key), one.Value));
        return BattleResultCheck.CanBeWon(
            BattleSide.Fresh([.. _fight.Team.Select(WithAllLives)], boosters),
            BattleSide.Fresh([.. opponents], []),
            _turn.Economy.Pvp.Rules[BattleRule.BattleDuration],
            seconds);
    }

    /// <summary>In every round the team is fresh.</summary>
    private BossWeaponPairData WithAllLives(Pair pair)
    {
        var unit = _turn.Unit(pair);
        unit.Boss!.defence *= _fight.Rounds.Count + 1;
        unit.Weapon!.defence *= _fight.Rounds.Count + 1;
        return unit;
    }

    private sealed record Unit(string? Name, [property: JsonPropertyName("defence_percentage")] double Left);
}

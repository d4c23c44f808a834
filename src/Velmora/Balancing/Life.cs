using System.Text.Json.Nodes;
using Velmora.Balancing.Parts;
using Velmora.Server;
using Velmora.Server.Residents;
using Velmora.Server.Turns;
using Velmora.Server.WeeklyLeague;
using Velmora.Server.Wire;

namespace Velmora.Balancing;

/// <summary>
/// Somebody who plays everything there is, in a world without other people: minute by minute, whenever looking in. What the
/// server answers is asked of it. What it doesn't know yet is done by the same rules and tables, on the same belongings.
/// </summary>
internal sealed class Life : IDisposable
{
    /// <summary>Two permanent ones and one with a contract.</summary>
    private const int MostBuilders = 3;

    private static readonly TimeSpan Minute = TimeSpan.FromMinutes(1);

    private readonly string _folder = Directory.CreateTempSubdirectory("velmora").FullName;
    private readonly JumpingClock _clock = new();
    private readonly World _world;
    private readonly long _player;
    private readonly Part[] _parts;

    /// <param name="seed">Of everything that is left to chance.</param>
    public Life(Habits habits, string? tables, int seed)
    {
        Habits = habits;
        var settings = new ServerSettings { DataFolder = _folder, Clock = _clock, Chance = new Random(seed), Log = TellFaults };
        settings = tables is null ? settings : settings with { EconomyFolder = tables };
        _world = new World(settings, [.. Features.All.Except([ResidentsFeature.Feature, WeeklyLeagueFeature.Feature])]);
        var account = JsonNode.Parse(_world.Ask(player: null, Message.Of("user_register")).GetAwaiter().GetResult())!;
        _player = long.Parse((string)account["user_id"]!);

        (City, Studies, Crimes, Fights) = (new City(this), new Studies(this), new Crimes(this), new Fights(this));
        _parts =
        [
            new VipClub(this), Fights, new TrainingCamp(this), City, Crimes, new Jobs(this), Studies, new Workshop(this),
            new Casino(this), new Gifts(this), new Quests(this), new GoldShop(this),
        ];
    }

    public Habits Habits { get; }
    public City City { get; }
    public Studies Studies { get; }
    public Crimes Crimes { get; }
    public Fights Fights { get; }

    /// <summary>How long this visit still lasts.</summary>
    public TimeSpan Left { get; private set; }

    /// <summary>When the player looks in next after leaving.</summary>
    public DateTime NextVisit { get; private set; }

    /// <summary>Since the first midnight.</summary>
    public double Days => (_clock.Now - JumpingClock.Start.UtcDateTime.Date).TotalDays;

    public void PlayADay()
    {
        var midnight = _clock.Now.UtcDateTime.Date;
        foreach (var (index, hour) in Habits.Hours.Index())
        {
            var next = index + 1 < Habits.Hours.Length ? Habits.Hours[index + 1] : Habits.Hours[0] + 24;
            (Left, NextVisit) = (Habits.Length, midnight.AddHours(next));
            for (_clock.Now = midnight.AddHours(hour); Left > TimeSpan.Zero; _clock.Now += Minute)
            {
                Do(City.Collect);
                for (var builder = 0; builder < MostBuilders && Look(City.Build) is not null; builder++)
                {
                }

                Do(turn => Array.ForEach(_parts, part => part.Play(turn)));
                Left -= Minute;
            }
        }

        Do(turn => Array.ForEach(_parts, part => part.EndDay(turn)));
    }

    public void SleepUntilTomorrow() => _clock.Now = _clock.Now.UtcDateTime.Date.AddDays(1);

    /// <summary>Does one thing after the other, as fast as a hand can.</summary>
    public void PlayFirstVisit(FirstVisit diary)
    {
        for (Left = Habits.Length; Left > TimeSpan.Zero; Left -= FirstVisit.Step)
        {
            NextVisit = _clock.Now.UtcDateTime + Left;
            diary.Note(Look(City.DoNext), this);
            _clock.Now += FirstVisit.Step;
        }
    }

    public T Look<T>(Func<Turn, T> look) => _world.Do(_player, look).GetAwaiter().GetResult();

    public void Do(Action<Turn> act) => Look(turn =>
    {
        act(turn);
        return true;
    });

    public void Dispose()
    {
        _world.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    private static void TellFaults(string line)
    {
        if (!line.Contains("held everybody up"))
        {
            Console.Error.WriteLine(line);
        }
    }
}

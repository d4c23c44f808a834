namespace Velmora.Server.Residents;

/// <summary>What the tables say about residents.</summary>
internal sealed class TownPlan
{
    private readonly ILookup<string, (string First, string Second)> _names;
    private readonly IReadOnlyDictionary<string, TalkBook> _talk;

    public TownPlan(TableFolder tables)
    {
        Careers = [.. tables.Read("careers", Career.Read, career => career.Day).Values];
        Countries = tables.Read("countries", Country.Read, country => country.Name);
        Clans = [.. tables.Read("clans", ResidentClan.Read, clan => clan.Name).Values];
        _names = tables
            .Read("names", row => (Language: row.Text("language"), First: row.Text("first"), Second: row.Text("second")), row => row)
            .Values.ToLookup(row => row.Language, row => (row.First, row.Second));
        var habits = tables.Read("habits", Habit.Read, habit => habit.Name);
        var regulars = tables.Read("residents", Regular.Read, regular => regular.Name).Values;
        Flats = habits.Values
            .SelectMany(habit => Enumerable.Range(1, habit.People).Select(i => new Flat($"{habit.Name} {i}", habit, null)))
            .Concat(regulars.Select(regular => new Flat(regular.Name, habits["regular"], regular)))
            .ToDictionary(flat => flat.Name);
        NewClans = [.. tables.Read("new_clans", ClanStep.Read, step => step.After).Values];
        Reactions = tables.Read("reactions", Reaction.Read, reaction => reaction.Part);
        Rhythms = tables.Read("rhythm", Rhythm.Read, rhythm => rhythm.Occasion);
        _talk = tables.FilesIn("talk").ToDictionary(language => language, language => new TalkBook(tables.ReadLines($"talk/{language}")));
        ByHundred = [.. Countries.Values.SelectMany(country => Enumerable.Repeat(country, country.Share))];
    }

    public IReadOnlyList<Career> Careers { get; }
    public IReadOnlyDictionary<string, Country> Countries { get; }
    public IReadOnlyList<ResidentClan> Clans { get; }

    public IReadOnlyList<ClanStep> NewClans { get; }
    public IReadOnlyDictionary<string, Flat> Flats { get; }

    public IReadOnlyDictionary<string, Reaction> Reactions { get; }
    public IReadOnlyDictionary<string, Rhythm> Rhythms { get; }

    public TalkBook Talk => _talk["en"];

    /// <summary>The countries of a hundred residents.</summary>
    public IReadOnlyList<Country> ByHundred { get; }

    /// <summary>What they say to those who speak this language.</summary>
    public TalkBook TalkIn(string language) => _talk.GetValueOrDefault(language) ?? Talk;

    /// <summary>Mira_Sand, MiraSand, sand_mira, Mira47 or Sand47.</summary>
    public string NameFor(string language, Luck luck)
    {
        var names = _names[luck.In(1).Share < 0.2 || !_names.Contains(language) ? "en" : language].ToList();
        var (first, second) = (luck.In(2).Of(names).First, luck.In(3).Of(names).Second);
        var number = 2 + (int)(luck.In(4).Share * 97);
        return luck.In(5).Of(
        [
            $"{first}_{second}", $"{first}{second}", $"{second}_{first}".ToLowerInvariant(), $"{first}{number}", $"{second}{number}",
        ]);
    }
}

/// <summary>A place for a resident. When one has left, somebody new moves in.</summary>
/// <param name="Name">Never changes, or others would live there.</param>
internal sealed record Flat(string Name, Habit Habit, Regular? Regular);

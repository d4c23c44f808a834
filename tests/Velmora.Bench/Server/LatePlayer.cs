using System.Diagnostics;
using System.Text.Json.Serialization;
using Velmora.Server;
using Velmora.Server.Inventory;
using Velmora.Server.Empire;
using Velmora.Server.Players;
using Velmora.Server.Storage;

namespace Velmora.Bench;

/// <summary>Someone who has played for a year: 120 buildings, 90 bosses, 60 weapons, 140 items.</summary>
internal static class LatePlayer
{
    private const int Times = 2000;

    public static IEnumerable<Line> Measure()
    {
        var folder = Directory.CreateTempSubdirectory("velmora").FullName;
        using var database = new Database(new ServerSettings { DataFolder = folder });
        var lines = Measure(database);
        Directory.Delete(folder, recursive: true);
        return lines;
    }

    private static IEnumerable<Line> Measure(Database database)
    {
        var documents = new Documents(database);
        var (begin, commit) = (database.Prepare("BEGIN IMMEDIATE"), database.Prepare("COMMIT"));
        Cities.Fill(documents.Get<City>(1), 120, DateTime.UnixEpoch);
        documents.Get<Bag>(1).Items = Enum.GetValues<E_ItemType>().Take(140).ToDictionary(item => item, item => 70);
        documents.Get<Crew>(1).Fighters.AddRange(Enumerable.Range(1, 150).Select(i => new Fighter(i)));
        documents.Get<Purse>(1).Earn(Total.Cash, 1_000_000);
        documents.Get<Account>(1).Name = "Late";
        documents.Save();
        var bytes = database.Prepare("SELECT sum(length(data)) FROM document").Read(row => row.GetInt64(0))[0];
        var load = Time(() =>
        {
            documents.ForgetAll();
            _ = (documents.Get<City>(1), documents.Get<Bag>(1), documents.Get<Crew>(1));
            _ = (documents.Get<Purse>(1), documents.Get<Account>(1));
        });
        var saveAll = Time(() =>
        {
            begin.Run();
            documents.Get<City>(1).Buildings[7].Stock++;
            documents.Get<Purse>(1).Earn(Total.Gold, 1);
            documents.Get<Crew>(1).Fighters.Reverse();
            documents.Get<Bag>(1).Items[E_ItemType.item_battery]++;
            documents.Save();
            commit.Run();
        });
        var saveUpgrade = Time(() =>
        {
            begin.Run();
            documents.Get<City>(1).Buildings[7].Stock++;
            documents.Get<Purse>(1).Earn(Total.Gold, 1);
            documents.Save();
            commit.Run();
        });
        return
        [
            new("Late player: size", bytes / 1024.0, "KB"),
            new("Late player: loaded", load, "ms"),
            new("Late player: all saved", saveAll, "ms"),
            new("Late player: city and purse saved", saveUpgrade, "ms"),
        ];
    }

    /// <summary>The median, in milliseconds.</summary>
    private static double Time(Action action) => Enumerable.Range(0, Times).Select(_ =>
    {
        var started = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(started).TotalMilliseconds;
    }).Order().ElementAt(Times / 2);
}

/// <summary>What bosses and weapons will probably look like.</summary>
internal sealed class Crew : IDocument<Crew>
{
    public static DocumentKind<Crew> Kind { get; } = new("crew", Forms.Default.Crew);

    public List<Fighter> Fighters { get; set; } = [];
}

internal sealed record Fighter(int Level)
{
    public string Name { get; init; } = $"some_fighter_{Level}";
    public int Experience { get; init; } = 7 * Level;
    public int Duplicates { get; init; } = 2;
    public int Health { get; init; } = 999;
}

[JsonSerializable(typeof(Crew))]
internal sealed partial class Forms : JsonSerializerContext;

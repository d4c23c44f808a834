using System.Text.Json;
using Velmora.Driving;

namespace Velmora.Tests;

/// <summary>
/// The program of a process that plays scenarios, one after the other, as a person would with <c>velmora drive</c>. It reads
/// the name of a file a line, perhaps with the window's size, and answers each with a line: what went wrong, or nothing.
/// </summary>
internal static class ScenarioPlayer
{
    public static void Main(string[] arguments)
    {
        var answers = Console.Out;
        while (Console.ReadLine() is { } line)
        {
            using var shown = new StringWriter();
            Console.SetOut(shown);
            var (file, size) = line.Split(".txt") is [var name, var words] ? ($"{name}.txt", words.Trim()) : (line, "");
            var problem = Play(file, size, pictures: Path.Combine(arguments[0], size));
            answers.WriteLine(JsonSerializer.Serialize(problem is null ? "" : $"{shown}{problem}"));
        }
    }

    private static string? Play(string file, string size, string pictures)
    {
        using var log = new LastLines();
        try
        {
            DriveCommand.Play(File.ReadAllText(file), new DriveOptions
            {
                Data = TemporaryFolder.Create(),
                Pictures = pictures,
                Time = DrivenClock.Start,
                Size = size.Length > 0 ? DriveOptions.ReadSize(size) : null,
            });
            return null;
        }
        catch (Exception problem)
        {
            return $"{(problem is StepFailed ? problem.Message : problem)}\n{log}";
        }
    }
}

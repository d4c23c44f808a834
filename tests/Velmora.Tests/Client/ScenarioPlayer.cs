using System.Text.Json;
using Velmora.Driving;

namespace Velmora.Tests;

/// <summary>
/// The program of a process that plays scenarios, one after the other, as a person would with <c>velmora drive</c>. It reads
/// the name of a file a line, and answers each with a line: what went wrong, or nothing.
/// </summary>
internal static class ScenarioPlayer
{
    public static void Main(string[] arguments)
    {
        var answers = Console.Out;
        while (Console.ReadLine() is { } file)
        {
            using var shown = new StringWriter();
            Console.SetOut(shown);
            var problem = Play(file, pictures: arguments[0]);
            answers.WriteLine(JsonSerializer.Serialize(problem is null ? "" : $"{shown}{problem}"));
        }
    }

    private static string? Play(string file, string pictures)
    {
        using var log = new LastLines();
        try
        {
            DriveCommand.Play(File.ReadAllText(file), new DriveOptions
            {
                Data = TemporaryFolder.Create(),
                Pictures = pictures,
                Time = DrivenClock.Start,
            });
            return null;
        }
        catch (Exception problem)
        {
            return $"{(problem is StepFailed ? problem.Message : problem)}\n{log}";
        }
    }
}

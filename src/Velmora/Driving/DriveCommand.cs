using System.Diagnostics;
using System.Text;
using Velmora.Commands;
using Velmora.Engine;

namespace Velmora.Driving;

/// <summary>velmora drive: plays a script.</summary>
internal static class DriveCommand
{
    private const int RandomSeed = 1;

    private static string Help =>
        $"""
        velmora drive [SCRIPT] [--data FOLDER] [--pictures FOLDER] [--time 2030-01-07T20:00:00Z] [--window]

        Plays a script with one step per line: as fast as it can without a window, or at a speed you can watch with
        --window. Without a file, it reads the script from standard input. It stops at the first step that fails, and
        shows its line, what was on the screen and the last lines of the log.

        {string.Join('\n', ScriptStep.All.Select(step => $"  {step.Usage,-24}{step.Help}"))}
          # ...                   a comment
        """;

    public static int Run(Arguments arguments)
    {
        if (arguments.TakeFlag("--help"))
        {
            Console.WriteLine(Help);
            return 0;
        }

        var options = DriveOptions.Read(arguments);
        if (options.Script is { } file && !File.Exists(file))
        {
            Console.Error.WriteLine($"Can't find the script {file}.");
            return 1;
        }

        // By itself a Windows console speaks an old code page.
        Console.OutputEncoding = Encoding.UTF8;
        using var input = options.Script is null ? new StreamReader(Console.OpenStandardInput()) : File.OpenText(options.Script);
        var script = input.ReadToEnd();
        var clock = new DrivenClock(options.Time);
        using var log = new LastLines();
        try
        {
            return Play(script, options, clock) is { } next
                ? GoOn(script, options with { FirstLine = next, Time = clock.GetUtcNow() })
                : 0;
        }
        catch (StepFailed problem)
        {
            Console.Error.WriteLine($"{problem.Message}\n{log}");
            return 1;
        }
    }

    private static int? Play(string script, DriveOptions options, DrivenClock clock)
    {
        var start = Script.FindStart(script, options.FirstLine);
        var device = new Device(options.Data)
        {
            Clock = clock,
            Chance = new Random(RandomSeed + options.FirstLine),
            Language = start?.ElementAtOrDefault(1) ?? "en",
        };
        using var server = new DrivenServer(device);
        var stage = Game.Open(device, scale: 0.5, Task.FromResult(server.Address));
        using var window = options.HasWindow ? new GameWindow("Velmora", stage, background: new WindowSides()) : null;
        using var driver = new Driver(stage, options.Pictures, clock, server, window);
        if (start is null)
        {
            driver.WaitForCity();
        }

        var next = Script.Run(driver, script, options.FirstLine);
        stage.Close();
        return next;
    }

    /// <summary>Plays the rest in a new process, which begins at this moment of game time.</summary>
    private static int GoOn(string script, DriveOptions options)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!)
        {
            RedirectStandardInput = true,
            StandardInputEncoding = Encoding.UTF8,
        };
        if (Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet")
        {
            start.ArgumentList.Add(typeof(DriveCommand).Assembly.Location);
        }

        foreach (var word in options.Write())
        {
            start.ArgumentList.Add(word);
        }

        using var process = Process.Start(start)!;
        process.StandardInput.Write(script);
        process.StandardInput.Close();
        process.WaitForExit();
        return process.ExitCode;
    }
}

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
        velmora drive [SCRIPT] [--data FOLDER] [--pictures FOLDER] [--time 2030-01-07T20:00:00Z] [--size 1920x1080] [--window]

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
        using var log = new LastLines();
        try
        {
            Play(script, options);
            return 0;
        }
        catch (StepFailed problem)
        {
            Console.Error.WriteLine($"{problem.Message}\n{log}");
            return 1;
        }
    }

    /// <summary>Plays all of it. After each restart game and server are new, on the data of those before.</summary>
    public static void Play(string script, DriveOptions options)
    {
        var clock = new DrivenClock(options.Time);
        for (int? next = 0; next is { } line;)
        {
            next = PlayOneGame(script, line, options, clock);
        }
    }

    /// <summary>Returns the line at which the next game goes on, if there is to be one.</summary>
    private static int? PlayOneGame(string script, int firstLine, DriveOptions options, DrivenClock clock)
    {
        FormerGame.Forget();
        var start = Script.FindStart(script, firstLine);
        var device = new Device(options.Data)
        {
            Clock = clock,
            Chance = new Random(RandomSeed + firstLine),
            Language = start?.ElementAtOrDefault(1) ?? "en",
        };
        using var server = new DrivenServer(device, Script.IsOfNewcomer(script));
        var stage = Game.Open(device, p_scale: 0.5, Task.FromResult(server.Address));
        if (options.Size is { } size)
        {
            stage.Fit(size);
        }

        using var window = options.HasWindow ? new GameWindow("Velmora", stage) : null;
        using var driver = new Driver(stage, options.Pictures, clock, server, window);
        try
        {
            if (start is null)
            {
                driver.WaitForCity();
            }

            return Script.Run(driver, script, firstLine);
        }
        finally
        {
            stage.Close();
        }
    }
}

using System.Diagnostics;

namespace Velmora.Tests;

/// <summary>
/// Plays every file of the folder "scenarios" as a person would with <c>velmora drive</c>: each in a process and on a data
/// folder of its own, side by side.
/// </summary>
public sealed class Scenarios(Scenarios.Players players) : IClassFixture<Scenarios.Players>
{
    private static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "scenarios");
    private static readonly string Pictures = Path.Combine(AppContext.BaseDirectory, "pictures");

    public static TheoryData<string> Files =>
        new(Directory.GetFiles(Folder, "*.txt").Select(file => Path.GetFileName(file)).Order());

    [Theory]
    [MemberData(nameof(Files))]
    public async Task Plays(string file)
    {
        var (exitCode, output) = await players.Results[file];
        Assert.True(exitCode == 0, output);
    }

    /// <summary>Starts all of them at once; each test waits for its own.</summary>
    public sealed class Players
    {
        private readonly SemaphoreSlim free = new(Environment.ProcessorCount);

        public Players() => Results = Directory.GetFiles(Folder, "*.txt").ToDictionary(file => Path.GetFileName(file), Play);

        public IReadOnlyDictionary<string, Task<(int ExitCode, string Output)>> Results { get; }

        private async Task<(int ExitCode, string Output)> Play(string file)
        {
            await free.WaitAsync();
            var data = Directory.CreateTempSubdirectory("velmora");
            using var process = Process.Start(new ProcessStartInfo("dotnet")
            {
                ArgumentList =
                {
                    typeof(Driving.Driver).Assembly.Location, "drive", file, "--data", data.FullName, "--pictures", Pictures,
                },

                // A proxy that is of no use for a server inside the game.
                Environment = { ["http_proxy"] = "http://127.0.0.1:9", ["no_proxy"] = "", ["NO_PROXY"] = "" },
                RedirectStandardOutput = true,
                RedirectStandardError = true,
            })!;
            var output = process.StandardOutput.ReadToEndAsync();
            var problems = process.StandardError.ReadToEndAsync();
            await process.WaitForExitAsync();
            free.Release();
            data.Delete(recursive: true);
            return (process.ExitCode, await output + await problems);
        }
    }
}

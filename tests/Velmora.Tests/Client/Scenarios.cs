using System.Collections.Concurrent;
using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Velmora.Tests;

/// <summary>
/// Plays every file of the folder "scenarios" on a data folder of its own. Some processes share them, side by side, for a
/// game that is warm already plays much faster than a new one.
/// </summary>
public sealed class Scenarios
{
    /// <summary>Set by ./test when it runs everything: then they are played from the beginning on, beside all other tests.</summary>
    private const string Early = "VELMORA_SCENARIOS_FIRST";

    private static readonly Lazy<Players> All = new(() => new Players());

    private static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "scenarios");
    private static readonly string Pictures = Path.Combine(AppContext.BaseDirectory, "pictures");

    /// <summary>Played once more in a wide window, where buttons stand at its sides and cards side by side.</summary>
    private static readonly string[] AlsoWide =
    [
        "campaign.txt", "campaign-boss.txt", "chat.txt", "crimes.txt", "duel.txt", "duel-boosters.txt", "hud.txt", "inventory.txt",
        "shop-buildings.txt", "shop-packs.txt", "team-editor.txt", "tutorial.txt", "tutorial-places.txt",
    ];

    private static IEnumerable<string> Runs =>
        Directory.GetFiles(Folder, "*.txt").Select(file => Path.GetFileName(file)).Order()
            .Concat(AlsoWide.Select(file => $"{file} 1920x1080"));

    public static TheoryData<string> Names => new(Runs);

    [ModuleInitializer]
    internal static void Begin()
    {
        if (Environment.GetEnvironmentVariable(Early) is not null)
        {
            // The players are this program, too.
            Environment.SetEnvironmentVariable(Early, null);
            _ = All.Value;
        }
    }

    [Theory]
    [MemberData(nameof(Names))]
    public async Task Plays(string name)
    {
        var problem = await All.Value.Problems[name].Task;
        Assert.True(problem.Length == 0, problem);
    }

    /// <summary>Starts with the longest, so that none is left for the end; each test waits for its own.</summary>
    public sealed class Players
    {
        private readonly ConcurrentQueue<string> _waiting =
            new(Runs.OrderByDescending(name => new FileInfo(Path.Combine(Folder, name.Split(' ')[0])).Length));

        public Players()
        {
            Problems = _waiting.ToDictionary(name => name, _ => new TaskCompletionSource<string>());
            for (var i = 0; i < Environment.ProcessorCount; i++)
            {
                _ = Play();
            }
        }

        public IReadOnlyDictionary<string, TaskCompletionSource<string>> Problems { get; }

        private static Process StartPlayer() => Process.Start(new ProcessStartInfo("dotnet")
        {
            ArgumentList = { typeof(ScenarioPlayer).Assembly.Location, Pictures },

            // A proxy that is of no use for a server inside the game.
            Environment = { ["http_proxy"] = "http://127.0.0.1:9", ["no_proxy"] = "", ["NO_PROXY"] = "" },
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;

        /// <summary>There is no answer if the process has ended.</summary>
        private static async Task<string?> Ask(Process player, string name)
        {
            try
            {
                await player.StandardInput.WriteLineAsync(Path.Combine(Folder, name));
                return await player.StandardOutput.ReadLineAsync();
            }
            catch (IOException)
            {
                return null;
            }
        }

        private async Task Play()
        {
            using var player = StartPlayer();
            var lastWords = player.StandardError.ReadToEndAsync();
            while (_waiting.TryDequeue(out var name))
            {
                if (await Ask(player, name) is not { } answer)
                {
                    Problems[name].SetResult($"The game has crashed. {await lastWords}");
                    _ = Play();
                    return;
                }

                Problems[name].SetResult(JsonSerializer.Deserialize<string>(answer)!);
            }

            player.StandardInput.Close();
            await player.WaitForExitAsync();
        }
    }
}

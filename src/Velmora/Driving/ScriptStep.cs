using Velmora.Engine;
using Velmora.Managers;

namespace Velmora.Driving;

/// <summary>A kind of step. Its usage shows what follows its name; what is in brackets may be missing.</summary>
internal sealed record ScriptStep(string Usage, string Help, Action<Driver, StepWords> Do)
{
    /// <summary>Every step that a script can take. A new one is a line here.</summary>
    public static readonly ScriptStep[] All =
    [
        new("tap NAME", "the button, label or object with that text or name; NAME#2 is the second one",
            (game, words) => game.Tap(words[0])),
        new("hold NAME [SECONDS]", "presses and holds it, by default for just over a second",
            (game, words) => game.Hold(words[0], words.Number(1, 1.1))),
        new("drag NAME RIGHT UP", "drags it that far, on a screen 1242 units wide",
            (game, words) => game.Drag(words[0], words.Number(1), words.Number(2))),
        new("swipe NAME DIRECTION", "left, right, up or down", (game, words) => game.Swipe(words[0], words[1])),
        new("wheel NAME STEPS", "above 0 scrolls up or zooms in", (game, words) => game.Wheel(words[0], words.Number(1))),
        new("type TEXT", "into the text field tapped last; CODE stands for the one in the latest letter", (game, words) => game.Type(words[0])),
        new("key KEY", "Enter, Backspace, Shift+Left, Command+A ...", (game, words) => game.Press(words[0])),
        new("back", "the back key", (game, _) => game.GoBack()),
        new("until TEXT [SECONDS]", "waits until it shows, for at most 5 seconds of game time by default",
            (game, words) => game.Until(words[0], words.Number(1, 5))),
        new("wait SECONDS", "of game time", (game, words) => game.Wait(words.Number(0))),
        new("see TEXT", "fails if it doesn't show", (game, words) => game.See(words[0])),
        new("gone NAME", "fails if anything with that text or name still shows", (game, words) => game.Gone(words[0])),
        new("screen NAME", "opens a screen by its name in E_ScreenName",
            (_, words) => ScreensManager.Instance.ShowScreen(words.Member<E_ScreenName>(0))),
        new("dialog KIND", "shows a dialog by its name in E_simpleDialogType",
            (_, words) => ScreensManager.Instance.ShowSimpleDialog(words.Member<E_simpleDialogType>(0), Confirm, Confirm)),
        new("show", "lists what is on the screen: places, buttons, texts",
            (game, _) => Console.WriteLine(string.Join('\n', game.Screen.Describe()))),
        new("shot FILE", "saves a picture", (game, words) => game.Shot(words[0])),
        new("player VALUE...", "sets the player's state on the server, such as cash=350 item_golden_watch=2 headquarter=5 name=\"Ann Lee\"",
            (game, words) => game.SetPlayer(words.All)),
        new("ask PLAYER REQUEST...", "has another player ask the server, such as ask Ben chat_send section=global message=\"Hello all\"",
            (game, words) => game.Server.AskAs(words[0], words[1], words.Pairs(2))),
        new("server ACT [VALUE]", "stop, start (VALUE: a version that isn't the game's), drop the connection, silence, speech, slow (VALUE: seconds)",
            (game, words) => Act(game.Server, words)),
        new("pause SECONDS", "puts the game in the background for that long", (game, words) => game.Pause(words.Number(0))),
        new("start [LANGUAGE]", "as the first step: starts on the loading screen, not in the city", (_, _) => { }),
        new("newcomer", "as the first step: the player is new and is shown around first", (_, _) => { }),
        new("learn [STEP]", "follows the guide up to a step of the tutorial, or to its end", (game, words) => game.Learn((int)words.Number(0, int.MaxValue))),
        new("fidget SECONDS", "taps whatever is there, as restless players do", (game, words) => game.Fidget(words.Number(0))),
        new("restart", "quits the game and restarts it with the same data folder", (_, _) => throw new Restart()),
    ];

    private const string Code = "CODE";

    /// <summary>What a dialog is to do for its caller in a script: nothing more than to close.</summary>
    private static void Confirm() => Log.Info("[Driver] The dialog was confirmed.");

    private string[] Words => Usage.Split(' ');

    private static void Act(DrivenServer server, StepWords words)
    {
        Action action = words[0] switch
        {
            "stop" => server.Stop,
            "start" => () => server.Start(words.All.ElementAtOrDefault(1)),
            "drop" => server.Drop,
            "silence" => server.BeSilent,
            "speech" => server.Speak,
            "slow" => () => DrivenServer.BeSlow(words.Number(1, 0)),
            _ => throw new StepFailed($"'{words[0]}' must be stop, start, drop, silence, speech or slow."),
        };
        action();
    }

    public static void Run(Driver game, string name, StepWords words)
    {
        var step = Array.Find(All, step => step.Words[0] == name)
            ?? throw new StepFailed($"There is no step '{name}'. See velmora drive --help.");
        var most = step.Usage.EndsWith("...") ? int.MaxValue : step.Words.Length - 1;
        var least = step.Words.Skip(1).Count(word => word[0] != '[');
        if (words.Count < least || words.Count > most)
        {
            throw new StepFailed($"Write '{step.Usage}', with quotes around anything that contains spaces.");
        }

        if (words.All.Any(word => word.Contains(Code)))
        {
            var code = game.Server.LatestCode();
            words = new StepWords([.. words.All.Select(word => word.Replace(Code, code))]);
        }

        step.Do(game, words);
    }
}

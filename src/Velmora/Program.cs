using Velmora.Balancing;
using Velmora.Commands;
using Velmora.Driving;
using Velmora.Engine;

const string Help = """
    velmora                       plays the game
    velmora drive [SCRIPT]        plays a script without a window; drive --help lists the steps
    velmora gallery               shows every part of the interface; --shot FOLDER saves them as pictures
    velmora server [--port 8443]  runs only the game server, until Ctrl+C. --certificate FILE lets people on other
                                  machines play on it, and says how; the file is created if it doesn't exist. --mail FILE
                                  names the mail server for lost accounts: {"host", "port", "user", "password", "from"}
    velmora economy               shows how the economy's tables play out; economy --help explains it

      --data FOLDER               keeps all data in this folder
      --server ADDRESS            plays on another server instead of the game's own
      --gl                        draws with the graphics card, for very high resolutions
      --verbose                   shows the whole log, not just the problems
      --help                      shows this help
    """;

try
{
    var arguments = new Arguments(args);
    switch (arguments.TakeWord())
    {
        case "drive":
            return DriveCommand.Run(arguments);
        case "economy":
            return EconomyCommand.Run(arguments);
        case null or "gallery" or "server" when arguments.TakeFlag("--help"):
            Console.WriteLine(Help);
            return 0;
        case "gallery":
            return GalleryCommand.Run(arguments);
        case "server":
            return ServerCommand.Run(arguments);
        case null:
            return PlayCommand.Run(arguments);
        case var other:
            throw new WrongWords($"\"{other}\" is not a command.");
    }
}
catch (WrongWords problem)
{
    Console.Error.WriteLine($"{problem.Message} See velmora --help.");
    return 2;
}
catch (Exception problem) when (problem is WindowProblem or IOException or UnauthorizedAccessException or InvalidDataException)
{
    Console.Error.WriteLine(problem.Message);
    return 1;
}

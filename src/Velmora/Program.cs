using Velmora.Balancing;
using Velmora.Commands;
using Velmora.Driving;
using Velmora.Engine;

const string Help = """
    velmora                       plays the game
    velmora drive [SCRIPT]        plays it by a script, without a window; drive --help lists the steps
    velmora gallery               shows all that the interface is made of; --shot FOLDER writes it as pictures
    velmora server [--port 8443]  runs the game server alone, until Ctrl+C; with --certificate FILE people on other
                                  machines can play on it, and it says how. If there is no such file, it makes one
    velmora economy               shows how the economy's tables play; economy --help explains it

      --data FOLDER               keeps everything in this folder
      --server ADDRESS            plays on another server than the game's own
      --gl                        lets the graphics card paint, for screens with very many pixels
      --verbose                   shows the whole log, not only what went wrong
      --help                      says this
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
            throw new WrongWords($"\"{other}\" is no command.");
    }
}
catch (WrongWords problem)
{
    Console.Error.WriteLine($"{problem.Message} velmora --help lists what the game understands.");
    return 2;
}
catch (Exception problem) when (problem is WindowProblem or IOException or UnauthorizedAccessException or InvalidDataException)
{
    Console.Error.WriteLine(problem.Message);
    return 1;
}

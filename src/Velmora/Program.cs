using Velmora.Driving;
using Velmora.Server;

string? Option(string name) => args.SkipWhile(word => word != name).Skip(1).FirstOrDefault();

switch (args.FirstOrDefault())
{
    case "drive":
        return DriveCommand.Run(args[1..]);
    case "server":
        await using (var server = await GameServer.Start(new ServerSettings
        {
            DataFolder = Option("--data") ?? ".",
            Port = int.Parse(Option("--port") ?? "8443"),
        }))
        {
            Console.WriteLine($"Listening on {server.Address}");
            var stopped = new TaskCompletionSource();
            Console.CancelKeyPress += (_, press) => press.Cancel = stopped.TrySetResult();
            await stopped.Task;
        }

        return 0;
    default:
        Console.Error.WriteLine("velmora drive SCRIPT | velmora server --data FOLDER");
        return 1;
}

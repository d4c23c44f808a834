using Velmora.Bench;

// A part measures one thing and returns its lines: to add one, write it and name it here.
var parts = new Dictionary<string, Func<IEnumerable<Line>>>
{
    ["drawing"] = DrawingSpeed.Measure,
    ["collection"] = CollectionSpeed.Measure,
    ["casino"] = CasinoSpeed.Measure,
    ["hud"] = HudSpeed.Measure,
    ["city"] = CitySpeed.Measure,
    ["wide"] = WideSpeed.Measure,
    ["zoom"] = ZoomSpeed.Measure,
    ["campaign"] = CampaignSpeed.Measure,
    ["arena"] = ArenaSpeed.Measure,
    ["start"] = GameStart.Measure,
    ["late-player"] = LatePlayer.Measure,
    ["server-start"] = StartUp.Measure,
    ["rankings"] = RankingSpeed.Measure,
    ["load"] = Load.Measure,
};

// Some parts measure a process that has just begun: they start this program again.
if (args is ["first-frame", var gameFolder])
{
    return GameStart.ShowFirstFrame(gameFolder);
}

if (args is ["play", var playedFolder])
{
    return GameStart.Play(playedFolder);
}

if (args is ["first-zoom"])
{
    return ZoomSpeed.ZoomHere();
}

if (args is ["serve-once", var serverFolder])
{
    return await StartUp.StartHere(serverFolder);
}

if (args.Except(parts.Keys).ToList() is [var unknown, ..])
{
    Console.Error.WriteLine($"\"{unknown}\" can't be measured. There are: {string.Join(", ", parts.Keys)}.");
    return 2;
}

var allHold = true;
foreach (var (name, measure) in parts)
{
    if (args.Length == 0 || args.Contains(name))
    {
        foreach (var line in measure())
        {
            Console.WriteLine(line);
            allHold &= line.Holds;
        }
    }
}

return allHold ? 0 : 1;

using Velmora.Art.Colours;
using Velmora.Engine;

namespace Velmora.Commands;

/// <summary>The game in its window.</summary>
internal static class PlayCommand
{
    public static int Run(Arguments arguments)
    {
        var dataFolder = arguments.TakeOption("--data") ?? Desktop.UsualDataFolder;
        var usesCard = arguments.TakeFlag("--gl");
        arguments.RefuseOthers();

        using var speakers = new Speakers();
        var stage = Game.Open(new Desktop(dataFolder) { Sound = speakers }, scale: 1);
        using var window = new GameWindow("Velmora", stage, background: new Fill(Palette.Ink), usesCard);
        window.Run();
        stage.Close();
        return 0;
    }
}

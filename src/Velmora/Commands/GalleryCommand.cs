using SkiaSharp;
using Velmora.Art.Colours;
using Velmora.Art.Scenery;
using Velmora.Driving;
using Velmora.Engine;
using Velmora.Gallery;

namespace Velmora.Commands;

/// <summary>Everything that screens are made of, in a window or as pictures.</summary>
internal static class GalleryCommand
{
    private const double SecondsUntilShot = 1.3;

    public static int Run(Arguments arguments)
    {
        var dataFolder = arguments.TakeDataFolder();
        var folder = arguments.TakeOption("--shot");
        arguments.RefuseOthers();
        if (folder is null)
        {
            Show(dataFolder);
        }
        else
        {
            Shoot(Directory.CreateDirectory(folder).FullName);
        }

        return 0;
    }

    private static void Show(string dataFolder)
    {
        using var speakers = new Speakers();
        var stage = Game.CreateStage(new Desktop(dataFolder) { Sound = speakers }, p_scale: 1);
        stage.Scenes.Add(new GalleryScene());
        using var window = new GameWindow("Velmora: gallery", stage);
        window.Run();
        stage.Close();
    }

    /// <summary>Every page as a whole, at full size and as small as it is on many screens, and all pictures by kind.</summary>
    private static void Shoot(string folder)
    {
        var device = new Device(TemporaryFolder.Create()) { Chance = new Random(1) };
        for (var page = 0; page < GalleryScene.Pages; page++)
        {
            Shoot(folder, device, page, scale: 1);
            Shoot(folder, device, page, scale: 0.5);
        }

        FightShots.Take(folder);
        foreach (var sheet in ContactSheet.All)
        {
            using var image = sheet.Draw();
            File.WriteAllBytes(Path.Combine(folder, $"sheet_{sheet.Name}.png"), ToPng(image));
        }

        File.WriteAllBytes(Path.Combine(folder, "velmora.ico"), DrawIcon());
    }

    /// <summary>For the program's file on Windows, which src/Velmora/velmora.ico gives it.</summary>
    private static byte[] DrawIcon()
    {
        using var image = AppIcon.View.Render();
        var picture = ToPng(image);
        var head = new byte[] { 0, 0, 1, 0, 1, 0, 0, 0, 0, 0, 1, 0, 32, 0 };
        return [.. head, .. BitConverter.GetBytes(picture.Length), .. BitConverter.GetBytes(head.Length + 8), .. picture];
    }

    private static byte[] ToPng(SKImage image)
    {
        using var data = image.Encode(SKEncodedImageFormat.Png, quality: 100);
        return data.ToArray();
    }

    private static void Shoot(string folder, Device device, int page, double scale)
    {
        var stage = Game.CreateStage(device, scale);
        var gallery = stage.Scenes.Add(new GalleryScene { Page = page });
        stage.Step(0);
        var height = gallery.FullHeight;
        stage.Close();

        stage = Game.CreateStage(device, scale, height);
        gallery = stage.Scenes.Add(new GalleryScene { Page = page });
        using var driver = new Driver(stage, folder);
        driver.Wait(SecondsUntilShot);
        driver.Shot($"page_{page + 1}_{gallery.Title.ToLowerInvariant()}{(scale < 1 ? "_half" : "")}.png");
        stage.Close();
    }
}

using Velmora.Driving;
using Velmora.Gallery;

namespace Velmora.Tests;

public sealed class GalleryPages
{
    [Fact]
    public void OpenScrollAndAnswer()
    {
        var stage = Game.CreateStage(new TestDevice(), p_scale: 0.25);
        var gallery = stage.Scenes.Add(new GalleryScene());
        using var driver = new Driver(stage);
        for (var page = 1; page < GalleryScene.Pages; page++)
        {
            gallery.Page = page;
            var title = gallery.Title;
            gallery.Page = 0;
            driver.Tap(title);
            driver.Wait(0.5);
            Assert.Equal(page, gallery.Page);
        }

        driver.Tap("Panels");
        driver.Gone("Speech");
        driver.Drag("Weapons", 0, 900);
        driver.Wait(1);
        driver.See("Speech");
        stage.Close();
    }
}

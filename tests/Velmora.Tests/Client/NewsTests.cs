using Velmora.Data;
using Velmora.Managers;

namespace Velmora.Tests;

/// <summary>What the town's own newspaper has none of: articles that lead to a page.</summary>
public sealed class NewsTests
{
    [Fact]
    public void AButtonLeadsToAPageAndTheArticleStaysOpen()
    {
        using var game = new OfflineGame();
        Open("""{"title":"courier_clans_title","description":"courier_clans_text","button_caption":"news_tab","button_link":"https://example.org"}""");
        game.Driver.Until("Fourteen clans");
        game.Driver.Tap("news_link");
        game.Driver.Wait(1);
        game.Driver.See("Fourteen clans");
        Assert.True(ScreensManager.Instance.IsScreenAtQueue(E_ScreenName.NewsWithButton));

        ScreensManager.Instance.CloseAllScreens();
        Open("""{"title":"courier_clans_title","description":"courier_clans_text"}""");
        game.Driver.Wait(1);
        Assert.ThrowsAny<Exception>(() => game.Driver.Tap("news_link"));
    }

    private static void Open(string article) => NewsScreenManager.Open(new NewsData(JSONNode.Parse(article)));
}

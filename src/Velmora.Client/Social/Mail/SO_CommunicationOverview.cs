namespace Velmora.Data;

/// <summary>The player's mail and the newspaper.</summary>
public sealed class SO_CommunicationOverview
{
    public static readonly Signal OnNewsImageLoaded = new();

    private const string LOCAL_SAVE_LAST_NEWS = "last_news";
    private const int MOST_IMAGES = 10;

    /// <summary>The pictures of the news, by their addresses. Each is loaded once.</summary>
    private readonly Dictionary<string, Image> newsImages = [];

    public IReadOnlyList<InboxMessageData> inboxDataList { get; private set; } = [];

    public IReadOnlyList<NewsData> newsDataList { get; private set; } = [];

    /// <summary>There was something new at the log-in that the player hasn't seen yet.</summary>
    public bool DisplayNewsAtStart { get; private set; }

    /// <summary>Whether the server has told anything yet.</summary>
    public bool IsKnown { get; private set; }

    public void SetCommunicactionData(JSONNode p_reply)
    {
        IsKnown = true;
        inboxDataList = [.. p_reply["inbox"].Select(InboxMessageData.Read).OfType<InboxMessageData>()];
        newsDataList = [.. p_reply["news"].Select(news => new NewsData(news))];
        foreach (var news in newsDataList.Take(MOST_IMAGES))
        {
            LoadImage(news.imageUrl);
        }

        KeepIfNewer(p_reply["last_news"]);
    }

    /// <summary>To be called with what the server says at the log-in.</summary>
    public void CheckAndUpdateLastNews(JSONNode p_lastNews) => DisplayNewsAtStart = KeepIfNewer(p_lastNews);

    public void LastNewsSeen() => DisplayNewsAtStart = false;

    /// <summary>Nothing until it is there.</summary>
    public Look? ImageOf(NewsData p_news) => newsImages.GetValueOrDefault(p_news.imageUrl)?.Look;

    /// <summary>What couldn't be loaded is tried again the next time.</summary>
    private void LoadImage(string p_url)
    {
        if (ImageAt(p_url).Look is null)
        {
            RestClient.LoadUISpriteFromUrl(p_url, ImageAt(p_url), OnNewsImageLoaded.Raise);
        }
    }

    private Image ImageAt(string p_url) => newsImages.TryGetValue(p_url, out var image) ? image : newsImages[p_url] = new Image();

    private static bool KeepIfNewer(JSONNode p_lastNews)
    {
        var isNewer = p_lastNews.Exists && Game.Device.Preferences.Get(LOCAL_SAVE_LAST_NEWS, -1) < p_lastNews;
        if (isNewer)
        {
            Game.Device.Preferences.Set(LOCAL_SAVE_LAST_NEWS, (int)p_lastNews);
        }

        return isNewer;
    }
}

namespace Velmora.Data;

/// <summary>The player's mail and the newspaper.</summary>
public sealed class SO_CommunicationOverview
{
    public static readonly Signal OnNewsImageLoaded = new();

    private const string LOCAL_SAVE_LAST_NEWS = "last_news";
    private const int MOST_IMAGES = 10;
    private const int NONE = -1;

    /// <summary>The pictures of the news, by their addresses. Each is loaded once.</summary>
    private readonly Dictionary<string, Image> newsImages = [];

    /// <summary>The newest article that the server has told of.</summary>
    private int lastNews = NONE;

    public IReadOnlyList<InboxMessageData> inboxDataList { get; private set; } = [];

    public IReadOnlyList<NewsData> newsDataList { get; private set; } = [];

    /// <summary>There was something new at the log-in that the player hasn't seen yet.</summary>
    public bool DisplayNewsAtStart { get; private set; }

    /// <summary>It only ever grows.</summary>
    private static int LastSeen
    {
        get => Game.Device.Preferences.Get(LOCAL_SAVE_LAST_NEWS, NONE);
        set => Game.Device.Preferences.Set(LOCAL_SAVE_LAST_NEWS, Math.Max(LastSeen, value));
    }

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

        lastNews = Math.Max(lastNews, NumberOf(p_reply["last_news"]));
    }

    /// <summary>To be called with what the server says at the log-in. Until the player has seen it, it stays new.</summary>
    public void CheckAndUpdateLastNews(JSONNode p_lastNews)
    {
        lastNews = NumberOf(p_lastNews);
        DisplayNewsAtStart = LastSeen < lastNews;
    }

    public void LastNewsSeen()
    {
        DisplayNewsAtStart = false;
        LastSeen = lastNews;
    }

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

    private static int NumberOf(JSONNode p_news) => p_news.Exists ? p_news : NONE;
}

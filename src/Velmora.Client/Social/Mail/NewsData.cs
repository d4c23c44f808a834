namespace Velmora.Data;

/// <summary>An article of the newspaper: the keys of its texts, and where its picture lies.</summary>
public sealed class NewsData(JSONNode p_news)
{
    public string title { get; } = p_news["title"];
    public string description { get; } = p_news["description"];
    public string imageUrl { get; } = p_news["image"];
    public DateTime publishedTime { get; } = SO_Chat.Now.AddSeconds(-p_news["published"]);

    /// <summary>Nothing for an article that leads nowhere.</summary>
    public string? buttonLabelString { get; } = p_news["button_caption"].Exists ? p_news["button_caption"] : null;
    public string buttonUrl { get; } = p_news["button_link"];
}

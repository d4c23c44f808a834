namespace Velmora.Managers;

/// <summary>An article. Some have a button that leads to a page in the browser.</summary>
public sealed class NewsScreenManager : BaseScreenManager
{
    private const double WIDTH = 1140;
    private const double MARGIN = 50;
    private const double MOST_HEIGHT = 1560;
    private const double TEXT_TOP = 250 + IMAGE_HEIGHT;
    private const double IMAGE_HEIGHT = (WIDTH - 60) * NewsImageView.SHAPE;

    private readonly NewsImageView newsImage;
    private readonly Label titleLabel, messageText;
    private readonly ScrollArea messageScroller;
    private readonly Button actionButton;

    private string buttonUrl = "";

    public NewsScreenManager()
        : base(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
    {
        screenRectangle = new Panel
        {
            Width = WIDTH,
            Height = MOST_HEIGHT,
            Children =
            [
                new TitleRibbon("news_title"),
                new CloseButton(),
                newsImage = new NewsImageView { Left = 30, Right = 30, Top = 124, Height = IMAGE_HEIGHT },
                titleLabel = new Label("", Letters.Title) { Left = 50, Right = 50, Top = 150 + IMAGE_HEIGHT, Height = 84, Shrinks = true },
                messageScroller = new ScrollArea
                {
                    Left = MARGIN,
                    Right = MARGIN,
                    Top = TEXT_TOP,
                    Children = [messageText = new Label("", Letters.Sentence with { Size = 42 }) { Left = 0, Right = 0, Top = 0, Align = Align.Left }],
                },
                actionButton = new Button { Name = "news_link", Width = 600, Bottom = 40, Tapped = () => SharedData.OpenAddress(buttonUrl) },
            ],
        };
    }

    public static void Open(NewsData p_news)
    {
        ScreensManager.Instance.Screen<NewsScreenManager>().SetNewsData(p_news);
        ScreensManager.Instance.ShowScreen(p_news.buttonLabelString is null ? E_ScreenName.News : E_ScreenName.NewsWithButton);
    }

    private void SetNewsData(NewsData p_news)
    {
        (newsImage.News, buttonUrl) = (p_news, p_news.buttonUrl);
        titleLabel.Text = LocalizationManager.GetKeyValue(p_news.title);
        messageText.Text = LocalizationManager.GetKeyValue(p_news.description);
        actionButton.IsActive = p_news.buttonLabelString is not null;
        actionButton.Text = p_news.buttonLabelString is { } key ? LocalizationManager.GetKeyValue(key) : "";
        (messageScroller.Bottom, messageScroller.Offset) = (actionButton.IsActive ? 180 : 50, 0);

        // As high as the article is long, as far as there is room.
        var textHeight = messageText.WantedHeight(WIDTH - 2 * MARGIN) ?? 0;
        screenRectangle.Height = Math.Min(MOST_HEIGHT, TEXT_TOP + textHeight + messageScroller.Bottom);
    }
}

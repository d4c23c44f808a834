namespace Velmora.Utility.UI;

/// <summary>The picture of an article, as soon as it has come.</summary>
public sealed class NewsImageView : Node
{
    /// <summary>How high they are for their width.</summary>
    public const double SHAPE = 0.42;

    private readonly Image newsImage;
    private readonly Loader loadingNewsImageObject;

    private NewsData? news;

    public NewsImageView()
    {
        Look = new SkinLook(new Skin.Well());
        Children = [newsImage = new Image { Left = 6, Right = 6 }, loadingNewsImageObject = new Loader()];
    }

    public NewsData News
    {
        set
        {
            news = value;
            UpdateNewsImage();
        }
    }

    protected override void OnCreated() => WhileAlive(SO_CommunicationOverview.OnNewsImageLoaded, UpdateNewsImage);

    private void UpdateNewsImage()
    {
        newsImage.Look = news is null ? null : SharedData.communicationOverview.ImageOf(news);
        loadingNewsImageObject.IsActive = newsImage.Look is null;
    }
}

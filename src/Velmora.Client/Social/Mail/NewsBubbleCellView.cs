namespace Velmora.Utility.UI;

/// <summary>An article on the list: its picture, its headline, and how old it is.</summary>
public sealed class NewsBubbleCellView : TweenButton
{
    private readonly NewsImageView newsImage;
    private readonly Label titleLabel;
    private readonly MessageAge timeLabel;

    public NewsBubbleCellView()
    {
        animationTargetScale = 0.98;
        Children =
        [
            new ListRow { Top = 6, Bottom = 6 },
            newsImage = new NewsImageView { Left = 20, Right = 20, Top = 24, Bottom = 116 },
            new Row
            {
                Left = 40,
                Right = 40,
                Bottom = 24,
                Height = 80,
                Gap = 30,
                Children =
                [
                    titleLabel = new Label("", Letters.Name) { Grow = 1, Align = Align.Left, Shrinks = true },
                    timeLabel = new MessageAge(),
                ],
            },
        ];
    }

    public void SetData(NewsData p_data)
    {
        newsImage.News = p_data;
        (Name, titleLabel.Text) = (p_data.title, LocalizationManager.GetKeyValue(p_data.title));
        timeLabel.Since = p_data.publishedTime;
        Tapped = () => NewsScreenManager.Open(p_data);
    }
}

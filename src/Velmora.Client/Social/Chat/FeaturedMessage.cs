namespace Velmora.Utility.UI;

/// <summary>What the clan's leaders want everybody to read. It isn't part of the conversation, and looks like it.</summary>
public sealed class FeaturedMessage : Node
{
    private const double MARGIN = 5;

    private readonly Row content;
    private readonly Label messageLabel;

    public FeaturedMessage() => Children =
    [
        new Node { Top = MARGIN, Bottom = MARGIN, Look = new SkinLook(new Skin.Plate(Palette.Gold)) },
        content = new Row
        {
            Left = 0,
            Right = 0,
            Padding = (30, 30),
            Gap = 26,
            Children =
            [
                new Image(Pictures.Icon("clans")) { Width = 76 },
                messageLabel = new Label("", Letters.Sentence with { Colour = Palette.PaleGold }) { Grow = 1, Align = Align.Left, IsPlain = true },
            ],
        },
    ];

    protected override bool DependsOnChildren => true;

    public void SetData(ChatMessage p_message) => messageLabel.Text = p_message.data.message;

    protected override double? ContentHeight(double p_width) => content.WantedHeight(p_width);
}

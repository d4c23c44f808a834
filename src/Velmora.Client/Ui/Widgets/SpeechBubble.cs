namespace Velmora.Ui;

/// <summary>
/// A light card whose point shows who speaks or what it explains. It is as high as its text needs.
/// </summary>
public sealed class SpeechBubble : Node
{
    private readonly Column content;
    private readonly Label heading, text;

    /// <param name="p_letters">How large they are. A guide speaks louder than a hint.</param>
    public SpeechBubble(double p_letters = 30)
    {
        Width = 460;
        Children =
        [
            content = new Column
            {
                Left = 28,
                Right = 28,
                Gap = 4,
                Children =
                [
                    heading = new Label("", Letters.SmallName with { Colour = Skin.SpeechCard.HeadingInk })
                    {
                        Left = 0,
                        Right = 0,
                        Align = Align.Left,
                        Shrinks = true,
                        IsActive = false,
                    },
                    text = new Label("", Letters.Sentence with { Size = p_letters, Colour = Skin.SpeechCard.TextInk })
                    {
                        Left = 0,
                        Right = 0,
                        Align = Align.Left,
                    },
                ],
            },
        ];
        Point = (0.5, 0);
    }

    public string Heading
    {
        set => (heading.Text, heading.IsActive) = (value, value.Length > 0);
    }

    public string Text
    {
        set => text.Text = value;
    }

    /// <summary>How many letters already show.</summary>
    public int VisibleLetters
    {
        set => text.VisibleLetters = value;
    }

    /// <summary>Where on its edge the point sits: from 0 at the left to 1; above 0 upwards it points up.</summary>
    public Point Point
    {
        set => Look = new SkinLook(new Skin.SpeechCard(value.X) { PointsUp = value.Y > 0 });
    }

    protected override bool DependsOnChildren => true;

    protected override double? ContentHeight(double p_width) => (content.WantedHeight(p_width) ?? 0) + 44;
}

namespace Velmora.Managers;

/// <summary>A short message that comes up somewhere, rises a little and goes. A new one takes the place of the last.</summary>
public sealed class FloatingUITextManager : Node
{
    private const double MAX_TEXT_WIDTH = 620;
    private const double HORIZONTAL_PADDING = 34;
    private const double VERTICAL_PADDING = 16;
    private const double RISE = 60;
    private const double ANIMATION_TIME = 2;
    private const double FADE_TIME = 0.25;

    private readonly Row floatingTextObject;
    private readonly Image iconImage;
    private readonly Label messageText;

    private Motion? floatingTextSequence;
    private double shownAt;

    public FloatingUITextManager()
    {
        IsTouchable = false;
        Children =
        [
            floatingTextObject = new Row
            {
                IsActive = false,
                Gap = 14,
                Padding = (HORIZONTAL_PADDING, VERTICAL_PADDING),
                Look = new SkinLook(new Skin.Plate(Palette.Gold)),
                Children =
                [
                    iconImage = new Image { Height = 56 },
                    messageText = new Label("", Letters.Sentence) { MaxWidth = MAX_TEXT_WIDTH },
                ],
            },
        ];
    }

    /// <param name="p_text">In a line or wrapped in a few.</param>
    /// <param name="p_sprite">A picture before it, if there is one.</param>
    /// <param name="p_showPosition">Over what; the middle of the screen if nothing is said.</param>
    public void ShowFloatingText(string p_text, Look? p_sprite = null, Node? p_showPosition = null)
    {
        floatingTextSequence?.Stop();
        shownAt = Stage.Time;
        (messageText.Text, iconImage.Look, iconImage.IsActive) = (p_text, p_sprite, p_sprite is not null);
        (floatingTextObject.IsActive, floatingTextObject.Opacity) = (true, 0);
        var place = (p_showPosition ?? this).ScreenPosition;
        var margin = floatingTextObject.Width / 2 + 24 - Stage.Margin.X;
        floatingTextObject.ScreenPosition = (Math.Clamp(place.X, margin, Stage.Width - margin), place.Y);
        floatingTextSequence = Together(
            floatingTextObject.MoveYTo(floatingTextObject.Y + RISE, ANIMATION_TIME, Ease.OutCubic),
            floatingTextObject.FadeTo(1, FADE_TIME),
            InOrder(Rest(ANIMATION_TIME - FADE_TIME), floatingTextObject.FadeTo(0, FADE_TIME)))
            .Then(() => floatingTextObject.IsActive = false);
    }

    protected override void OnCreated() => WhileAlive(ScreensManager.OnScreenOpened, MakeWay);

    /// <summary>What was said before the new screen doesn't lie over it.</summary>
    private void MakeWay()
    {
        if (floatingTextObject.IsActive && Stage.Time > shownAt)
        {
            floatingTextSequence?.Stop();
            floatingTextSequence = floatingTextObject.FadeTo(0, FADE_TIME).Then(() => floatingTextObject.IsActive = false);
        }
    }
}

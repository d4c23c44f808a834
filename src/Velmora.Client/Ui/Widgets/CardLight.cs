namespace Velmora.Ui;

/// <summary>
/// A light that runs over a card now and then. It is the same one for all cards on the screen: it comes from the upper left, so the
/// eye can follow it, and between two rounds all of them rest.
/// </summary>
internal sealed class CardLight : Node
{
    private const double ROUND_SECONDS = 6;
    private const double SECONDS_ON_CARD = 0.75;
    private const double SPEED = 2600;

    private readonly double way;
    private readonly Image light;

    /// <param name="p_width">That of the card. The light stays inside of its frame.</param>
    /// <param name="p_height">That of the card, too.</param>
    public CardLight(double p_width, double p_height)
    {
        var (border, band) = (p_width * 0.03, p_width * 0.7);
        way = p_width + band;
        (Left, Right, Top, Bottom, IsTouchable) = (border, border, border, border, false);
        Mask = Mask.Of((path, area) => path.AddPath(Velmora.Art.Drawing.Shape.CutCorners(area, 2 * border)));
        Children = [light = new Image(new SkinLook(new Skin.Shine())) { Width = band, Height = p_height, Opacity = 0.5, IsVisible = false }];
    }

    protected override void OnFrame()
    {
        var place = ScreenPosition;
        var rounds = (Stage.Time - (place.X - place.Y) / SPEED) / ROUND_SECONDS;
        var share = (rounds - Math.Floor(rounds)) * ROUND_SECONDS / SECONDS_ON_CARD;
        light.IsVisible = share < 1;
        if (light.IsVisible)
        {
            light.X = way * (share - 0.5);
        }
    }
}

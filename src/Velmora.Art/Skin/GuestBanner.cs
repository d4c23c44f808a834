namespace Velmora.Art.Skin;

/// <summary>A <see cref="Banner"/> with the people whom it is about. Their heads may reach a little over its upper edge.</summary>
public sealed record GuestBanner(Tone Tone, Boss First, Boss? Left = null, Boss? Right = null) : Piece
{
    private const double Border = 4;

    private bool IsAlone => Left is null && Right is null;

    /// <summary>For heads above the banner, as a share of its height. Who comes alone is larger.</summary>
    private double Room => IsAlone ? 0.06 : 0.11;

    public override SKRect Reach(SKRect area) => new Banner(Tone).Reach(area.Grown(left: 0, top: area.Height * Room, right: 0, bottom: 0));

    public override void Draw(Painter painter, SKRect area)
    {
        new Banner(Tone).Draw(painter, area);
        var window = area.Grown(left: -Border, top: area.Height * Room, right: -Border, bottom: -Border);
        painter.Framed(Shape.CutCorners(window, 22), () =>
        {
            var scale = area.Height / 540;
            DrawGuest(painter, area, Left, place: 0.59, scale * 0.87);
            DrawGuest(painter, area, Right, place: 0.92, scale * 0.87);
            DrawGuest(painter, area, First, IsAlone ? 0.73 : 0.755, scale * (IsAlone ? 1.24 : 1));
        });
    }

    /// <param name="painter">It keeps within the banner.</param>
    /// <param name="area">Of the banner.</param>
    /// <param name="guest">Nobody, if fewer come.</param>
    /// <param name="place">Of the middle, as a share of the banner's width.</param>
    /// <param name="scale">Of the portrait.</param>
    private void DrawGuest(Painter painter, SKRect area, Boss? guest, double place, double scale)
    {
        if (guest is not null)
        {
            var x = area.Left + area.Width * place - Boss.PortraitWidth / 2 * scale;
            var y = area.Bottom + (70 - Boss.PortraitHeight) * scale;

            // Whoever wears a tall hat stands further down.
            var highest = area.Top - area.Height * Room - guest.Bust.SolidBounds.Top * scale;
            painter.Place(guest.Bust, x, Math.Max(y, highest), scale);
        }
    }
}

namespace Velmora.Art.Skin;

/// <summary>What lies behind screens that have no map behind them.</summary>
public sealed record NightSky : Piece
{
    public override void Draw(Painter painter, SKRect area) => painter.Rectangle(
        area.Left, area.Top, area.Width, area.Height, Brush.Down(Rgb(0x33257a), Palette.Night, Palette.Ink).At(0, 0.6f, 1));
}

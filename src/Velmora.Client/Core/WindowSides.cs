using Velmora.Art.Scenery;

namespace Velmora;

/// <summary>What a wide window shows on both sides of the game: the shore of the loading screen goes on, in the dark.</summary>
public sealed record WindowSides : Look
{
    private const byte Darkness = 150;

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        var (width, height) = ((float)NightCity.Width, (float)NightCity.Height);
        var scale = Math.Min(area.Width / width, area.Height / height);
        canvas.DrawColor(Palette.Ink);
        for (var left = width / 2; area.Width / 2 - left * scale >= 1; left += width)
        {
            DrawShore(canvas, area, left, scale, direction: -1);
            DrawShore(canvas, area, left, scale, direction: 1);
        }

        canvas.DrawColor(Palette.Ink.WithAlpha(Darkness), SKBlendMode.SrcOver);
    }

    private static void DrawShore(SKCanvas canvas, SKRect area, float left, float scale, int direction)
    {
        canvas.Save();
        canvas.Translate(area.MidX, area.MidY);
        canvas.Scale(direction * scale, scale);
        canvas.Translate(left, -(float)NightCity.Height / 2);
        NightCity.Outskirts.Draw(canvas);
        canvas.Restore();
    }
}

using System.Globalization;
using SkiaSharp;

namespace Velmora.Bench;

/// <summary>
/// The plan drawn with nothing in between, the fastest way that the graphics library has: all that stays the same is kept
/// as an image in the size of the screen.
/// </summary>
internal sealed class StraightScene
{
    private static readonly SKSamplingOptions Exact = new(SKFilterMode.Nearest);
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);
    private static readonly Scene Texts =
        new Stage(new Device(TemporaryFolder.Create()), Plan.Width, Plan.Height).Scenes.Add(new Holder());

    private readonly Kept _panel = Kept.Of(Plan.Panel, Plan.PanelSize);
    private readonly Kept _row = Kept.Of(Plan.Row, Plan.RowSize);
    private readonly Kept[] _sprites = [.. Plan.Pictures.Select(look => Kept.Of(look, new(96, 96), Plan.Scale * 1.15f))];
    private readonly Kept[] _icons = [.. Plan.Pictures.Select(look => Kept.Of(look, new(50, 50)))];
    private readonly Kept[] _texts = [.. Plan.Texts.Select(text => KeptText(text.Text, text.Style))];
    private readonly Kept[][] _rowTexts = [.. Enumerable.Range(0, Plan.Rows).Select(Plan.RowTexts).Select(texts =>
        new[] { KeptText(texts[0], Plan.Plain), KeptText(texts[1], Plan.Plain), KeptText(texts[2], Plan.Edged) })];
    private readonly SKFont _font = new(
        SKTypeface.FromFamilyName(Plan.Edged.Font.Family, SKFontStyle.Bold), (float)Plan.Edged.Size)
    {
        Subpixel = true,
        Hinting = SKFontHinting.None,
    };
    private readonly SKPaint _edge = new()
    {
        IsAntialias = true,
        Color = Plan.Edged.Edge!.Value,
        Style = SKPaintStyle.Stroke,
        StrokeWidth = (float)Plan.Edged.EdgeWidth,
        StrokeJoin = SKStrokeJoin.Round,
    };
    private readonly SKPaint _ink = new() { IsAntialias = true, Color = Plan.Edged.Colour };
    private readonly char[] _digits = new char[16];

    public void Draw(SKCanvas canvas, int frame)
    {
        canvas.Clear(Art.Colours.Palette.Night);
        DrawMap(canvas, frame);
        foreach (var place in Plan.Panels)
        {
            _panel.Draw(canvas, place.X, place.Y);
        }

        for (var i = 0; i < _texts.Length; i++)
        {
            _texts[i].Draw(canvas, Plan.Texts[i].Corner.X, Plan.Texts[i].Corner.Y);
        }

        DrawCounters(canvas, frame);
        DrawList(canvas, frame);
    }

    private static Kept KeptText(string text, TextStyle style)
    {
        // A label in the size of its words knows how its letters look.
        var label = Texts.Add(new Label(text, style));
        var size = new SKSize((float)label.Width, (float)label.Height);
        return Kept.Of(label.Look!, size);
    }

    private void DrawMap(SKCanvas canvas, int frame)
    {
        var (cameraX, cameraY, zoom) = Plan.Camera(frame);
        var (middleX, middleY) = (Plan.Width / 2 + cameraX, Plan.Height / 2 + cameraY);
        for (var i = 0; i < Plan.Sprites.Length; i++)
        {
            var (left, top, phase) = Plan.Sprites[i];
            var (swayX, swayY) = Plan.Sway(frame, phase);
            var x = (left + swayX - Plan.Width / 2) * zoom + middleX;
            var y = (top + swayY - Plan.Height / 2) * zoom + middleY;
            _sprites[i % _sprites.Length].DrawScaled(canvas, x, y, Plan.SpriteSize / 2, zoom);
        }
    }

    private void DrawCounters(SKCanvas canvas, int frame)
    {
        canvas.Save();
        canvas.Scale(Plan.Scale);
        for (var i = 0; i < Plan.Counters.Length; i++)
        {
            Plan.Count(frame, i).TryFormat(_digits, out var length, provider: CultureInfo.InvariantCulture);
            using var text = SKTextBlob.Create(_digits.AsSpan(0, length), _font);
            var (x, y) = (Plan.Counters[i].X, Plan.Counters[i].Y + 27);
            canvas.DrawText(text, x, y, _edge);
            canvas.DrawText(text, x, y, _ink);
        }

        canvas.Restore();
    }

    private void DrawList(SKCanvas canvas, int frame)
    {
        var scroll = frame * Plan.ScrollStep % ((Plan.Rows - 13) * Plan.RowHeight);
        canvas.Save();
        canvas.ClipRect(new SKMatrix(Plan.Scale, 0, 0, 0, Plan.Scale, 0, 0, 0, 1).MapRect(Plan.List));
        var first = (int)(scroll / Plan.RowHeight);
        for (var row = first; row < first + 13; row++)
        {
            var (x, y) = (Plan.List.Left, Plan.List.Top + row * Plan.RowHeight - scroll);
            _row.Draw(canvas, x, y);
            _icons[row % _icons.Length].Draw(canvas, x + 12, y + 4);
            _rowTexts[row][0].Draw(canvas, x + 76, y + 12);
            _rowTexts[row][1].Draw(canvas, x + 640, y + 12);
            _rowTexts[row][2].Draw(canvas, x + 940, y + 12);
        }

        canvas.Restore();
    }

    /// <param name="Image">In pixels of the screen.</param>
    /// <param name="Reach">What it covers round the corner of the look, in the plan's units.</param>
    private sealed record Kept(SKImage Image, SKRect Reach, float Scale)
    {
        public static Kept Of(Look look, SKSize size, float scale = Plan.Scale)
        {
            var reach = look.Reach(SKRect.Create(size));
            var info = new SKImageInfo(
                (int)MathF.Ceiling(reach.Width * scale), (int)MathF.Ceiling(reach.Height * scale), SKColorType.Bgra8888);
            using var surface = SKSurface.Create(info);
            surface.Canvas.Scale(scale);
            surface.Canvas.Translate(-reach.Left, -reach.Top);
            look.Paint(surface.Canvas, SKRect.Create(size));
            return new Kept(surface.Snapshot(), reach, scale);
        }

        public void Draw(SKCanvas canvas, float x, float y) => canvas.DrawImage(
            Image, MathF.Round((x + Reach.Left) * Scale), MathF.Round((y + Reach.Top) * Scale), Exact);

        public void DrawScaled(SKCanvas canvas, float x, float y, float half, float zoom)
        {
            var zoomed = zoom * Plan.Scale;
            var (left, top) = (x * Plan.Scale + (Reach.Left - half) * zoomed, y * Plan.Scale + (Reach.Top - half) * zoomed);
            canvas.DrawImage(Image, SKRect.Create(left, top, Reach.Width * zoomed, Reach.Height * zoomed), Smooth);
        }
    }

    private sealed class Holder : Scene;
}

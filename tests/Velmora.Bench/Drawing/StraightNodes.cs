using SkiaSharp;

namespace Velmora.Bench;

/// <summary>
/// All that a stage shows at a moment, as images and texts that are put on the canvas one after the other. Masks and the opacity of
/// groups are left out, which makes it a little faster than it could be.
/// </summary>
internal sealed class StraightNodes(Stage stage)
{
    private static readonly SKSamplingOptions Exact = new(SKFilterMode.Nearest);
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    private readonly Dictionary<(Look Look, SKSize Size, float Scale), SKImage> _images = [];

    public SKPicture Record()
    {
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(SKRect.Create((float)(stage.Width * stage.Scale), (float)(stage.Height * stage.Scale)));
        canvas.Clear(SKColors.Black);
        foreach (var node in stage.Shown)
        {
            if (node.Look is { } look)
            {
                Draw(canvas, node, look);
            }
        }

        return recorder.EndRecording();
    }

    private void Draw(SKCanvas canvas, Node node, Look look)
    {
        var (scaleX, scaleY, turn, opacity) = (stage.Scale, stage.Scale, 0.0, 1.0);
        for (var above = node; above is not null; above = above.Parent)
        {
            (scaleX, scaleY, turn, opacity) = (scaleX * above.ScaleX, scaleY * above.ScaleY, turn + above.Turn, opacity * above.Opacity);
        }

        var size = new SKSize((float)node.Width, (float)node.Height);
        var area = SKRect.Create((float)-node.Pivot.X * size.Width, (float)(node.Pivot.Y - 1) * size.Height, size.Width, size.Height);
        var reach = look.Reach(area);
        var (x, y) = ((float)(node.ScreenPosition.X * stage.Scale), (float)((stage.Height - node.ScreenPosition.Y) * stage.Scale));
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(opacity * 255)) };
        if (!look.IsQuick && turn == 0 && scaleX == scaleY)
        {
            var (left, top) = (MathF.Round(x + reach.Left * (float)scaleX), MathF.Round(y + reach.Top * (float)scaleX));
            canvas.DrawImage(Image(look, size, (float)scaleX), left, top, Exact, paint);
            return;
        }

        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees((float)turn);
        canvas.Scale((float)scaleX, (float)scaleY);
        if (look.IsQuick)
        {
            look.Paint(canvas, area);
        }
        else
        {
            canvas.DrawImage(Image(look, size, (float)Math.Abs(scaleY)), reach, Smooth, paint);
        }

        canvas.Restore();
    }

    private SKImage Image(Look look, SKSize size, float scale)
    {
        if (!_images.TryGetValue((look, size, scale), out var image))
        {
            var reach = look.Reach(SKRect.Create(size));
            using var surface = SKSurface.Create(new SKImageInfo(
                Math.Max(1, (int)MathF.Ceiling(reach.Width * scale)), Math.Max(1, (int)MathF.Ceiling(reach.Height * scale))));
            surface.Canvas.Scale(scale);
            surface.Canvas.Translate(-reach.Left, -reach.Top);
            look.Paint(surface.Canvas, SKRect.Create(size));
            _images[(look, size, scale)] = image = surface.Snapshot();
        }

        return image;
    }
}

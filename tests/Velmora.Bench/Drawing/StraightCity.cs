using SkiaSharp;
using Velmora.Managers;

namespace Velmora.Bench;

/// <summary>All that is to be seen in the city, as images that are put on the canvas one after the other.</summary>
internal sealed class StraightCity
{
    private const float Scale = 0.5f;

    private static readonly SKSamplingOptions Exact = new(SKFilterMode.Nearest);
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    private readonly CameraManager _map;
    private readonly List<Piece> _pieces = [];

    public StraightCity(Stage stage, CameraManager map)
    {
        _map = map;
        (map.Zoom, map.Centre) = (map.MinZoom, (0, -400));
        stage.Step(1 / 60.0);
        var images = new Dictionary<Look, SKImage>();
        foreach (var node in InDrawOrder(stage, map))
        {
            if (node.Look is { } look)
            {
                _pieces.Add(NewPiece(node, look, images));
            }
        }
    }

    public void Draw(SKCanvas canvas)
    {
        canvas.Clear(Art.Colours.Palette.Night);
        var screen = canvas.DeviceClipBounds;
        foreach (var (image, reach, place, isOnMap, growth) in _pieces)
        {
            if (!isOnMap)
            {
                canvas.DrawImage(image, MathF.Round(place.X + reach.Left * Scale), MathF.Round(place.Y + reach.Top * Scale), Exact);
                continue;
            }

            var zoom = MathF.Pow((float)_map.Zoom, growth) * Scale;
            var seen = _map.ToScreen((place.X, place.Y));
            var (x, y) = ((float)seen.X * Scale, ((float)_map.Height - (float)seen.Y) * Scale);
            var area = SKRect.Create(x + reach.Left * zoom, y + reach.Top * zoom, reach.Width * zoom, reach.Height * zoom);
            if (area.IntersectsWith(screen))
            {
                canvas.DrawImage(image, area, Smooth);
            }
        }
    }

    /// <summary>Pieces of the ground are so large that they are in sight when their corners aren't.</summary>
    private static IEnumerable<Node> InDrawOrder(Stage stage, CameraManager map)
    {
        var ground = map.Children
            .Where(node => node.Name is "Streets" or "Lots")
            .SelectMany(group => group.Children)
            .Where(node => node.IsEnabled)
            .ToList();
        return stage.Shown.Except(ground).SelectMany(node => node == map ? ground.Prepend(map) : [node]);
    }

    private Piece NewPiece(Node node, Look look, Dictionary<Look, SKImage> images)
    {
        var size = new SKSize((float)node.Width, (float)node.Height);
        var reach = look.Reach(SKRect.Create(size));
        reach.Offset((float)-node.Pivot.X * size.Width, (float)(node.Pivot.Y - 1) * size.Height);
        if (!images.TryGetValue(look, out var image))
        {
            images[look] = image = Paint(look, size);
        }

        var isOnMap = node.IsWithin(_map) && node != _map;
        var place = isOnMap ? _map.FromScreen(node.ScreenPosition) : node.ScreenPosition;
        var onScreen = new SKPoint((float)place.X * Scale, ((float)_map.Height - (float)place.Y) * Scale);
        return new Piece(
            image, reach, isOnMap ? new SKPoint((float)place.X, (float)place.Y) : onScreen, isOnMap, KeepsSize(node) ? 0.4f : 1);
    }

    private static bool KeepsSize(Node? node) => node is not null && (node.KeepsSize > 0 || KeepsSize(node.Parent));

    private static SKImage Paint(Look look, SKSize size)
    {
        var reach = look.Reach(SKRect.Create(size));
        var info = new SKImageInfo(
            Math.Max(1, (int)MathF.Ceiling(reach.Width * Scale)), Math.Max(1, (int)MathF.Ceiling(reach.Height * Scale)));
        using var surface = SKSurface.Create(info);
        surface.Canvas.Scale(Scale);
        surface.Canvas.Translate(-reach.Left, -reach.Top);
        look.Paint(surface.Canvas, SKRect.Create(size));
        return surface.Snapshot();
    }

    /// <param name="Image">At the scale of the screen.</param>
    /// <param name="Reach">What it covers round its place.</param>
    /// <param name="Place">On the map or, for what stands still, on the screen.</param>
    /// <param name="IsOnMap">Whether it moves with the map.</param>
    /// <param name="Growth">How far it goes with the map's zoom.</param>
    private sealed record Piece(SKImage Image, SKRect Reach, SKPoint Place, bool IsOnMap, float Growth);
}

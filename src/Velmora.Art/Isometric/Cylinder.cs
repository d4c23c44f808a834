namespace Velmora.Art.Isometric;

public enum CapShape
{
    Flat,
    Dome,
    Cone,
}

/// <summary>What closes a cylinder at the top.</summary>
public readonly record struct Cap(CapShape Shape, double Height)
{
    public static Cap Dome(double height) => new(CapShape.Dome, height);

    public static Cap Cone(double height) => new(CapShape.Cone, height);
}

/// <summary>An upright cylinder: a silo, a tank, a chimney, a column.</summary>
public sealed class Cylinder
{
    private readonly Site _site;
    private readonly Material _material;
    private readonly Spot _foot;
    private readonly double _height;
    private readonly double _footRadius;
    private readonly double _topRadius;

    private Cylinder(Site site, Material material, Spot foot, double height, double footRadius, double topRadius)
    {
        (_site, _material, _foot) = (site, material, foot);
        (_height, _footRadius, _topRadius) = (height, footRadius, topRadius);
    }

    private Point Top => _foot.Up(_height);

    private double TopWidth => _topRadius * Spot.CircleWidth;

    private double TopHeight => _topRadius * Spot.CircleHeight;

    internal static Cylinder Draw(
        Site site, Material material, Spot foot, double height, double footRadius, double topRadius, Cap cap)
    {
        var cylinder = new Cylinder(site, material, foot, height, footRadius, topRadius);
        cylinder.DrawBody();
        cylinder.DrawCap(cap);
        return cylinder;
    }

    /// <summary>A band round the body.</summary>
    public Cylinder Hoop(double height, SKColor colour, double width = 3)
    {
        var radius = _footRadius + (_topRadius - _footRadius) * height / _height;
        _site.Painter.Stroke(FrontArc(_foot.Up(height), radius), colour, width);
        return this;
    }

    private static Pen FrontArc(Point middle, double radius)
    {
        var (width, height) = (radius * Spot.CircleWidth, radius * Spot.CircleHeight);
        return new Pen(middle.X - width, middle.Y)
            .ArcTo(width, height, middle.X + width, middle.Y, clockwise: false);
    }

    private void DrawBody()
    {
        Point foot = _foot;
        var (width, height) = (_footRadius * Spot.CircleWidth, _footRadius * Spot.CircleHeight);
        var body = new Pen(foot.X - width, foot.Y)
            .ArcTo(width, height, foot.X + width, foot.Y, clockwise: false)
            .LineTo(Top.X + TopWidth, Top.Y)
            .ArcTo(TopWidth, TopHeight, Top.X - TopWidth, Top.Y)
            .Close();
        var light = Brush.Between(
            (foot.X - width, 0),
            (foot.X + width, 0),
            _material.Left.Lighter(0.02),
            _material.Left.Lighter(0.22),
            _material.Left,
            _material.Right,
            _material.Right.Darker(0.25),
            _material.Right.Mix(_material.RightRim, 0.55));
        _site.Painter.Fill(body, light.At(0, 0.22f, 0.45f, 0.78f, 0.93f, 1));
    }

    private void DrawCap(Cap cap)
    {
        switch (cap.Shape)
        {
            case CapShape.Dome:
                DrawDome(cap.Height * Spot.CircleWidth);
                break;
            case CapShape.Cone:
                DrawCone(cap.Height * Spot.HalfCellWidth);
                break;
            default:
                _site.Painter.Oval(Top.X, Top.Y, TopWidth, TopHeight, _material.Top);
                DrawRim(_material.LeftRim);
                break;
        }
    }

    private void DrawDome(double rise)
    {
        var dome = FrontArc(Top, _topRadius)
            .ArcTo(TopWidth, rise, Top.X - TopWidth, Top.Y, clockwise: false)
            .Close();
        _site.Painter.Fill(dome, CapLight());
        _site.Painter.Oval(
            Top.X - TopWidth * 0.36, Top.Y - rise * 0.5, TopWidth * 0.2, rise * 0.13, Palette.White.Opacity(0.42));
        DrawRim(_material.LeftRim.Opacity(0.7));
    }

    private void DrawCone(double rise)
    {
        // Its sides touch the round foot a little behind the middle; a flat cone lies within it.
        var touch = Math.Min(1, TopHeight / rise);
        Point side = (TopWidth * Math.Sqrt(1 - touch * touch), TopHeight * touch);
        var cone = Shape.Oval(Top.X, Top.Y, TopWidth, TopHeight)
            .With(Shape.Polygon([Top - side, Top - (0, rise), Top + (side.X, -side.Y)]));
        _site.Painter.Fill(cone, CapLight());
        DrawRim(_material.LeftRim.Opacity(0.7));
    }

    private void DrawRim(SKColor colour) =>
        _site.Painter.Stroke(FrontArc(Top, _topRadius), colour, width: 2);

    private Brush CapLight() => Brush
        .Across(
            _material.Top.Lighter(0.1),
            _material.Top.Lighter(0.35),
            _material.Top,
            _material.Right,
            _material.RightRim)
        .At(0, 0.25f, 0.5f, 0.9f, 1);
}

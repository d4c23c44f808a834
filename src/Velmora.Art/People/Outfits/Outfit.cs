namespace Velmora.Art.People.Outfits;

/// <summary>Clothes from the collar down. Each kind names the colours that it needs.</summary>
public abstract record Outfit
{
    private protected static readonly SKPath TorsoShape = new Pen(18, 645)
        .CurveTo(20, 516, 48, 474, 122, 448)
        .LineTo(192, 412)
        .LineTo(296, 410)
        .LineTo(366, 444)
        .CurveTo(436, 470, 464, 514, 466, 645)
        .Close();

    private static readonly SKPath CollarNotch = Shape.Polygon([(190, 398), (240, 478), (300, 398)]);
    private static readonly SKPath RightSide = Shape.Polygon([(312, 380), (480, 380), (480, 660), (312, 660)]);
    private static readonly SKPath RightEdge = TorsoShape.Without(TorsoShape.Moved(-6, 3)).Within(RightSide);

    /// <summary>Whether the neckline shows the shoulders.</summary>
    internal virtual bool BaresShoulders => false;

    internal abstract void Draw(Painter painter, DollColours colours);

    private protected static SKColor ClothShadow(SKColor cloth) => cloth.Darker(0.3).Shaded(0.35);

    /// <summary>Shirts and furs stay lighter in the shadow.</summary>
    private protected static SKColor PaleShadow(SKColor cloth) => cloth.Shaded(0.45);

    /// <summary>The shoulders in one cloth, half in shadow, with the light from behind on the right edge.</summary>
    private protected static void Shoulders(
        Painter painter, SKColor cloth, SKColor rim, SKPath? neckline = null, double shadowWidth = 150)
    {
        var shape = TorsoShape.Without(neckline ?? CollarNotch);
        painter.Fill(shape, ClothShadow(cloth));
        painter.Fill(shape.Within(TorsoShape.Moved(-shadowWidth, 0)), cloth);
        painter.Fill(RightEdge.Within(shape), rim);
    }
}

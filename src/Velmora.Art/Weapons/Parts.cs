namespace Velmora.Art.Weapons;

/// <summary>What guns are put together from. A gun lies in a box of 240 by 120 and points to the right.</summary>
internal static class Parts
{
    public static readonly SKColor Steel = Rgb(0xaab4f6);
    public static readonly SKColor Chrome = Rgb(0xe3e9ff);
    public static readonly SKColor Gunmetal = Rgb(0x666cc6);
    public static readonly SKColor Black = Rgb(0x504da4);
    public static readonly SKColor Slot = Rgb(0x2d2b74);
    public static readonly SKColor Wood = Rgb(0xb5654a);

    /// <summary>A barrel, a slide or a receiver: lit above, dark below.</summary>
    public static void Bar(this Painter gun, double x, double y, double length, double height, SKColor colour)
    {
        var bar = Shape.Rectangle(x, y, length, height, radius: 2.5);
        gun.Solid(bar, colour, shadowWidth: 5);
        gun.Rectangle(x, y, length - 2, Math.Max(3, height * 0.22), colour.Lighter(0.55), radius: 2);
        gun.Rectangle(x, y + height * 0.76, length - 4, height * 0.24, colour.Shaded(0.3), radius: 2);
    }

    /// <summary>A pistol's grip: its upper left corner, then how far it reaches down and back.</summary>
    public static void Grip(
        this Painter gun, double x, double y, double height, SKColor colour, double width = 32, double lean = 12)
    {
        var (left, bottom) = (x - lean, y + height);
        var grip = new Pen(x, y)
            .LineTo(left, bottom - 5)
            .BendTo(left - 1, bottom, left + 5, bottom)
            .LineTo(left + width - 4, bottom)
            .BendTo(left + width + 1, bottom, left + width + 2, bottom - 6)
            .LineTo(x + width, y)
            .Close();
        gun.Solid(grip, colour, shadowWidth: 8);
    }

    /// <summary>The trigger and the bow around it, hanging below the place.</summary>
    public static void Trigger(this Painter gun, double x, double y, SKColor colour)
    {
        gun.Stroke(
            new Pen(x, y)
                .LineTo(x, y + 12)
                .BendTo(x, y + 20, x + 9, y + 20)
                .LineTo(x + 15, y + 20)
                .BendTo(x + 26, y + 20, x + 26, y),
            colour,
            width: 5);
        gun.Stroke(new Pen(x + 12, y).BendTo(x + 14, y + 8, x + 9, y + 13), colour, width: 4.5);
    }

    public static void Magazine(
        this Painter gun, double x, double y, double width, double height, SKColor colour, double lean = 0)
    {
        var (left, bottom) = (x + lean, y + height);
        gun.Solid(
            Shape.Polygon([(x, y), (x + width, y), (left + width, bottom), (left, bottom)]), colour, shadowWidth: 6);
    }

    /// <summary>A shoulder stock from the receiver's back end to the left.</summary>
    public static void Stock(this Painter gun, double x, double y, double length, SKColor colour) => gun.Solid(
        new Pen(x, y)
            .LineTo(x - length * 0.4, y + 2)
            .LineTo(x - length, y + 4)
            .LineTo(x - length, y + 42)
            .LineTo(x - length * 0.86, y + 44)
            .LineTo(x - length * 0.2, y + 24)
            .LineTo(x, y + 22)
            .Close(),
        colour,
        shadowWidth: 7);

    /// <summary>A stock of bent wire.</summary>
    public static void WireStock(this Painter gun, double x, double y, double length, SKColor colour) => gun.Line(
        [(x, y), (x - length, y), (x - length, y + 34), (x - length * 0.62, y + 8), (x, y + 8)], colour, width: 5);

    public static void Scope(this Painter gun, double x, double y, double length, SKColor colour)
    {
        gun.Rectangle(x + length * 0.25, y + 8, 7, 14, Slot);
        gun.Rectangle(x + length * 0.65, y + 8, 7, 14, Slot);
        gun.Bar(x, y, length, 12, colour);
        gun.Bar(x + length - 16, y - 3, 18, 18, colour);
        gun.Rectangle(x + length, y, 4, 12, Palette.Cyan, radius: 2);
    }

    /// <summary>A revolver's drum, seen from the side.</summary>
    public static void Drum(this Painter gun, double x, double y, double width, double height, SKColor colour)
    {
        gun.Solid(Shape.Rectangle(x, y, width, height, radius: 7), colour, shadowWidth: 7);
        foreach (var part in new[] { 0.24, 0.56 })
        {
            gun.Rectangle(x + 7, y + height * part, width - 17, height * 0.17, colour.Shaded(0.42), radius: 3);
        }
    }

    /// <summary>Openings along a slide or a barrel.</summary>
    public static void Slots(this Painter gun, double x, double y, int count, double step, double width, double height)
    {
        for (var i = 0; i < count; i++)
        {
            gun.Rectangle(x + i * step, y, width, height, Slot, radius: Math.Min(width, height) / 2);
        }
    }
}

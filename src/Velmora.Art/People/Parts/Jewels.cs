namespace Velmora.Art.People.Parts;

[Flags]
public enum Jewels
{
    None = 0,
    EarStud = 1,
    EarDrop = 2,
    GoldChain = 4,
    Pearls = 8,
    Choker = 16,
    EyePatch = 32,
    Flower = 64,
    Hoops = 128,
    Diadem = 256,
    Hairpins = 512,
}

internal static class JewelParts
{
    private static readonly SKPath Chain = new Pen(196, 420).BendTo(206, 500, 242, 512).BendTo(284, 500, 298, 416);

    private static readonly SKPath ChokerBand = new Pen(194, 384)
        .BendTo(240, 416, 298, 382)
        .LineTo(298, 396)
        .BendTo(242, 430, 194, 398)
        .Close();

    private static readonly SKPath Patch = new Pen(238, 214)
        .BendTo(264, 206, 290, 216)
        .BendTo(296, 250, 266, 264)
        .BendTo(238, 254, 238, 214)
        .Close();

    private static readonly SKPath Drop = Shape.Polygon([(330, 300), (340, 330), (330, 346), (320, 330)]);

    public static void NeckJewels(this Painter painter, Jewels jewels)
    {
        if (jewels.HasFlag(Jewels.GoldChain))
        {
            painter.Stroke(Chain, Palette.DarkGold, width: 9);
            painter.Stroke(Chain, Palette.Gold, width: 5);
            painter.TwoTone(Shape.Circle(242, 524, 17), Palette.Gold, Palette.DarkGold, width: 12, height: 2);
        }

        if (jewels.HasFlag(Jewels.Pearls))
        {
            painter.PearlNecklace(count: 9);
        }

        if (jewels.HasFlag(Jewels.Choker))
        {
            painter.Fill(ChokerBand, DollColours.Ink);
            painter.Dot(238, 408, 8, Palette.Red);
        }
    }

    public static void HeadJewels(this Painter painter, Jewels jewels, DollColours colours)
    {
        if (jewels.HasFlag(Jewels.EarStud) || jewels.HasFlag(Jewels.EarDrop))
        {
            painter.Dot(330, 292, 9, Palette.Gold);
            painter.Dot(327, 289, 3.5, Palette.PaleGold);
        }

        if (jewels.HasFlag(Jewels.EarDrop))
        {
            painter.TwoTone(Drop, Palette.Gold, Palette.DarkGold, width: 6, height: 0);
        }

        if (jewels.HasFlag(Jewels.Hoops))
        {
            painter.Ring(334, 330, 48, Palette.DarkGold, width: 15);
            painter.Ring(332, 329, 48, Palette.Gold, width: 10);
        }

        if (jewels.HasFlag(Jewels.Hairpins))
        {
            foreach (var (left, right) in new[] { (34.0, 78.0), (80, 28) })
            {
                painter.Line([(164, left), (330, right)], Palette.Gold, width: 9);
                painter.Dot(164, left, 11, Palette.Red);
                painter.Dot(330, right, 11, Palette.Red);
            }
        }

        if (jewels.HasFlag(Jewels.Diadem))
        {
            painter.Stroke(
                new Pen(158, 176).BendTo(222, 190, 232, 178).BendTo(250, 168, 326, 170), Palette.Gold, width: 7);
            painter.TwoTone(
                Shape.Polygon([(226, 160), (242, 184), (228, 212), (214, 184)]), Palette.Cyan, Palette.Violet,
                width: 10);
        }

        if (jewels.HasFlag(Jewels.EyePatch))
        {
            painter.Line([(150, 190), (250, 214), (330, 196)], Rgb(0x17102f), width: 6);
            painter.Fill(Patch, Rgb(0x1e1540));
            painter.Stroke(Patch, colours.Rim.Opacity(0.5), width: 2.5);
        }

        if (jewels.HasFlag(Jewels.Flower))
        {
            painter.Blossom((300, 138));
        }
    }

    private static void PearlNecklace(this Painter painter, int count)
    {
        Point middle = (243, 404);
        for (var i = 0; i < count; i++)
        {
            var pearl = middle.Around(52, 44, Math.PI * (0.92 - 0.84 * i / (count - 1)));
            painter.Dot(pearl.X, pearl.Y, 7.5, i < count * 2 / 3 ? Rgb(0xfff6ff) : Rgb(0xa892d8));
            painter.Dot(pearl.X - 2, pearl.Y - 2, 2.4, Palette.White);
        }
    }

    private static void Blossom(this Painter painter, Point middle)
    {
        for (var i = 0; i < 5; i++)
        {
            var petal = middle.Around(17, 17, i * Math.Tau / 5);
            painter.Dot(petal.X, petal.Y, 14, i < 3 ? Rgb(0xd8336f) : Rgb(0xff6f9f));
        }

        painter.Dot(middle.X, middle.Y, 8, Palette.Gold);
    }
}

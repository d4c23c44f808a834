namespace Velmora.Art.Quarters.Port;

/// <summary>Cobbles, lanes and water of the old port. Whatever is added here, the houses make room for it.</summary>
internal static class PortGround
{
    /// <summary>All that the widest window can show.</summary>
    public static readonly Plot Land = new(-60, -62, 114, 84);

    private const double Kerb = 0.22;
    private const double WaterLevel = -0.32;

    private static readonly SKColor Cobbles = Rgb(0x265864);
    private static readonly SKColor PaleCobbles = Rgb(0x326c7a);
    private static readonly SKColor Pavement = Rgb(0x3d7480);
    private static readonly SKColor Asphalt = Rgb(0x1d3c58);
    private static readonly SKColor Mark = Rgb(0xffdf9a).Opacity(0.42);
    private static readonly SKColor Quay = Rgb(0x6f8f92);
    private static readonly SKColor Fog = Rgb(0x9fe0d8);
    private static readonly SKColor Brass = Rgb(0xffd9a0);

    private static readonly SKColor[] Paints =
        [Rgb(0x5a8fa0), Rgb(0xa85a50), Rgb(0xb08a48), Rgb(0x6a6a98), Rgb(0x5a9078), Rgb(0xa09aa0)];

    private static readonly SKColor[] Lights = [Palette.Amber, Palette.Cyan, Palette.Pink, Palette.Lamp, Palette.Green];

    /// <summary>Some run to the lower left, the others to the lower right. None may touch a place or a yard.</summary>
    private static readonly Plot[] Lanes =
    [
        new(2.6, -8.2, 1.3, 27.4), new(-3.85, -3.7, 1.3, 7), new(-7.6, -29, 1.3, 48.2), new(16.6, -34, 1.3, 53.2),
        new(-19.4, -36, 1.3, 55.2), new(10, 5.3, 1.2, 5), new(-13.4, -25, 1.2, 10), new(8.9, -24, 1.2, 18), new(26, -30, 1.3, 49.2),
        new(-42, -3.7, 55.6, 1.3), new(-42, 2.2, 51.7, 1.2), new(-32, 9.8, 68, 1.3), new(-25, -7.7, 56, 1.3),
        new(-18.2, -16.4, 50, 1.3), new(-42, -25.4, 64, 1.3), new(-26, 17.9, 62, 1.3), new(-26, -34.5, 40, 1.3),

        // Only wide windows show these: on the left ...
        new(-60, 17.9, 34, 1.3), new(-60, 9.8, 28, 1.3), new(-60, 2.2, 18, 1.2), new(-60, -3.7, 18, 1.3), new(-60, -11.6, 15.8, 1.3),
        new(-28, 9.8, 1.3, 9.4), new(-36.5, -2.4, 1.3, 21.6), new(-45.5, -11.6, 1.3, 30.8), new(-53.5, -11.6, 1.3, 30.8),

        // ... and on the right.
        new(31, -7.7, 23, 1.3), new(31.8, -16.4, 22, 1.3), new(22, -25.4, 32, 1.3), new(14, -34.5, 27, 1.3), new(-5, -43.2, 33, 1.3),
        new(-3, -51.5, 22, 1.3), new(2.1, -51.5, 1.2, 17), new(11.6, -51.5, 1.2, 26.1), new(16.6, -51.5, 1.3, 17.5),
        new(26, -43.2, 1.3, 13.2), new(39.5, -34.5, 1.3, 37), new(47.5, -25.4, 1.3, 19),
    ];

    private static readonly Plot[] Waters =
    [
        new(-34, 11.55, 70, 1.55), new(7.5, -1.8, 8.7, 3.45), new(16.2, -1.8, 20, 1.75), new(-30, 20.2, 66, 14),
    ];

    /// <summary>What wide windows show beyond the harbour.</summary>
    private static readonly Plot[] OpenSea = [new(-54, 20.2, 24, 14), new(-46, 34.2, 50, 18)];

    /// <summary>At the far kerb of the lanes, where they hide nobody's door.</summary>
    public static IReadOnlyList<Point> Lamps { get; } = StandLamps();

    /// <summary>Where no house may stand.</summary>
    public static IEnumerable<Plot> Taken => Lanes.Concat(Waters.Select(water => water.Grown(0.2)));

    public static void Draw(Site site)
    {
        var area = PortQuarter.WideArea;
        site.Painter.Rectangle(area.Left, area.Top, area.Width, area.Height, Brush.Down(Cobbles.Darker(0.12), Cobbles));
        Paving(site, PortQuarter.Shows);
        Paving(site, PortQuarter.ShowsBeside);
        Array.ForEach(Lanes, lane => Floorplate(site, lane.Grown(Kerb), Pavement));
        Harbour(site, Waters[^1]);
        Array.ForEach(Waters[..^1], water => Water(site, water));
        Array.ForEach(Lanes, lane => Floorplate(site, lane, Asphalt));
        foreach (var lane in Lanes)
        {
            Marks(site, lane, PortQuarter.Shows);
            Marks(site, lane, PortQuarter.ShowsBeside);
            Bridges(site, lane);
        }

        foreach (var lamp in Lamps)
        {
            site.LightPool(lamp.X + 0.4, lamp.Y + 0.4, radius: 1.5, Palette.Amber, strength: 0.32);
        }

        Cars(site, PortQuarter.Shows);
        Cars(site, PortQuarter.ShowsBeside);
        foreach (var yard in PortQuarter.DepotYards)
        {
            Yard(site, yard.Plot, yard.Light);
        }

        foreach (var place in PortQuarter.Places)
        {
            site.LightPool(place.Corner.X + place.Cells / 2.0, place.Plot.Front - 0.6, radius: 3.6, place.Light, strength: 0.42);
        }

        PortHouses.Draw(site);
        foreach (var (x, y) in new[] { (-500, 300), (900, 500), (-1100, -700), (300, -900), (1300, -300), (-200, 1250), (500, -1900) })
        {
            site.Painter.Glow(x, y, 900, 260, Fog, strength: 0.1);
        }
    }

    private static void Floorplate(Site site, Plot plot, Brush brush) =>
        site.Floorplate(plot.X, plot.Y, plot.Width, plot.Depth, brush, z: 0);

    private static IEnumerable<double> Steps(double from, double to, double step)
    {
        for (var place = from; place < to; place += step)
        {
            yield return place;
        }
    }

    private static List<Point> StandLamps()
    {
        const double Apart = 1;
        var lamps = new List<Point>();
        foreach (var lane in Lanes)
        {
            foreach (var distance in Steps(1.4, lane.Length, step: 4.1))
            {
                var lamp = lane.Along(distance, aside: -0.12);
                var isFree = !IsCrossing(lamp, lane) && !Waters.Any(water => water.Contains(lamp.X, lamp.Y)) && !IsBeforePlace(lamp);
                if (isFree && !lamps.Any(other => Math.Abs(other.X - lamp.X) < Apart && Math.Abs(other.Y - lamp.Y) < Apart))
                {
                    lamps.Add(lamp);
                }
            }
        }

        return lamps;
    }

    /// <summary>Whether a place lies on another lane than that.</summary>
    private static bool IsCrossing(Point place, Plot lane) =>
        Lanes.Any(other => other != lane && other.Grown(0.15).Contains(place.X, place.Y));

    /// <summary>Whether a lamp would reach over a place, which is painted later and would cut off its head.</summary>
    private static bool IsBeforePlace(Point lamp)
    {
        const double Reach = 0.6;
        var hidden = new Plot(lamp.X - Reach, lamp.Y - Reach, Reach, Reach);
        return PortQuarter.Places.Concat(PortQuarter.DepotYards).Any(place => place.Plot.Meets(hidden));
    }

    /// <summary>Cobbles that were laid in different years.</summary>
    private static void Paving(Site site, Func<double, double, bool> shows)
    {
        const int Slab = 2;
        for (var x = Land.X; x < Land.Right; x += Slab)
        {
            for (var y = Land.Y; y < Land.Front; y += Slab)
            {
                var tone = Math.Abs((int)(x * 5 + y * 3 + x * y)) % 7;
                if (tone is 0 or 2 && shows(x, y))
                {
                    site.Floorplate(x, y, Slab, Slab, tone == 0 ? PaleCobbles.Opacity(0.5) : Palette.Ink.Opacity(0.14), z: 0);
                }
            }
        }
    }

    private static void Marks(Site site, Plot lane, Func<double, double, bool> shows)
    {
        const double Length = 0.4;
        const double Width = 0.05;
        foreach (var place in Steps(0.3, lane.Length - Length, step: 0.8))
        {
            var aside = (Math.Min(lane.Width, lane.Depth) - Width) / 2;
            var (start, end) = (lane.Along(place, aside), lane.Along(place + Length, aside));
            if (!IsCrossing(start, lane) && !IsCrossing(end, lane) && shows(start.X, start.Y))
            {
                site.Floorplate(start.X, start.Y, lane.RunsLeft ? Width : Length, lane.RunsLeft ? Length : Width, Mark, z: 0);
            }
        }
    }

    /// <summary>Along the far kerb; those that drive shine.</summary>
    private static void Cars(Site site, Func<double, double, bool> shows)
    {
        var random = new Random(3);
        foreach (var lane in Lanes)
        {
            for (var place = 1 + random.NextDouble() * 3; place < lane.Length - 1; place += 1.2 + random.NextDouble() * 7)
            {
                var corner = lane.Along(place, aside: 0.06);
                if (shows(corner.X, corner.Y) && !IsCrossing(corner, lane) && !IsCrossing(corner + (0.7, 0.7), lane))
                {
                    var heading = lane.RunsLeft ? Heading.LowerLeft : Heading.UpperLeft;
                    site.Car(corner.X, corner.Y, Paints[random.Next(Paints.Length)], heading, isParked: random.Next(3) > 0);
                }
            }
        }
    }

    /// <summary>Railings where a lane crosses the water.</summary>
    private static void Bridges(Site site, Plot lane)
    {
        const int Posts = 6;
        foreach (var water in Waters.Where(water => lane.RunsLeft && water.Meets(lane)))
        {
            var (back, front) = (water.Y - 0.1, water.Front + 0.1);
            foreach (var x in new[] { lane.X - 0.05, lane.Right + 0.05 })
            {
                site.Face([(x, back, 0), (x, front, 0), (x, front, WaterLevel * 0.6), (x, back, WaterLevel * 0.6)], Quay.Darker(0.6));
                site.Line([(x, back, 0.16), (x, front, 0.16)], Brass, width: 3);
                for (var post = 0; post < Posts; post++)
                {
                    var y = back + (front - back) * post / (Posts - 1);
                    site.Line([(x, y, 0), (x, y, 0.16)], Brass.Darker(0.15), width: 2.4);
                }
            }
        }
    }

    /// <summary>It opens into the sea.</summary>
    private static void Harbour(Site site, Plot water)
    {
        const double Far = 90;
        var (left, right, back, front) = (water.X - Far, water.Right + Far, water.Y, water.Front + Far);
        Floorplate(site, new Plot(left, back - 0.2, right - left, 0.4), Quay.Darker(0.42));
        var depth = Brush.Between(new Spot(water.X, back), new Spot(water.Right, water.Front), Rgb(0x0f4a66), Rgb(0x0a2c4c));
        site.Face([(left, back, 0), (right, back, 0), (right, front, 0), (left, front, 0)], depth);
        site.Face([(left, back, 0), (right, back, 0), (right, back, WaterLevel), (left, back, WaterLevel)], Quay.Darker(0.5));
        Ripples(site, water);
        Array.ForEach(OpenSea, part => Ripples(site, part));
        site.Line([(left, back, 0), (right, back, 0)], Brass.Opacity(0.5), width: 2.4);
    }

    private static void Water(Site site, Plot water)
    {
        var (left, right, back, front) = (water.X, water.Right, water.Y, water.Front);
        Floorplate(site, water.Grown(0.2), Quay.Darker(0.42));
        Spot[] shore = [(left, back, 0), (right, back, 0), (right, front, 0), (left, front, 0)];
        site.Painter.Framed(Shape.Polygon(Site.Project(shore)), () =>
        {
            site.Face(shore, Brush.Between(shore[0], shore[2], Rgb(0x0f4a66), Rgb(0x0a2c4c)));
            site.Face([(left, back, 0), (right, back, 0), (right, back, WaterLevel), (left, back, WaterLevel)], Quay.Darker(0.5));
            site.Face([(left, back, 0), (left, front, 0), (left, front, WaterLevel), (left, back, WaterLevel)], Quay.Darker(0.68));
            Ripples(site, water);
        });
        site.Line([(left, front, 0), (left, back, 0), (right, back, 0)], Brass.Opacity(0.5), width: 2.4);
        site.Line([(left, front, 0), (right, front, 0), (right, back, 0)], Palette.Cyan.Opacity(0.5), width: 2.4);
    }

    /// <summary>Lights of the quay, broken by waves.</summary>
    private static void Ripples(Site site, Plot water)
    {
        var random = new Random((int)(water.X * 10 + water.Y));
        for (var i = 0; i < water.Width * water.Depth * 1.1; i++)
        {
            var (x, y) = (water.X + random.NextDouble() * water.Width, water.Y + random.NextDouble() * water.Depth);
            Point place = new Spot(x, y, WaterLevel);
            var light = Lights[random.Next(Lights.Length)];
            if (i % 3 == 0)
            {
                site.Painter.Glow(place.X, place.Y, 16, 46, light, strength: 0.34);
            }

            var length = 14 + random.NextDouble() * 30;
            site.Painter.Rectangle(place.X, place.Y, length, 2.6, light.Mix(Palette.Cyan, 0.5).Opacity(0.4), radius: 1.3);
        }
    }

    /// <summary>Oily concrete, marked out for whatever gets unloaded there.</summary>
    private static void Yard(Site site, Plot yard, SKColor light)
    {
        const int Dashes = 5;
        Floorplate(site, yard, Rgb(0x2c4a5e));
        site.LightPool(yard.X + yard.Width / 2, yard.Y + yard.Depth / 2, radius: 1.5, light, strength: 0.22);
        var border = yard.Grown(-0.14);
        Spot[] corners = [(border.X, border.Y, 0), (border.Right, border.Y, 0), (border.Right, border.Front, 0), (border.X, border.Front, 0)];
        for (var side = 0; side < corners.Length; side++)
        {
            var (start, end) = (corners[side], corners[(side + 1) % corners.Length]);
            for (var dash = 0; dash < Dashes; dash++)
            {
                site.Line(
                    [start.Towards(end, (dash + 0.2) / Dashes), start.Towards(end, (dash + 0.75) / Dashes)],
                    Palette.Gold.Opacity(0.75),
                    width: 4);
            }
        }

        site.Line([corners[0].Towards(corners[2], 0.26), corners[0].Towards(corners[2], 0.74)], Palette.Gold.Opacity(0.3), width: 5);
        site.Line([corners[1].Towards(corners[3], 0.26), corners[1].Towards(corners[3], 0.74)], Palette.Gold.Opacity(0.3), width: 5);
    }
}

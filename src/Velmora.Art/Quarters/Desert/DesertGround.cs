namespace Velmora.Art.Quarters.Desert;

/// <summary>Sand, and the roads that divide the city of games.</summary>
internal static class DesertGround
{
    private const double Road = GamblersCity.Road;

    /// <summary>An area with the roads round it.</summary>
    private const double Side = CityArea.Cells + 2 * Road;

    /// <summary>In the middle of the highway that leads out of the city, at its lowest corner.</summary>
    private const double Exit = 3 * GamblersCity.Step + CityArea.Cells + Road / 2;

    private static readonly SKColor Asphalt = Rgb(0x3a2668);
    private static readonly SKColor LaneMark = Rgb(0xffc86a).Opacity(0.75);

    public static void Draw(Site site)
    {
        var area = GamblersCity.Desert;
        site.Painter.Rectangle(
            area.Left, area.Top, area.Width, area.Height, Brush.Down(Rgb(0x6a3870), Rgb(0x8f5074), Rgb(0x9e586a), Rgb(0x7c4468)));
        Dunes(site.Painter, GamblersCity.Area, seed: 12);
        foreach (var (place, beside) in GamblersCity.Besides.Index())
        {
            Dunes(site.Painter, beside, seed: 30 + place);
        }

        foreach (var corner in GamblersCity.Areas.Select(one => one.Corner))
        {
            site.Floorplate(corner.X - Road - 0.12, corner.Y - Road - 0.12, Side + 0.24, Side + 0.24, Rgb(0xd08a70).Opacity(0.55), z: 0);
        }

        foreach (var corner in GamblersCity.Areas.Select(one => one.Corner))
        {
            site.Floorplate(corner.X - Road, corner.Y - Road, Side, Side, Asphalt, z: 0);
        }

        foreach (var corner in GamblersCity.Areas.Select(one => one.Corner))
        {
            Streets(site, corner.X, corner.Y);
        }

        Highway(site);
        Wilderness.Draw(site, GamblersCity.Area, seed: 21);
        foreach (var (place, beside) in GamblersCity.Besides.Index())
        {
            Wilderness.Draw(site, beside, seed: 40 + place);
        }
    }

    /// <summary>Whether the city or its highway is nearer than that.</summary>
    public static bool IsCityWithin(double distance, double x, double y)
    {
        var (behind, before) = (Road + distance, CityArea.Cells + Road + distance);
        return (x > Exit - distance && Math.Abs(y - Exit) < Road / 2 + distance)
            || GamblersCity.Areas.Any(area =>
                x > area.Corner.X - behind && x < area.Corner.X + before && y > area.Corner.Y - behind && y < area.Corner.Y + before);
    }

    /// <summary>The marks and lights on the four streets round an area.</summary>
    private static void Streets(Site site, double x, double y)
    {
        foreach (var middle in new[] { -Road / 2, CityArea.Cells + Road / 2 })
        {
            for (var mark = 0.2; mark < CityArea.Cells; mark += 0.8)
            {
                site.Floorplate(x + mark, y + middle - 0.03, 0.42, 0.06, LaneMark, z: 0);
                site.Floorplate(x + middle - 0.03, y + mark, 0.06, 0.42, LaneMark, z: 0);
            }

            foreach (var (place, light) in new[] { (1.2, Palette.Pink), (3.6, Palette.Amber), (5.9, Palette.Cyan) })
            {
                site.LightPool(x + place, y + middle, radius: 1.1, light, strength: 0.34);
                site.LightPool(x + middle, y + place, radius: 1.1, light, strength: 0.34);
            }
        }
    }

    /// <summary>The way in, from the lower edge of the map.</summary>
    private static void Highway(Site site)
    {
        const double Length = 26;
        site.Floorplate(Exit - Road / 2, Exit - Road / 2, Length, Road, Asphalt, z: 0);
        for (var mark = Exit + 1; mark < Exit + Length; mark += 0.8)
        {
            site.Floorplate(mark, Exit - 0.03, 0.42, 0.06, LaneMark, z: 0);
        }

        site.Car(Exit + 2.2, Exit - 0.45, Hue.SignalYellow, Heading.UpperLeft);
        site.Car(Exit + 4.4, Exit + 0.1, Hue.CabinBlue, Heading.LowerRight);
        site.Billboard(Exit + 0.9, Exit - 1.4, width: 2.1, height: 0.95, "WELCOME", Palette.Gold, z: 0.75);
    }

    /// <summary>The wind's lines in the sand.</summary>
    private static void Dunes(Painter painter, SKRect area, int seed)
    {
        var random = new Random(seed);
        for (var i = 0; i < 150; i++)
        {
            var (x, y) = (area.Left + random.NextDouble() * area.Width, area.Top + random.NextDouble() * area.Height);
            var width = 90 + random.NextDouble() * 260;
            SKPath dune = new Pen(x, y)
                .BendTo(x + width * 0.45, y - width * 0.16, x + width, y + width * 0.04)
                .BendTo(x + width * 0.5, y - width * 0.06, x, y)
                .Close();
            painter.Fill(dune, (i % 3 == 0 ? Rgb(0xffb088) : Rgb(0x3a1a50)).Opacity(0.2));
        }
    }
}

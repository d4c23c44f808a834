using Velmora.Art.Skin;

namespace Velmora.Art.Arena;

/// <summary>
/// What flies, bursts and shines in a battle. The origin is its middle; a full-grown one reaches about 100 units to each side.
/// Rays and sparks are white, since the game gives them a colour.
/// </summary>
internal static class Effects
{
    private static readonly Point Middle = (0, 0);
    private static readonly SKColor Spark = Rgb(0xfff6d0);
    private static readonly SKColor Flame = Rgb(0xff7a2f);

    public static readonly Picture[] All =
    [
        new("effect_blast", Blast), new("effect_smoke", Smoke), new("effect_fire", Fire), new("effect_flare", Flare),
        new("effect_ray", Ray), new("effect_grace", Grace), new("muzzle_fire", Muzzle),
        new("spark_heal", painter => painter.Fill(
            Shape.Rectangle(-14, -42, 28, 84, radius: 6).With(Shape.Rectangle(-42, -14, 84, 28, radius: 6)), Palette.White)),
        new("spark_boost", painter => painter.Fill(Emblem.Bolt.Moved(-50, -50), Palette.White)),
        new("spark_revive", painter => painter.Sparkle(0, 0, radius: 48)),
        new("crosshair_outer", Outer), new("crosshair_inner", Inner),
        new("crosshair_centre", painter => painter.Dot(0, 0, 11, Palette.Red.Lighter(0.2))),
        new("arrow_red", painter => Arrow(painter, Tone.Red)), new("arrow_green", painter => Arrow(painter, Tone.Green)),
        new("arrow_blue", painter => Arrow(painter, Tone.Blue)),
    ];

    /// <summary>Flat flames in a ring of splinters.</summary>
    private static void Blast(Painter painter)
    {
        const int Splinters = 14;
        painter.Glow(0, 0, 190, Palette.Amber, strength: 0.75);
        var random = new Random(2);
        for (var i = 0; i < Splinters; i++)
        {
            var angle = i * Math.Tau / Splinters + random.NextDouble() * 0.3;
            var reach = 120 + i % 3 * 22;
            painter.Line(
                [Middle.Around(96, 96, angle), Middle.Around(reach, reach, angle)],
                i % 2 == 0 ? Palette.PaleGold : Palette.Red,
                width: 8 - i % 3 * 2);
        }

        Cloud(painter, radius: 100, Rgb(0xd8325a), seed: 3);
        Cloud(painter, radius: 82, Rgb(0xff6a3a), seed: 5);
        Cloud(painter, radius: 60, Palette.Gold, seed: 8);
        Cloud(painter, radius: 34, Spark, seed: 9);
    }

    private static void Cloud(Painter painter, double radius, SKColor colour, int seed)
    {
        const int Puffs = 9;
        var random = new Random(seed);
        var cloud = new (double X, double Y, double Radius)[Puffs + 1];
        for (var i = 0; i < Puffs; i++)
        {
            var (x, y) = Middle.Around(radius * 0.62, radius * 0.62, i * Math.Tau / Puffs);
            cloud[i] = (x, y, radius * (0.34 + 0.16 * random.NextDouble()));
        }

        cloud[Puffs] = (0, 0, radius * 0.7);
        painter.Fill(Shape.Puffs(cloud), colour);
    }

    private static void Smoke(Painter painter)
    {
        var smoke = Shape.Puffs((-40, 16, 44), (34, 22, 48), (-6, -26, 56), (48, -22, 34), (-52, -24, 30));
        painter.TwoTone(smoke, Rgb(0x8f86c8), Rgb(0x5c5298), width: 14, height: 16);
    }

    private static void Fire(Painter painter)
    {
        SKPath flame = new Pen(0, 90)
            .CurveTo(-70, 90, -78, 20, -44, -22)
            .CurveTo(-40, 4, -26, 8, -22, -2)
            .CurveTo(-34, -50, 4, -66, 6, -100)
            .CurveTo(44, -70, 26, -30, 44, -18)
            .CurveTo(50, -26, 50, -38, 48, -46)
            .CurveTo(86, 0, 74, 90, 0, 90)
            .Close();
        painter.Glow(0, 20, 130, Palette.Amber, strength: 0.6);
        painter.Fill(flame, Brush.Down(Rgb(0xff4a4a), Flame));
        painter.Fill(flame.Placed(0, 28, scale: 0.66), Palette.Gold);
        painter.Fill(flame.Placed(0, 50, scale: 0.36), Spark);
    }

    private static void Flare(Painter painter)
    {
        painter.Glow(0, 0, 220, Palette.White, strength: 0.9);
        painter.Fill(Shape.Star(0, 0, radius: 130, waist: 0.12, points: 8), Palette.White);
        painter.Dot(0, 0, 40, Palette.White);
    }

    /// <summary>Light that falls on a card from above: healed, stronger.</summary>
    private static void Ray(Painter painter)
    {
        foreach (var (top, foot) in new[] { (46, 96), (14, 40) })
        {
            painter.Polygon(
                [(-top, -210), (top, -210), (foot, 90), (-foot, 90)], Brush.Down(Palette.White.Opacity(0), Palette.White.Opacity(0.35)));
        }

        painter.OvalLine(0, 90, 96, 24, Palette.White.Opacity(0.8), width: 5);
    }

    /// <summary>The gate that opens over somebody who comes back.</summary>
    private static void Grace(Painter painter)
    {
        const int Rays = 8;
        var light = Brush.Round(Palette.PaleGold.Opacity(0.75), Palette.PaleGold.Opacity(0));
        painter.Glow(0, 0, 200, Palette.PaleGold, strength: 0.7);
        painter.Fill(Shape.Rays(Middle, reach: 170, Rays, width: 0.18), light);
        painter.Fill(Shape.Rays(Middle, reach: 120, Rays, width: 0.18, turn: Math.PI / Rays), light);
        painter.OvalLine(0, -112, 62, 17, Palette.Gold, width: 11);
        painter.OvalLine(0, -113, 62, 17, Palette.PaleGold, width: 4);
    }

    /// <summary>Leaves the barrel downwards.</summary>
    private static void Muzzle(Painter painter)
    {
        SKPath flash = new Pen(-30, 0)
            .LineTo(-96, 46)
            .LineTo(-52, 62)
            .LineTo(-80, 130)
            .LineTo(-26, 104)
            .LineTo(0, 210)
            .LineTo(26, 104)
            .LineTo(80, 130)
            .LineTo(52, 62)
            .LineTo(96, 46)
            .LineTo(30, 0)
            .Close();
        painter.Glow(0, 60, 190, Palette.Amber, strength: 0.8);
        painter.Fill(flash, Flame);
        painter.Fill(flash.Placed(0, 4, scale: 0.7), Palette.Gold);
        painter.Fill(flash.Placed(0, 8, scale: 0.4), Spark);
    }

    private static void Outer(Painter painter)
    {
        painter.Ring(0, 0, 96, Palette.Ink.Opacity(0.5), width: 18);
        painter.Ring(0, 0, 96, Palette.Red, width: 9);
        Notches(painter, Palette.Red, from: 72, to: 122, width: 12, turn: 0);
    }

    private static void Inner(Painter painter)
    {
        var light = Palette.Red.Lighter(0.3);
        painter.Ring(0, 0, 52, light, width: 6);
        Notches(painter, light, from: 44, to: 64, width: 8, turn: Math.PI / 4);
    }

    private static void Notches(Painter painter, SKColor colour, double from, double to, double width, double turn)
    {
        for (var notch = 0; notch < 4; notch++)
        {
            var angle = turn + notch * Math.PI / 2;
            painter.Line([Middle.Around(from, from, angle), Middle.Around(to, to, angle)], colour, width);
        }
    }

    /// <summary>Points up, the way the player's team shoots, and carries the sign of its colour.</summary>
    private static void Arrow(Painter painter, Tone tone)
    {
        var colours = ToneColours.Of(tone);
        SKPath arrow = new Pen(0, -54).LineTo(58, 4).LineTo(58, 38).LineTo(0, -18).LineTo(-58, 38).LineTo(-58, 4).Close();
        painter.Fill(arrow.Moved(0, 6), Palette.Ink.Opacity(0.45));
        painter.Fill(arrow, Brush.Down(colours.Top.Lighter(0.5), colours.Top));
        painter.Stroke(arrow, colours.Edge, width: 3);
        new ColourTag(tone).Draw(painter, Shape.Area(-21, 6, 42, 40));
    }
}

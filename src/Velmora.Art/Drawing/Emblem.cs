namespace Velmora.Art.Drawing;

/// <summary>Signs for neon and coins, each drawn in a box of 100 by 100.</summary>
public static class Emblem
{
    public static readonly SKPath HempLeaf = new Pen(50, 92)
        .LineTo(50, 62)
        .MoveTo(50, 64)
        .CurveTo(30, 66, 18, 58, 8, 46)
        .CurveTo(24, 44, 40, 50, 50, 64)
        .CurveTo(36, 50, 26, 34, 24, 16)
        .CurveTo(40, 26, 48, 42, 50, 62)
        .CurveTo(46, 42, 46, 22, 50, 4)
        .CurveTo(54, 22, 54, 42, 50, 62)
        .CurveTo(52, 42, 60, 26, 76, 16)
        .CurveTo(74, 34, 64, 50, 50, 64)
        .CurveTo(60, 50, 76, 44, 92, 46)
        .CurveTo(82, 58, 70, 66, 50, 64);

    public static readonly SKPath Crown = new Pen(14, 76)
        .LineTo(8, 28)
        .LineTo(32, 50)
        .LineTo(50, 16)
        .LineTo(68, 50)
        .LineTo(92, 28)
        .LineTo(86, 76)
        .Close()
        .MoveTo(16, 88)
        .LineTo(84, 88);

    public static readonly SKPath Heart = new Pen(50, 86)
        .CurveTo(18, 62, 8, 46, 10, 30)
        .CurveTo(12, 14, 34, 8, 50, 28)
        .CurveTo(66, 8, 88, 14, 90, 30)
        .CurveTo(92, 46, 82, 62, 50, 86)
        .Close();

    public static readonly SKPath Spade = new Pen(50, 6)
        .CurveTo(64, 34, 92, 44, 88, 64)
        .CurveTo(84, 82, 62, 82, 54, 70)
        .LineTo(62, 94)
        .LineTo(38, 94)
        .LineTo(46, 70)
        .CurveTo(38, 82, 16, 82, 12, 64)
        .CurveTo(8, 44, 36, 34, 50, 6)
        .Close();

    public static readonly SKPath Wrench = new Pen(20, 12)
        .CurveTo(34, 6, 46, 18, 42, 32)
        .LineTo(78, 68)
        .CurveTo(92, 66, 100, 80, 92, 92)
        .LineTo(80, 80)
        .LineTo(70, 84)
        .LineTo(68, 94)
        .CurveTo(58, 88, 58, 78, 62, 70)
        .LineTo(30, 38)
        .CurveTo(16, 42, 4, 30, 10, 16)
        .LineTo(20, 26)
        .LineTo(28, 22)
        .Close();

    public static readonly SKPath Book = new Pen(50, 28)
        .CurveTo(38, 18, 22, 18, 8, 24)
        .LineTo(8, 78)
        .CurveTo(22, 72, 38, 72, 50, 82)
        .CurveTo(62, 72, 78, 72, 92, 78)
        .LineTo(92, 24)
        .CurveTo(78, 18, 62, 18, 50, 28)
        .LineTo(50, 82);

    public static readonly SKPath Dumbbell = new Pen(28, 50)
        .LineTo(72, 50)
        .MoveTo(28, 26)
        .LineTo(28, 74)
        .MoveTo(72, 26)
        .LineTo(72, 74)
        .MoveTo(14, 36)
        .LineTo(14, 64)
        .MoveTo(86, 36)
        .LineTo(86, 64);

    public static readonly SKPath Bolt = new Pen(60, 6)
        .LineTo(22, 56)
        .LineTo(48, 56)
        .LineTo(38, 94)
        .LineTo(78, 40)
        .LineTo(52, 40)
        .Close();
}

using SkiaSharp;
using Velmora.Ui;

namespace Velmora.Bench;

/// <summary>What the test scene shows, and where: built of nodes and drawn straight, it is the same picture.</summary>
internal static class Plan
{
    public const int Width = 1242;
    public const int Height = 2208;
    public const float Scale = 0.5f;
    public const int SpriteSize = 96;
    public const int RowHeight = 64;
    public const int Rows = 40;

    /// <summary>How far the list scrolls with each frame.</summary>
    public const float ScrollStep = 4;

    public static readonly SKRect List = SKRect.Create(30, 1400, 1182, 12 * RowHeight);
    public static readonly SKSize RowSize = new(1180, 58);
    public static readonly SKSize PanelSize = new(190, 116);
    public static readonly Look Panel = new SkinLook(new Art.Skin.InnerPanel());
    public static readonly Look Row = new SkinLook(new Art.Skin.Row());
    public static readonly Look[] Pictures = [.. Art.Catalogue.Items.Take(20).Select(item => Ui.Pictures.Icon(item.Name))];
    public static readonly TextStyle Plain = Letters.SmallNumber;
    public static readonly TextStyle Edged = Letters.OnMap with { Size = 28 };

    private static readonly string[] Words = ["Ratusz", "Żółć gęślą", "Łódź", "市政厅", "建造中…", "Level up!", "Gold", "研究院"];

    /// <summary>The middle of each sprite before the camera moves it.</summary>
    public static (float X, float Y, float Phase)[] Sprites { get; } = [.. Enumerable.Range(0, 400)
        .Select(i => (70 + i % 20 * 56 + i / 20 % 2 * 28f, 90 + i / 20 * 102f, i * 0.7f))];

    public static SKPoint[] Panels { get; } =
        [.. Enumerable.Range(0, 60).Select(i => new SKPoint(14 + i % 6 * 204, 16 + i / 6 * 134))];

    /// <summary>Two on each panel; they never change.</summary>
    public static (string Text, SKPoint Corner, TextStyle Style)[] Texts { get; } = [.. Enumerable.Range(0, 120)
        .Select(i => (Words[i % 8], Panels[i % 60] + new SKPoint(12, 4 + i / 60 * 36), i % 2 == 0 ? Edged : Plain))];

    /// <summary>On every second panel is one that changes with each frame.</summary>
    public static SKPoint[] Counters { get; } =
        [.. Enumerable.Range(0, 30).Select(i => Panels[i * 2] + new SKPoint(12, 78))];

    public static (float X, float Y, float Zoom) Camera(int frame)
    {
        var time = frame * 0.02f;
        return (60 * MathF.Sin(time * 0.7f), 60 * MathF.Cos(time * 0.9f), 1 + 0.15f * MathF.Sin(time));
    }

    public static (float X, float Y) Sway(int frame, float phase)
    {
        var time = frame * 0.04f + phase;
        return (3 * MathF.Sin(time), 3 * MathF.Cos(time));
    }

    public static int Count(int frame, int counter) => frame * 37 + counter * 1009;

    public static string[] RowTexts(int row) => [$"Player {row + 1} – Świętosława", "联盟 · 第一", $"{row * 12345 + 999}"];
}

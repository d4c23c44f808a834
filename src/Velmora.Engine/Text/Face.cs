using System.Collections.Concurrent;
using System.Runtime.InteropServices;
using HarfBuzzSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Velmora.Engine;

/// <summary>A typeface, and how its glyphs stand one after the other.</summary>
internal sealed class Face(SKTypeface typeface)
{
    private const int Unit = 1 << 16;
    private const int Simple = 128;

    /// <summary>Ligatures would leave no place for a caret between their letters.</summary>
    private static readonly Feature[] Features = [new(new Tag('l', 'i', 'g', 'a'), 0)];

    [ThreadStatic]
    private static Buffer? _buffer;

    private readonly ConcurrentDictionary<float, SKFont> _fonts = [];
    private readonly Lazy<HarfBuzzSharp.Font> _shaper = new(() => CreateShaper(typeface));
    private readonly Lazy<(ushort[] Glyphs, float[] Widths)> _simple = new(() => MeasureSimple(typeface));

    /// <summary>Its glyphs are pictures and take no colour.</summary>
    public bool IsColoured { get; init; }

    public bool IsThickened { get; init; }

    public bool IsSlanted { get; init; }

    public SKFont At(double size) => _fonts.GetOrAdd((float)size, static (size, face) => face.Load(size), this);

    public bool Has(int character) =>
        character < Simple ? _simple.Value.Glyphs[character] != 0 : At(16).ContainsGlyph(character);

    /// <summary>For figures, which stand side by side without regard to each other.</summary>
    public (ushort Glyph, float Width) Measure(char figure) =>
        (_simple.Value.Glyphs[figure], _simple.Value.Widths[figure]);

    /// <summary>Measures are for a font size of 1.</summary>
    public ShapedGlyph[] Shape(ReadOnlySpan<char> text)
    {
        var buffer = _buffer ??= new Buffer();
        buffer.ClearContents();
        buffer.AddUtf16(text);
        buffer.GuessSegmentProperties();
        buffer.Direction = Direction.LeftToRight;
        _shaper.Value.Shape(buffer, Features);
        var infos = buffer.GetGlyphInfoSpan();
        var places = buffer.GetGlyphPositionSpan();
        var glyphs = new ShapedGlyph[infos.Length];
        for (var i = 0; i < infos.Length; i++)
        {
            var (info, place) = (infos[i], places[i]);
            var shift = new SKPoint((float)place.XOffset / Unit, -(float)place.YOffset / Unit);
            glyphs[i] = new ShapedGlyph(
                (int)info.Cluster, (ushort)info.Codepoint, (float)place.XAdvance / Unit, shift);
        }

        return glyphs;
    }

    private SKFont Load(float size) => new(typeface, size)
    {
        Subpixel = true,
        Hinting = SKFontHinting.Slight,
        Embolden = IsThickened,
        SkewX = IsSlanted ? -0.2f : 0,
    };

    private static HarfBuzzSharp.Font CreateShaper(SKTypeface typeface)
    {
        // Table by table, as a Chinese font has twenty megabytes and few of them are needed.
        var face = new HarfBuzzSharp.Face((_, tag) =>
            typeface.TryGetTableData(tag, out var table) ? ToBlob(table) : Blob.Empty)
        {
            UnitsPerEm = typeface.UnitsPerEm,
        };
        var font = new HarfBuzzSharp.Font(face);
        font.SetScale(Unit, Unit);
        font.SetFunctionsOpenType();
        return font;
    }

    private static Blob ToBlob(byte[] table)
    {
        var pinned = GCHandle.Alloc(table, GCHandleType.Pinned);
        return new Blob(pinned.AddrOfPinnedObject(), table.Length, MemoryMode.ReadOnly, pinned.Free);
    }

    private static (ushort[] Glyphs, float[] Widths) MeasureSimple(SKTypeface typeface)
    {
        using var font = new SKFont(typeface, Unit) { Hinting = SKFontHinting.None, LinearMetrics = true };
        var characters = Enumerable.Range(0, Simple).ToArray();
        var glyphs = font.GetGlyphs(characters);
        return (glyphs, [.. font.GetGlyphWidths(glyphs).Select(width => width / Unit)]);
    }
}

/// <param name="Index">Of the character that it belongs to.</param>
/// <param name="Glyph">Its number in the font.</param>
/// <param name="Width">How far it moves the next one.</param>
/// <param name="Shift">Away from its place, as for accents.</param>
internal readonly record struct ShapedGlyph(int Index, ushort Glyph, float Width, SKPoint Shift);

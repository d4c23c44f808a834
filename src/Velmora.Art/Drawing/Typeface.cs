using System.Collections.Concurrent;

namespace Velmora.Art.Drawing;

public enum Typeface
{
    /// <summary>Titles, buttons and names: Bebas Neue Bold, capitals only.</summary>
    Title,

    /// <summary>Numbers, timers and badges: Roboto Condensed Bold.</summary>
    Number,

    /// <summary>Sentences: Roboto Condensed.</summary>
    Text,
}

/// <summary>Finds the fonts: beside the program in the folder "fonts", else among the installed ones.</summary>
internal static class Typefaces
{
    private static readonly ConcurrentDictionary<Typeface, SKTypeface> Loaded = new();

    public static SKFont CreateFont(Typeface face, double size, string text)
    {
        var font = new SKFont(Loaded.GetOrAdd(face, Load), (float)size)
        {
            Subpixel = true,
            Hinting = SKFontHinting.None,
        };

        // Bebas Neue has no Greek or Vietnamese letters: such a title is set in the font of the numbers. Neither has Chinese
        // ones, for which the machine has fonts of its own.
        if (!font.ContainsGlyphs(text))
        {
            font.Typeface = Loaded.GetOrAdd(Typeface.Number, Load);
        }

        if (!font.ContainsGlyphs(text))
        {
            font.Typeface = SKFontManager.Default.MatchCharacter(null, SKFontStyle.Bold, ["zh-Hans"], text[0]) ?? font.Typeface;
        }

        return font;
    }

    /// <summary>Whether this machine has letters for it: else there would be empty boxes.</summary>
    public static bool CanWrite(string text)
    {
        using var font = CreateFont(Typeface.Title, size: 16, text);
        return font.ContainsGlyphs(text);
    }

    private static SKTypeface Load(Typeface face) => face switch
    {
        Typeface.Title => Load("BebasNeue-Bold.otf", "Bebas Neue", SKFontStyle.Bold),
        Typeface.Number => Load("RobotoCondensed-Bold.ttf", "Roboto Condensed", SKFontStyle.Bold),
        _ => Load("RobotoCondensed-Regular.ttf", "Roboto Condensed", SKFontStyle.Normal),
    };

    private static SKTypeface Load(string file, string family, SKFontStyle style)
    {
        var shipped = Path.Combine(AppContext.BaseDirectory, "fonts", file);
        return File.Exists(shipped) ? SKTypeface.FromFile(shipped) : SKTypeface.FromFamilyName(family, style);
    }
}

using System.Collections.Concurrent;
using System.Text;

namespace Velmora.Engine;

/// <summary>A font by its family. The program brings it along in the folder "fonts", or the machine has it.</summary>
public sealed record Font(string Family, bool IsBold = false, bool IsItalic = false)
{
    private const int SmilingFace = 0x1f600, RegionalA = 0x1f1e6;

    /// <summary>The sign for "one", which is also the first of all.</summary>
    private const int CommonChinese = 0x4e00;

    private static readonly DirectoryInfo Shipped = new(Path.Combine(AppContext.BaseDirectory, "fonts"));
    private static readonly Lazy<Face?> Emoji = new(FindEmoji);
    private static readonly ConcurrentDictionary<Font, Face> Faces = [];
    private static readonly ConcurrentDictionary<(Font Font, int Character), Face> Substitutes = [];

    /// <summary>Whether the machine has flags. They are written with two letters of their own.</summary>
    public static bool HasFlags => Emoji.Value?.Has(RegionalA) == true;

    internal Face Face => Faces.GetOrAdd(this, static font => font.Load());

    /// <summary>The face that has a letter: this one or, for Chinese and emoji, another one.</summary>
    internal Face FaceFor(ReadOnlySpan<char> letter)
    {
        _ = Rune.DecodeFromUtf16(letter, out var character, out _);
        if (IsEmoji(letter, character.Value) && Emoji.Value is { } emoji)
        {
            return emoji;
        }

        return Face.Has(character.Value)
            ? Face
            : Substitutes.GetOrAdd((this, character.Value), static key => key.Font.FindSubstitute(key.Character));
    }

    private static bool IsEmoji(ReadOnlySpan<char> letter, int character) =>
        character is >= 0x1f000 and < 0x1fb00 || letter.Contains('\ufe0f');

    private static Face? FindEmoji() =>
        SKFontManager.Default.MatchCharacter(null, SKFontStyle.Normal, ["und-Zsye"], SmilingFace) is { } typeface
            ? new Face(typeface) { IsColoured = true }
            : null;

    private Face Load() => Variant(LoadShipped() ?? LoadInstalled());

    /// <summary>Found by its file, such as "RobotoCondensed-Bold.ttf": not every system gives its family the same name.</summary>
    private SKTypeface? LoadShipped()
    {
        var name = Family.Replace(" ", "");
        var files = Shipped.Exists ? Shipped.GetFiles($"{name}-*") : [];
        var best = Array.Find(files, file => file.Name.StartsWith($"{name}-{(IsBold ? "Bold" : "Regular")}."));
        return (best ?? files.FirstOrDefault()) is { } file ? SKTypeface.FromFile(file.FullName) : null;
    }

    private SKTypeface LoadInstalled()
    {
        var typeface = SKTypeface.FromFamilyName(Family, Style());
        if (!Family.Equals(typeface.FamilyName, StringComparison.OrdinalIgnoreCase))
        {
            Log.Warning($"[Font] \"{Family}\" is missing, so \"{typeface.FamilyName}\" is used instead.");
        }

        return typeface;
    }

    private Face FindSubstitute(int character)
    {
        // Signs such as a star or a tick are in many fonts, but players expect them in colour.
        if (character is >= 0x2300 and < 0x2c00 && Emoji.Value is { } emoji && emoji.Has(character))
        {
            return emoji;
        }

        // Asking the machine for each of thousands takes time, and the letters of a sentence belong together.
        if (character is > CommonChinese and < 0xa000 && FaceFor([(char)CommonChinese]) is var chinese && chinese.Has(character))
        {
            return chinese;
        }

        var typeface = SKFontManager.Default.MatchCharacter(Family, Style(), ["zh-Hans"], character);
        return typeface is null
            ? Face
            : Faces.GetOrAdd(this with { Family = typeface.FamilyName }, static (font, found) => font.Variant(found), typeface);
    }

    /// <summary>What the typeface lacks in weight or slant is drawn.</summary>
    private Face Variant(SKTypeface typeface) => new(typeface)
    {
        IsThickened = IsBold && !typeface.IsBold,
        IsSlanted = IsItalic && !typeface.IsItalic,
    };

    private SKFontStyle Style() => new(
        IsBold ? SKFontStyleWeight.Bold : SKFontStyleWeight.Normal,
        SKFontStyleWidth.Normal,
        IsItalic ? SKFontStyleSlant.Italic : SKFontStyleSlant.Upright);
}

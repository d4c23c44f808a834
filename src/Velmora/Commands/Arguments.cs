using System.Globalization;
using Velmora.Engine;

namespace Velmora.Commands;

/// <summary>The words after the program's name. A command takes those that it knows, then refuses the others.</summary>
internal sealed class Arguments(IEnumerable<string> words)
{
    private readonly List<string> _words = [.. words];

    /// <summary>Such as <c>--verbose</c>.</summary>
    public bool TakeFlag(string name) => _words.Remove(name);

    /// <summary>Such as <c>--data FOLDER</c>.</summary>
    public string? TakeOption(string name)
    {
        var place = _words.IndexOf(name);
        if (place < 0)
        {
            return null;
        }

        if (place + 1 == _words.Count || IsOption(_words[place + 1]))
        {
            throw new WrongWords($"{name} needs a value.");
        }

        var value = _words[place + 1];
        _words.RemoveRange(place, 2);
        return value;
    }

    /// <summary>Such as <c>--port 8443</c>.</summary>
    public int TakeNumber(string name, int standard, int least = 0, int most = int.MaxValue)
    {
        if (TakeOption(name) is not { } word)
        {
            return standard;
        }

        return int.TryParse(word, CultureInfo.InvariantCulture, out var number) && number >= least && number <= most
            ? number
            : throw new WrongWords($"{name} can't be \"{word}\".");
    }

    /// <summary>Where everything is kept.</summary>
    public string TakeDataFolder() => TakeOption("--data") ?? Desktop.UsualDataFolder;

    /// <summary>The next word that stands for itself, such as a command or a file.</summary>
    public string? TakeWord()
    {
        if (_words.Count == 0 || IsOption(_words[0]))
        {
            return null;
        }

        var word = _words[0];
        _words.RemoveAt(0);
        return word;
    }

    public void RefuseOthers()
    {
        if (_words.Count > 0)
        {
            throw new WrongWords($"\"{_words[0]}\" doesn't belong here.");
        }
    }

    private static bool IsOption(string word) => word.StartsWith("--");
}

/// <summary>The player has started the program with words that it can't use.</summary>
internal sealed class WrongWords(string message) : Exception(message);

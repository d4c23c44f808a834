using System.Globalization;

namespace Velmora.Driving;

/// <summary>What follows the name of a step.</summary>
internal sealed class StepWords(string[] words)
{
    public int Count => words.Length;

    public IReadOnlyList<string> All => words;

    public string this[int i] => words[i];

    /// <summary>Words such as section=global, from the given one on.</summary>
    public (string Name, object Value)[] Pairs(int first) =>
    [
        .. words.Skip(first).Select(word => word.Split('=', 2) is [var name, var value]
            ? (name, (object)value)
            : throw new StepFailed($"'{word}' has no value. Write it like section=global.")),
    ];

    public T Member<T>(int i)
        where T : struct, Enum => Enum.TryParse<T>(words[i], ignoreCase: true, out var member)
            ? member
            : throw new StepFailed($"'{words[i]}' is not an {typeof(T).Name}.");

    public double Number(int i, double? standard = null)
    {
        if (i >= words.Length && standard is { } value)
        {
            return value;
        }

        return double.TryParse(words[i], CultureInfo.InvariantCulture, out var number)
            ? number
            : throw new StepFailed($"'{words[i]}' is not a number.");
    }
}

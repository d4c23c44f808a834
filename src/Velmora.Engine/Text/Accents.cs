using HarfBuzzSharp;

namespace Velmora.Engine;

public static class Accents
{
    /// <summary>The letter that is left without them.</summary>
    public static char Remove(char letter) =>
        UnicodeFunctions.Default.TryDecompose(letter, out var bare, out _) ? Remove((char)bare) : letter;
}

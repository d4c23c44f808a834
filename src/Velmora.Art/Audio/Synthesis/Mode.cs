namespace Velmora.Art.Audio.Synthesis;

/// <summary>
/// One ringing part of a struck thing: its pitch against the lowest, its strength, how long it lasts against the
/// first.
/// </summary>
public readonly record struct Mode(double Ratio, double Gain, double Length)
{
    public static implicit operator Mode((double Ratio, double Gain, double Length) m) =>
        new(m.Ratio, m.Gain, m.Length);
}

namespace Velmora.Ui;

/// <summary>The tones of what has a colour in the game.</summary>
public static class Tones
{
    /// <summary>What a boss or a weapon fights for.</summary>
    public static Tone Of(E_AttributeColor p_colour) => p_colour switch
    {
        E_AttributeColor.green => Tone.Green,
        E_AttributeColor.blue => Tone.Blue,
        E_AttributeColor.red => Tone.Red,
        _ => Tone.Grey,
    };
}

namespace Velmora.Ui;

/// <summary>A coloured tag: what kind of thing it is, how rare it is.</summary>
public sealed class Tag : TextPlate
{
    public Tag(string p_text = "", Tone p_tone = Tone.Blue)
        : base(Letters.SmallName, p_height: 48, p_margin: 18) => (Text, Tone) = (p_text, p_tone);

    public Tone Tone
    {
        set
        {
            Look = new SkinLook(new Skin.Tag(value));
            Style = Letters.OnKey(value) with { Size = 34, Shadow = null };
        }
    }
}

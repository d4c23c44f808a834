namespace Velmora.Ui;

/// <summary>A coloured tag: what kind of thing it is, how rare it is.</summary>
public sealed class Tag : TextPlate
{
    public Tag(string text = "", Tone tone = Tone.Blue)
        : base(Letters.SmallName, height: 48, margin: 18) => (Text, Tone) = (text, tone);

    public Tone Tone
    {
        set
        {
            Look = new SkinLook(new Skin.Tag(value));
            Style = Letters.OnKey(value) with { Size = 34, Shadow = null };
        }
    }
}

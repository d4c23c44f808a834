namespace Velmora.Ui;

/// <summary>One line that the player writes, in a sunken field.</summary>
public sealed class InputField : TextField
{
    public InputField()
        : base(Letters.Sentence, Letters.Hint)
    {
        Height = 100;
        Look = new SkinLook(new Skin.Well());
    }
}

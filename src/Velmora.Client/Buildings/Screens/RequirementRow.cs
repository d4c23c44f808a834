namespace Velmora.Managers;

/// <summary>Something that must be reached first, ticked off once it is.</summary>
internal sealed class RequirementRow : Row
{
    private readonly Node tick;
    private readonly Label message;

    public RequirementRow()
    {
        Gap = 18;
        Children =
        [
            tick = new Node { Width = 44, Height = 44 },
            message = new Label("", Letters.Sentence) { Align = Align.Left, Shrinks = true },
        ];
    }

    public void Show(string p_message, bool p_isMet)
    {
        tick.Look = new SkinLook(new Skin.CheckBox(p_isMet));
        message.Text = p_message;
        message.Style = Letters.Sentence with { Colour = p_isMet ? Palette.Green : Palette.Red };
    }
}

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

    public void Show(UpgradeRequirement p_requirement)
    {
        tick.Look = new SkinLook(new Skin.CheckBox(p_requirement.IsMet));
        message.Text = p_requirement.Message;
        message.Style = Letters.Sentence with { Colour = p_requirement.IsMet ? Palette.Green : Palette.Red };
    }
}

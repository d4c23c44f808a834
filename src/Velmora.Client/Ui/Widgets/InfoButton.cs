namespace Velmora.Ui;

/// <summary>A small question mark that explains what stands beside it.</summary>
public sealed class InfoButton : TweenButton
{
    /// <param name="p_key">Of the explanation; none if a tap does something else.</param>
    public InfoButton(string p_key = "")
    {
        (Name, Width, Height) = ("Info", 50, 50);
        Look = new SkinLook(new Skin.SignKey(Tone.Blue));
        Children = [new Label("?", Letters.Number)];
        Tapped = () => TooltipManager.Instance.ShowTooltip(LocalizationManager.GetMarkedValue(p_key), this, p_width: 600);
    }
}

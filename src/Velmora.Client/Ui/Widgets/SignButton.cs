namespace Velmora.Ui;

/// <summary>A small flat key with a sign, such as a plus or an arrow: any picture whose shape says enough.</summary>
public sealed class SignButton : TweenButton
{
    private readonly Tone usualTone;
    private readonly Image sign;

    public SignButton(string p_icon, Tone p_tone = Tone.Green)
    {
        (Name, usualTone) = (p_icon, p_tone);
        (Width, Height) = (56, 56);
        Children = [sign = new Image(Pictures.Icon(p_icon)) { Left = 0, Right = 0 }];
        ShowState();
    }

    /// <summary>An arrow to the left.</summary>
    public bool IsMirrored
    {
        init => sign.ScaleX = value ? -1 : 1;
    }

    protected override void ShowState()
    {
        var tone = IsInteractable ? usualTone : Tone.Grey;
        Look = new SkinLook(new Skin.SignKey(tone));
        sign.Tint = Tint.Silhouette(Skin.ToneColours.Of(tone).Ink);
    }
}

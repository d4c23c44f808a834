namespace Velmora.Ui;

/// <summary>A small flat key with a sign, such as a plus or an arrow: any picture whose shape says enough.</summary>
public sealed class SignButton : TweenButton
{
    private readonly Tone _tone;
    private readonly Image _sign;

    public SignButton(string icon, Tone tone = Tone.Green)
    {
        (Name, _tone) = (icon, tone);
        (Width, Height) = (56, 56);
        Children = [_sign = new Image(Pictures.Icon(icon)) { Left = 0, Right = 0 }];
        ShowState();
    }

    /// <summary>An arrow to the left.</summary>
    public bool IsMirrored
    {
        init => _sign.ScaleX = value ? -1 : 1;
    }

    protected override void ShowState()
    {
        var tone = IsInteractable ? _tone : Tone.Grey;
        Look = new SkinLook(new Skin.SignKey(tone));
        _sign.Tint = Tint.Silhouette(Skin.ToneColours.Of(tone).Ink);
    }
}

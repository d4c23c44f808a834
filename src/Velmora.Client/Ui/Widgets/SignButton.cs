namespace Velmora.Ui;

/// <summary>A small flat key with a sign, such as a plus.</summary>
public sealed class SignButton : TweenButton
{
    private readonly Tone _tone;

    public SignButton(string icon, Tone tone = Tone.Green)
    {
        (Name, _tone) = (icon, tone);
        (Width, Height) = (56, 56);
        Children = [new Image(Pictures.Icon(icon)) { Left = 0, Right = 0 }];
        ShowState();
    }

    protected override void ShowState() => Look = new SkinLook(new Skin.SignKey(IsInteractable ? _tone : Tone.Grey));
}

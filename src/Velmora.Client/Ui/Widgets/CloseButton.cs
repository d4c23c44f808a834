namespace Velmora.Ui;

/// <summary>The red key with a cross in the corner of a panel. It leads out of the screen if nothing else is said.</summary>
public sealed class CloseButton : TweenButton
{
    public CloseButton()
    {
        (Name, Tapped, IsWayOut) = ("Close", () => Above<BaseScreenManager>().Leave(), true);
        (Top, Right, Width, Height) = (24, 24, 84, 84);
        Look = new SkinLook(new Skin.CloseKey());
    }
}

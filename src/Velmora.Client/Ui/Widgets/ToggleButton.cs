namespace Velmora.Utility;

/// <summary>One of two pictures. The active one can't be pressed again: that is how tabs behave.</summary>
public class ToggleButton : TweenButton
{
    public required Look activeSprite { get; init; }

    public required Look inactiveSprite { get; init; }

    public bool active { get; private set; }

    public void Toggle(bool p_active)
    {
        active = p_active;
        SwitchImages();
    }

    /// <summary>It can't be chosen until it is toggled again.</summary>
    public void Deactivate() => (Look, IsInteractable) = (inactiveSprite, false);

    protected override void OnCreated() => SwitchImages();

    private void SwitchImages() => (IsInteractable, Look) = (!active, active ? activeSprite : inactiveSprite);
}

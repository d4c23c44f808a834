namespace Velmora.Managers;

/// <summary>A round button with its name below. It is locked as long as the game has no such screen.</summary>
internal sealed class MenuAction : RoundButton
{
    private readonly E_ScreenName screen;

    public MenuAction(string p_icon, string p_key, E_ScreenName p_screen = E_ScreenName.None)
        : base(p_icon)
    {
        (Name, screen) = (p_key, p_screen);
        Add(new LocalizeString(p_key, Letters.SmallName) { Width = 164, Bottom = -72, Shrinks = true });
    }

    public int Price
    {
        set => Timer = $"<sprite=gold> {Notation.SpacedNumber(value)}";
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        IsLocked = screen != E_ScreenName.None && !ScreensManager.Instance.HasScreen(screen);
    }
}

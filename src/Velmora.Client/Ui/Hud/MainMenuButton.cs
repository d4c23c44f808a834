namespace Velmora.Managers;

/// <summary>The parts of the game between which the bottom menu changes.</summary>
public enum E_MainMenuButtonType { none, pvp, crimes, empire, shop, clans, campaign }

/// <summary>An entry of the bottom menu. The one that is marked rises.</summary>
public sealed class MainMenuButton : TweenButton
{
    public const double ANIMATION_TIME = 0.25;

    private const double DIM = 0.4;

    private readonly Image icon;
    private readonly Label label;
    private readonly Badge badge;

    private Motion? raiseSequence;
    private bool isRaised;

    /// <param name="p_type">Its picture has the same name.</param>
    public MainMenuButton(E_MainMenuButtonType p_type)
    {
        type = p_type;
        (Name, Grow, animationTargetScale, tapSound) = ($"{p_type}", 1, 0.94, "BottomMenuSwitch");
        Children =
        [
            icon = new Image(Pictures.Icon(Name)) { Width = 104, Top = 18, Pivot = (0.5, 0) },
            label = new LocalizeString($"main_menu_{p_type}", Letters.SmallName with { Size = 42 })
            {
                Left = 10, Right = 10, Bottom = 8, Shrinks = true,
            },
            badge = new Badge { Top = 6, X = 54 },
        ];
    }

    public E_MainMenuButtonType type { get; }

    private E_NotificationZoneType zone => type switch
    {
        E_MainMenuButtonType.campaign => E_NotificationZoneType.campaign_energy_full,
        E_MainMenuButtonType.crimes => E_NotificationZoneType.mainMenu_crimes,
        E_MainMenuButtonType.empire => E_NotificationZoneType.mainMenu_empire,
        E_MainMenuButtonType.shop => E_NotificationZoneType.mainMenu_shop,
        _ => E_NotificationZoneType.mainMenu_clans,
    };

    public void Raise(bool p_state)
    {
        raiseSequence ??= Together(
            icon.ScaleTo(1.5, ANIMATION_TIME, Ease.OutCubic),
            icon.MoveYTo(icon.Y + 10, ANIMATION_TIME, Ease.OutCubic),
            label.ScaleTo(1.18, ANIMATION_TIME, Ease.OutCubic),
            label.MoveYTo(label.Y + 4, ANIMATION_TIME, Ease.OutCubic)).Prepared();
        raiseSequence.Play(isForward: p_state);
        isRaised = p_state;

        // What the player has left without looking at all of it is still new.
        UpdateState();
    }

    protected override void OnCreated()
    {
        WhileAlive(NotificationManager.onExclamationMarkAsyncReceived, _ => UpdateState());
        WhileAlive(NotificationManager.onNotificationDeleted, _ => UpdateState());
        WhileAlive(WSSConnectionManager.OnMessageApplied, _ => UpdateState());
        WhileAlive(TutorialManager.OnMainTutorialStepChange, UpdateState);
    }

    protected override void OnStarted() => UpdateState();

    /// <summary>Where newcomers haven't been led yet they can't go, and see it.</summary>
    private void UpdateState()
    {
        badge.Text = NotificationManager.IsLit(zone) ? "!" : "";
        icon.Opacity = label.Opacity = isRaised || TutorialManager.HasShown(Name) ? 1 : DIM;
    }
}

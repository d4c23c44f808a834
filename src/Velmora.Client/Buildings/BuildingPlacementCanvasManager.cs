namespace Velmora.Empire;

/// <summary>The two buttons over a bought building: here it shall stand, or nowhere.</summary>
public sealed class BuildingPlacementCanvasManager : Node
{
    private const double BUTTON_SIZE = 112;

    private readonly BubbleButton confirmPlacementButton, cancelPlacementButton;

    public BuildingPlacementCanvasManager(Action p_confirmAction, Action p_cancelAction)
    {
        (Width, Height, KeepsSize, Pivot) = (2 * BUTTON_SIZE + 50, BUTTON_SIZE, 0.8, (0.5, 0));
        Children =
        [
            cancelPlacementButton = Button("cross", Palette.Red, () =>
            {
                AudioManager.PlaySound("ButtonTap");
                p_cancelAction();
            }),
            confirmPlacementButton = Button("check", Palette.Green, p_confirmAction),
        ];
        (cancelPlacementButton.Left, confirmPlacementButton.Right) = (0, 0);

        // Newcomers need what they are told to build.
        cancelPlacementButton.IsActive = TutorialManager.isMainTutorialCompleted;
    }

    /// <summary>Nobody can buy what has no place to stand.</summary>
    public void BlockConfirmButton(bool p_state) =>
        (confirmPlacementButton.IsInteractable, confirmPlacementButton.Opacity) = (!p_state, p_state ? 0.35 : 1);

    private static BubbleButton Button(string p_icon, SKColor p_frame, Action p_action) => new()
    {
        Name = p_icon,
        Width = BUTTON_SIZE,
        Height = BUTTON_SIZE,
        Icon = Pictures.Icon(p_icon),
        Frame = p_frame,
        Tapped = p_action,
    };
}

namespace Velmora.Managers;

/// <summary>What can be done with the selected building. It lies in front of the main menu.</summary>
public sealed partial class ObjectManagementMenuManager : Node
{
    private const double HEIGHT = 346;
    private const double SLIDE_SECONDS = 0.15;

    /// <summary>The selected building stands at least so high over the menu.</summary>
    private const double ROOM_FOR_BUILDING = 300;

    private readonly MenuAction finishButton;
    private readonly Label menuTitleLabel, menuSubtitleLabel;
    private readonly Node buttonsGroup;
    private readonly (MenuAction Button, Func<BaseBuilding, bool> IsShown)[] actions;

    private Motion menuShowSequence = null!;

    /// <summary>Told when it comes and goes, so that others make room.</summary>
    public required Action<bool> Shown { get; init; }

    protected override void OnCreated()
    {
        WhileAlive(BuilderSystem.OnBuildingSelected, Show);
        WhileAlive(BuilderSystem.OnBuildingDeselected, Hide);
        WhileAlive(BuilderSystem.OnSelectedBuildingChanged, ShowSelection);
        WhileAlive(ScreensManager.OnScreenOpened, ShowSelection);
        WhileAlive(ScreensManager.OnMapShown, ShowSelection);
        WhileAlive(GameManager.OnTimersUpdate, ShowButtons);
        menuShowSequence = Together(
            Call(isComing => IsActive = isComing), MoveYFrom(-HEIGHT, SLIDE_SECONDS), FadeFrom(0, SLIDE_SECONDS)).Prepared();
    }

    private void Show(BaseBuilding p_building)
    {
        ShowButtons();
        menuShowSequence.Rewind();
        Slide(true);
        Shown(true);
        var hidden = ROOM_FOR_BUILDING + HEIGHT - p_building.buildingManager.ScreenPosition.Y;
        if (hidden > 0 && CameraManager.Current is { } map)
        {
            map.CentreTo(map.Centre - (0, hidden / map.Zoom), 2 * SLIDE_SECONDS);
        }
    }

    private void Hide()
    {
        Slide(false);
        Shown(false);
    }

    /// <summary>It is out of the way while the player looks for a new place for the building, and under screens.</summary>
    private void ShowSelection()
    {
        ShowButtons();
        var building = BuilderSystem.CurrentBuildingSelected;
        Slide(building is { buildingManager.IsInTheAir: false } && ScreensManager.Instance.AreAllScreensClosed);
        Shown(building is not null && !ScreensManager.Instance.IsMapCovered);
    }

    /// <summary>On its way out it takes no orders any more.</summary>
    private void Slide(bool p_state)
    {
        buttonsGroup.IsTouchable = p_state;
        menuShowSequence.Play(isForward: p_state);
    }

    private void ShowButtons()
    {
        if (BuilderSystem.CurrentBuildingSelected is not { } building)
        {
            return;
        }

        menuTitleLabel.Text = building.BuildingNameCapital;
        menuSubtitleLabel.IsActive = !building.NotUpgradeable;
        menuSubtitleLabel.Text = building.BuildingLevel == 0
            ? LocalizationManager.GetKeyValue("under_construction")
            : $"{LocalizationManager.GetKeyValue("level")} {building.BuildingLevel}";
        finishButton.Price = building.UpgradeGoldCost;
        foreach (var (button, isShown) in actions)
        {
            button.IsActive = isShown(building);
        }
    }
}

namespace Velmora.Managers;

/// <summary>A screen about the selected building. It keeps to that one until it is opened again.</summary>
public abstract class BuildingScreenManager() : BaseScreenManager(E_ScreenType.AboveUI, E_ScreenAnimationType.BounceFromBackground)
{
    protected BaseBuilding building { get; private set; } = null!;

    protected sealed override void OnShown()
    {
        if (BuilderSystem.CurrentBuildingSelected is { } selected)
        {
            building = selected;
            ShowBuilding();
        }
        else
        {
            ScreensManager.Instance.CloseCurrentScreen();
        }
    }

    /// <summary>Shows all of it.</summary>
    protected abstract void ShowBuilding();
}

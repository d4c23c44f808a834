namespace Velmora.Managers;

/// <summary>How far a depot is, and the way there. What is in it shows once it is open.</summary>
public sealed partial class CrimesLootDepotInfoScreenManager : BaseScreenManager
{
    private readonly TitleRibbon screenTitleLabel;
    private readonly Image buildingIconImage;
    private readonly ValueRow expectedTravelTimeTimerLabel;
    private readonly Button travelToDepotButton;

    private BaseCrimesBuildingManager depot = null!;

    public void Show(BaseCrimesBuildingManager p_depot)
    {
        depot = p_depot;
        (screenTitleLabel.Text, buildingIconImage.Look) = (depot.BuildingName, depot.Portrait);
        (expectedTravelTimeTimerLabel.Text, travelToDepotButton.IsInteractable) = ("", true);
        ScreensManager.Instance.ShowScreen(E_ScreenName.CrimesLootDepotInfo);
        GameManager.API.CrimeLootDepotInfo(depot, reply => SetScreenData(p_depot, reply["travel_time"]));
    }

    protected override void OnCreated() => WhileEnabled(CrimesManager.OnStateChanged, CloseIfGone);

    protected override void OnHidden() => CrimesManager.Deselect();

    /// <summary>Others were quicker, or it has closed.</summary>
    private void CloseIfGone()
    {
        if (ScreensManager.Instance.CurrentScreen == this && !CrimesManager.Instance!.crimeBuildingsList.Contains(depot))
        {
            ScreensManager.Instance.CloseCurrentScreen();
            MasterCanvasManager.Instance.floatingTextTwo.ShowFloatingText(LocalizationManager.GetKeyValue("depot_gone"));
        }
    }

    private void SetScreenData(BaseCrimesBuildingManager p_depot, int p_travelTime)
    {
        if (p_depot == depot)
        {
            expectedTravelTimeTimerLabel.Text = p_travelTime == 0
                ? LocalizationManager.GetKeyValue("crime_building_info_arrived")
                : Notation.SingleLongDate(p_travelTime);
        }
    }

    private void TravelToDepotButton() => Run(C_Travel());

    private async Routine C_Travel()
    {
        travelToDepotButton.IsInteractable = false;
        var request = GameManager.API.CrimePrepare(depot);
        await Wait.Until(() => request.IsOver);
        travelToDepotButton.IsInteractable = true;
    }
}

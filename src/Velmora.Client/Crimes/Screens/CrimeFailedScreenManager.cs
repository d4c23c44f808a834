namespace Velmora.Managers.Crimes;

/// <summary>It went wrong. The same news stands on the map, so the player may close this at once.</summary>
public sealed partial class CrimeFailedScreenManager : BaseScreenManager
{
    private readonly Label crimeFailedTitleLabel, imprisonedTimeLeftLabel;

    public void InitCrimeFailedScreen(BaseCrimesBuildingManager p_building)
    {
        crimeFailedTitleLabel.Text = LocalizationManager.GetKeyValue(
            "crime_failed_crime_failed_new", ("{buiding_name}", p_building.BuildingName));
        ScreensManager.Instance.ShowScreen(E_ScreenName.CrimeFailed);
    }

    public override void Confirm() => Leave();

    protected override void OnCreated()
    {
        WhileAlive(GameManager.OnTimersUpdate, ShowTime);
        WhileAlive(CrimesManager.OnStateChanged, ShowTime);
    }

    protected override void OnShown()
    {
        AudioManager.PlaySound("CrimeFailed");
        ShowTime();
    }

    protected override void OnHidden() => CrimesManager.Deselect();

    /// <summary>Once the player is free, there is nothing left to say.</summary>
    private void ShowTime()
    {
        var left = CrimesManager.Instance?.JailTimeLeft ?? 0;
        imprisonedTimeLeftLabel.Text = Notation.ShortDate(left);
        if (left == 0 && ScreensManager.Instance.CurrentScreen == this)
        {
            ScreensManager.Instance.CloseCurrentScreen();
        }
    }
}

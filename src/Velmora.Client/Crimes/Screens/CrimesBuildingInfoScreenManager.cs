namespace Velmora.Managers.Crimes;

/// <summary>What the player knows of a place before he robs it: what lies there, how far it is, how likely he gets away.</summary>
public sealed partial class CrimesBuildingInfoScreenManager : BaseScreenManager
{
    private readonly TitleRibbon screenTitleLabel;
    private readonly Label buildingLevelLabel, buildingIsRecoveringLabel, recoveryTimeLeftLabel;
    private readonly ProgressBar levelProgressBar;
    private readonly Image buildingIconImage;
    private readonly ValueRow expectedTravelTimeTimerLabel, crimeSuccessRateLabel;
    private readonly ItemSlot[] itemLootList;
    private readonly Node crimeGroup, crimeBuildingInfoRecoverOverlay;
    private readonly Button viewLootPerLevelbutton, doCrimeButton, instantRecoverbutton, instantRecoverPassButton;

    private BaseCrimesBuildingManager building = null!;
    private WssRequest? request;

    /// <summary>Whoever has gone on to something else isn't called back.</summary>
    public void SetInfoScreen(BaseCrimesBuildingManager p_building, JSONNode p_apiResponse)
    {
        if (SharedData.currentScene != E_GameScenes.CrimesMap || !ScreensManager.Instance.AreAllScreensClosed)
        {
            return;
        }

        building = p_building;
        building.currentLevel = p_apiResponse["level"];
        screenTitleLabel.Text = building.BuildingName;
        buildingIconImage.Look = building.Portrait;
        buildingLevelLabel.Text = $"{LocalizationManager.GetKeyValue("level")} {building.currentLevel}";
        levelProgressBar.Share = p_apiResponse["level_progress"] / 100.0;
        ShowPossibleLoot(p_apiResponse["loot"]);
        int travelTime = p_apiResponse["travel_time"];
        expectedTravelTimeTimerLabel.Text = travelTime == 0
            ? LocalizationManager.GetKeyValue("crime_building_info_arrived")
            : Notation.SingleLongDate(travelTime);
        crimeSuccessRateLabel.Text = LocalizationManager.Marked($"{(int)p_apiResponse["success_rate"]}%");
        buildingIsRecoveringLabel.Text = LocalizationManager.GetKeyValue(
            "crime_building_info_is_recovering_message_new", ("{buiding_name_capital}", building.BuildingNameCapital));
        ScreensManager.Instance.ShowScreen(E_ScreenName.CrimeBuildingInfo);
    }

    public override void Confirm()
    {
        if (crimeGroup.IsActive && doCrimeButton.IsInteractable)
        {
            DoTheCrimeButton();
        }
    }

    protected override void OnCreated()
    {
        WhileAlive(GameManager.OnTimersUpdate, ShowRecovery);
        WhileAlive(CrimesManager.OnStateChanged, ShowRecovery);
        WhileAlive(WSSConnectionManager.OnMessageApplied, _ => ShowRecovery());
    }

    protected override void OnShown() => ShowRecovery();

    protected override void OnHidden() => CrimesManager.Deselect();

    /// <summary>What only higher levels find is a question mark.</summary>
    private void ShowPossibleLoot(JSONNode p_loot)
    {
        foreach (var (i, slot) in itemLootList.Index())
        {
            var item = WireWords.Read<E_ItemType>($"item_{p_loot[i]}");
            (slot.Name, slot.Icon) = ($"{item}", GameLocalDatabase.GetItemSprite(item));
            slot.Opacity = item == E_ItemType.item_unknown ? 0.5 : 1;
            slot.Tapped = () => MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(
                LocalizationManager.GetKeyValue($"{item}"), p_showPosition: slot);
        }
    }

    /// <summary>As long as the place is shut, there are only the ways to open it.</summary>
    private void ShowRecovery()
    {
        if (!isScreenOpen)
        {
            return;
        }

        var (left, isWaiting) = (building.RecoveryTime, request is { IsOver: false });
        (crimeGroup.IsActive, crimeBuildingInfoRecoverOverlay.IsActive) = (left == 0, left > 0);
        recoveryTimeLeftLabel.Text = Notation.ShortDate(left);
        instantRecoverbutton.Price = ResourcesData.FinishCost(left);
        var tokens = SharedData.resourcesData.GetItemAmount(E_ItemType.item_recovery_token);
        instantRecoverPassButton.IsActive = tokens > 0;
        instantRecoverPassButton.Text = LocalizationManager.GetKeyValue("crime_tokens_left_new", ("{tokens_amount}", $"{tokens}"));
        doCrimeButton.IsInteractable = viewLootPerLevelbutton.IsInteractable = !isWaiting;
        instantRecoverbutton.IsInteractable = instantRecoverPassButton.IsInteractable = !isWaiting;
    }

    private void Ask(WssRequest p_request)
    {
        request = p_request;
        ShowRecovery();
    }

    private void DoTheCrimeButton() => Ask(GameManager.API.CrimePrepare(building));

    private void RecoverNowButton()
    {
        var left = building.RecoveryTime;
        if (SharedData.resourcesData.CanPayGold(ResourcesData.FinishCost(left)))
        {
            Ask(GameManager.API.CrimeRecoverInstant(building, left));
        }
    }

    private void RecoverPassNowButton() => Ask(GameManager.API.CrimeRecoverPass(building));

    private void LootPerLevelButton() => ScreensManager.Instance.Screen<LootPerLevelScreenManager>().Show(building);
}

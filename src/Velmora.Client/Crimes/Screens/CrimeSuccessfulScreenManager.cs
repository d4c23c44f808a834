namespace Velmora.Managers.Crimes;

/// <summary>It went well: what the player has learned, and what he brings home.</summary>
public sealed partial class CrimeSuccessfulScreenManager : BaseScreenManager
{
    private const double FILL_BAR_FULL_TIME = 2;

    private readonly Label crimeInfoLabel, buildingLevelLabel;
    private readonly Image buildingImage;
    private readonly ProgressBar levelProgressBar;
    private readonly InventoryItemCellView[] lootItemList;
    private readonly Node lootLabel, lootGroup, thanksButton, skipAnimationOverlay;
    private readonly RoutineHandle levelProgressBarHandle = new();

    private List<ItemData> lootDataList = [];
    private Motion? fadeLootGroupSequence;

    public void InitCrimeSuccessfulScreen(BaseCrimesBuildingManager p_building, JSONNode p_apiResponse)
    {
        crimeInfoLabel.Text = LocalizationManager.GetKeyValue(
            "crime_successful_crime_succeeded_new", ("{buiding_name_capital}", p_building.BuildingNameCapital));
        buildingImage.Look = p_building.Portrait;
        lootDataList =
        [
            .. p_apiResponse["loot"].Take(lootItemList.Length).Select(
                loot => new ItemData(WireWords.Read<E_ItemType>($"item_{loot["name"]}"), loot["rarity"], loot["amount"])),
        ];
        foreach (var (i, cell) in lootItemList.Index())
        {
            cell.IsActive = i < lootDataList.Count;
            if (cell.IsActive)
            {
                cell.SetData(lootDataList[i]);
            }
        }

        ScreensManager.Instance.ShowScreen(E_ScreenName.CrimeSuccessful);
        Run(
            C_ShowProgress(
                p_apiResponse["old_level"],
                p_apiResponse["old_level_progress"] / 100.0,
                p_apiResponse["new_level"],
                p_apiResponse["new_level_progress"] / 100.0),
            levelProgressBarHandle,
            IfRunning.Replace);
    }

    public override void Confirm()
    {
        if (skipAnimationOverlay.IsActive)
        {
            ShowLoot();
        }
        else
        {
            ThanksButton();
        }
    }

    protected override void OnShown()
    {
        AudioManager.PlaySound("CrimeSuccess");
        (skipAnimationOverlay.IsActive, lootGroup.Opacity, lootLabel.Scale, thanksButton.Opacity) = (true, 0, 0, 0);
    }

    protected override void OnHidden()
    {
        levelProgressBarHandle.Stop();
        CrimesManager.Instance?.ReturnToHelicopter();
    }

    /// <summary>Level after level, as far as the crime has brought the player.</summary>
    private async Routine C_ShowProgress(int p_oldLevel, double p_oldProgress, int p_newLevel, double p_newProgress)
    {
        ShowLevel(p_oldLevel);
        levelProgressBar.Share = p_oldProgress;
        await Wait.Seconds(0.5);
        for (var level = p_oldLevel; level <= p_newLevel; level++)
        {
            var (start, end) = (level == p_oldLevel ? p_oldProgress : 0, level == p_newLevel ? p_newProgress : 1);
            ShowLevel(level);
            if (end > start)
            {
                var time = (end - start) * FILL_BAR_FULL_TIME;
                var filling = Animate(start, end, time, share => levelProgressBar.Share = share, Ease.Linear);
                await Wait.Seconds(time);
                filling.Stop();
            }
        }

        levelProgressBar.Share = p_newProgress;
        await Wait.Seconds(0.3);
        if (skipAnimationOverlay.IsActive)
        {
            ShowLoot();
        }
    }

    private void ShowLevel(int p_level) => buildingLevelLabel.Text = $"{LocalizationManager.GetKeyValue("level")} {p_level}";

    /// <summary>Whoever taps needn't wait for it.</summary>
    private void ShowLoot()
    {
        skipAnimationOverlay.IsActive = false;
        fadeLootGroupSequence?.Stop();
        fadeLootGroupSequence = InOrder(
            lootLabel.ScaleTo(1, 0.3, Ease.OutBounce), lootGroup.FadeTo(1, 0.5), thanksButton.FadeTo(1, 0.3));
    }

    private void ThanksButton() => Run(C_ThanksButtonBehaviour());

    private async Routine C_ThanksButtonBehaviour()
    {
        MasterCanvasManager.Instance.BlockInteraction(true);
        foreach (var (cell, item) in lootItemList.Zip(lootDataList))
        {
            MasterCanvasManager.Instance.dynamicFlyingItems.ShowFlyingItemsUI(item.itemType, item.itemAmount, cell);
        }

        await Wait.Seconds(0.5);
        MasterCanvasManager.Instance.BlockInteraction(false);
        if (ScreensManager.Instance.CurrentScreen == this)
        {
            ScreensManager.Instance.CloseCurrentScreen();
        }
    }
}

namespace Velmora.Managers.Crimes;

/// <summary>What can be found in a place, three levels side by side.</summary>
public sealed partial class LootPerLevelScreenManager : BaseScreenManager
{
    public const int COLUMNS = 3;

    private const int MOST_LEVELS = 100;

    private readonly TitleRibbon screenTitle;
    private readonly Label[] levelLabels;
    private readonly SignButton leftNavButton, rightNavButton;
    private readonly LootPerLevelScroller scroller;
    private readonly Loader loader;

    private BaseCrimesBuildingManager? building;

    /// <summary>That of the first column.</summary>
    private int currentNavigationLevel;

    public void Show(BaseCrimesBuildingManager p_building)
    {
        building = p_building;
        screenTitle.Text = building.BuildingName;
        currentNavigationLevel = Math.Clamp(building.currentLevel - 1, 1, MOST_LEVELS - COLUMNS + 1);
        ScreensManager.Instance.ShowScreen(E_ScreenName.LootPerLevel);
        ShowLevels();
        scroller.Reload();
        Run(C_Ask(building.buildingType));
    }

    private async Routine C_Ask(E_CrimeBuildingType p_place)
    {
        var request = GameManager.API.BuildingLootPerLevel(p_place);
        loader.IsActive = SharedData.lootPerLevelDatabase[p_place].Count == 0;
        await Wait.Until(() => request.IsOver);
        loader.IsActive = false;
        ShowLevels();
    }

    private void ShowLevels()
    {
        foreach (var (i, label) in levelLabels.Index())
        {
            label.Text = $"{LocalizationManager.GetKeyValue("level")} {currentNavigationLevel + i}";
        }

        leftNavButton.IsInteractable = currentNavigationLevel > 1;
        rightNavButton.IsInteractable = currentNavigationLevel < MOST_LEVELS - COLUMNS + 1;
        scroller.Show(building!, currentNavigationLevel);
    }

    private void ArrowNavButton(int p_direction)
    {
        currentNavigationLevel += p_direction;
        ShowLevels();
    }
}

public sealed class LootPerLevelScroller : CellList
{
    private IReadOnlyList<LootPerLevelCellViewData> loot = [];
    private BaseCrimesBuildingManager? building;
    private int firstLevel;

    public void Show(BaseCrimesBuildingManager p_building, int p_firstLevel)
    {
        (building, firstLevel, loot) = (p_building, p_firstLevel, SharedData.lootPerLevelDatabase[p_building.buildingType]);
        Refresh();
    }

    protected override int GetNumberOfCells() => loot.Count;

    protected override double GetCellViewSize(int p_row) => 232;

    protected override Node GetCellView(int p_row)
    {
        var cell = GetCell<LootPerLevelCellView>();
        cell.SetData(loot[p_row], building!, firstLevel);
        return cell;
    }
}

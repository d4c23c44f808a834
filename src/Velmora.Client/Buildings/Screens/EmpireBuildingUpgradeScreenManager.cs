namespace Velmora.Managers;

/// <summary>What the next level brings, costs and asks for.</summary>
public sealed partial class EmpireBuildingUpgradeScreenManager : BuildingScreenManager
{
    private readonly TitleRibbon title;
    private readonly BuildingShowcase showcase;
    private readonly ObjectInfoList infoRows;
    private readonly PriceTag time, cash, steel, concrete;
    private readonly RequirementRow[] requirements;
    private readonly Node requirementsBox;
    private readonly Button upgradeButton, upgradeInstantButton;

    public override void Confirm() => UpgradeButtonBehaviour();

    protected override void OnCreated() => WhileEnabled(API.GameAPI.OnResourcesExchanged, ShowNewPrices);

    protected override void ShowBuilding()
    {
        title.Text = LocalizationManager.GetKeyValue(
            "upgrade_screen_title_new",
            ("{building_name}", building.BuildingNameCapital),
            ("{building_level}", building.BuildingLevel + 1));
        showcase.Show(building, building.BuildingLevel + 1);
        infoRows.Rows = building.UpgradeRows();
        var owned = SharedData.resourcesData;
        time.Show(Notation.Duration(building.upgradeTimeRequired));
        cash.Show(building.upgradeCashRequired, owned.Cash);
        steel.Show(building.upgradeSteelRequired, owned.Steel);
        concrete.Show(building.upgradeConcreteRequired, owned.Concrete);
        ShowRequirements(building.upgradeRequirementList);
        upgradeInstantButton.Price = building.UpgradeGoldCost;
    }

    private void ShowNewPrices()
    {
        if (isScreenOpen)
        {
            ShowBuilding();
        }
    }

    private void ShowRequirements(List<UpgradeRequirement> p_requirements)
    {
        requirementsBox.IsActive = p_requirements.Count > 0;
        for (var i = 0; i < requirements.Length; i++)
        {
            requirements[i].IsActive = i < p_requirements.Count;
            if (i < p_requirements.Count)
            {
                requirements[i].Show(p_requirements[i].Message, p_requirements[i].IsMet);
            }
        }
    }

    private void UpgradeButtonBehaviour()
    {
        if (!MeetsRequirements() || !HasResources(StartUpgrade))
        {
            return;
        }

        StartUpgrade();
    }

    /// <summary>With a free builder at once, otherwise as soon as the player has paid for one.</summary>
    private void StartUpgrade()
    {
        var builders = SharedData.builderManagement;
        if (builders.CanTake(building.upgradeTimeRequired))
        {
            AudioManager.PlaySound("UpgradeStart");
            building.UpgradeStart();
            ScreensManager.Instance.CloseAllScreens();
            return;
        }

        BuilderSystem.Instance.queuedJob = new(building.BuildingName, building.upgradeTimeRequired, building.UpgradeStart);
        ScreensManager.Instance.ShowSimpleDialog(builders.IsOnlyThirdBuilderAvailable
            ? E_simpleDialogType.BuilderExpireTimeLessThanUpgrade
            : E_simpleDialogType.BuilderNotAvailableUpgrade);
    }

    private void FinishInstantButtonBehavior()
    {
        if (MeetsRequirements() && HasResources(FinishIfGoldIsLeft))
        {
            FinishInstantly();
        }
    }

    /// <summary>After an exchange. Otherwise the player has at least what an upgrade takes.</summary>
    private void FinishIfGoldIsLeft()
    {
        if (SharedData.resourcesData.Gold >= building.UpgradeGoldCost)
        {
            FinishInstantly();
        }
    }

    private void FinishInstantly()
    {
        if (SharedData.resourcesData.SpendGold(building.UpgradeGoldCost))
        {
            building.UpgradeInstant();
            ScreensManager.Instance.CloseAllScreens();
        }
    }

    private bool MeetsRequirements()
    {
        if (building.DoesMeetUpgradeRequirements)
        {
            return true;
        }

        ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.RequirementNotMet);
        return false;
    }

    /// <summary>
    /// If something is missing, the player can buy it for gold. What was wanted happens then, unless the player has gone on to
    /// something else meanwhile.
    /// </summary>
    private bool HasResources(Action p_wanted)
    {
        var wanted = building;
        if (wanted.HasEnoughResourcesToUpgrade)
        {
            return true;
        }

        var owned = SharedData.resourcesData;
        new ResourceExchange(
            p_cash: wanted.upgradeCashRequired - owned.Cash,
            p_steel: wanted.upgradeSteelRequired - owned.Steel,
            p_concrete: wanted.upgradeConcreteRequired - owned.Concrete)
        {
            Wanted = () =>
            {
                if (isScreenOpen && building == wanted)
                {
                    p_wanted();
                }
            },
        }.Offer();
        return false;
    }
}

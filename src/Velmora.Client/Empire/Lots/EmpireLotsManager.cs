namespace Velmora.Managers;

/// <summary>The land of the city that isn't the player's: other people's houses, or lots for sale.</summary>
public sealed class EmpireLotsManager : Node
{
    private readonly Dictionary<CityLot, EmpireSimpleLot> lots = [];

    public EmpireLotsManager() => (Order, Width, Height) = (double.MinValue, 0, 0);

    public static EmpireLotsManager Instance { get; private set; } = null!;

    /// <summary>The one that the player has last tapped.</summary>
    public EmpireLot? currentLotSelected { get; private set; }

    public void Select(EmpireLot p_lot)
    {
        BuilderSystem.Deselect();
        currentLotSelected = p_lot;
        ScreensManager.Instance.ShowScreen(E_ScreenName.EmpireLotInfo);
    }

    protected override void OnCreated()
    {
        Instance = this;
        WhileAlive(UserAreasData.OnUserAreaDataUpdated, UpdateEmpireLotsState);
        WhileAlive(API.GameAPI.OnResearchDone, ResearchHasBeenDone);
    }

    protected override void OnStarted() => UpdateEmpireLotsState();

    private void ResearchHasBeenDone(E_ResearchType p_researchType)
    {
        if (p_researchType == E_ResearchType.land_explorer_1)
        {
            Run(C_RevealLand());
        }
    }

    /// <summary>From now on land is for sale: that is something to see, as soon as the player is back in the city.</summary>
    private static async Routine C_RevealLand()
    {
        do
        {
            await Wait.Until(IsCityInSight);
            await Wait.Seconds(1);
        }
        while (!IsCityInSight());

        GameManager.API.UserAreas();

        static bool IsCityInSight() => SharedData.currentScene == E_GameScenes.EmpireMap && ScreensManager.Instance.IsMapInSight;
    }

    /// <summary>Every lot that isn't any more what it shows makes way for what it is now.</summary>
    private void UpdateEmpireLotsState()
    {
        foreach (var lot in CityPlan.Lots)
        {
            var status = SharedData.userAreas.StatusOf(lot);
            var shown = lots.GetValueOrDefault(lot);
            if (shown?.lotStatus == status)
            {
                (shown as EmpireLot)?.ShowPrice();
                continue;
            }

            lots.Remove(lot);
            shown?.DestroyLot();
            if (status != E_AreaStatus.owned)
            {
                lots[lot] = Add(status == E_AreaStatus.purchaseable ? new EmpireLot(lot) : new EmpireSimpleLot(lot));
                lots[lot].Appear(p_isNew: shown is not null);
            }
        }
    }
}

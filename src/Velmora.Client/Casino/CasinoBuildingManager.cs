namespace Velmora.Managers;

/// <summary>The casino in the city earns chips by itself. When there are none to collect, it says that a game is free.</summary>
public sealed class CasinoBuildingManager(BaseBuilding p_building) : BaseBuildingManager(p_building)
{
    private static readonly Look freeSpinSprite = Pictures.Icon("wheel");
    private static readonly Look freeHigherLowerSprite = Pictures.Icon("cards");

    /// <summary>A tap on it leads to the games: chips come by their bubble only.</summary>
    protected override BuildingOffer? Offer => buildingData.HasFinishedUpgrading ? base.Offer : null;

    protected override BuildingOffer? Reminder => base.Reminder ?? Chips ?? FreePlay switch
    {
        { } icon when buildingData.BuildingLevel > 0 => new(icon, Palette.Violet, FreeCasinoPlayButtonAction),
        _ => null,
    };

    private BuildingOffer? Chips => base.Offer is { } chips ? chips with { Name = "chips" } : null;

    private static Look? FreePlay => SharedData.casinoData switch
    {
        { isCasinoInitialInfoLoaded: false } => null,
        { HasWheelDailyFreeSpin: true } => freeSpinSprite,
        { IsHigherLowerUnlocked: true, HasHigherLowerFreePlay: true } => freeHigherLowerSprite,
        _ => null,
    };

    protected override void ListenToMore() => WhileAlive(CasinoSO.OnCasinoPrepareResponse, ShowState);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        ShowState();
    }

    protected override void AskForStock()
    {
        GameManager.API.CasinoChipsProduce(buildingData);
        if (!SharedData.casinoData.isCasinoInitialInfoLoaded)
        {
            GameManager.API.CasinoPrepare();
        }
    }

    /// <summary>Chips have no counter to fly to that would make a sound. So they leap out of the house with one.</summary>
    protected override void ShowCollected(int p_amount)
    {
        AudioManager.PlaySound("GoldCollect");
        body.Scatter(ResourceIcon);
        base.ShowCollected(p_amount);
    }

    private static void FreeCasinoPlayButtonAction()
    {
        BuilderSystem.Deselect();
        ScreensManager.Instance.ShowScreen(E_ScreenName.CasinoScreen);
    }
}

namespace Velmora.Managers.Crimes;

/// <summary>What the player waits for on the crimes map: the end of a flight or of his time in jail. Both can be made shorter.</summary>
public sealed partial class CrimeStatusScreenManager : Node
{
    private const double BAR_STEP = 0.1;
    private const double JAIL_COUNT_SECONDS = 60;

    /// <summary>Before that, no guard looks away.</summary>
    private const int SECONDS_FOR_AD = 600;

    private readonly HelicopterManager helicopter;
    private readonly Node panel;
    private readonly Image icon;
    private readonly Label title;
    private readonly ProgressBar bar;
    private readonly Button cancelTravelButton, instantGoldButton, depotFlyFreeButton;
    private readonly Button flyPassButton, jailTokenButton, watchAdBreakfreeButton;
    private readonly RoutineHandle jailCountHandler = new();

    private int jailTime, jailCount;
    private bool isAdOffered;
    private WssRequest? request;

    private static CrimesManager Crimes => CrimesManager.Instance!;

    private int SecondsLeft => Crimes.IsAtJail ? Crimes.JailTimeLeft : helicopter.TravelTimeLeft;

    private bool IsWaiting => request is { IsOver: false };

    protected override void OnCreated()
    {
        WhileEnabled(CrimesManager.OnStateChanged, ShowState);
        WhileEnabled(ResourcesData.OnItemModify(E_ItemType.item_instant_fly_pass), ShowState);
        WhileEnabled(ResourcesData.OnItemModify(E_ItemType.item_free_jail_token), ShowState);
    }

    protected override void OnEnabled() => ShowState();

    protected override void OnFrame()
    {
        if (panel.IsActive && Stage.IsTimeFor(BAR_STEP))
        {
            ShowTime();
        }
    }

    private void ShowState()
    {
        if (SecondsLeft > 0 != panel.IsActive)
        {
            panel.IsActive = SecondsLeft > 0;
            panel.MoveYFrom(-90, 0.25, Ease.OutCubic);
            panel.FadeFrom(0, 0.25);
        }

        var isAtJail = Crimes.IsAtJail;
        if (isAtJail && panel.IsActive)
        {
            jailTime = Math.Max(jailTime, SecondsLeft);
            Run(C_AskAroundInJail(), jailCountHandler, IfRunning.Keep);
        }
        else
        {
            (jailTime, isAdOffered) = (0, false);
            jailCountHandler.Stop();
        }

        icon.Look = Pictures.Icon(isAtJail ? "free_jail_token" : "copter");
        instantGoldButton.Text = LocalizationManager.GetKeyValue(isAtJail ? "crime_status_leave_now" : "crime_status_arrive_now");
        ShowTitle();
        ShowButtons();
        ShowTime();
    }

    private void ShowTitle() => title.Text = Crimes.IsAtJail
        ? LocalizationManager.GetKeyValue("in_jail_screen_title_new", ("{jail_count}", Notation.SpacedNumber(jailCount)))
        : LocalizationManager.GetKeyValue(
            "crime_status_travelling", ("{building_name}", Crimes.currentCrimeTargetBuilding?.BuildingName ?? ""));

    private void ShowButtons()
    {
        var isAtJail = Crimes.IsAtJail;
        var isFirst = !TutorialManager.isMainTutorialCompleted && Crimes.currentCrimeTargetBuilding?.buildingType is E_CrimeBuildingType.jewelry;
        var isFree = !isAtJail && (isFirst || Crimes.currentCrimeTargetBuilding is { IsDepot: true });
        var (passes, tokens) =
            (SharedData.resourcesData.GetItemAmount(E_ItemType.item_instant_fly_pass),
            SharedData.resourcesData.GetItemAmount(E_ItemType.item_free_jail_token));
        cancelTravelButton.IsActive = !isAtJail;
        (instantGoldButton.IsActive, depotFlyFreeButton.IsActive) = (!isFree, isFree);
        flyPassButton.IsActive = !isAtJail && !isFree && passes > 0;
        flyPassButton.Text = LocalizationManager.GetKeyValue(
            "crime_in_progress_passes_owned_new", ("{passes_amount}", Notation.SpacedNumber(passes)));
        jailTokenButton.IsActive = isAtJail && tokens > 0;
        jailTokenButton.Text = LocalizationManager.GetKeyValue(
            "crime_tokens_left_new", ("{tokens_amount}", Notation.SpacedNumber(tokens)));
    }

    private void ShowTime()
    {
        var isAtJail = Crimes.IsAtJail;
        bar.Share = isAtJail ? 1 - (double)SecondsLeft / Math.Max(jailTime, 1) : helicopter.TravelPercent;
        bar.Text = isAtJail
            ? LocalizationManager.GetKeyValue(
                "in_jail_screen_time_remaining_new", ("{jail_time_notation}", Notation.ShortDate(SecondsLeft)))
            : LocalizationManager.GetKeyValue(
                "crime_in_progress_travel_time_left_new", ("{travel_time_left_notation}", Notation.ShortDate(SecondsLeft)));
        instantGoldButton.Price = ResourcesData.FinishCost(SecondsLeft);
        watchAdBreakfreeButton.IsActive = isAtJail && isAdOffered && !jailTokenButton.IsActive && SecondsLeft <= SECONDS_FOR_AD;
        foreach (var button in (Button[])
            [cancelTravelButton, instantGoldButton, depotFlyFreeButton, flyPassButton, jailTokenButton, watchAdBreakfreeButton])
        {
            button.IsInteractable = !IsWaiting;
        }

        // Newcomers fly where they are sent.
        cancelTravelButton.IsInteractable &= TutorialManager.isMainTutorialCompleted;
    }

    private void Ask(WssRequest p_request)
    {
        request = p_request;
        ShowTime();
    }

    private void PayGold()
    {
        var time = SecondsLeft;
        var price = ResourcesData.FinishCost(time);
        if (Crimes.IsAtJail && SharedData.resourcesData.CanPayGold(price))
        {
            Ask(GameManager.API.JailLeaveInstant(time));
        }
        else if (!Crimes.IsAtJail && SharedData.resourcesData.SpendGold(price))
        {
            Ask(GameManager.API.CrimeTravelInstant(time, price));
        }
    }

    private void FlyFree() => Ask(GameManager.API.CrimeTravelInstant(SecondsLeft, p_goldCost: 0));

    private void WatchAd() => AdsManager.Instance.ShowAd(E_AdPlacement.jail, isEarned =>
    {
        if (isEarned && Crimes.IsAtJail)
        {
            Ask(GameManager.API.JailLeaveFree());
        }
    });

    /// <summary>The helicopter stops at once, whatever the server says.</summary>
    private void CancelTravelButton()
    {
        CrimesManager.Deselect();
        var cell = helicopter.CurrentCell;
        helicopter.StopTravel();
        Ask(GameManager.API.CrimeTravelCancel(cell));
        ShowState();
    }

    /// <summary>How many others are in, and whether a guard can be talked to.</summary>
    private async Routine C_AskAroundInJail()
    {
        GameManager.API.BreakfreeWatchAdStatus(isOffered => isAdOffered = isOffered);
        while (true)
        {
            GameManager.API.JailCount(count =>
            {
                jailCount = count;
                ShowTitle();
            });
            await Wait.Seconds(JAIL_COUNT_SECONDS);
        }
    }
}

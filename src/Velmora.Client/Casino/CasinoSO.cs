namespace Velmora.Data;

/// <param name="category">How good it is, from 1 to 4; 0 for what isn't on the wheel.</param>
public sealed record CasinoWheelPrizeData(E_ItemType prizeType, int prizeAmount, int category = 0);

public sealed record CasinoChipsPackData(int chips, int gold);

/// <summary>
/// What the server has said about the casino's games. New totals are taken over silently: whoever shows the result calls
/// <see cref="TellTotals"/> when the player has seen it.
/// </summary>
public sealed partial class CasinoSO
{
    public static readonly Signal OnCasinoPrepareResponse = new();

    public readonly DateTimeTimer wheelFreeSpinTimer = new();
    public readonly DateTimeTimer higherLowerPlayForFreeTimer = new();
    public readonly DateTimeTimer casinoShopRefreshTimer = new();
    public readonly DateTimeTimer casinoShopFreeChipsTimer = new();

    // How the last games have ended; nothing as long as the server hasn't said so.
    public int? wheelPrizePosition;
    public CasinoWheelPrizeData? wheelPrize;
    public E_SlotMachineItem[]? slotsWinnerMatch;
    public bool hasHigherLowerAnswer;

    public int slotWonAmount;

    /// <summary>What the game of higher or lower that is over has brought.</summary>
    public CasinoWheelPrizeData? higherLowerWon;

    // The slot machine's next bet.
    public SlotBet bet = SlotBet.All[0];
    public int betValue = SlotBet.All[0].Start;

    /// <summary>From none to ten; below 0 no game runs.</summary>
    public int higherLowerRound = -1;

    public int higherLowerNumber;
    public bool higherLowerContinues = true;

    public bool isCasinoInitialInfoLoaded { get; private set; }

    /// <summary>Whether what others wait for is given to this player at once.</summary>
    public bool canCasinoSkipAds { get; private set; }

    public string slotMachineWinnerMessage { get; private set; } = "";

    /// <summary>What is on the wheel now.</summary>
    public IReadOnlyList<CasinoWheelPrizeData> casinoWheelData { get; private set; } = [];

    /// <summary>For as many right guesses.</summary>
    public IReadOnlyList<int> higherLowerPrizePerRound { get; private set; } = [];

    public IReadOnlyList<CasinoChipsPackData> chipsPacks { get; private set; } = [];

    public bool HasWheelDailyFreeSpin => wheelFreeSpinTimer.AccurateTimeLeft < 1;

    /// <summary>Once a day the wheel turns for somebody who can wait a little.</summary>
    public bool HasWheelDailyBonusAdSpin { get; private set; }

    public bool IsHigherLowerUnlocked { get; private set; }

    public bool HasHigherLowerFreePlay => higherLowerPlayForFreeTimer.AccurateTimeLeft < 1;

    public bool HasShopFreeChipsAvailable => casinoShopFreeChipsTimer.AccurateTimeLeft < 1;

    /// <summary>The counters may roll now.</summary>
    public static void TellTotals()
    {
        var resources = SharedData.resourcesData;
        resources.RunDelayedCash();
        resources.RunDelayedGold();
        resources.RunDelayedCasinoChips();
        resources.RunDelayedResearchPoints();
        ResourcesData.OnSteelModify.Raise();
        ResourcesData.OnConcreteModify.Raise();
    }

    public void HigherLowerDataReset() => (higherLowerRound, higherLowerNumber, higherLowerContinues) = (-1, 0, true);

    public void SetCasinoGeneralData(JSONNode p_reply)
    {
        SetTotals(p_reply);
        SetCasinoWheelData(p_reply["wheel_of_fortune_contents"]);
        SetSlotMachineWinnerMessage(p_reply["slot_machine_winner"]);
        canCasinoSkipAds = p_reply["skip_ad"] == 1;
        HasWheelDailyBonusAdSpin = p_reply["bonus_wheel_available"] == 1;
        IsHigherLowerUnlocked = p_reply["next_higher_lower"] >= 0;
        wheelFreeSpinTimer.SetTimerValue = p_reply["next_free_wheel"];
        higherLowerPlayForFreeTimer.SetTimerValue = p_reply["next_higher_lower"];
        casinoShopRefreshTimer.SetTimerValue = p_reply["shop_refresh_in"];
        casinoShopFreeChipsTimer.SetTimerValue = p_reply["free_chips_in"];
        higherLowerPrizePerRound = [.. p_reply["higher_lower_prizes"].Select(prize => (int)prize)];
        chipsPacks = [.. p_reply["purchase_chips"].Select(pack => new CasinoChipsPackData(pack["casino_chips"], pack["gold"]))];
        isCasinoInitialInfoLoaded = true;
        if (p_reply["reward"].Exists)
        {
            TellPaidGame(Prize(p_reply["reward"]));
        }

        OnCasinoPrepareResponse.Raise();
    }

    /// <summary>The prize was on the wheel before the reply, which also tells what comes there next.</summary>
    public void UpdateCasinoWheelData(JSONNode p_reply)
    {
        SetTotals(p_reply);
        if (p_reply["next_free_wheel"].Exists)
        {
            wheelFreeSpinTimer.SetTimerValue = p_reply["next_free_wheel"];
        }

        if (p_reply["bonus_wheel_available"].Exists)
        {
            HasWheelDailyBonusAdSpin = p_reply["bonus_wheel_available"] == 1;
        }

        var position = p_reply["position"] - 1;
        if (position >= 0 && position < casinoWheelData.Count)
        {
            (wheelPrizePosition, wheelPrize) = (position, casinoWheelData[position]);
            SharedData.resourcesData.ModifyConsumablesValue(wheelPrize.prizeType, wheelPrize.prizeAmount, p_blockMainResourcesUpdate: true);
            SetCasinoWheelData(p_reply["wheel_of_fortune_contents"]);
        }
    }

    public void SetSlotMachineWinResponse(JSONNode p_reply)
    {
        SetTotals(p_reply);
        E_SlotMachineItem[] symbols = [.. p_reply["slots"].Select(symbol => (E_SlotMachineItem)(int)symbol)];
        if (symbols.Length == 3 && Array.TrueForAll(symbols, symbol => symbol != E_SlotMachineItem.None && Enum.IsDefined(symbol)))
        {
            (slotsWinnerMatch, slotWonAmount) = (symbols, p_reply["win"]);
        }
    }

    public void SetHigherLowerRoundData(JSONNode p_reply)
    {
        SetTotals(p_reply);
        if (p_reply["number"] == 0)
        {
            return;
        }

        hasHigherLowerAnswer = true;
        (higherLowerRound, higherLowerNumber) = (p_reply["round"], p_reply["number"]);
        higherLowerContinues = p_reply["result"] == "game_continues";
        if (!higherLowerContinues)
        {
            higherLowerWon = Prize(p_reply["reward"]);
            higherLowerPlayForFreeTimer.SetTimerValue = p_reply["next_higher_lower"];
        }
    }

    /// <summary>Who leaves the table of higher or lower is paid for the right guesses, here or at the next start.</summary>
    private static void TellPaidGame(CasinoWheelPrizeData p_prize)
    {
        TellTotals();
        MasterCanvasManager.Current?.floatingTextOne.ShowFloatingText(
            LocalizationManager.GetKeyValue("casino_last_game_paid", ("{amount}", Notation.SpacedNumber(p_prize.prizeAmount))),
            GameLocalDatabase.GetItemSprite(p_prize.prizeType));
    }

    private static CasinoWheelPrizeData Prize(JSONNode p_prize) =>
        new(WireWords.Read<E_ItemType>($"item_{p_prize["item"]}"), p_prize["amount"], p_prize["category"]);

    private static void SetTotals(JSONNode p_reply)
    {
        var resources = SharedData.resourcesData;
        (string Name, Action<int> Set)[] totals =
        [
            ("cash", resources.ModifyDelayedCash),
            ("gold", resources.ModifyDelayedGold),
            ("casino_chips", resources.ModifyDelayedCasinoChips),
            ("research_points", resources.ModifyDelayedResearchPoints),
            ("steel", resources.ModifySteelRoll),
            ("concrete", resources.ModifyConcreteRoll),
        ];
        foreach (var (name, set) in totals)
        {
            if (p_reply[name].Exists)
            {
                set(p_reply[name]);
            }
        }
    }

    private void SetCasinoWheelData(JSONNode p_contents)
    {
        if (p_contents.Count > 0)
        {
            casinoWheelData = [.. p_contents.Select(Prize)];
        }
    }

    /// <summary>Empty as long as nobody has won.</summary>
    private void SetSlotMachineWinnerMessage(JSONNode p_winner) =>
        slotMachineWinnerMessage = !p_winner["username"].Exists ? "" : LocalizationManager.GetKeyValue(
            "slot_machine_idle_message",
            ("{username}", LocalizationManager.Plain(p_winner["username"])),
            ("{amount}", Notation.SpacedNumber((int)p_winner["amount"])),
            ("{currency}", LocalizationManager.GetKeyValue(p_winner["currency"])));
}

using Velmora.Art;

namespace Velmora.Managers;

/// <summary>
/// What all games of the casino have in common. A game goes on until the server has answered and the result was seen, or until
/// nobody looks any more; only then do the counters roll. So a player may leave at any time and loses nothing.
/// </summary>
public abstract class CasinoGameScreenManager(int p_span = 1)
    : BaseScreenManager(E_ScreenType.FullScreen, E_ScreenAnimationType.FadeInFadeOut, p_span)
{
    /// <summary>Then a player may wonder whether anything still happens.</summary>
    private const double USUAL_WAIT = 5;

    /// <summary>After the screen has changed, so that nobody hears the city between two games.</summary>
    private const double MUSIC_STAYS = 0.5;

    /// <summary>For a layout in whose middle messages would cover the result.</summary>
    protected readonly Node messagePlace = new() { Top = 1640, Width = 0, Height = 0 };

    public override bool GoesOnOverPauses => true;

    protected static CasinoSO casinoData => SharedData.casinoData;

    protected static ResourcesData resourcesData => SharedData.resourcesData;

    /// <summary>How much the player has, as far as the games have told.</summary>
    protected IReadOnlyList<ResourceCounter> Counters { get; private set; } = [];

    protected bool IsPlaying { get; private set; }

    protected virtual string Music => "CasinoBackground";

    protected static ResourceCounter ChipsCounter() =>
        new(E_ResourceType.CasinoChips, "casino_chips") { PlusTapped = OfferChips };

    protected void ShowMessage(string p_text, E_ItemType p_icon = E_ItemType.item_unknown) =>
        MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(
            p_text,
            p_icon == E_ItemType.item_unknown ? null : GameLocalDatabase.GetItemSprite(p_icon),
            isScreenOpen && messagePlace.Parent is not null ? messagePlace : null);

    /// <summary>Whoever has left is told of a jackpot as of any other prize.</summary>
    protected void ShowWin(CasinoWheelPrizeData p_prize, bool p_isJackpot)
    {
        if (p_isJackpot && isScreenOpen)
        {
            ScreensManager.Instance.Screen<JackpotScreenManager>().Celebrate(p_prize);
        }
        else
        {
            PlayIfSeen("Casino_Win");
            ShowReward(p_prize);
        }
    }

    protected void ShowReward(CasinoWheelPrizeData p_prize) => ShowMessage(
        LocalizationManager.GetKeyValue(
            "casino_won_reward_message",
            ("{reward}", LocalizationManager.Marked(LocalizationManager.GetKeyValue($"{p_prize.prizeType}"))),
            ("{amount}", Notation.SpacedNumber(p_prize.prizeAmount))),
        p_prize.prizeType);

    /// <returns>Whether the player has so many. If not, the chips are offered.</returns>
    protected static bool CanPayChips(int p_chips)
    {
        if (resourcesData.CasinoChips < p_chips)
        {
            OfferChips();
            return false;
        }

        return true;
    }

    /// <summary>Over the game, which is there again afterwards.</summary>
    protected static void OfferChips() => ScreensManager.Instance.ShowScreen(E_ScreenName.PurchaseCasinoChips);

    protected override void OnShown() => AudioManager.ChangeBackgroundMusic(Music, p_fadeDuration: 1);

    protected override void OnHidden() => MasterCanvasManager.Instance.After(MUSIC_STAYS, LeaveMusic);

    /// <param name="p_placement">What for.</param>
    /// <param name="p_canSkip">Whether the player needn't wait.</param>
    /// <param name="p_earned">What the player gets for it.</param>
    /// <param name="p_left">What happens if the player goes before.</param>
    protected void WatchAd(E_AdPlacement p_placement, bool p_canSkip, Action p_earned, Action? p_left = null)
    {
        if (p_canSkip)
        {
            p_earned();
            return;
        }

        AdsManager.Instance.ShowAd(p_placement, isEarned => (isEarned ? p_earned : p_left)?.Invoke());
    }

    /// <summary>The counters stand still from now on: whatever comes meanwhile would tell the result.</summary>
    protected void BeginGame()
    {
        IsPlaying = true;
        HoldCounters(true);
    }

    /// <param name="p_wasPlayed">Whether the server has said how it ends. If not, it hasn't cost anything either.</param>
    protected void EndGame(bool p_wasPlayed = true)
    {
        IsPlaying = false;
        HoldCounters(false);
        CasinoSO.TellTotals();
        if (!p_wasPlayed)
        {
            ShowMessage(LocalizationManager.GetKeyValue("casino_game_void"));
        }
    }

    /// <summary>Who has left hears no fanfares.</summary>
    protected void PlayIfSeen(string p_sound)
    {
        if (isScreenOpen)
        {
            AudioManager.PlaySound(p_sound);
        }
    }

    /// <summary>Until the server has answered or there is no hope left, however long that takes.</summary>
    protected async Routine C_WaitForAnswer(WssRequest p_request)
    {
        var end = Stage.Time + USUAL_WAIT;
        await Wait.Until(() => p_request.IsOver || Stage.Time > end);
        if (!p_request.IsOver && isScreenOpen)
        {
            ShowMessage(LocalizationManager.GetKeyValue("casino_answer_late"));
        }

        await Wait.Until(() => p_request.IsOver);
    }

    /// <summary>The room, the name of the game, the way out and the counters.</summary>
    protected new Node[] Room(Picture p_room, string p_title, params ResourceCounter[] p_counters)
    {
        Counters = p_counters;
        return BaseScreenManager.Room(p_room, p_title, p_counters);
    }

    protected void HoldCounters(bool p_state)
    {
        foreach (var counter in Counters)
        {
            counter.IsHeld = p_state;
        }
    }

    private static void LeaveMusic()
    {
        var isInCasino = ScreensManager.Instance.queuedScreensList.OfType<CasinoGameScreenManager>().Any();
        if (!isInCasino && GameSceneManager.Instance.CurrentScene is { } scene)
        {
            AudioManager.ChangeBackgroundMusic(scene.Music, p_fadeDuration: 1);
        }
    }
}

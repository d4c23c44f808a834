namespace Velmora.Managers;

/// <summary>Somebody to attack, and what that would bring. The player attacks, or pays to look for somebody else.</summary>
public sealed partial class PVP_SearchOpponentScreen : BaseScreenManager
{
    private const int ATTACK_PRICE = 1;

    private readonly PVP_FighterInfoOverview playerOverview, opponentOverview;
    private readonly Node loadingDataBlocker, opponentInfoContainer;
    private readonly Label lootCash, lootWeed, lootSteel, lootConcrete, lootTrophies, skipPriceText;
    private readonly Label turnsText, pvpTicketText, nextTurnTimerText;
    private readonly Button attackButton;
    private readonly TweenButton skipButton;

    private string selectedCurrency = "pvp_turns";
    private WssRequest? waitingForServerResponse;

    private static SO_PVPInfo Info => SharedData.pvpInfo;
    private static BattleDataManager Data => SharedData.battleData;
    private static int Tickets => SharedData.resourcesData.GetItemAmount(E_ItemType.item_pvp_ticket);

    private bool IsWaiting => waitingForServerResponse is { IsOver: false };

    protected override void OnCreated()
    {
        WhileAlive(GameAPI.onPVPOpponentReceived, PVPOpponentResponseReceived);
        WhileAlive(GameManager.OnTimersUpdate, SetAttackTurnsTicketsStatus);
        WhileAlive(PVPEditTeamScreenManager.onTeamHasBeenUpdated, UpdatePlayerInfo);
    }

    protected override void OnShown()
    {
        DisplayOpponentInformation();
        DisplayPlayerInformacion();
        SetAttackTurnsTicketsStatus();
        attackButton.IsWaiting = IsWaiting;
    }

    private static void ShowProfile(string p_username)
    {
        SharedData.playerData.currentProfileRequested = p_username;
        ScreensManager.Instance.ShowScreen(E_ScreenName.PlayerProfile);
    }

    /// <summary>For the dialogs about somebody who can't be attacked: somebody else will do.</summary>
    private void SimplePVPOpponentRequest() => LookForAnother(p_skip: false);

    /// <summary>Nobody goes out with half a team.</summary>
    private void UpdatePlayerInfo()
    {
        if (isScreenOpen && SO_PVPInfo.IsTeamComplete)
        {
            DisplayPlayerInformacion();
        }
        else if (isScreenOpen)
        {
            Leave();
        }
    }

    private static void OpenEditTeamPopUp()
    {
        (Data.teamElement, Data.editTeamMode) = (E_PVPTeamElement.Bosses, E_EditTeamMode.Regular);
        ScreensManager.Instance.ShowScreen(E_ScreenName.PVPEditTeam);
    }

    private void DisplayPlayerInformacion()
    {
        var player = SharedData.playerData.selfPlayerData;
        playerOverview.DisplayInfo(SharedData.username, player.clan.clan, Info.Trophies);
        playerOverview.DisplayAvatar(player.avatar, player.background, p_goldenFrame: false);
        playerOverview.DisplayCorvanePower(Data.TeamCorvanePower);
        playerOverview.DisplayStrongestBosses(Data.team.Select(pair => pair.Boss!)
            .OrderByDescending(boss => boss.rarity).ThenByDescending(boss => boss.CorvanePower)
            .Select(boss => new OpponentBoss { name = boss.name, rarity = boss.rarity, color = boss.color }));
    }

    private void DisplayOpponentInformation()
    {
        (loadingDataBlocker.IsActive, opponentInfoContainer.IsVisible) = (false, true);
        var opponent = Info.OpponentInfo;
        opponentOverview.DisplayInfo(opponent.username, opponent.clan, opponent.trophies);
        opponentOverview.DisplayAvatar(opponent.avatar, opponent.background, opponent.avatar_frame);
        opponentOverview.DisplayStrongestBosses(opponent.bosses);
        opponentOverview.DisplayCorvanePower(opponent.corvane_power);
        lootCash.Text = Notation.SpacedNumber(opponent.loot.cash);
        lootWeed.Text = Notation.SpacedNumber(opponent.loot.weed);
        lootSteel.Text = Notation.SpacedNumber(opponent.loot.steel);
        lootConcrete.Text = Notation.SpacedNumber(opponent.loot.concrete);
        if (opponent.loot.trophies is [var win, var loss, ..])
        {
            lootTrophies.Text = $"<color=#6dd00f>+{win}</color> / <color=#fe0000>{loss}</color>";
        }

        skipPriceText.Text = Notation.SpacedNumber(opponent.skip_cost);
    }

    private void SetAttackTurnsTicketsStatus()
    {
        if (!isScreenOpen)
        {
            return;
        }

        selectedCurrency = Data.pvpTurns < ATTACK_PRICE && Tickets >= ATTACK_PRICE ? "pvp_ticket" : "pvp_turns";
        (attackButton.Icon, attackButton.Tone) = selectedCurrency == "pvp_ticket" ? ("pvp_ticket", Tone.Gold) : ("duel", Tone.Red);
        attackButton.Text = $"{ATTACK_PRICE}  {LocalizationManager.GetKeyValue("pvp_attack")}";
        turnsText.Text = $"{Data.pvpTurns} / {BattleDataManager.MAX_TURNS_AVAILABLE}";
        pvpTicketText.Text = $"x{Notation.SpacedNumber(Tickets)}";
        nextTurnTimerText.Text = Data.nextTurnTimer.AccurateTimeLeft is > 0 and var left ? Notation.ShortDate(left) : "";
    }

    private void LookForAnother(bool p_skip)
    {
        if (SO_PVPInfo.PVPOpponent(p_skip) is { } request)
        {
            waitingForServerResponse = request;
            (loadingDataBlocker.IsActive, opponentInfoContainer.IsVisible) = (true, false);
        }
    }

    private void PVPOpponentResponseReceived()
    {
        if (!isScreenOpen || waitingForServerResponse is null)
        {
            return;
        }

        waitingForServerResponse = null;
        if (Info.OpponentError.Length > 0)
        {
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.PVPNoNewOpponentAvailable);
        }
        else
        {
            Info.RevengeId = "";
        }

        DisplayOpponentInformation();
    }

    private WssRequest? Skip()
    {
        if (IsWaiting)
        {
            return null;
        }

        var missing = Info.OpponentInfo.skip_cost - SharedData.resourcesData.Cash;
        if (missing > 0)
        {
            new ResourceExchange(p_cash: missing) { Wanted = () => LookForAnother(p_skip: true) }.Offer();
            return null;
        }

        LookForAnother(p_skip: true);
        return waitingForServerResponse;
    }

    private void Attack()
    {
        if (IsWaiting)
        {
            return;
        }

        if (Data.pvpTurns < ATTACK_PRICE && Tickets < ATTACK_PRICE)
        {
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.PVPNoTurnsandPVPTicket);
        }
        else if (SharedData.ShieldTimeLeft > 0)
        {
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.PVPPlayerShieldActive, PVPAttackAPICall);
        }
        else
        {
            PVPAttackAPICall();
        }
    }

    private void PVPAttackAPICall()
    {
        attackButton.IsWaiting = true;
        waitingForServerResponse = GameManager.API.PVPAttack(selectedCurrency, Info.RevengeId, AttackResponseReceived);
    }

    /// <summary>Who attacks gives it up.</summary>
    private static void DeactivateShield() => SharedData.ShieldTimeLeft = 0;

    private void AttackResponseReceived(string p_error)
    {
        waitingForServerResponse = null;
        attackButton.IsWaiting = false;
        var isRevenge = Info.RevengeId.Length > 0;
        if (p_error is not ("opponent_is_online" or "opponent_has_shield"))
        {
            // Whoever is at home or has a shield can still be punished later.
            Info.RevengeId = "";
        }

        if (p_error.Length == 0)
        {
            DeactivateShield();
            GameSceneManager.Instance.MoveToScene(E_GameScenes.PVPBattleArena);
            return;
        }

        SetAttackTurnsTicketsStatus();
        var (dialog, next) = Explain(p_error, isRevenge);
        ScreensManager.Instance.ShowSimpleDialog(dialog, next);
    }

    /// <summary>What is in the way, and what the player does about it.</summary>
    private (E_simpleDialogType Dialog, Action? Next) Explain(string p_error, bool p_isRevenge) => p_error switch
    {
        "opponent_is_online" when p_isRevenge => (E_simpleDialogType.PVPUnableToAttackRevengeOpponentOnline, null),
        "opponent_has_shield" when p_isRevenge => (E_simpleDialogType.PVPOpponentRevengeShieldActive, null),
        "opponent_is_online" => (E_simpleDialogType.PVPUnableToAttackOpponentOnline, SimplePVPOpponentRequest),
        "opponent_has_shield" => (E_simpleDialogType.PVPOpponentShieldActive, SimplePVPOpponentRequest),
        "no_turns" or "none_left" => (E_simpleDialogType.PVPNoTurnsandPVPTicket, null),
        "needs_recover" or "need_5_bosses_and_weapons" => (E_simpleDialogType.PVPCannotPerformAutoSelect, null),
        "opponent_already_attacked" or "no_opponent_found" => (E_simpleDialogType.PVPOpponentAlreadyAttacked, SimplePVPOpponentRequest),
        _ => (E_simpleDialogType.PVPAttackRefused, null),
    };
}

namespace Velmora.Managers;

/// <summary>
/// Several players gather round a depot and blow it up together. The server tells who comes, when all are there and how it
/// ends; what one sees in between is one routine from top to bottom.
/// </summary>
public sealed partial class DepotAttackScreenManager : BaseScreenManager
{
    private const string BOMB = "tnt_depot_bomb";
    private const double MIDDLE = -40;
    private const double DEPOT_SIZE = 1.9;
    private const double JAIL_SIZE = 1.2;
    private const double ATTACK_SECONDS = 4;
    private const int ATTACK_TURNS = 6;
    private const int TNT_RATE = 5;

    private readonly Node ground, bigCircleObject, infoBoxObject, resultPlate, lootFrameObject, buttons, emojiBarObject, darkness;
    private readonly Node arrestedMessageObject, skipOverlayObject;
    private readonly Image depotBuildingImage;
    private readonly DepotBlast blast;
    private readonly Label depotTitlelabel, infoBoxTitleLabel, infoBoxValueLabel, resultLabel;
    private readonly Label countdownNumberLabel, countdownGhost, countdownActionLabel;
    private readonly ProgressBar successBar;
    private readonly Column itemRewards;
    private readonly Button cancelButton, boosterButton, proceedButton;
    private readonly RoutineHandle raid = new();

    private readonly List<DepotPlayerData> players = [];
    private readonly List<DepotProfileUIFrameView> frames = [];
    private readonly List<(string Username, string Emoji)> delayedReactions = [];

    private int successRate, tntBombs;
    private double shownRate;
    private bool isFull, isAttacking;
    private JSONNode? result;
    private WssRequest? attack;
    private Motion? rolling, circling;

    private bool IsWaitingForOthers => !isFull && (attack is { IsOver: false } || frames.Count > 0);

    /// <summary>Something has happened in the raid that the player takes part in.</summary>
    public void ScreenUpdatehandle(JSONNode p_push)
    {
        if (isScreenOpen)
        {
            OnUpdate(p_push);
        }
        else
        {
            OnUpdateWhileClosed(p_push);
        }
    }

    protected override void OnCreated() => WhileEnabled(GameAPI.OnUserDataReceived, ComeBack);

    protected override void OnShown()
    {
        ShowDepot();
        AudioManager.FadeBackgroundSounds(E_FadeSoundType.FadeOut);
        AudioManager.StopSound("HelicopterPropeller");
        Begin();
    }

    protected override void OnHidden()
    {
        raid.Stop();
        AudioManager.FadeBackgroundSounds(E_FadeSoundType.FadeIn);
        SharedData.resourcesData.RunDelayedCorvanePower();
        if (IsWaitingForOthers)
        {
            GameManager.API.CrimeLootDepotCancel();
        }
    }

    /// <summary>Who has come and how it has ended isn't told twice. So whoever was away asks how far it is.</summary>
    private void ComeBack()
    {
        if (isScreenOpen && result is null)
        {
            Begin();
        }
    }

    private void Begin()
    {
        ResetScreen();
        Run(C_Raid(), raid, IfRunning.Replace);
    }

    private async Routine C_Raid()
    {
        attack = GameManager.API.CrimeLootDepotAttack(Gather);
        await Wait.Until(() => attack.IsOver);
        if (frames.Count == 0)
        {
            CloseQuestion();
            ScreensManager.Instance.CloseCurrentScreen();
            Say(result is { } end ? ResultKey(end) : "depot_gone");
            return;
        }

        await Wait.Until(() => isFull);
        CloseQuestion();
        await C_CountDown();
        await C_Attack();
        await Wait.Until(() => result is not null);
        if (result!.Value["result"] == "success")
        {
            ShowLoot(result.Value["content"]);
        }
        else
        {
            await C_ShowArrest(result.Value["jail_time"]);
        }
    }

    private void Gather(JSONNode p_apiResponse)
    {
        if (!isScreenOpen)
        {
            return;
        }

        if (p_apiResponse["result"].Exists)
        {
            result = p_apiResponse;
            return;
        }

        RemoveFrames();
        players.AddRange(p_apiResponse["slots"].Select(slot => new DepotPlayerData(slot)));
        var places = Math.Max(players.Count, p_apiResponse["slot_count"]);
        for (var i = 0; i < places; i++)
        {
            frames.Add(bigCircleObject.Add(new DepotProfileUIFrameView()));
        }

        isFull = players.Count == places;
        PlaceFrames(p_turn: 0, p_reach: RADIUS);
        ShowPlayers();
        bigCircleObject.ScaleFrom(0.7, 0.5, Ease.OutBack);
        (infoBoxObject.IsActive, boosterButton.IsActive) = (true, true);
        ChangeSuccessRateValue(p_apiResponse["success_rate"]);
    }

    private void OnUpdate(JSONNode p_push)
    {
        string username = p_push["username"];
        switch ((string)p_push["action"])
        {
            case "join":
                players.Add(new(p_push["slot"]));
                AudioManager.PlaySound("GridMove");
                break;
            case "leave":
                players.Remove(players.Find(player => player.username == username)!);
                break;
            case "tnt" when username != SharedData.username:
                ThrowBomb(username);
                break;
            case "full":
                isFull = true;
                break;
            case "result":
                result = p_push;
                break;
            case "chat":
                DisplayEmojiReaction(username, p_push["emoji"]);
                break;
        }

        if (p_push["success_rate"].Exists)
        {
            ChangeSuccessRateValue(p_push["success_rate"]);
        }

        ShowPlayers();
    }

    /// <summary>Whoever has left too late is called back. Elsewhere he only hears how it ends.</summary>
    private static void OnUpdateWhileClosed(JSONNode p_push)
    {
        var isThere = SharedData.currentScene == E_GameScenes.CrimesMap
            && CrimesManager.Instance!.currentCrimeTargetBuilding is { IsDepot: true };
        if (p_push["action"] == "full" && isThere)
        {
            ScreensManager.Instance.ShowScreen(E_ScreenName.DepotAttack);
        }
        else if (p_push["action"] == "result")
        {
            Say(ResultKey(p_push));
        }
    }

    private static string ResultKey(JSONNode p_result) =>
        p_result["result"] == "success" ? "depot_result_won" : "depot_result_lost";

    private static void Say(string p_key) => MasterCanvasManager.Instance.floatingTextTwo.ShowFloatingText(
        LocalizationManager.GetKeyValue(p_key), Pictures.Icon(BOMB));

    private void ShowPlayers()
    {
        for (var i = 0; i < frames.Count; i++)
        {
            if (i < players.Count)
            {
                frames[i].SetData(players[i]);
            }
            else
            {
                frames[i].ShowLoading();
            }
        }
    }

    private void ChangeSuccessRateValue(int p_rate)
    {
        successRate = p_rate;
        rolling?.Stop();
        rolling = Animate(shownRate, p_rate, 0.6, rate =>
        {
            shownRate = rate;
            (infoBoxValueLabel.Text, successBar.Share) = ($"{(int)Math.Round(rate)}%", rate / 100);
        });
        ShowBombs();
    }

    private void DisplayEmojiReaction(string p_username, string p_emoji)
    {
        if (isAttacking)
        {
            delayedReactions.Add((p_username, p_emoji));
        }
        else
        {
            frames.FindAll(frame => frame.Player?.username == p_username).ForEach(frame => frame.ShowEmojiReaction(p_emoji));
        }
    }

    private void SendEmojiInteraction(E_DepotEmojiType p_emoji)
    {
        DisplayEmojiReaction(SharedData.username, $"{p_emoji}");
        GameManager.API.CrimeLootDepotChat(p_emoji);
        emojiBarObject.IsActive = false;
    }

    private WssRequest? UseBoosterButton()
    {
        if (tntBombs == 0 || successRate == 100)
        {
            MasterCanvasManager.Instance.floatingTextOne.ShowFloatingText(
                LocalizationManager.GetKeyValue(tntBombs == 0 ? "depot_not_enough_booster" : "depot_already_max_success_rate"),
                p_showPosition: boosterButton);
            return null;
        }

        var bomb = GameManager.API.CrimeLootDepotTnT();
        SharedData.resourcesData.ModifyConsumablesValue(E_ItemType.item_tnt_depot_bomb, -1);
        ThrowBomb(SharedData.username);
        ChangeSuccessRateValue(successRate + TNT_RATE > 99 ? 100 : successRate + TNT_RATE);
        return bomb;
    }

    /// <summary>Grey, it still says why there is nothing to throw.</summary>
    private void ShowBombs()
    {
        tntBombs = SharedData.resourcesData.GetItemAmount(E_ItemType.item_tnt_depot_bomb);
        boosterButton.Tone = tntBombs > 0 && successRate < 100 ? Tone.Gold : Tone.Grey;
        boosterButton.Text = $"+{TNT_RATE}%  ({tntBombs})";
    }

    private void CancelButton() => ScreensManager.Instance.ShowSimpleDialog(
        E_simpleDialogType.LootDepotLeaveAttack, ScreensManager.Instance.CloseAllScreens);

    /// <summary>It is too late to leave.</summary>
    private void CloseQuestion()
    {
        if (isScreenOpen && ScreensManager.Instance.CurrentScreen != this)
        {
            ScreensManager.Instance.CloseCurrentScreen();
        }
    }

    private void ProceedButton() => ScreensManager.Instance.CloseCurrentScreen();

    private static BuildingLook BuildingPicture(string p_name) => new((Art.Building)Art.Catalogue.Find(p_name));

    private void ShowDepot()
    {
        var depot = CrimesManager.Instance!.currentCrimeTargetBuilding!;
        depotTitlelabel.Text = LocalizationManager.GetKeyValue("depot_looting_new", ("{depot_type}", depot.BuildingName));
        infoBoxTitleLabel.Text = LocalizationManager.GetKeyValue("depot_looting_success_rate");
        ground.Look = new DepotGroundLook(depot.cell, RADIUS);
        depotBuildingImage.Look = BuildingPicture($"{depot.depotType}");
    }

    private void RemoveFrames()
    {
        frames.ForEach(frame => frame.Destroy());
        frames.Clear();
        players.Clear();
    }

    private void ResetScreen()
    {
        (isFull, isAttacking, result, attack, shownRate) = (false, false, null, null, 0);
        circling?.Stop();
        RemoveFrames();
        blast.Clear();
        delayedReactions.Clear();
        foreach (var item in itemRewards.Children)
        {
            item.Destroy();
        }

        (depotBuildingImage.Scale, depotBuildingImage.IsVisible) = (DEPOT_SIZE, true);
        (depotTitlelabel.IsActive, successBar.IsActive, buttons.IsTouchable, cancelButton.IsInteractable) = (true, true, true, true);
        infoBoxObject.IsActive = boosterButton.IsActive = false;
        resultPlate.IsActive = lootFrameObject.IsActive = emojiBarObject.IsActive = proceedButton.IsActive = false;
        arrestedMessageObject.IsActive = skipOverlayObject.IsActive = false;
        (infoBoxObject.Height, lootFrameObject.Pace) = (INFO_HEIGHT, 1);
        countdownNumberLabel.IsActive = countdownGhost.IsActive = countdownActionLabel.IsActive = false;
        (bigCircleObject.IsVisible, bigCircleObject.Scale, bigCircleObject.Y) = (true, 1, MIDDLE);
        (buttons.Opacity, darkness.Opacity) = (1, 0);
        ShowBombs();
    }
}

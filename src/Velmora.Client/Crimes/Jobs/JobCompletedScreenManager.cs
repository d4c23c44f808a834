namespace Velmora.Managers;

/// <summary>The client is happy: there is the pay, and a little box with something else.</summary>
public sealed partial class JobCompletedScreenManager : BaseScreenManager
{
    public static readonly Signal OnClosed = new();

    private readonly AnimatedCharacterManager mascotManager;
    private readonly Label screenMessageLabel, rewardAmountLabel, cashRewardLabel;
    private readonly Image rewardIconImage, cashIconImage;
    private readonly Node randomItemGroup, randomItemLeft, randomItemRight;
    private readonly Button thanksButton;
    private readonly RoutineHandle randomItemBoxHandle = new(), thanksHandle = new();

    private E_ItemType rewardItemType;
    private int rewardItemAmount, rewardValue;

    /// <param name="p_apiResponse">With the totals, which the counters roll to as soon as the player has taken it all.</param>
    public void SetScreenData(JSONNode p_apiResponse)
    {
        (rewardItemType, rewardItemAmount) =
            (WireWords.Read<E_ItemType>($"item_{p_apiResponse["reward_item"]}"), p_apiResponse["reward_item_amount"]);
        rewardValue = p_apiResponse["reward"];
        SharedData.resourcesData.ModifyConsumablesValue(rewardItemType, rewardItemAmount, p_blockMainResourcesUpdate: true);
        screenMessageLabel.Text = LocalizationManager.GetKeyValue(
            "jobs_completed_message_new", ("{username}", $"<b>{LocalizationManager.Plain(SharedData.username)}</b>"));
        rewardIconImage.Look = GameLocalDatabase.GetItemSprite(rewardItemType);
        rewardAmountLabel.Text = $"x{rewardItemAmount}";
        cashRewardLabel.Text = Notation.SpacedNumber(rewardValue);
        ScreensManager.Instance.ShowScreen(E_ScreenName.JobCompleted);
    }

    public override void Leave() => ThanksButton();

    public override void Confirm() => ThanksButton();

    protected override void OnShown()
    {
        AudioManager.PlaySound("MissionComplete");
        mascotManager.ShowMascot(true);
        Run(C_OpenRandomItemBox(), randomItemBoxHandle, IfRunning.Replace);
    }

    protected override void OnHidden()
    {
        randomItemBoxHandle.Stop();
        mascotManager.ShowMascot(false);
        OnClosed.Raise();
    }

    private async Routine C_OpenRandomItemBox()
    {
        (randomItemGroup.Opacity, randomItemLeft.Turn, randomItemRight.Turn) = (1, 0, 0);
        (rewardIconImage.Scale, rewardAmountLabel.Scale) = (0, 0);
        await Wait.Seconds(0.5);
        randomItemGroup.ShakeTurn(16, 0.6);
        await Wait.Seconds(0.6);
        Together(
            randomItemLeft.TurnTo(-90, 0.8, Ease.OutSine), randomItemRight.TurnTo(90, 0.8, Ease.OutSine), randomItemGroup.FadeTo(0, 0.5));
        await Wait.Seconds(0.1);
        InOrder(rewardIconImage.ScaleTo(1, 0.5, Ease.OutBounce), rewardAmountLabel.ScaleTo(1, 0.5, Ease.OutBounce));
    }

    private void ThanksButton() => Run(C_ThanksButtonBehaviour(), thanksHandle, IfRunning.Keep);

    private async Routine C_ThanksButtonBehaviour()
    {
        var hud = MasterCanvasManager.Instance;
        hud.BlockInteraction(true);
        if (hud.FlyingResources(rewardItemType) is { } flying)
        {
            flying.ShowFlyingResourcesUI(rewardItemAmount, rewardIconImage);
        }
        else
        {
            hud.dynamicFlyingItems.ShowFlyingItemsUI(rewardItemType, rewardItemAmount, rewardIconImage);
        }

        hud.floatingTextOne.ShowFloatingText(Added(rewardItemType, rewardItemAmount), rewardIconImage.Look, rewardIconImage);
        await Wait.Seconds(1);
        hud.flyingCash.ShowFlyingResourcesUI(rewardValue, cashIconImage);
        hud.floatingTextTwo.ShowFloatingText(Added(E_ItemType.item_cash, rewardValue), cashIconImage.Look, cashIconImage);
        await Wait.Seconds(0.5);
        hud.BlockInteraction(false);
        if (ScreensManager.Instance.CurrentScreen == this)
        {
            ScreensManager.Instance.CloseCurrentScreen();
        }
    }

    private static string Added(E_ItemType p_item, int p_amount) => LocalizationManager.GetKeyValue(
        "jobs_completed_item_added_new",
        ("{amount}", Notation.SpacedNumber(p_amount)),
        ("{item_name}", LocalizationManager.GetKeyValue($"{p_item}")));
}

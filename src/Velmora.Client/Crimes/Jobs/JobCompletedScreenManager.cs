namespace Velmora.Managers;

/// <summary>The client is happy: there is the pay, and a little box with something else.</summary>
public sealed partial class JobCompletedScreenManager : BaseScreenManager
{
    public static readonly Signal OnClosed = new();

    private readonly AnimatedCharacterManager mascotManager;
    private readonly Label screenMessageLabel, cashRewardLabel;
    private readonly Image cashIconImage;
    private readonly RandomItemBox randomItemBox;
    private readonly Button thanksButton;
    private readonly RoutineHandle thanksHandle = new();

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
        randomItemBox.SetItem(rewardItemType, rewardItemAmount);
        cashRewardLabel.Text = Notation.SpacedNumber(rewardValue);
        ScreensManager.Instance.ShowScreen(E_ScreenName.JobCompleted);
    }

    public override void Leave() => ThanksButton();

    public override void Confirm() => ThanksButton();

    protected override void OnShown()
    {
        AudioManager.PlaySound("MissionComplete");
        mascotManager.ShowMascot(true);
        randomItemBox.Open();
    }

    protected override void OnHidden()
    {
        mascotManager.ShowMascot(false);
        OnClosed.Raise();
    }

    private void ThanksButton() => Run(C_ThanksButtonBehaviour(), thanksHandle, IfRunning.Keep);

    private async Routine C_ThanksButtonBehaviour()
    {
        var hud = MasterCanvasManager.Instance;
        hud.BlockInteraction(true);
        randomItemBox.FlyToPlayer();
        hud.floatingTextOne.ShowFloatingText(
            Added(rewardItemType, rewardItemAmount), GameLocalDatabase.GetItemSprite(rewardItemType), randomItemBox);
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

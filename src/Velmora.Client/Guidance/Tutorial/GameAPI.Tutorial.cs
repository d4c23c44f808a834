namespace Velmora.API;

public sealed partial class GameAPI
{
    /// <summary>The last step of the city's brings a present.</summary>
    public WssRequest TutorialProgress(E_TutorialType p_tutorialType, int p_tutorialStep) => Ask(
        "tutorial_progress",
        reply =>
        {
            ApplyTotals(reply);
            if (reply["rewards"].Exists)
            {
                // The totals have come along.
                var rewards = ItemDataParser.ParseJsonList(reply["rewards"], p_updateLocalData: true, p_blockMainResourcesUpdate: true);
                ScreensManager.Instance.Screen<RewardsScreenManager>().ShowRewards(RewardSource.Tutorial, rewards);
            }
        },
        ("tutorial", p_tutorialType),
        ("step", p_tutorialStep));
}

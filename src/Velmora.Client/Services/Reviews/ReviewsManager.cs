using System.Globalization;

namespace Velmora.Managers;

/// <summary>
/// Asks at a good moment how the player likes the game: after a victory or a lucky find, never in the first hours, never twice
/// in four weeks, and never again after an answer.
/// </summary>
public sealed class ReviewsManager : Node
{
    private const int MIN_HOURS_INSTALL_TIME = 3;
    private const int MIN_PVP_BATTLES_TO_EVALUATE = 3;
    private const int DAYS_BETWEEN = 28;
    private const int MOST_STARS = 5;
    private const string INSTALL_DATE_TIME_KEY = "InstallDateTime";
    private const string CLOSE_RATE_REVIEW_DATE_TIME = "ClosedRateReviewDateTime";
    private const string BLOCK_RATE_REVIEW = "BlockRateReview";

    private readonly RoutineHandle checking = new();

    /// <summary>Whether the next look at the map is such a moment.</summary>
    private static bool waitForShowEmpire;

    private static KeptValues Kept => Game.Device.Preferences;

    private static DateTime Now => Game.Device.Clock.GetUtcNow().UtcDateTime;

    public static void CheckIfSHouldShowRateReviewDialogue()
    {
        waitForShowEmpire = false;
        if (CanIDisplayAskReview())
        {
            Keep(CLOSE_RATE_REVIEW_DATE_TIME);
            ScreensManager.Instance.ShowSimpleDialog(E_simpleDialogType.AskForReviewStarsRate);
        }
    }

    public static void CheckIfSHouldShowRateReviewDialogueDuePVP(int p_battles, E_BattleResult p_result) =>
        waitForShowEmpire = p_battles > MIN_PVP_BATTLES_TO_EVALUATE && p_result is E_BattleResult.win;

    /// <summary>Those who aren't happy may say why; the others may tell everybody.</summary>
    public static void Rate(int p_stars)
    {
        Kept.Set(BLOCK_RATE_REVIEW, 1);
        if (p_stars == MOST_STARS)
        {
            EventsManager.FiveStarsReview();
            SharedData.OpenAddress(SharedData.reviewAddress);
        }

        ScreensManager.Instance.ShowSimpleDialog(
            p_stars < MOST_STARS ? E_simpleDialogType.AskForReviewFeedback : E_simpleDialogType.AskForReviewThanks);
    }

    protected override void OnCreated() => WhileAlive(ScreensManager.OnMapShown, EmpireOrCrimesMapShown);

    protected override void OnStarted()
    {
        waitForShowEmpire = false;
        if (!Kept.Has(INSTALL_DATE_TIME_KEY))
        {
            Keep(INSTALL_DATE_TIME_KEY);
        }
    }

    private static bool CanIDisplayAskReview() =>
        TutorialManager.isMainTutorialCompleted
        && !Kept.Has(BLOCK_RATE_REVIEW)
        && Since(CLOSE_RATE_REVIEW_DATE_TIME, TimeSpan.MaxValue) > TimeSpan.FromDays(DAYS_BETWEEN)
        && Since(INSTALL_DATE_TIME_KEY, TimeSpan.Zero) > TimeSpan.FromHours(MIN_HOURS_INSTALL_TIME);

    private static void Keep(string p_key) => Kept.Set(p_key, Now.ToString(CultureInfo.InvariantCulture));

    private static TimeSpan Since(string p_key, TimeSpan p_never) =>
        DateTime.TryParse(Kept.Get(p_key), CultureInfo.InvariantCulture, out var time) ? Now - time : p_never;

    private void EmpireOrCrimesMapShown() => Run(C_DelayedCheckOfAskForReview(), checking, IfRunning.Replace);

    private static async Routine C_DelayedCheckOfAskForReview()
    {
        await Wait.Seconds(1);
        if (waitForShowEmpire && ScreensManager.Instance.IsMapInSight)
        {
            CheckIfSHouldShowRateReviewDialogue();
        }
    }
}

namespace Velmora.Managers;

/// <summary>
/// Shows players around: a guide says what it is about, and a hand points at what there is to tap. As long as it points at
/// something, nothing else can be tapped; if there is nothing to point at, everything can, so nobody is ever locked in.
/// </summary>
public sealed class TutorialManager : Node
{
    /// <summary>From then on there is more than the middle of the city to look at.</summary>
    private const int FIRST_STEP_WITH_FREE_MAP = 6;

    private const double LOOK_SECONDS = 0.1;

    /// <summary>After so long without anything to point at, whatever is open is in the way.</summary>
    private const double PATIENCE_SECONDS = 3;

    /// <summary>What has been done may have consequences that the player wants to see.</summary>
    private const double SETTLING_SECONDS = 1.2;

    public static readonly Signal OnMainTutorialStepChange = new();

    private static readonly (string Placeholder, object Value)[] highlight =
        [("{color_open}", "<color=#D98200>"), ("{color_close}", "</color>")];

    private static readonly HashSet<(E_TutorialType Lesson, int Step)> heard = [];

    private readonly GoToPointer hand;
    private readonly TutorialScreenManager screen;

    private Lesson? lesson;
    private TutorialStep? explanation;
    private int errand;
    private List<TutorialStep> steps = [];
    private string[] way = [];
    private bool isDone;
    private double lastTarget, lastUndone;

    public TutorialManager()
    {
        Children =
        [
            screen = new TutorialScreenManager { Heard = () => Remember(explanation!) },
            hand = new GoToPointer(),
        ];
    }

    public static TutorialManager? Current { get; private set; }

    /// <summary>What the player is to tap next, if there is anything.</summary>
    public Node? Target => screen.IsExplaining ? screen.darkOverlay : hand.Target;

    public static bool isMainTutorialCompleted => Progress.IsOver(E_TutorialType.main);

    /// <summary>-1 once the tutorial is over.</summary>
    public static int mainTutorialCurrentStep => Progress[E_TutorialType.main];

    private static TutorialProgressData Progress => SharedData.tutorialProgress;

    /// <summary>Whether somebody explains something. A fight waits for it.</summary>
    public static bool IsSpeaking => Current?.screen.IsSpeaking is true;

    /// <summary>Whether the player knows what a thing is for.</summary>
    public static bool HasShown(string p_thing) => isMainTutorialCompleted || Lessons.city.Errands.SelectMany(errand => errand.Steps)
        .Any(step => step.Number <= mainTutorialCurrentStep && step.Things.Contains(p_thing));

    /// <summary>Nobody is called away from what he has just won.</summary>
    private static bool IsCelebrating => ScreensManager.Instance.queuedScreensList.Exists(screen =>
        screen is RewardsScreenManager or BossRevealScreenManager or CampaignBattleResultScreenManager or CrimeSuccessfulScreenManager);

    public static bool HasHeard(int p_step, E_TutorialType p_lesson = E_TutorialType.main) => heard.Contains((p_lesson, p_step)) || Progress[p_lesson] > p_step;

    protected override void OnCreated()
    {
        Current = this;
        heard.Clear();
        WhileAlive(Stage.Pointer.Pressed, OnPressed);
        Stage.Pointer.Allows = IsAllowed;
    }

    protected override void OnDestroyed() => (Current, Stage.Pointer.Allows) = (null, null);

    protected override void OnFrame()
    {
        if (Stage.IsTimeFor(LOOK_SECONDS))
        {
            var here = Array.Find(Lessons.all, one => !Progress.IsOver(one.Type) && one.IsHere());
            if (here != lesson)
            {
                Begin(here);
            }

            if (ScreensManager.Instance.IsScreenAtQueue(E_ScreenName.SimpleDialog) || GameManager.simpleDialogManager.isScreenOpen)
            {
                // Questions have to be answered first.
                Rest();
            }
            else if (lesson is not null)
            {
                GoOn(lesson);
            }
        }
    }

    /// <summary>Whoever leaves one of the short ones has seen enough.</summary>
    private void Begin(Lesson? p_lesson)
    {
        if (lesson is { IsShort: true } left)
        {
            End(left);
        }

        (lesson, isDone) = (p_lesson, false);
        errand = p_lesson is null ? 0 : Math.Max(0, Array.FindLastIndex(p_lesson.Errands, one => one.FirstStep <= Progress[p_lesson.Type]));
        Rest();
    }

    private void GoOn(Lesson p_lesson)
    {
        if (errand == p_lesson.Errands.Length)
        {
            End(p_lesson);
            return;
        }

        isDone |= p_lesson.Errands[errand].IsDone();
        if (!isDone || IsCelebrating)
        {
            lastUndone = Stage.Time;
        }
        else
        {
            Rest();
            if (Stage.Time >= lastUndone + SETTLING_SECONDS || p_lesson.Errands[errand].IsOnlyTalk)
            {
                (errand, isDone) = (errand + 1, false);
                ClearTheWay(p_lesson);
            }

            return;
        }

        if (explanation is not null && IsLeft(explanation))
        {
            return;
        }

        steps = [.. p_lesson.Errands[errand].Steps.Where(IsLeft)];
        if (steps.Find(step => step.IsExplanation) is { } next && next.IsDue())
        {
            Reach(next.Number);
            LeadAlong([]);
            screen.Explain(explanation = next, TextOf(next));
            return;
        }

        lastTarget = hand.Target is null && !Game.IsAwaitingNews && !GameManager.API.Connection.HasNews ? lastTarget : Stage.Time;
        if (Stage.Time > lastTarget + PATIENCE_SECONDS && !IsCelebrating)
        {
            lastTarget = Stage.Time;
            errand += p_lesson.IsShort ? 1 : 0;
            ClearTheWay(p_lesson);
            return;
        }

        // What comes after an explanation isn't pointed at before.
        LeadAlong([.. steps.TakeWhile(step => !step.IsExplanation).Where(step => step.IsDue()).SelectMany(step => step.Things)]);
        var current = StepOf(hand.Target);
        Reach(current?.Number ?? p_lesson.Errands[errand].FirstStep);
        if (current is null)
        {
            screen.DisableScreenContent();
        }
        else
        {
            screen.Say(current, TextOf(current), hand.Target!);
        }
    }

    private TutorialStep? StepOf(Node? p_thing) =>
        p_thing is null ? null : steps.Find(step => step.IsDue() && step.Things.Contains(p_thing.Name));

    private void End(Lesson p_lesson)
    {
        lesson = null;
        Rest();
        Progress.End(p_lesson.Type);
        GameManager.API.TutorialProgress(p_lesson.Type, p_lesson.LastStep);
        if (!p_lesson.IsShort)
        {
            EventsManager.TutorialCompleted();
            OnMainTutorialStepChange.Raise();
            AudioManager.FadeBackgroundSounds(E_FadeSoundType.FadeIn);
        }
    }

    /// <summary>What is open or selected would only be in the way of what comes next.</summary>
    private void ClearTheWay(Lesson p_lesson)
    {
        if (p_lesson.IsShort || errand == p_lesson.Errands.Length || SharedData.currentScene == E_GameScenes.PVPBattleArena)
        {
            return;
        }

        BuilderSystem.Deselect();
        if (!ScreensManager.Instance.AreAllScreensClosed)
        {
            ScreensManager.Instance.CloseAllScreens();
        }
    }

    private void Rest()
    {
        explanation = null;
        LeadAlong([]);
        screen.DisableScreenContent();
        lastTarget = Stage.Time;
    }

    private void LeadAlong(string[] p_way)
    {
        if (!way.SequenceEqual(p_way))
        {
            hand.Way = way = p_way;
        }
    }

    /// <summary>Tells everybody, also the server if it is the first time.</summary>
    private void Reach(int p_step)
    {
        if (p_step > Progress[lesson!.Type])
        {
            Progress[lesson.Type] = p_step;
            Log.Info($"[TUTORIAL] {lesson.Type} CurrentStep :: {p_step}");
            GameManager.API.TutorialProgress(lesson.Type, p_step);
            OnMainTutorialStepChange.Raise();
        }
    }

    private bool IsLeft(TutorialStep p_step) => !(p_step.IsOnce && HasHeard(p_step.Number, lesson!.Type));

    private void Remember(TutorialStep p_step) => heard.Add((lesson!.Type, p_step.Number));

    private void OnPressed(Node? p_pressed)
    {
        if (hand.Target is { } target && p_pressed?.IsWithin(target) is true && StepOf(target) is { IsOnce: true } step)
        {
            Remember(step);
        }
    }

    private bool IsAllowed(Node p_touched) =>
        lesson is null
        || p_touched.IsWithin(this)
        || (!screen.IsExplaining
            && (hand.Target is not { } target
                || p_touched.IsWithin(target)
                || p_touched.Name == target.Name
                || hand.IsUnder(p_touched)
                || (p_touched is CloseButton && lesson.IsShort)
                || (p_touched is Pressable && p_touched.Children.Any(part => part.Name == target.Name))
                || (p_touched is CameraManager && mainTutorialCurrentStep >= FIRST_STEP_WITH_FREE_MAP)));

    private string TextOf(TutorialStep p_step) => p_step.Guide is E_AnimatedCharacter.none
        ? ""
        : LocalizationManager.GetKeyValue($"tutorial_{lesson!.Texts}_{p_step.Text}", highlight);
}

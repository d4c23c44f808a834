namespace Velmora.Managers;

/// <summary>The bosses of a pool in a ring, one of them in the light. It turns by itself and by a swipe.</summary>
public sealed class ShowreelManager : Node, IHorizontalSwipeable
{
    private const int CARDS = 7;
    private const int MIDDLE = 3;
    private const double DISTANCE = 410;
    private const double ROOM_FOR_LAST = 170;
    private const double SMALL = 0.62;
    private const double SECONDS = 0.3;
    private const int SECONDS_TO_STAY = 4;

    private readonly BossCard[] cards = [.. Enumerable.Range(0, CARDS).Select(_ => new BossCard(p_width: 580) { IsTouchable = false })];
    private readonly Node[] slots;
    private readonly RoutineHandle turning = new();

    private IReadOnlyList<BossData> bosses = [];
    private int showreelIndex;
    private int autoSlideTime;

    /// <summary>How many show to each side of the one in the light.</summary>
    private int shownBeside = 1;

    public ShowreelManager()
    {
        Height = 790;
        slots = [.. cards.Select(card => new Node { Width = card.Width, Height = card.Height, Children = [card] })];
        Children = [new ShowreelHorizontalSwipe { target = this, Children = slots }];
    }

    /// <summary>Hears who has come into the light.</summary>
    public required Action<BossData> Changed { get; init; }

    public void InitBossShowreel(IReadOnlyList<BossData> p_bosses, int p_first)
    {
        turning.Stop();
        (bosses, showreelIndex, autoSlideTime) = (p_bosses, p_first, SECONDS_TO_STAY);
        IsActive = bosses.Count > 0;
        Rest();
    }

    public void SlideShowreel(int p_direction) => Run(C_Turn(p_direction == 1 ? 1 : -1), turning, IfRunning.Keep);

    protected override void OnCreated() => WhileEnabled(GameManager.OnTimersUpdate, CountDown);

    protected override void PlaceChildren(SKRect p_inside)
    {
        base.PlaceChildren(p_inside);
        shownBeside = Math.Clamp((int)((p_inside.Width / 2 - ROOM_FOR_LAST) / DISTANCE), 1, MIDDLE - 1);
        if (!turning.IsRunning)
        {
            ShowSlots();
        }
    }

    private BossData BossAt(int p_place) => bosses[((showreelIndex + p_place - MIDDLE) % bosses.Count + bosses.Count) % bosses.Count];

    private void CountDown()
    {
        if (bosses.Count > 1 && --autoSlideTime <= 0)
        {
            SlideShowreel(1);
        }
    }

    /// <summary>The cards stay where they are and show who stands there now.</summary>
    private void Rest()
    {
        if (bosses.Count == 0)
        {
            return;
        }

        foreach (var (i, card) in cards.Index())
        {
            var boss = BossAt(i);
            card.Display(boss.bossType, boss.bossColorType, p_level: 0, boss.bossRarityValue);
            card.IsChosen = i == MIDDLE;
        }

        ShowSlots();
        Changed(BossAt(MIDDLE));
    }

    private void ShowSlots()
    {
        foreach (var (i, slot) in slots.Index())
        {
            (slot.X, slot.Scale, slot.Opacity, slot.Order) = ((i - MIDDLE) * DISTANCE, ScaleAt(i), OpacityAt(i), OrderAt(i));
        }
    }

    private async Routine C_Turn(int p_step)
    {
        autoSlideTime = SECONDS_TO_STAY;
        var turn = Together([.. slots.Index().Select(one => Move(one.Item, one.Index - p_step))]);
        foreach (var (i, slot) in slots.Index())
        {
            (slot.Order, cards[i].IsChosen) = (OrderAt(i - p_step), i - p_step == MIDDLE);
        }

        await Wait.Until(() => !turn.IsPlaying);
        showreelIndex += p_step;
        Rest();
    }

    private Motion Move(Node p_slot, int p_place) => p_slot.Together(
        p_slot.MoveXTo((p_place - MIDDLE) * DISTANCE, SECONDS, Ease.InOutSine),
        p_slot.ScaleTo(ScaleAt(p_place), SECONDS, Ease.InOutSine),
        p_slot.FadeTo(OpacityAt(p_place), SECONDS));

    private static double ScaleAt(int p_place) => p_place == MIDDLE ? 1 : SMALL;

    private static int OrderAt(int p_place) => -Math.Abs(p_place - MIDDLE);

    /// <summary>Those who have no room on the panel wait beside it, unseen.</summary>
    private double OpacityAt(int p_place) => p_place == MIDDLE ? 1 : Math.Abs(p_place - MIDDLE) <= shownBeside ? 0.45 : 0;
}

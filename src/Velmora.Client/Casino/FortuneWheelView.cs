using Velmora.Art.CasinoHall;

namespace Velmora.Managers;

/// <summary>What turns of the wheel of fortune: ten segments with their prizes.</summary>
public sealed class FortuneWheelView : Spinner
{
    public const double SEGMENT = 360.0 / FortuneWheel.Segments;

    private const double IDLE_SPEED = 2;
    private const double IDLE_STEP = 0.1;
    private const double NEXT_PRIZE_SECONDS = 0.15;

    private readonly Node parts;
    private readonly Image whole;
    private readonly CasinoWheelPrizeView[] wheelPrizeList =
        [.. Enumerable.Range(0, FortuneWheel.Segments).Select(i => new CasinoWheelPrizeView(i))];

    public FortuneWheelView()
    {
        (Width, Height, NotchDistance) = (2 * FortuneWheel.Radius + 20, 2 * FortuneWheel.Radius + 20, SEGMENT);
        Children =
        [
            parts = new Node { Children = [new Image(new CentredLook(FortuneWheel.Disc)), .. wheelPrizeList] },
            whole = new Image { IsVisible = false },
        ];
    }

    /// <summary>It never stands quite still while it waits for somebody.</summary>
    public bool IsIdle { get; set; } = true;

    /// <summary>Where it stands when the pointer shows this segment.</summary>
    public static double AngleOf(int p_segment) => (p_segment + 0.5) * SEGMENT;

    public void SetPrizes(IReadOnlyList<CasinoWheelPrizeData> p_prizes)
    {
        foreach (var (view, prize) in wheelPrizeList.Zip(p_prizes))
        {
            view.SetPrizeData(prize);
        }

        Paste();
    }

    /// <summary>One after the other.</summary>
    public async Routine C_UpdatePrizes(IReadOnlyList<CasinoWheelPrizeData> p_prizes)
    {
        (parts.IsVisible, whole.IsVisible) = (true, false);
        foreach (var (view, prize) in wheelPrizeList.Zip(p_prizes))
        {
            view.UpdatePrizeData(prize);
            await Wait.Seconds(NEXT_PRIZE_SECONDS);
        }

        await Wait.Seconds(2 * CasinoWheelPrizeView.FADE_SECONDS);
        Paste();
    }

    protected override void ShowAngle() => Turn = Angle;

    protected override void OnFrame()
    {
        base.OnFrame();
        if (IsIdle && Stage.IsTimeFor(IDLE_STEP))
        {
            Angle += IDLE_SPEED * IDLE_STEP;
        }
    }

    private void Paste()
    {
        whole.Look = PastedLook.Of(new SKSize((float)Width, (float)Height), parts.Children);
        (parts.IsVisible, whole.IsVisible) = (false, true);
    }
}

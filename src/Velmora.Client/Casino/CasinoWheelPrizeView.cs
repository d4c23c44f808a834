using Velmora.Art.CasinoHall;

namespace Velmora.Managers;

/// <summary>A prize on the wheel of fortune.</summary>
public sealed class CasinoWheelPrizeView : Node
{
    public const double FADE_SECONDS = 0.5;

    /// <summary>From this category on a prize has a golden number.</summary>
    private const int GREAT_PRIZE = 3;

    private static readonly TextStyle amountStyle = Letters.OnMap with { Size = 42 };

    private readonly Image prizeIcon;
    private readonly Label prizeAmountLabel;

    public CasinoWheelPrizeView(int p_segment)
    {
        var place = FortuneWheel.Place(p_segment, distance: 278);
        (Width, Height, X, Y, Turn) = (220, 220, place.X, -place.Y, FortuneWheel.Turn(p_segment));
        Children =
        [
            prizeIcon = new Image { Width = 118, Height = 118, Y = 48 },
            prizeAmountLabel = new Label("", amountStyle) { Y = -46 },
        ];
    }

    public void SetPrizeData(CasinoWheelPrizeData p_prize)
    {
        prizeIcon.Look = GameLocalDatabase.GetItemSprite(p_prize.prizeType);
        prizeAmountLabel.Text = $"x{Notation.SpacedNumber(p_prize.prizeAmount)}";
        prizeAmountLabel.Style = amountStyle with { Colour = p_prize.category >= GREAT_PRIZE ? Palette.Gold : Palette.White };
    }

    /// <summary>The old prize goes, and the new one comes up.</summary>
    public void UpdatePrizeData(CasinoWheelPrizeData p_prize) => InOrder(
        FadeTo(0, FADE_SECONDS),
        Call(_ =>
        {
            SetPrizeData(p_prize);
            prizeIcon.Scale = 0;
        }),
        Together(FadeTo(1, FADE_SECONDS), prizeIcon.ScaleTo(1, FADE_SECONDS, Ease.OutBack)));
}

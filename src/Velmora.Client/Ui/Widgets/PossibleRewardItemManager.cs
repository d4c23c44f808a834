namespace Velmora;

/// <summary>Something that one may get: its name, its picture, how many.</summary>
public sealed class PossibleRewardItemManager : Column
{
    private readonly Label rewardNameLabel, rewardAmountLabel;
    private readonly Image rewardImage;

    public PossibleRewardItemManager()
    {
        (Width, Gap) = (200, 6);
        Children =
        [
            rewardNameLabel = new Label("", Letters.Hint with { Size = 28 }) { Left = 0, Right = 0, Shrinks = true },
            rewardImage = new Image { Width = 110 },
            rewardAmountLabel = new Label("", Letters.Number),
        ];
    }

    public void SetPossibleReward(string p_possiblerewardName, Look p_possibleRewardIcon, int p_amount) =>
        (rewardNameLabel.Text, rewardImage.Look, rewardAmountLabel.Text) =
            (p_possiblerewardName, p_possibleRewardIcon, $"x {p_amount}");
}

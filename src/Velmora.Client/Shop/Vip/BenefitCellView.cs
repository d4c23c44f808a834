namespace Velmora.Managers;

/// <summary>One thing that a VIP level gives. A star marks what comes or grows with it.</summary>
public sealed class BenefitCellView : Node
{
    private static readonly TextStyle valueStyle = Letters.Number with { Size = 44 };

    private readonly Image greenStar;
    private readonly Label benefitText, value;

    public BenefitCellView()
    {
        Height = 103;
        Children =
        [
            new ListRow { Left = 0, Right = 0, Top = 0, Bottom = 12 },
            new Row
            {
                Left = 30,
                Right = 40,
                Top = 0,
                Bottom = 12,
                Gap = 22,
                Children =
                [
                    greenStar = new Image(Pictures.Icon("xp")) { Width = 54, Tint = Tint.Silhouette(Palette.Green) },
                    benefitText = new Label("", Letters.Message with { Size = 40 }) { Grow = 1, Align = Align.Left, Shrinks = true },
                    value = new Label("", valueStyle),
                ],
            },
        ];
    }

    public void SetData(BenefitData p_benefit)
    {
        greenStar.IsActive = p_benefit.IsNew;
        benefitText.Text = LocalizationManager.GetKeyValue($"{p_benefit.Type}");
        value.Style = valueStyle with { Colour = p_benefit.IsNew ? Palette.Green : Palette.Gold };
        value.Text = p_benefit switch
        {
            { Value: 0 } => "",
            { Type: E_BenefitType.campaign_energy, Before: > 0 } => $"{p_benefit.Before} <sprite=0> {p_benefit.Value}",
            { Type: E_BenefitType.campaign_energy or E_BenefitType.storehouses_can_be_upgraded } => $"{p_benefit.Value}",
            _ => $"+{p_benefit.Value}%",
        };
    }
}

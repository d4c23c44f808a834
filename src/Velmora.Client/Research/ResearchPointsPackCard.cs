namespace Velmora.Managers;

/// <summary>Some research points with their price.</summary>
public sealed class ResearchPointsPackCard : Node
{
    private static readonly Tone[] tones = [Tone.Blue, Tone.Violet, Tone.Gold];

    private readonly E_ResearchPointsPacks pack;
    private readonly Label amountLabel;
    private readonly Button cashButton, goldButton;

    private ResearchPointsPack offer = new(0, 0, 0);

    public ResearchPointsPackCard(E_ResearchPointsPacks p_pack)
    {
        pack = p_pack;
        (Grow, Look) = (1, new SkinLook(new Skin.Slot(tones[(int)p_pack])));
        Children =
        [
            .. Enumerable.Range(0, (int)p_pack + 1).Select(i => new Image(Pictures.Icon("research_points"))
            {
                Width = 190, Top = 46 + 12 * (i % 2), X = (i - (int)p_pack / 2.0) * 66,
            }),
            amountLabel = new Label("", Letters.Title) { Top = 258 },
            cashButton = new Button { Name = $"buy_{p_pack}", Icon = "cash", Left = 20, Right = 20, Bottom = 24, Asks = Buy },
            goldButton = new Button(p_colour: Tone.Gold) { Name = $"buy_{p_pack}", Left = 20, Right = 20, Bottom = 24, Asks = Buy },
        ];
    }

    public void SetData(ResearchPointsPack p_offer)
    {
        offer = p_offer;
        amountLabel.Text = $"+{p_offer.Points}";
        (cashButton.IsActive, goldButton.IsActive) = (p_offer.Cash > 0, p_offer.Cash == 0);
        cashButton.Text = Notation.SpacedNumber(p_offer.Cash);
        goldButton.Price = p_offer.Gold;
    }

    private WssRequest? Buy()
    {
        var owned = SharedData.resourcesData;
        if (owned.Cash < offer.Cash)
        {
            new ResourceExchange(p_cash: offer.Cash - owned.Cash).Offer();
            return null;
        }

        return owned.CanPayGold(offer.Gold) ? GameManager.API.PurchaseResearchPoints(pack) : null;
    }
}

namespace Velmora.Managers;

/// <summary>A round of higher or lower with its prize.</summary>
public sealed class CasinoHigherLowerRoundBoxView : Node
{
    private readonly Label roundLabel, roundPrizeLabel;

    public CasinoHigherLowerRoundBoxView(int p_round)
    {
        (Width, Height) = (220, 190);
        Children =
        [
            roundLabel = new Label(LocalizationManager.GetKeyValue("round_num", ("{number}", p_round)), Letters.SmallName) { Top = 14 },
            new Image(Pictures.Icon("casino_chips")) { Width = 84, Top = 54 },
            roundPrizeLabel = new Label("", Letters.OnMap) { Bottom = 6 },
        ];
        Show(Tone.Grey);
    }

    public int Prize
    {
        set => roundPrizeLabel.Text = Notation.SpacedNumber(value);
    }

    /// <summary>Green for a round that is won, gold for the one that counts now.</summary>
    public void Show(Tone p_tone)
    {
        Look = new SkinLook(new Skin.Slot(p_tone));
        roundLabel.Style = Letters.SmallName with { Colour = p_tone == Tone.Gold ? Palette.PaleGold : Palette.Lavender };
    }
}

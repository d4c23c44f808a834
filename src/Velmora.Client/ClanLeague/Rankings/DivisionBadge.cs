namespace Velmora.Ui;

/// <summary>A division: the crest of its metal, its name, and the medals from which on a clan plays there.</summary>
public sealed class DivisionBadge : Column
{
    private readonly Image crest;
    private readonly Label name, medals;

    public DivisionBadge(double p_height)
    {
        Gap = 4;
        Children =
        [
            crest = new Image { Height = p_height },
            name = new Label("", Letters.Name),
            medals = new Label("", Letters.Number with { Size = 32, Colour = Palette.PaleGold }),
        ];
    }

    public E_ClanLeagueType Division
    {
        set
        {
            crest.Look = Pictures.Icon($"league_{ClanDivisions.MetalOf(value)}");
            name.Text = LocalizationManager.GetKeyValue($"{value}");
            medals.Text = $"{Notation.SpacedNumber(ClanDivisions.BaseMedalsOf(value))} +";
        }
    }
}

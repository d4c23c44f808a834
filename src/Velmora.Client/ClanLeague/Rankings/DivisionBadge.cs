namespace Velmora.Ui;

/// <summary>A division: the crest of its metal, its name, and the medals from which on a clan plays there.</summary>
public sealed class DivisionBadge : Column
{
    private readonly Image _crest;
    private readonly Label _name, _medals;

    public DivisionBadge(double height)
    {
        Gap = 4;
        Children =
        [
            _crest = new Image { Height = height },
            _name = new Label("", Letters.Name),
            _medals = new Label("", Letters.Number with { Size = 32, Colour = Palette.PaleGold }),
        ];
    }

    public E_ClanLeagueType Division
    {
        set
        {
            _crest.Look = Pictures.Icon($"league_{ClanDivisions.MetalOf(value)}");
            _name.Text = LocalizationManager.GetKeyValue($"{value}");
            _medals.Text = $"{Notation.SpacedNumber(ClanDivisions.BaseMedalsOf(value))} +";
        }
    }
}

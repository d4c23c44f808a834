namespace Velmora.Ui;

/// <summary>A clan's shield: a pattern, and a symbol on it if the clan has one.</summary>
public sealed class ClanEmblem : Node
{
    private readonly Image pattern, symbol;

    public ClanEmblem(double p_width)
    {
        (Width, Height) = (p_width, p_width);
        Children = [pattern = new Image { Left = 0, Right = 0 }, symbol = new Image { Left = 0, Right = 0 }];
    }

    public void Show(int p_pattern, int p_symbol)
    {
        pattern.Look = ClansDataSO.GetClanPattern(p_pattern);
        (symbol.IsActive, symbol.Look) = (p_symbol != 0, ClansDataSO.GetClanSymbol(p_symbol));
    }
}

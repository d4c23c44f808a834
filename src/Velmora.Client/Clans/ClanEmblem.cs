namespace Velmora.Ui;

/// <summary>A clan's shield: a pattern, and a symbol on it if the clan has one.</summary>
public sealed class ClanEmblem : Node
{
    private readonly Image _pattern, _symbol;

    public ClanEmblem(double width)
    {
        (Width, Height) = (width, width);
        Children = [_pattern = new Image { Left = 0, Right = 0 }, _symbol = new Image { Left = 0, Right = 0 }];
    }

    public void Show(int pattern, int symbol)
    {
        _pattern.Look = ClansDataSO.GetClanPattern(pattern);
        (_symbol.IsActive, _symbol.Look) = (symbol != 0, ClansDataSO.GetClanSymbol(symbol));
    }
}

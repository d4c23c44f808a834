namespace Velmora.Engine;

/// <summary>Shows a draft with its caret and its selection. What is longer than it scrolls with the caret.</summary>
internal sealed class Writing : Node
{
    private const double CaretWidth = 3;
    private const double BlinkSeconds = 0.5;

    private readonly TextBlock _block = new();
    private readonly Draft _draft;
    private readonly TextStyle _style;
    private readonly Node _lines;
    private readonly Node _caret;
    private double _blink;
    private double _scrollX;
    private double _scrollY;
    private bool _followsCaret;

    public Writing(Draft draft, TextStyle style)
    {
        (_draft, _style) = (draft, style);
        Mask = Mask.Box;
        Children = [_lines = new Node(), _caret = new Node { Look = new Fill(style.Colour), IsVisible = false }];
    }

    public bool HasLines { get; set; }

    /// <summary>What an input method has so far. It stands at the caret, underlined.</summary>
    public string Composed { get; private set; } = "";

    /// <summary>Its lower end, so that suggestions don't cover what they are for.</summary>
    public Point CaretOnScreen => _caret.ScreenPosition - (0, _caret.PlacedSize.Height / 2);

    /// <summary>The text in lines, also right after a change.</summary>
    private TextBlock Settled
    {
        get
        {
            _ = Box;
            return _block;
        }
    }

    private int CaretPlace => _draft.Caret + Composed.Length;

    /// <summary>To be called whenever the draft has changed.</summary>
    public void Show(string composed = "")
    {
        (Composed, _blink, _followsCaret) = (composed, 0, true);
        ChangeInside();
    }

    public void Blink(bool hasFocus)
    {
        _blink = (_blink + Delta) % (2 * BlinkSeconds);
        _caret.IsVisible = hasFocus && _blink < BlinkSeconds;
    }

    public void Scroll(double way)
    {
        _scrollY -= way;
        ChangeInside();
    }

    /// <summary>The place in the text that lies nearest to a place on the screen.</summary>
    public int PlaceAt(Point screen)
    {
        Matrix.Invert(_lines.ToScreen(), out var fromScreen);
        var place = System.Numerics.Vector2.Transform(
            new((float)screen.X, (float)(Stage.Height - screen.Y)), fromScreen);
        return Math.Min(_block.CharacterAt(place.X, place.Y), _draft.Text.Length);
    }

    /// <summary>The place that many lines above or below the caret, at this distance from the left.</summary>
    public int PlaceBeside(int lines, ref double? x)
    {
        var block = Settled;
        var (line, caretX) = block.PlaceOf(_draft.Caret);
        x ??= caretX;
        var next = line + lines;
        return next < 0 ? 0 : next >= block.Lines.Count ? _draft.Text.Length
            : block.CharacterAt(x.Value, block.Lines[next].Top);
    }

    /// <summary>The start or the end of the caret's line.</summary>
    public int EndOfLine(bool isStart)
    {
        var block = Settled;
        var line = block.Lines[block.PlaceOf(_draft.Caret).Line];
        return block.CharacterAt(isStart ? 0 : double.PositiveInfinity, line.Top);
    }

    protected override void PlaceChildren(SKRect inside)
    {
        var text = Composed.Length > 0 ? _draft.Text.Insert(_draft.Caret, Composed) : _draft.Text;
        if (text != _block.Text || _block.Lines.Count == 0)
        {
            _block.Read(text, _style);
        }

        _block.Set(HasLines ? inside.Width - CaretWidth : double.PositiveInfinity);
        var (lineIndex, caretX) = _block.PlaceOf(CaretPlace);
        var line = _block.Lines[lineIndex];
        var (width, height) = (_block.Size.Width + CaretWidth, _block.Size.Height);
        ScrollToCaret(caretX, line, inside);
        _scrollX = Math.Clamp(_scrollX, 0, Math.Max(0, width - inside.Width));
        _scrollY = Math.Clamp(_scrollY, 0, Math.Max(0, height - inside.Height));
        var top = HasLines ? -_scrollY : (inside.Height - height) / 2;
        _lines.PlaceIn(SKRect.Create(-(float)_scrollX, (float)top, (float)width, height));
        _lines.Look = new DraftLook(
            new TextLook(_block, _block.Version, Align: 0, int.MaxValue, Scale: 1),
            _style.Colour,
            new Range(_draft.SelectionStart, _draft.SelectionEnd),
            new Range(_draft.Caret, CaretPlace));
        _caret.PlaceIn(SKRect.Create(
            (float)(caretX - _scrollX),
            (float)(top + line.Baseline - _style.Size * 0.9),
            (float)CaretWidth,
            (float)_style.Size * 1.1f));
    }

    private void ScrollToCaret(double caretX, Line line, SKRect inside)
    {
        if (_followsCaret)
        {
            _followsCaret = false;
            _scrollX = Math.Clamp(_scrollX, Math.Min(caretX + CaretWidth - inside.Width, caretX), caretX);
            _scrollY = Math.Clamp(_scrollY, Math.Min(line.Top + line.Height - inside.Height, line.Top), line.Top);
        }
    }
}

namespace Velmora.Engine;

/// <summary>How the letters are set in lines.</summary>
internal sealed partial class TextBlock
{
    private const string Dots = "…";

    private readonly List<Line> _lines = [];
    private readonly List<Line> _trial = [];
    private (double Width, int MaxLines)? _set;
    private (double Width, int MaxLines, SKSize Size) _measured;

    public List<Line> Lines => _lines;

    /// <summary>Of the lines as they are set.</summary>
    public SKSize Size { get; private set; }

    /// <summary>Its size in one line, but for breaks of its own.</summary>
    public SKSize NaturalSize { get; private set; }

    /// <summary>The size that it would have in this width.</summary>
    public SKSize Measure(double width, int maxLines)
    {
        if (width >= NaturalSize.Width && maxLines == int.MaxValue)
        {
            return NaturalSize;
        }

        if (_measured.Width != width || _measured.MaxLines != maxLines)
        {
            _measured = (width, maxLines, Break(_trial, width, maxLines));
        }

        return _measured.Size;
    }

    /// <summary>Sets it in lines of this width. If there are more lines than allowed, the last one ends with dots.</summary>
    public void Set(double width, int maxLines = int.MaxValue)
    {
        if (_set != (width, maxLines))
        {
            _set = (width, maxLines);
            Size = Break(_lines, width, maxLines);
            Version++;
        }
    }

    /// <summary>Where a caret before this character stands: its line and how far from the line's start.</summary>
    public (int Line, double X) PlaceOf(int character)
    {
        var letter = _letters.FindIndex(letter => letter.Start >= character);
        letter = letter < 0 ? _letters.Count : letter;
        var line = _lines.FindLastIndex(line => line.First <= letter);
        return (line, WidthOf(_lines[line].First, letter));
    }

    /// <summary>The character before which a caret would stand nearest to a place, from the upper left corner.</summary>
    public int CharacterAt(double x, double y)
    {
        var index = Math.Max(0, _lines.FindLastIndex(line => line.Top <= y));
        var (line, isLast) = (_lines[index], index == _lines.Count - 1);

        // Behind the space that ends a line, the caret would stand in the next one.
        var end = isLast || _lines[index + 1].First > line.End ? line.End : line.End - 1;
        for (var i = line.First; i < end; i++)
        {
            if (x < _letters[i].Width / 2)
            {
                return _letters[i].Start;
            }

            x -= _letters[i].Width;
        }

        return end < _letters.Count ? _letters[end].Start : Text.Length;
    }

    /// <summary>The dots that end a cut line, in the style of its last letter.</summary>
    public (Run Run, SKFont Font, string Text) DotsOf(in Line line)
    {
        var style = _runs[line.End > 0 ? _letters[line.End - 1].Run : 0].Style;
        var face = style.Font.FaceFor(Dots);
        return (new Run(face, style), face.At(style.Size), Dots);
    }

    private SKSize Break(List<Line> lines, double maxWidth, int maxLines)
    {
        lines.Clear();
        AddLines(lines, maxWidth);
        if (lines.Count > maxLines)
        {
            lines.RemoveRange(maxLines, lines.Count - maxLines);
            lines[^1] = Cut(lines[^1], maxWidth);
        }

        var widest = 0.0;
        foreach (var line in lines)
        {
            widest = Math.Max(widest, line.Width);
        }

        return new SKSize((float)widest, (float)(lines[^1].Top + lines[^1].Height));
    }

    private void AddLines(List<Line> lines, double maxWidth)
    {
        var first = 0;
        var mayEnd = 0;
        var width = 0.0;
        for (var i = 0; i < _letters.Count; i++)
        {
            var letter = _letters[i];
            if (Text[letter.Start] is '\n' or '\r')
            {
                AddLine(lines, first, i);
                (first, width) = (i + 1, 0);
                continue;
            }

            if (LineBreaks.IsAllowed(Text, letter.Start))
            {
                mayEnd = i;
            }

            width += letter.Width;
            if (width > maxWidth + 0.01 && i > first && Text[letter.Start] != ' ')
            {
                // A word that is longer than the line is broken anywhere.
                var end = mayEnd > first ? mayEnd : i;
                AddLine(lines, first, end);
                first = end;
                width = WidthOf(first, i + 1);
            }
        }

        AddLine(lines, first, _letters.Count);
    }

    private void AddLine(List<Line> lines, int first, int end)
    {
        var top = lines.Count > 0 ? lines[^1].Top + lines[^1].Height : 0;

        // An empty line is as high as the text around it.
        var run = first < _letters.Count ? _runs[_letters[first].Run] : _runs[^1];
        var (height, size) = (run.Height, run.Style.Size);
        for (var i = first; i < end; i++)
        {
            run = _runs[_letters[i].Run];
            (height, size) = (Math.Max(height, run.Height), Math.Max(size, run.Style.Size));
        }

        lines.Add(new Line(first, end, top, WidthOf(first, WithoutSpaces(first, end)), height, size));
    }

    /// <summary>Fills the line with letters, also of the next word, and ends it with dots.</summary>
    private Line Cut(Line line, double maxWidth)
    {
        var (_, font, dots) = DotsOf(line);
        var dotsWidth = font.MeasureText(dots);
        var end = line.First;
        var width = (double)dotsWidth;
        while (end < _letters.Count && Text[_letters[end].Start] != '\n' && width + _letters[end].Width <= maxWidth)
        {
            width += _letters[end++].Width;
        }

        end = WithoutSpaces(line.First, end);
        return line with { End = end, Width = WidthOf(line.First, end) + dotsWidth, IsCut = true };
    }

    private int WithoutSpaces(int first, int end)
    {
        while (end > first && Text[_letters[end - 1].Start] == ' ')
        {
            end--;
        }

        return end;
    }

    private double WidthOf(int first, int end)
    {
        var width = 0.0;
        for (var i = first; i < end; i++)
        {
            width += _letters[i].Width;
        }

        return width;
    }
}

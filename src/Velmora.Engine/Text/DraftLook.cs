namespace Velmora.Engine;

/// <summary>A text with its selection, and with a line below what an input method has so far.</summary>
internal sealed record DraftLook(TextLook Text, SKColor Colour, Range Selected, Range Composed) : Look
{
    public override bool IsQuick => true;

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        using var paint = new SKPaint { Color = Colour.WithAlpha(80) };
        Mark(canvas, paint, Selected, line => ((float)line.Top, (float)line.Height));
        Text.Paint(canvas, area);
        paint.Color = Colour;
        Mark(canvas, paint, Composed, line => ((float)(line.Baseline + line.Size * 0.15), 2));
    }

    public override SKRect Reach(SKRect area) => Text.Reach(area);

    private void Mark(SKCanvas canvas, SKPaint paint, Range range, Func<Line, (float Top, float Height)> place)
    {
        if (range.Start.Equals(range.End))
        {
            return;
        }

        foreach (var line in Text.Block.Lines)
        {
            var (left, right) = Sides(line, range);
            if (right > left)
            {
                var (top, height) = place(line);
                canvas.DrawRect(left, top, right - left, height, paint);
            }
        }
    }

    /// <summary>Where the part of a line that lies in the range begins and ends.</summary>
    private (float Left, float Right) Sides(Line line, Range range)
    {
        var x = 0f;
        var (left, right) = (float.MaxValue, 0f);
        foreach (var letter in Text.Block.Letters[line.First..line.End])
        {
            if (letter.Start >= range.Start.Value && letter.End <= range.End.Value)
            {
                (left, right) = (Math.Min(left, x), x + letter.Width);
            }

            x += letter.Width;
        }

        return (left, right);
    }
}

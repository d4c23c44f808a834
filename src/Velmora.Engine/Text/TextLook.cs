namespace Velmora.Engine;

/// <param name="Block">Its text, set in lines.</param>
/// <param name="Version">Of the block: it is used again for other texts.</param>
/// <param name="Align">0 for left, 0.5 for the middle, 1 for right.</param>
/// <param name="Letters">How many letters are shown.</param>
/// <param name="Scale">Below 1 for a text that was made smaller to fit.</param>
internal sealed record TextLook(TextBlock Block, int Version, double Align, int Letters, double Scale) : Look
{
    /// <summary>What each painting thread needs, kept so that counters leave no garbage.</summary>
    private static readonly ThreadLocal<(List<Piece> Pieces, SKTextBlobBuilder Builder, SKPaint Paint)> Tools =
        new(() => ([], new SKTextBlobBuilder(), new SKPaint { IsAntialias = true }));

    public override bool IsQuick => true;

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        var scale = (float)Scale;
        canvas.Save();
        canvas.Translate(area.Left, area.MidY - Block.Size.Height * scale / 2);
        canvas.Scale(scale);
        Paint(canvas, area.Width / Scale);
        canvas.Restore();
    }

    public override SKRect Reach(SKRect area)
    {
        // Accents, edges and glows may lie outside the lines.
        var overhang = 0.0;
        foreach (var line in Block.Lines)
        {
            overhang = Math.Max(overhang, line.Height * 0.3);
        }

        foreach (var run in Block.Runs)
        {
            var glow = run.Style.Glow is null ? 0 : run.Style.GlowWidth * 1.5;
            overhang = Math.Max(overhang, run.Style.EdgeWidth + glow);
        }

        var size = Block.Size;
        var rise = Math.Max(0, (size.Height - area.Height) / 2) + (float)overhang;
        var side = Math.Max(0, size.Width - area.Width) + (float)overhang;
        return SKRect.Inflate(area, side, rise);
    }

    /// <summary>Each effect for all letters before the next one, so that no letter's edge covers its neighbour.</summary>
    private void Paint(SKCanvas canvas, double width)
    {
        var (pieces, builder, paint) = Tools.Value;
        Collect(pieces, builder, width);
        foreach (var piece in pieces)
        {
            piece.PaintGlow(canvas, paint);
        }

        foreach (var piece in pieces)
        {
            piece.PaintShadow(canvas, paint);
        }

        foreach (var piece in pieces)
        {
            piece.PaintEdge(canvas, paint);
        }

        foreach (var piece in pieces)
        {
            piece.PaintLetters(canvas, paint);
            piece.PaintStrike(canvas, paint);
            piece.Glyphs?.Dispose();
        }

        pieces.Clear();
    }

    private void Collect(List<Piece> pieces, SKTextBlobBuilder builder, double width)
    {
        var letters = Block.Letters;
        foreach (var line in Block.Lines)
        {
            var x = (width - line.Width) * Align;
            var end = Math.Min(line.End, Letters);
            for (var i = line.First; i < end;)
            {
                var next = i + 1;
                var pieceWidth = letters[i].Width;
                while (next < end && letters[next].Run == letters[i].Run)
                {
                    pieceWidth += letters[next++].Width;
                }

                pieces.Add(new Piece(BlobOf(letters[i..next], builder), Block.RunOf(letters[i]), (float)x, pieceWidth, line));
                x += pieceWidth;
                i = next;
            }

            if (line.IsCut && Letters >= line.End)
            {
                var (run, font, dots) = Block.DotsOf(line);
                pieces.Add(new Piece(SKTextBlob.Create(dots, font), run, (float)x, font.MeasureText(dots), line));
            }
        }
    }

    private SKTextBlob? BlobOf(ReadOnlySpan<Letter> letters, SKTextBlobBuilder builder)
    {
        var count = letters[^1].FirstGlyph + letters[^1].Glyphs - letters[0].FirstGlyph;
        if (count == 0)
        {
            return null;
        }

        var run = Block.RunOf(letters[0]);
        var buffer = builder.AllocateRawPositionedRun(run.Face.At(run.Style.Size), count);
        var (x, place) = (0f, 0);
        foreach (var letter in letters)
        {
            Block.GlyphsOf(letter).CopyTo(buffer.Glyphs[place..]);
            foreach (var shift in Block.ShiftsOf(letter))
            {
                buffer.Positions[place++] = new SKPoint(x + shift.X, shift.Y);
            }

            x += letter.Width;
        }

        return builder.Build();
    }

    /// <summary>Letters of one run in one line.</summary>
    private readonly record struct Piece(SKTextBlob? Glyphs, Run Run, float X, float Width, Line Line)
    {
        private TextStyle Style => Run.Style;

        private float Baseline => (float)Line.Baseline;

        private bool HasShape => Glyphs is not null && !Run.Face.IsColoured;

        public void PaintGlow(SKCanvas canvas, SKPaint paint)
        {
            if (Style.Glow is not { } glow || !HasShape)
            {
                return;
            }

            using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, (float)Style.GlowWidth / 2);
            (paint.Color, paint.MaskFilter) = (glow, blur);
            Stroke(canvas, paint, Style.EdgeWidth + Style.GlowWidth / 2, Baseline);
            paint.MaskFilter = null;
        }

        public void PaintShadow(SKCanvas canvas, SKPaint paint)
        {
            if (Style.Shadow is { } shadow && HasShape)
            {
                paint.Color = shadow;
                var baseline = Baseline + (float)Style.Size * 0.06f;
                if (Style.Edge is not null)
                {
                    Stroke(canvas, paint, Style.EdgeWidth, baseline);
                }

                canvas.DrawText(Glyphs, X, baseline, paint);
            }
        }

        public void PaintEdge(SKCanvas canvas, SKPaint paint)
        {
            if (Style.Edge is { } edge && HasShape)
            {
                paint.Color = edge;
                Stroke(canvas, paint, Style.EdgeWidth, Baseline);
            }
        }

        public void PaintLetters(SKCanvas canvas, SKPaint paint)
        {
            var size = (float)Style.Size;
            if (Run.Picture is { } picture)
            {
                // As high as the capitals and a little more, in the middle of the line.
                var top = Baseline - size * 0.85f;
                picture.Paint(canvas, SKRect.Create(X + size * 0.05f, top, size, size));
                return;
            }

            if (Glyphs is null)
            {
                return;
            }

            paint.Color = Run.Face.IsColoured ? SKColors.White : Style.Colour;
            if (Style.BottomColour is { } bottom && HasShape)
            {
                using var colours = SKShader.CreateLinearGradient(
                    new SKPoint(0, Baseline - size * 0.7f),
                    new SKPoint(0, Baseline),
                    [Style.Colour, bottom],
                    SKShaderTileMode.Clamp);
                paint.Shader = colours;
                canvas.DrawText(Glyphs, X, Baseline, paint);
                paint.Shader = null;
                return;
            }

            canvas.DrawText(Glyphs, X, Baseline, paint);
        }

        public void PaintStrike(SKCanvas canvas, SKPaint paint)
        {
            if (Style.IsStruck)
            {
                var size = (float)Style.Size;
                paint.Color = Style.Colour;
                canvas.DrawRect(X, Baseline - size * 0.4f, Width, size * 0.09f, paint);
            }
        }

        private void Stroke(SKCanvas canvas, SKPaint paint, double width, float baseline)
        {
            (paint.Style, paint.StrokeWidth, paint.StrokeJoin) =
                (SKPaintStyle.Stroke, (float)width, SKStrokeJoin.Round);
            canvas.DrawText(Glyphs, X, baseline, paint);
            paint.Style = SKPaintStyle.Fill;
        }
    }
}

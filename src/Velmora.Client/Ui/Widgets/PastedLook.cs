namespace Velmora.Ui;

/// <summary>
/// The looks of several nodes as one picture. What turns or grows as a whole is drawn much faster like this than node by node.
/// </summary>
public sealed record PastedLook(SKSize OwnSize, IReadOnlyList<PastedLook.Part> Parts) : Look
{
    public override SKSize? Size => OwnSize;

    /// <summary>The nodes as they are now. All in them must stand in the middle of its parent or be shifted from there.</summary>
    public static PastedLook Of(SKSize size, IEnumerable<Node> nodes)
    {
        var parts = new List<Part>();
        Collect(nodes, SKMatrix.Identity, parts);
        return new PastedLook(size, parts);
    }

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        foreach (var (look, size, place) in Parts)
        {
            canvas.Save();
            canvas.Translate(area.MidX, area.MidY);
            canvas.Scale(area.Width / OwnSize.Width);
            canvas.Concat(place);
            look.Paint(canvas, SKRect.Create(-size.Width / 2, -size.Height / 2, size.Width, size.Height));
            canvas.Restore();
        }
    }

    private static void Collect(IEnumerable<Node> nodes, SKMatrix around, List<Part> parts)
    {
        foreach (var node in nodes)
        {
            var place = around
                .PreConcat(SKMatrix.CreateTranslation((float)node.X, (float)-node.Y))
                .PreConcat(SKMatrix.CreateRotationDegrees((float)node.Turn))
                .PreConcat(SKMatrix.CreateScale((float)node.ScaleX, (float)node.ScaleY));
            // Texts have no look before somebody has asked for their size.
            var size = new SKSize((float)node.Width, (float)node.Height);
            if (node.Look is { } look)
            {
                parts.Add(new Part(look, size, place));
            }

            Collect(node.Children, place, parts);
        }
    }

    public sealed record Part(Look Look, SKSize Size, SKMatrix Place);
}

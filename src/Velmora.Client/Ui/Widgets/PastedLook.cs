namespace Velmora.Ui;

/// <summary>
/// The looks of several nodes as one picture. What turns or grows as a whole is drawn much faster like this than node by node.
/// </summary>
public sealed record PastedLook(SKSize OwnSize, IReadOnlyList<PastedLook.Part> Parts) : Look
{
    public override SKSize? Size => OwnSize;

    /// <summary>The nodes as they are now. All in them must stand in the middle of its parent or be shifted from there.</summary>
    public static PastedLook Of(SKSize p_size, IEnumerable<Node> p_nodes)
    {
        var parts = new List<Part>();
        Collect(p_nodes, SKMatrix.Identity, parts);
        return new PastedLook(p_size, parts);
    }

    public override void Paint(SKCanvas p_canvas, SKRect p_area)
    {
        foreach (var (look, size, place) in Parts)
        {
            p_canvas.Save();
            p_canvas.Translate(p_area.MidX, p_area.MidY);
            p_canvas.Scale(p_area.Width / OwnSize.Width);
            p_canvas.Concat(place);
            look.Paint(p_canvas, SKRect.Create(-size.Width / 2, -size.Height / 2, size.Width, size.Height));
            p_canvas.Restore();
        }
    }

    private static void Collect(IEnumerable<Node> p_nodes, SKMatrix p_around, List<Part> p_parts)
    {
        foreach (var node in p_nodes)
        {
            var place = p_around
                .PreConcat(SKMatrix.CreateTranslation((float)node.X, (float)-node.Y))
                .PreConcat(SKMatrix.CreateRotationDegrees((float)node.Turn))
                .PreConcat(SKMatrix.CreateScale((float)node.ScaleX, (float)node.ScaleY));
            // Texts have no look before somebody has asked for their size.
            var size = new SKSize((float)node.Width, (float)node.Height);
            if (node.Look is { } look)
            {
                p_parts.Add(new Part(look, size, place));
            }

            Collect(node.Children, place, p_parts);
        }
    }

    public sealed record Part(Look Look, SKSize Size, SKMatrix Place);
}

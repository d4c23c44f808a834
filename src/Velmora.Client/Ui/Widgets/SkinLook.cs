using Velmora.Art.Drawing;
using Velmora.Art.Skin;

namespace Velmora.Ui;

/// <summary>A piece of the art library's skin.</summary>
public sealed record SkinLook(Piece Piece) : Look
{
    public override bool IsQuick => Piece is Bar;

    public override void Paint(SKCanvas canvas, SKRect area) => Piece.Draw(new Painter(canvas), area);

    public override SKRect Reach(SKRect area) => Piece.Reach(area);
}

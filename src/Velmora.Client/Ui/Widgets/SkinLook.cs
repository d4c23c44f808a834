using Velmora.Art.Drawing;
using Velmora.Art.Skin;

namespace Velmora.Ui;

/// <summary>A piece of the art library's skin.</summary>
public sealed record SkinLook(Piece Piece) : Look
{
    public override bool IsQuick => Piece is Bar;

    public override void Paint(SKCanvas p_canvas, SKRect p_area) => Piece.Draw(new Painter(p_canvas), p_area);

    public override SKRect Reach(SKRect p_area) => Piece.Reach(p_area);
}

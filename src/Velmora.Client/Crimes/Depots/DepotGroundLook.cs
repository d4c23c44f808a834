using Velmora.Art.Colours;
using Velmora.Art.Drawing;
using Velmora.Art.Quarters.Port;

namespace Velmora.Managers.Crimes;

/// <summary>The yard of a depot from nearby, at night. Only the middle is lit.</summary>
/// <param name="Cell">Where it is.</param>
/// <param name="Ring">How far from the depot the raiders stand.</param>
public sealed record DepotGroundLook(GridPosition Cell, double Ring) : Look
{
    private const float ZOOM = 1.9f;

    public override void Paint(SKCanvas p_canvas, SKRect p_area)
    {
        var middle = CrimesSceneManager.MiddleOf(Cell);
        p_canvas.Save();
        p_canvas.ClipRect(p_area);
        p_canvas.Translate(p_area.MidX, p_area.MidY);
        p_canvas.Scale(ZOOM);
        p_canvas.Translate(-(float)middle.X, (float)middle.Y);
        PortQuarter.Surroundings.Draw(p_canvas);
        p_canvas.Restore();
        using var night = SKShader.CreateRadialGradient(
            new(p_area.MidX, p_area.MidY),
            p_area.Height * 0.5f,
            [Palette.Ink.Opacity(0.1), Palette.Ink.Opacity(0.85)],
            SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = night };
        p_canvas.DrawRect(p_area, paint);
        new Painter(p_canvas).Ring(p_area.MidX, p_area.MidY, Ring, Palette.Cyan.Opacity(0.4), width: 6);
    }
}

using Velmora.Art.Colours;
using Velmora.Art.Drawing;
using Velmora.Art.Quarters.Port;

namespace Velmora.Managers.Crimes;

/// <summary>The yard of a depot from nearby, at night. Only the middle is lit.</summary>
/// <param name="Cell">Where it is.</param>
/// <param name="Ring">How far from the depot the raiders stand.</param>
public sealed record DepotGroundLook(GridPosition Cell, double Ring) : Look
{
    private const float Zoom = 1.9f;

    public override void Paint(SKCanvas canvas, SKRect area)
    {
        var middle = CrimesSceneManager.MiddleOf(Cell);
        canvas.Save();
        canvas.ClipRect(area);
        canvas.Translate(area.MidX, area.MidY);
        canvas.Scale(Zoom);
        canvas.Translate(-(float)middle.X, (float)middle.Y);
        PortQuarter.Surroundings.Draw(canvas);
        canvas.Restore();
        using var night = SKShader.CreateRadialGradient(
            new(area.MidX, area.MidY), area.Height * 0.5f, [Palette.Ink.Opacity(0.1), Palette.Ink.Opacity(0.85)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = night };
        canvas.DrawRect(area, paint);
        new Painter(canvas).Ring(area.MidX, area.MidY, Ring, Palette.Cyan.Opacity(0.4), width: 6);
    }
}

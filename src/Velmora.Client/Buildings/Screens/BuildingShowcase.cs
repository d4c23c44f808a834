using Velmora.Art;

namespace Velmora.Managers;

/// <summary>A building as large as its frame allows.</summary>
public sealed record BuildingPortrait(Building Building) : Look
{
    public override void Paint(SKCanvas p_canvas, SKRect p_area)
    {
        var bounds = Building.SolidBounds;
        var scale = Math.Min(p_area.Width / bounds.Width, p_area.Height / bounds.Height);
        p_canvas.Save();
        p_canvas.Translate(p_area.MidX, p_area.MidY);
        p_canvas.Scale(scale);
        p_canvas.Translate(-bounds.MidX, -bounds.MidY);
        Building.Draw(p_canvas);
        p_canvas.Restore();
    }

    public override SKRect Reach(SKRect p_area)
    {
        var (solid, all) = (Building.SolidBounds, Building.Bounds);
        var scale = Math.Min(p_area.Width / solid.Width, p_area.Height / solid.Height);
        return new SKRect(
            p_area.MidX + (all.Left - solid.MidX) * scale,
            p_area.MidY + (all.Top - solid.MidY) * scale,
            p_area.MidX + (all.Right - solid.MidX) * scale,
            p_area.MidY + (all.Bottom - solid.MidY) * scale);
    }
}

/// <summary>The building that a screen is about.</summary>
public sealed class BuildingShowcase() : Showcase(p_height: 400)
{
    /// <param name="p_building">Which one.</param>
    /// <param name="p_level">At which of its levels.</param>
    public void Show(BaseBuilding p_building, int p_level) =>
        Picture = new BuildingPortrait(BuildingPictures.Finished(p_building, p_level));
}

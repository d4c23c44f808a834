using Velmora.Art;

namespace Velmora.Managers;

/// <summary>A building as large as its frame allows.</summary>
public sealed record BuildingPortrait(Building Building) : Look
{
    public override void Paint(SKCanvas canvas, SKRect area)
    {
        var bounds = Building.SolidBounds;
        var scale = Math.Min(area.Width / bounds.Width, area.Height / bounds.Height);
        canvas.Save();
        canvas.Translate(area.MidX, area.MidY);
        canvas.Scale(scale);
        canvas.Translate(-bounds.MidX, -bounds.MidY);
        Building.Draw(canvas);
        canvas.Restore();
    }

    public override SKRect Reach(SKRect area)
    {
        var (solid, all) = (Building.SolidBounds, Building.Bounds);
        var scale = Math.Min(area.Width / solid.Width, area.Height / solid.Height);
        return new SKRect(
            area.MidX + (all.Left - solid.MidX) * scale,
            area.MidY + (all.Top - solid.MidY) * scale,
            area.MidX + (all.Right - solid.MidX) * scale,
            area.MidY + (all.Bottom - solid.MidY) * scale);
    }
}

/// <summary>The building that a screen is about.</summary>
public sealed class BuildingShowcase() : Showcase(height: 400)
{
    /// <param name="p_building">Which one.</param>
    /// <param name="p_level">At which of its levels.</param>
    public void Show(BaseBuilding p_building, int p_level) =>
        Picture = new BuildingPortrait(BuildingPictures.Finished(p_building, p_level));
}

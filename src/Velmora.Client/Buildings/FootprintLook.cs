using Velmora.Art.Isometric;

namespace Velmora.Empire;

/// <summary>Where a building would stand: a green grid if it may, red stripes if not.</summary>
public sealed record FootprintLook(int Cells, bool IsFree) : GroundLook(Cells, Cells, Margin: 1)
{
    protected override void Paint(Site p_site)
    {
        var colour = IsFree ? Art.Colours.Palette.Green : Art.Colours.Palette.Red;
        p_site.Floorplate(0, 0, Cells, Cells, colour.WithAlpha(90), z: 0);
        if (IsFree)
        {
            for (var line = 0; line <= Cells; line++)
            {
                p_site.Line([(line, 0, 0), (line, Cells, 0)], colour.WithAlpha(200), width: 2);
                p_site.Line([(0, line, 0), (Cells, line, 0)], colour.WithAlpha(200), width: 2);
            }
        }
        else
        {
            for (var stripe = 0.0; stripe < Cells; stripe += 0.5)
            {
                p_site.Floorplate(stripe, 0, width: 0.25, Cells, colour.WithAlpha(220), z: 0);
            }
        }
    }
}

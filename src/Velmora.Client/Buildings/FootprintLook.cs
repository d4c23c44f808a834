using Velmora.Art.Isometric;

namespace Velmora.Empire;

/// <summary>Where a building would stand: green if it may, red and crossed out if not.</summary>
public sealed record FootprintLook(int Cells, bool IsFree) : GroundLook(Cells, Cells, Margin: 1)
{
    protected override void Paint(Site site)
    {
        var colour = IsFree ? Art.Colours.Palette.Green : Art.Colours.Palette.Red;
        site.Floorplate(0, 0, Cells, Cells, colour.WithAlpha(90), z: 0);
        for (var line = 0; line <= Cells; line++)
        {
            site.Line([(line, 0, 0), (line, Cells, 0)], colour.WithAlpha(200), width: 2);
            site.Line([(0, line, 0), (Cells, line, 0)], colour.WithAlpha(200), width: 2);
        }

        if (!IsFree)
        {
            site.Line([(0, 0, 0), (Cells, Cells, 0)], colour, width: 9);
            site.Line([(0, Cells, 0), (Cells, 0, 0)], colour, width: 9);
        }
    }
}

using SkiaSharp;
using Velmora.Art;
using Velmora.Art.Buildings;
using Velmora.Art.Quarters.Port;

namespace Velmora.Tests;

/// <summary>What lies behind fights, games and screens, and what moves there.</summary>
public sealed class PlacePictures
{
    private const double Small = 0.1;

    /// <summary>The window would show through.</summary>
    [Fact]
    public void FillTheScreenWithoutAHole()
    {
        var rooms = Catalogue.Places.Where(picture => picture.Bounds is { Width: >= 1242, Height: >= 2208 }).ToList();
        Assert.NotEmpty(rooms);
        Assert.Equal("", string.Join(", ", rooms.AsParallel().Where(HasHole).Select(room => room.Name)));
    }

    [Fact]
    public void EveryColourHasItsTankAndItsArrow() => Assert.All(
        Enum.GetValues<E_AttributeColor>().Except([E_AttributeColor.none]),
        color => Assert.All(["boss_tank", "boss_tank_cannon", "arrow"], part => Catalogue.Find($"{part}_{color}")));

    /// <summary>Houses make room by themselves, lanes and canals don't.</summary>
    [Fact]
    public void NothingInThePortStandsOnALaneOrInTheWater() => Assert.Empty(
        from place in PortQuarter.Places.Concat(PortQuarter.DepotYards)
        where PortGround.Taken.Any(place.Plot.Meets)
        select place);

    [Fact]
    public void NoHouseStandsBesideAnotherOfItsKind() => Assert.Empty(
        from lot in CityPlan.Lots
        from next in CityPlan.Lots
        where (next.x == lot.x && next.y == lot.y + lot.height) || (next.y == lot.y && next.x == lot.x + lot.width)
        where CityGround.NeighboursAt(lot.x, lot.y) == CityGround.NeighboursAt(next.x, next.y)
        select (lot.id, next.id));

    private static bool HasHole(Picture room)
    {
        using var image = room.Render(Small);
        using var pixels = image.PeekPixels();
        var colours = pixels.GetPixelSpan<SKColor>();
        for (var y = 1; y < image.Height - 1; y++)
        {
            foreach (var colour in colours.Slice(y * image.Width + 1, image.Width - 2))
            {
                if (colour.Alpha < byte.MaxValue)
                {
                    return true;
                }
            }
        }

        return false;
    }
}
